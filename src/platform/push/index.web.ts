import { onBrowserEvent } from '../browser-events';
import { recordCall } from '../recorder';

import type { PushMessaging } from './types';

let registered = false;

/** A browser gets no pushes: events of the page play the messaging service. */
export const pushMessaging: PushMessaging = {
  isInitialised: () => true,
  async requestPermission(reason) {
    recordCall('push', 'requestPermission', reason);
    return true;
  },
  isRegistered: () => registered,
  async register() {
    recordCall('push', 'register');
    registered = true;
  },
  getToken: async () => 'browser-push-token',
  onTokenRefresh: (listener) => onBrowserEvent('app-push-token', listener),
  onForegroundMessage: (listener) => onBrowserEvent('app-push', listener),
  setBackgroundHandler() {
    recordCall('push', 'setBackgroundHandler');
  },
};
