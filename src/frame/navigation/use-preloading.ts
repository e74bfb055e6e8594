import { useEffect } from 'react';

import { selectSplashVisible } from '@/core/store/app-navigation';
import { useAppSelector } from '@/core/store/hooks';
import { selectLoader } from '@/core/store/loader';

import { preloadNearScreens } from './lazy-screen';

/** Fetches the next screens once the app stands and nothing else is on its way. */
export function usePreloading() {
  const isBusy = useAppSelector((state) => selectSplashVisible(state) || selectLoader(state));
  useEffect(() => {
    if (!isBusy) void preloadNearScreens();
  }, [isBusy]);
}
