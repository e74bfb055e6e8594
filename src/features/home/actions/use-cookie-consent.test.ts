import { renderHook } from '@testing-library/react-native';

import { openInTabs } from '@/core/navigation/reference';
import { storage } from '@/platform/storage';

import { useCookieConsent } from './use-cookie-consent';

jest.mock('@/core/navigation/reference', () => ({ openInTabs: jest.fn() }));

const consents = () => (globalThis.platformCalls ?? []).filter(({ call }) => call === 'setConsent');

beforeEach(() => {
  globalThis.platformCalls = [];
});

test('what was chosen is written down, passed on, and left for the home page', async () => {
  const { keep } = renderHook(useCookieConsent).result.current;
  await keep({ performance: true, operational: false, advert: false });
  expect(await storage.getItem('userConsent')).toBe('manage');
  expect(await storage.getItem('userCookies')).toBe(
    '{"required":true,"performance":true,"operational":false,"advert":false}',
  );
  expect(consents()).toMatchObject([
    { details: { analytics_storage: true, ad_storage: false, functionality_storage: false, security_storage: false } },
  ]);
  expect(openInTabs).toHaveBeenCalledWith('Home');
});

test('a choice that can not be written down changes nothing', async () => {
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('voll'));
  await renderHook(useCookieConsent).result.current.allowAll();
  expect(consents()).toEqual([]);
  expect(openInTabs).not.toHaveBeenCalled();
});
