import { Linking } from 'react-native';

import { links } from './index';

const mockFindBrowsers = jest.fn();
const mockOpenBrowser = jest.fn();
jest.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: async () => mockFindBrowsers(),
  openBrowserAsync: async (...details: unknown[]) => mockOpenBrowser(...details),
}));

const browser = { preferredBrowserPackage: 'browser.app' };

test.each([
  ['https://www.site.example/en-iyi-fiyat-garantisi', 'browser', browser],
  ['https://WWW.Site.example?from=app', 'browser', browser],
  ['https://www.site.example.other.example/', 'system', browser],
  ['https://maps.example/?q=www.site.example', 'system', browser],
  ['tel:08500000000', 'system', browser],
  ['https://www.site.example/', 'system', {}],
])('%s is handed to the %s, with the browsers %j', async (address, opener, found) => {
  process.env.EXPO_PUBLIC_SITE_DOMAIN = 'www.site.example';
  mockFindBrowsers.mockReturnValue(found);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.clearAllMocks();
  await links.openAddress(address);
  expect(mockOpenBrowser.mock.calls).toEqual(
    opener === 'browser' ? [[address, { browserPackage: 'browser.app' }]] : [],
  );
  expect(openURL.mock.calls).toEqual(opener === 'system' ? [[address]] : []);
});
