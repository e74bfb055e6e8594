import { devLog } from '@/core/helpers/dev-log';
import { settings } from '@/core/settings';
import { store } from '@/core/store';
import { setNotificationLink } from '@/core/store/app-navigation';
import { attribution } from '@/platform/attribution';
import { marketingPush } from '@/platform/marketing-push';
import type { MarketingPushEvent } from '@/platform/marketing-push/types';
import { pushMessaging } from '@/platform/push';
import type { PushMessage } from '@/platform/push/types';

import { createChannel } from './channel';

const LINK_KEY = 'Zentravoya-link';

const insiderLinks = createChannel<string>();

/** Token of the messaging service; never stored. */
let lastFCMToken: string | undefined;

function onMarketingEvent({ type, data }: MarketingPushEvent) {
  const link = data?.[LINK_KEY];
  if (type !== marketingPush.NOTIFICATION_OPENED || typeof link !== 'string' || !link) return;
  store.dispatch(setNotificationLink(link));
  insiderLinks.emit(link);
}

let hasHandlers = false;

/** Push messages come from two services; the marketing service's SDK shows those of both. */
export const notificationManager = {
  /**
   * Called before any screen exists, as the system may start the app only to hand it a message. One listener is
   * enough for the whole process: a second one would show each message twice.
   */
  setupFirebaseMessaging() {
    if (hasHandlers) return;
    hasHandlers = true;
    pushMessaging.onForegroundMessage(notificationManager.handleNotification);
    pushMessaging.setBackgroundHandler(async (message) => {
      try {
        notificationManager.handleNotification(message);
      } catch (error) {
        devLog('Background message handler error:', error);
      }
    });
  },

  async initialize() {
    notificationManager.setupRNInsider();
    await notificationManager.requestNotificationPermission();
    await notificationManager.registerDeviceForPushNotifications();
    notificationManager.setupFirebaseMessaging();
  },

  setupRNInsider() {
    marketingPush.start('zentravoya', settings.INSIDER_APP_GROUP, onMarketingEvent);
    marketingPush.showForegroundMessages();
    marketingPush.registerQuietly(false);
  },

  async requestNotificationPermission() {
    try {
      const isGranted = await pushMessaging.requestPermission({
        title: 'Bildirimlere İzin Ver',
        message: 'Zentravoya uygulaması bildirimleri almak için izin vermeniz gerekiyor.',
        accept: 'İzin Ver',
        later: 'Sonra Sor',
      });
      devLog(isGranted ? 'Android bildirim izni verildi.' : 'Android bildirim izni reddedildi.');
    } catch (error) {
      devLog('Android bildirim izni hatası:', error);
    }
  },

  /** The attribution service needs the token even if notifications aren't allowed. */
  async registerDeviceForPushNotifications() {
    try {
      if (!pushMessaging.isInitialised()) {
        devLog('❌ Firebase app henüz initialize edilmemiş');
        return;
      }
      if (!pushMessaging.isRegistered()) await pushMessaging.register();
      try {
        const token = await pushMessaging.getToken();
        if (token) notificationManager.saveFCMToken(token);
        else devLog('❌ FCM Token alınamadı - token null/empty');
      } catch (error) {
        devLog('❌ Android FCM token alma hatası:', error);
      }
      pushMessaging.onTokenRefresh(notificationManager.saveFCMToken);
    } catch (error) {
      devLog('🔴 Push notification registration genel hata:', error);
    }
  },

  handleNotification(message: PushMessage) {
    const data = message.payload?.data ?? message.data;
    const isMarketing = data?.source === 'Insider' || message.source === 'Insider';
    marketingPush.handleNotification(isMarketing ? data : (message.notification ?? message));
  },

  saveFCMToken(token: string) {
    lastFCMToken = token;
    try {
      attribution.setPushToken(token);
    } catch {
      // Registration is repeated at the next start.
    }
  },

  getLastFCMToken: () => lastFCMToken,

  onInsiderLink: insiderLinks.listen,
  emitInsiderLink: insiderLinks.emit,
};
