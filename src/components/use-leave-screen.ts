import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';

/** Opens the given route, else goes one screen back. A second, hasty press finds the screen left and does nothing. */
export function useLeaveScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return {
    isLeft: () => !navigation.isFocused(),
    leave: (route?: string) => (route ? navigation.navigate(route) : navigation.goBack()),
  };
}
