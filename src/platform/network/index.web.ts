import { onBrowserEvent } from '../browser-events';

import type { WatchConnection } from './types';

export const watchConnection: WatchConnection = (listener) => {
  // Unit tests have no navigator.
  listener(globalThis.navigator?.onLine !== false);
  const stops = [onBrowserEvent('online', () => listener(true)), onBrowserEvent('offline', () => listener(false))];
  return () => stops.forEach((stop) => stop());
};
