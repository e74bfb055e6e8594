import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppDispatch } from './hooks';
import { hideLoader, showLoader } from './loader';

/** Covers the app while the screen waits, but never a page that was opened over it meanwhile. */
export function useLoadingOverlay(isWaiting: boolean) {
  const dispatch = useAppDispatch();
  const isCovered = useIsFocused() && isWaiting;
  useEffect(() => {
    if (!isCovered) return;
    dispatch(showLoader());
    return () => void dispatch(hideLoader());
  }, [isCovered, dispatch]);
}
