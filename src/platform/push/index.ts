import { PermissionsAndroid, Platform } from 'react-native';

import { askInTurn } from '../ask-in-turn';
import { joinedServices } from '../joined-services';

import type { PermissionReason, PushMessage, PushMessaging } from './types';

type Messaging = typeof import('@react-native-firebase/messaging');
type FirebaseApp = typeof import('@react-native-firebase/app');

const sdk: Messaging | null = joinedServices.firebase ? require('@react-native-firebase/messaging') : null;
const FIRST_ANDROID_THAT_ASKS = 33;

export const pushMessaging: PushMessaging = {
  isInitialised() {
    if (!sdk) return false;
    const { getApps }: FirebaseApp = require('@react-native-firebase/app');
    return getApps().length > 0;
  },

  async requestPermission(reason: PermissionReason) {
    if (!sdk) return false;
    if (Platform.OS !== 'android') {
      const status = await askInTurn(() => sdk.requestPermission(sdk.getMessaging()));
      return status === sdk.AuthorizationStatus.AUTHORIZED || status === sdk.AuthorizationStatus.PROVISIONAL;
    }
    if (Platform.Version < FIRST_ANDROID_THAT_ASKS) return true;
    const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS, {
      title: reason.title,
      message: reason.message,
      buttonPositive: reason.accept,
      buttonNeutral: reason.later,
    });
    return answer === PermissionsAndroid.RESULTS.GRANTED;
  },

  isRegistered: () => Boolean(sdk?.isDeviceRegisteredForRemoteMessages(sdk.getMessaging())),
  async register() {
    await sdk?.registerDeviceForRemoteMessages(sdk.getMessaging());
  },
  getToken: async () => (sdk ? sdk.getToken(sdk.getMessaging()) : ''),
  onTokenRefresh: (listener) => sdk?.onTokenRefresh(sdk.getMessaging(), listener) ?? (() => {}),
  onForegroundMessage: (listener) =>
    sdk?.onMessage(sdk.getMessaging(), (message) => listener(message as PushMessage)) ?? (() => {}),
  setBackgroundHandler(handler) {
    sdk?.setBackgroundMessageHandler(sdk.getMessaging(), (message) => handler(message as PushMessage));
  },
};
