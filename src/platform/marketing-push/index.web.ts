import { onBrowserEvent } from '../browser-events';
import { recordCall } from '../recorder';

import type { MarketingPush, MarketingPushEvent } from './types';

const NOTIFICATION_OPENED = 'notification-opened';

export const marketingPush: MarketingPush = {
  NOTIFICATION_OPENED,
  start(partner, appGroup, onEvent) {
    recordCall('marketing-push', 'start', { partner });
    onBrowserEvent<MarketingPushEvent['data']>('app-notification-opened', (data) =>
      onEvent({ type: NOTIFICATION_OPENED, data }),
    );
  },
  showForegroundMessages: () => recordCall('marketing-push', 'showForegroundMessages'),
  registerQuietly: (quiet) => recordCall('marketing-push', 'registerQuietly', { quiet }),
  handleNotification: (data) => recordCall('marketing-push', 'handleNotification', data),
};
