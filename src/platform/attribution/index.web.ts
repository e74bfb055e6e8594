import { onBrowserEvent } from '../browser-events';
import { recordCall } from '../recorder';

import type { Attribution } from './types';

declare global {
  /** Where short links lead; browser tests fill it. */
  var shortLinks: Record<string, string> | undefined;
}

let stopListening = () => {};

export const attribution: Attribution = {
  start({ pushToken, onDeferredLink }) {
    recordCall('attribution', 'start', { hasPushToken: Boolean(pushToken) });
    stopListening = onBrowserEvent('app-deferred-link', onDeferredLink);
  },
  setPushToken: () => recordCall('attribution', 'setPushToken'),
  reportLink: (address) => recordCall('attribution', 'reportLink', { address }),
  async resolveLink(address) {
    recordCall('attribution', 'resolveLink', { address });
    return globalThis.shortLinks?.[address] ?? null;
  },
  trackEvent: (event) => recordCall('attribution', 'trackEvent', event),
  setExternalDeviceId: (id) => recordCall('attribution', 'setExternalDeviceId', { id }),
  cleanUp() {
    recordCall('attribution', 'cleanUp');
    stopListening();
  },
};
