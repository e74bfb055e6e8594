/*
 * Combines the store, focus and `hasData` into one flag, and runs a timer while that flag is true.
 * If the flag falls before the time is up, the timer is cleared and the next wait starts from
 * zero.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { store } from '@/core/store';
import { selectIsLogin } from '@/core/store/account';
import { selectAlert } from '@/core/store/alert';
import { selectHasSeenSignUpModal, selectWebViewLink, setHasSeenSignUpModal } from '@/core/store/app-navigation';
import { useAppSelector } from '@/core/store/hooks';
import { selectLoader } from '@/core/store/loader';
import { selectVersionAlert } from '@/core/store/version-alert';

const WAIT_MS = 1100;

/** Invites a guest once a run, when the page has stood in front for a moment with nothing over it. */
export function useSignUpInvitation(hasData: boolean) {
  const isFocused = useIsFocused();
  const isFree = useAppSelector(
    (state) =>
      !selectIsLogin(state) &&
      !selectHasSeenSignUpModal(state) &&
      !selectLoader(state) &&
      !selectWebViewLink(state) &&
      !selectAlert(state).show &&
      !selectVersionAlert(state).show,
  );
  const isDue = hasData && isFocused && isFree;
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => setIsVisible(true), WAIT_MS);
    return () => clearTimeout(timer);
  }, [isDue]);

  // A loader or an alert hides an invitation that is already open, but the local state stays true,
  // so it returns without a new wait once the page is free.
  return {
    isVisible: isVisible && isDue,
    close() {
      setIsVisible(false);
      store.dispatch(setHasSeenSignUpModal());
    },
  };
}
