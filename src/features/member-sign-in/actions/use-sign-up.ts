import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback } from 'react';

import type { AccountStackRoutes } from '@/core/navigation/routes';
import { store } from '@/core/store';
import { selectAccountRegisterProcess, selectIsLogin, setRegisterProcess } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

import { next, type SignUpEvent, type SignUpScreen } from '../logic/sign-up';

/** The sign-up as its screens know it. What a screen notifies it of opens the next one. */
export function useSignUp(screen: SignUpScreen) {
  const navigation = useNavigation<NativeStackNavigationProp<AccountStackRoutes>>();

  const notify = useCallback(
    (event: SignUpEvent) => {
      const { signUp, nextScreen } = next(selectAccountRegisterProcess(store.getState()), event);
      store.dispatch(setRegisterProcess(signUp));
      // An answer that comes late calls nobody back from another tab.
      if (!nextScreen || !navigation.isFocused()) return;
      // As back would: it leads to the tab from which the sign-up was opened.
      if (nextScreen === 'AccountMain') navigation.pop(navigation.getState().index);
      // A screen that is open is returned to.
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
