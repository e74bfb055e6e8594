/*
 * Builds the settings anew under different environments and platforms, then checks the addresses,
 * links and warnings that follow from them. Settings are worked out once, as their module is read,
 * so each test calls `build` first and imports afterwards. A static import at the top would fix
 * the values before any test could change them.
 */
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

const phone = { EXPO_PUBLIC_PHONE_SERVICES: 'http://192.168.1.20:4010' };
const started = { EXPO_PUBLIC_BROWSER_SERVICES: 'http://localhost:4011' };
const agency = { EXPO_PUBLIC_APP_API_URL: 'https://api.example/api/v2/mobile' };

/** Whatever is read next belongs to a build with these settings. */
function build(set: NodeJS.Dict<string>) {
  // Without this the next import would return the module already read, with the values of the test
  // before.
  jest.resetModules();
  jest.replaceProperty(process, 'env', { ...process.env, ...set });
}

afterEach(() => jest.restoreAllMocks());

// In the browser the started services win over all else. On phones they are ignored: the agency's
// address comes first, then the phone services, then this machine.
test.each([
  ['android', {}, 'http://10.0.2.2:4010'],
  ['ios', {}, 'http://localhost:4010'],
  ['ios', { ...phone, ...started }, 'http://192.168.1.20:4010'],
  ['ios', { EXPO_PUBLIC_PHONE_SERVICES: 'http://192.168.1.20:4010/' }, 'http://192.168.1.20:4010'],
  ['android', { ...agency, ...phone, ...started }, 'https://api.example'],
  ['web', { ...agency, ...phone, ...started }, 'http://localhost:4011'],
])('%s with %j talks to %s', async (OS, set, host) => {
  build(set);
  // Imported after the reset, so that this is the same `Platform` that the settings read. The
  // system has to be replaced before they are imported.
  const { Platform } = await import('react-native');
  jest.replaceProperty(Platform, 'OS', OS as typeof Platform.OS);
  const { settings } = await import('./settings');
  expect(settings.APP_API_URL).toBe(`${host}/api/v2/mobile`);
});

test.each(['', '/'])('an address that ends in "%s" gets the slash that paths need, or stays as it is', async (end) => {
  const set = `https://host.example/a${end}`;
  const bare = 'https://host.example/a';
  // Most addresses lose a slash at their end, two are given exactly one, and the last two stay as
  // they were set. The keys also serve as the names of the variables to set.
  const expected = {
    ...{ APP_API_URL: bare, GTC_API_URL: bare, RUVUR_BACKREF: bare, CAMPAIGN_IMAGE_BASE_URL: bare },
    ...{ HOTEL_IMAGE_HOST: bare, TOUR_IMAGE_HOST: bare, VIDEO_IMAGE_HOST: bare },
    ...{ ASSET_URL: `${bare}/`, VIDEO_PLAYER_URL: `${bare}/` },
    ...{ HARDAL_ENDPOINT: set, MAP_SEARCH_URL: set },
  };
  build(Object.fromEntries(Object.keys(expected).map((name) => [`EXPO_PUBLIC_${name}`, set])));
  expect((await import('./settings')).settings).toMatchObject(expected);
});

test.each([
  { EXPO_PUBLIC_SITE_DOMAIN: 'www.site.example' },
  { EXPO_PUBLIC_SITE_DOMAIN: 'site.example' },
  { EXPO_PUBLIC_RUVUR_BACKREF: 'https://www.site.example/' },
])('with %j links are known with and without "www."', async (set) => {
  build(set);
  const { trimAddress } = await import('./helpers/trim-address');
  expect(['www.site', 'site', 'other'].map((host) => trimAddress(`https://${host}.example/a/?b`))).toEqual([
    'https://www.site.example/a',
    'https://site.example/a',
    'https://other.example/a/?b',
  ]);
});

test('short links are those of the own domain and of the listed ones, however the list is written', async () => {
  // The space and the comma at the end are deliberate: the list must still come out as two
  // markers, without an empty third.
  build({ EXPO_PUBLIC_SHORT_LINK_DOMAIN: 'own.example', EXPO_PUBLIC_SHORT_LINK_MARKERS: 'a.example, b.example,' });
  const { attribution } = await import('@/platform/attribution');
  const resolveLink = jest.spyOn(attribution, 'resolveLink');
  const { AdjustDeepLinkService } = await import('./linking/adjust-deep-link-service');
  const short = ['https://own.example/x', 'https://a.example/x', 'https://b.example/x'];
  // The last link belongs to no listed domain, so it must not reach `resolveLink`.
  for (const link of [...short, 'https://site.example/x']) AdjustDeepLinkService.handle(link, 'URL_EVENT', () => {});
  expect(resolveLink.mock.calls.flat()).toEqual(short);
});

test('a build for the agency names its empty settings, but for those that may be', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  build({});
  await import('../../app.config');
  expect(warn).not.toHaveBeenCalled();

  build({ ...agency, EXPO_PUBLIC_FAX_NUMBER: '0212 111 11 11' });
  await import('../../app.config');
  const named = String(warn.mock.calls).match(/[A-Z]+_\w+/g);
  // `.env.example` is the full list of names. A setting added there has to be named by the warning
  // when empty, or be listed below; otherwise this test fails.
  const all = Object.keys(parseEnv(readFileSync('.env.example', 'utf8')));
  expect(all.filter((name) => !named?.includes(name)).sort()).toEqual([
    'EXPO_PUBLIC_ADJUST_APP_TOKEN',
    'EXPO_PUBLIC_APP_API_URL',
    'EXPO_PUBLIC_APP_WATCHER_URL',
    'EXPO_PUBLIC_DEV_TOOLS_ENABLED',
    'EXPO_PUBLIC_FACEBOOK_APP_ID',
    'EXPO_PUBLIC_FAX_NUMBER',
    'EXPO_PUBLIC_INSIDER_APP_GROUP',
    'EXPO_PUBLIC_PHONE_SERVICES',
    'EXPO_PUBLIC_TOUR_IMAGE_HOST',
    'GOOGLE_MAPS_API_KEY',
    'INSIDER_MAVEN_REPOS',
  ]);
  // Counts both imports: the local build warned of nothing, and the agency's build puts all names
  // into one warning.
  expect(warn).toHaveBeenCalledTimes(1);
});
