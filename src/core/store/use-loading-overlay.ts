import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { store } from '@/core/store';

import { hideLoader, showLoader } from './loader';

/** Shows the loading overlay while the screen waits and is in front. */
export function useLoadingOverlay(isWaiting: boolean) {
  const isCovered = useIsFocused() && isWaiting;
  useEffect(() => {
    if (!isCovered) return;
    store.dispatch(showLoader());
    return () => void store.dispatch(hideLoader());
  }, [isCovered]);
}
