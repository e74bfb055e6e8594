import { StackActions, useNavigation } from '@react-navigation/native';

import { useIsStanding } from '@/core/helpers/use-is-standing';

/**
 * Closes the screen once what it was opened for is done. Whoever has opened another page over it stays there, and
 * doesn't come back to what no longer holds.
 */
export function useCloseScreen() {
  const navigation = useNavigation();
  const isStanding = useIsStanding();
  return () => {
    if (isStanding()) navigation.dispatch(({ key }) => ({ ...StackActions.pop(), target: key }));
  };
}
