const phone = { EXPO_PUBLIC_PHONE_SERVICES: 'http://192.168.1.20:4010' };
const started = { EXPO_PUBLIC_BROWSER_SERVICES: 'http://localhost:4011' };
const agency = { EXPO_PUBLIC_APP_API_URL: 'https://api.example/api/v2/mobile' };

afterEach(() => jest.restoreAllMocks());

test.each([
  ['android', {}, 'http://10.0.2.2:4010'],
  ['ios', {}, 'http://localhost:4010'],
  ['ios', { ...phone, ...started }, 'http://192.168.1.20:4010'],
  ['android', { ...agency, ...phone, ...started }, 'https://api.example'],
  ['web', { ...agency, ...phone, ...started }, 'http://localhost:4011'],
])('%s with %j talks to %s', async (OS, set, host) => {
  jest.resetModules();
  jest.replaceProperty(process, 'env', { ...process.env, ...set });
  const { Platform } = await import('react-native');
  jest.replaceProperty(Platform, 'OS', OS as typeof Platform.OS);
  const { settings } = await import('./settings');
  expect(settings.APP_API_URL).toBe(`${host}/api/v2/mobile`);
});
