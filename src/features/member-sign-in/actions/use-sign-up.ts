import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback } from 'react';

import type { AccountStackRoutes } from '@/core/navigation/routes';
import { store } from '@/core/store';
import { selectAccountRegisterProcess, selectIsLogin, setRegisterProcess } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

import { next, type SignUpEvent, type SignUpScreen } from '../logic/sign-up';

/** State of the sign-up. Events from a screen open the next one. */
export function useSignUp(screen: SignUpScreen) {
  const navigation = useNavigation<NativeStackNavigationProp<AccountStackRoutes>>();

  const notify = useCallback(
    (event: SignUpEvent) => {
      const { signUp, nextScreen } = next(selectAccountRegisterProcess(store.getState()), event);
      store.dispatch(setRegisterProcess(signUp));
      // A late answer must not take the traveller back from another tab.
      if (!nextScreen || !navigation.isFocused()) return;
      // Goes back to the tab from which the sign-up was opened.
      if (nextScreen === 'AccountMain') navigation.pop(navigation.getState().index);
      // Returns to a screen that is already open.
      else navigation.navigate(nextScreen, undefined, { pop: true });
    },
    [navigation],
  );

  useFocusEffect(
    useCallback(() => {
      if (!selectIsLogin(store.getState())) notify({ type: 'shown', screen });
    }, [notify, screen]),
  );

  return { signUp: useAppSelector(selectAccountRegisterProcess), notify };
}
