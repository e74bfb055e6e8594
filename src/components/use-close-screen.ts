import {
  CommonActions,
  StackActions,
  useNavigation,
  useRoute,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';

import { useIsStanding } from '@/core/helpers/use-is-standing';

/** How a screen closes itself, and never another one. */
export function useCloseScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  const isStanding = useIsStanding();

  /** Those above stay open. */
  function closeCovered() {
    const state = navigation.getState();
    const routes = state.routes.filter((route) => route.key !== key);
    const others = CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    if (routes.length) navigation.dispatch({ ...others, target: state.key });
    // Its stack goes with the only page.
    else navigation.getParent()?.dispatch((parent) => ({ ...StackActions.pop(), target: parent.key }));
  }

  return {
    /**
     * For a press: does `first`, then closes, and tells that it did. A second, hasty press finds the screen left and does
     * nothing.
     */
    closeByPress(first?: () => void) {
      if (!navigation.isFocused()) return false;
      first?.();
      navigation.goBack();
      return true;
    },
    /** For an answer that comes late: whoever has opened another page over the screen stays there. */
    close() {
      if (navigation.isFocused()) navigation.goBack();
      else if (isStanding()) closeCovered();
    },
  };
}
