/*
 * Covers the pure part of the start: comparing versions, choosing the update prompt and building
 * the configuration. Several cases pass raw answers through `readAnswer` first, because the
 * functions rely on it to mend odd shapes.
 */
import { readAnswer } from '@/core/helpers/read-answer';
import type { SplashData } from '@/core/records/start-up';

import { compareVersions, toAppConfig, updatePrompt } from './start-up';

const read = (answer: object) => readAnswer<SplashData>('/home/splash', answer);

test.each([
  ['5.3.2', true],
  ['5.4', true],
  ['6', true],
  ['5.3.10', true],
  ['5.3.1', false],
  ['5.3', false],
  ['5.2.9', false],
  ['5.3.1.1', false],
  ['x', false],
])('%s is newer than 5.3.1: %s', (candidate, newer) => {
  expect(compareVersions(candidate, '5.3.1')).toBe(newer);
});

// These entries are measured against APP_VERSION itself: once that reaches 5.3.2, the forced entry
// no longer counts and the first expectation fails.
test('a forced update outweighs an offered one, and old entries count for nothing', () => {
  const forced = { version: '5.3.2', action: 'force-update' };
  const offered = { version: '5.4.0', action: 'info' };
  expect(updatePrompt([offered, forced])?.type).toBe('force');
  expect(updatePrompt([offered])?.type).toBe('info');
  expect(updatePrompt([{ version: '5.3.1', action: 'force-update' }])).toBeUndefined();
  expect(updatePrompt(read({ getMobileVersion: null }).getMobileVersion)).toBeUndefined();
});

test('a list that comes as a record, or a version as a number, stops no start', () => {
  const record = { first: {} };
  expect(updatePrompt(read({ getMobileVersion: record }).getMobileVersion)).toBeUndefined();
  // `compareVersions` splits text, so this passes only if the number 6 has become a string on the
  // way.
  const { getMobileVersion } = read({ getMobileVersion: [{ version: 6, action: 'info' }] });
  expect(updatePrompt(getMobileVersion)?.type).toBe('info');
  expect(toAppConfig(read({ hotelMenu: record, barCounters: record }), true)).toMatchObject({
    hotelMenu: [],
    barCounters: [],
  });
});

test('start-up data with gaps still gives a whole configuration', () => {
  const config = toAppConfig(
    {
      config: { LoyaltyMinCartApp: '250' },
      hotelMenu: [
        { url: '/yurtici-oteller', title: 'Yurtiçi Oteller' },
        { url: '/kibris-otelleri', name: 'Kıbrıs', title: 'Kıbrıs Otelleri' },
      ],
    },
    true,
  );
  expect(config).toMatchObject({
    loyaltyMinCart: 250,
    loyaltyMaxUsablePoint: 0,
    appDownloadAndroid: '',
    campaigns: [],
  });
  // An item without a name takes its title, an existing name stays, and only the address with
  // 'yurtici-oteller' becomes the default.
  expect(config.hotelMenu).toEqual([
    { url: '/yurtici-oteller', title: 'Yurtiçi Oteller', name: 'Yurtiçi Oteller', isDefault: true },
    { url: '/kibris-otelleri', name: 'Kıbrıs', title: 'Kıbrıs Otelleri' },
  ]);
  expect(config.sessionId).toMatch(/^S-[A-Za-z0-9]{20}$/);
});
