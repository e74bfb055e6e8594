import { attribution } from './index';

const mockResolve = jest.fn();
jest.mock('../joined-services', () => ({ joinedServices: { attribution: true } }));
jest.mock('react-native-adjust', () => ({
  Adjust: { initSdk() {}, processAndResolveDeeplink: (...call: unknown[]) => mockResolve(...call) },
  AdjustDeeplink: class {},
  AdjustConfig: class {
    setFbAppId() {}
    disableDeferredDeeplinkOpening() {}
    setDeferredDeeplinkCallback() {}
  },
}));

test('a short link waits 5 seconds for its target, and as long again if the service starts later', async () => {
  jest.useFakeTimers();
  const heard: (string | null)[] = [];
  const resolve = () => void attribution.resolveLink('short').then((target) => heard.push(target));

  resolve();
  await jest.advanceTimersByTimeAsync(60_000);
  attribution.start({ appToken: '', facebookAppId: '', onDeferredLink() {} });
  await jest.advanceTimersByTimeAsync(4999);
  expect(heard).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  expect(heard).toEqual([null]);

  resolve();
  await jest.advanceTimersByTimeAsync(4999);
  mockResolve.mock.lastCall[1]('target');
  await jest.advanceTimersByTimeAsync(1);
  expect(heard).toEqual([null, 'target']);
});
