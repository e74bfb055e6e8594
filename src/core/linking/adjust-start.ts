import { settings } from '@/core/settings';
import { attribution } from '@/platform/attribution';

import { createChannel } from './channel';
import { notificationManager } from './notification-manager';

const deferredLinks = createChannel<string>();

/** Listens to links that were followed before the app was installed. */
export const onDeferredLink = deferredLinks.listen;

let isStarted = false;

/** Starts the attribution service, once in the life of the process. */
export function initAdjustSdk() {
  if (isStarted) return;
  isStarted = true;
  attribution.start({
    appToken: settings.ADJUST_APP_TOKEN,
    // A token that comes later is set on the running service.
    pushToken: notificationManager.getLastFCMToken(),
    facebookAppId: settings.FACEBOOK_APP_ID,
    onDeferredLink: (address) => {
      if (address) deferredLinks.emit(address);
    },
  });
}
