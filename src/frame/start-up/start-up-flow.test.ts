/*
 * Begins the start twice, before and after the splash is hidden, and counts how often the network
 * is watched.
 */
import { store } from '@/core/store';
import { setSplashVisible } from '@/core/store/app-navigation';
import { watchConnection } from '@/platform/network';

import { startUp } from './start-up-flow';

// The fake never calls back, so no preparation runs.
jest.mock('@/platform/network', () => ({ watchConnection: jest.fn(() => () => {}) }));

test('a window opened again after the splash leaves the traveller where they are', () => {
  startUp.begin();
  expect(watchConnection).toHaveBeenCalledTimes(1);
  store.dispatch(setSplashVisible(false));
  startUp.begin();
  expect(watchConnection).toHaveBeenCalledTimes(1);
});
