import {
  CommonActions,
  StackActions,
  useNavigation,
  useRoute,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';

import { useIsStanding } from '@/core/helpers/use-is-standing';

/** Closes the screen it is used in, and never another one. */
export function useCloseScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  const isStanding = useIsStanding();

  /** Closes the screen, but leaves those above it open. */
  function closeCovered() {
    const state = navigation.getState();
    const routes = state.routes.filter((route) => route.key !== key);
    const others = CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    if (routes.length) navigation.dispatch({ ...others, target: state.key });
    // With its only screen the stack closes, too.
    else navigation.getParent()?.dispatch((parent) => ({ ...StackActions.pop(), target: parent.key }));
  }

  return {
    /** For a press: calls `first`, closes, and returns whether it did. A second press does nothing. */
    closeByPress(first?: () => void) {
      if (!navigation.isFocused()) return false;
      first?.();
      navigation.goBack();
      return true;
    },
    /** For an answer that may come late: does nothing once another page has been opened over the screen. */
    close() {
      if (navigation.isFocused()) navigation.goBack();
      else if (isStanding()) closeCovered();
    },
  };
}
