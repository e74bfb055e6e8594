import { store } from '@/core/store';
import { attribution } from '@/platform/attribution';
import { marketingPush } from '@/platform/marketing-push';
import type { MarketingPushEvent } from '@/platform/marketing-push/types';
import { pushMessaging } from '@/platform/push';
import type { PushMessage } from '@/platform/push/types';

import { initAdjustSdk } from './adjust-start';
import { notificationManager } from './notification-manager';

const start = jest.spyOn(marketingPush, 'start');
const handle = jest.spyOn(marketingPush, 'handleNotification');
const onTokenRefresh = jest.spyOn(pushMessaging, 'onTokenRefresh');
const setPushToken = jest.spyOn(attribution, 'setPushToken');
const startAttribution = jest.spyOn(attribution, 'start');

const listeners: ((message: PushMessage) => void)[] = [];
jest.spyOn(pushMessaging, 'onForegroundMessage').mockImplementation((listener) => {
  listeners.push(listener);
  return () => {};
});

beforeEach(async () => {
  jest.spyOn(pushMessaging, 'requestPermission').mockRejectedValue(new Error('refused'));
  jest.spyOn(pushMessaging, 'getToken').mockResolvedValue('first');
  notificationManager.setupFirebaseMessaging();
  await notificationManager.initialize();
});

test('the push token reaches the attribution service, even without the permission to notify', () => {
  expect(setPushToken).toHaveBeenLastCalledWith('first');
  onTokenRefresh.mock.lastCall![0]('second');
  expect(setPushToken).toHaveBeenLastCalledWith('second');

  initAdjustSdk();
  initAdjustSdk();
  expect(startAttribution).toHaveBeenCalledTimes(1);
  expect(startAttribution.mock.lastCall![0].pushToken).toBe('second');
});

test.each([
  [{ data: { source: 'Insider', a: 1 } }, { source: 'Insider', a: 1 }],
  [{ source: 'Insider', payload: { data: { a: 1 } }, data: { b: 1 } }, { a: 1 }],
  [{ data: { a: 1 }, notification: { title: 'x' } }, { title: 'x' }],
  [{ data: { a: 1 } }, { data: { a: 1 } }],
])('a foreground message is handed on once: %j', (message, part) => {
  listeners.forEach((listener) => listener(message));
  expect(handle.mock.calls).toEqual([[part]]);
});

test('the link of an opened message is stored, and told to whoever listens', () => {
  const onEvent: (event: MarketingPushEvent) => void = start.mock.lastCall![2];
  const onLink = jest.fn();
  notificationManager.onInsiderLink(onLink);
  const { NOTIFICATION_OPENED } = marketingPush;

  onEvent({ type: 'another', data: { 'Zentravoya-link': 'x' } });
  onEvent({ type: NOTIFICATION_OPENED, data: {} });
  expect(store.getState().appNavigation.notificationLink).toBeFalsy();

  onEvent({ type: NOTIFICATION_OPENED, data: { 'Zentravoya-link': 'kampanyalar' } });
  expect(onLink.mock.calls).toEqual([['kampanyalar']]);
  expect(store.getState().appNavigation.notificationLink).toBe('kampanyalar');
});
