import { joinedServices } from '../joined-services';

import type { MarketingPush } from './types';

interface Sdk {
  init(partner: string, appGroup: string, onEvent: (type: number, event?: Record<string, unknown>) => void): void;
  setActiveForegroundPushView(): void;
  registerWithQuietPermission(quiet: boolean): void;
  handleNotification(data: unknown): void;
}

/** Optional package, installed only by those who have an account with the service. */
function loadSdk(): Sdk | null {
  if (!joinedServices.marketingPush) return null;
  try {
    return require('react-native-insider').default;
  } catch {
    return null;
  }
}

const sdk = loadSdk();

export const marketingPush: MarketingPush = {
  NOTIFICATION_OPENED: '0',
  start(partner, appGroup, onEvent) {
    sdk?.init(partner, appGroup, (type, event) => {
      // Opened notifications wrap the sender's own data in a record.
      const data = (event?.data ?? event) as Record<string, unknown> | undefined;
      onEvent({ type: String(type), data });
    });
  },
  showForegroundMessages: () => sdk?.setActiveForegroundPushView(),
  registerQuietly: (quiet) => sdk?.registerWithQuietPermission(quiet),
  handleNotification: (data) => sdk?.handleNotification(data),
};
