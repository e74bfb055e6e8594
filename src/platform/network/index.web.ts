import { onBrowserEvent } from '../browser-events';

import type { WatchConnection } from './types';

export const watchConnection: WatchConnection = (tell) => {
  // Unit tests have no navigator.
  tell(globalThis.navigator?.onLine !== false);
  const stops = [onBrowserEvent('online', () => tell(true)), onBrowserEvent('offline', () => tell(false))];
  return () => stops.forEach((stop) => stop());
};
