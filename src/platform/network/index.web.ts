import { useSyncExternalStore } from 'react';

import { onBrowserEvent } from '../browser-events';

import type { UseIsConnected } from './types';

function subscribe(onChange: () => void) {
  const stops = [onBrowserEvent('online', onChange), onBrowserEvent('offline', onChange)];
  return () => stops.forEach((stop) => stop());
}

// Unit tests have no navigator.
const isOnline = () => globalThis.navigator?.onLine !== false;

export const useIsConnected: UseIsConnected = () => useSyncExternalStore(subscribe, isOnline);
