import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { store } from '@/core/store';

import { hideLoader, showLoader } from './loader';

/** Covers the app while the screen waits, but never a page that was opened over it meanwhile. */
export function useLoadingOverlay(isWaiting: boolean) {
  const isCovered = useIsFocused() && isWaiting;
  useEffect(() => {
    if (!isCovered) return;
    store.dispatch(showLoader());
    return () => void store.dispatch(hideLoader());
  }, [isCovered]);
}
