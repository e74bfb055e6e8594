import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { links } from '../links';

import { WebPage } from './index';

const mockDecide = jest.fn();
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: (...answer: unknown[]) => mockDecide(...answer) },
}));

const view = () => screen.getByTestId('page');

afterEach(() => jest.restoreAllMocks());

test.each<[string, string | null]>([
  ['https://bank.example/pay', null],
  ['about:srcdoc', null],
  ['data:text/html,frame', null],
  ['blob:https://bank.example/1', null],
  ['tel:08500000000', 'tel:08500000000'],
  ['bank-app://confirm?id=1', 'bank-app://confirm?id=1'],
  ['intent://confirm?id=1#Intent;action=view;scheme=bank-app;package=com.bank;end', 'bank-app://confirm?id=1'],
])('%s loads in the page, unless it is for another app', async (url, appAddress) => {
  const openAddress = jest.spyOn(links, 'openAddress').mockResolvedValue();
  await render(<WebPage testID="page" address="https://bank.example" />);
  await fireEvent(view(), 'shouldStartLoadWithRequest', { nativeEvent: { url, lockIdentifier: 7 } });
  expect(mockDecide.mock.calls).toEqual([[!appAddress, 7]]);
  expect(openAddress.mock.calls).toEqual(appAddress ? [[appAddress]] : []);
});

test.each([
  ['android', ['https://site.example/end']],
  // It asks about frames, too.
  ['ios', []],
] as const)('of all that %s asks about, %j is reported before its page has answered', async (os, reported) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(links, 'openAddress').mockResolvedValue();
  const onNavigate = jest.fn();
  await render(<WebPage testID="page" address="https://bank.example" onNavigate={onNavigate} />);
  for (const url of ['https://site.example/end', 'data:text/html,/end', 'bank-app://confirm?back=/end']) {
    await fireEvent(view(), 'shouldStartLoadWithRequest', { nativeEvent: { url, lockIdentifier: 7 } });
  }
  expect(onNavigate.mock.calls.flat()).toEqual(reported);
});

test.each([
  ['ios', 'nothing', true],
  ['ios', 'a page', false],
  ['android', 'a page', true],
] as const)("on %s, after %s has shown, a lost line covers a bank's page: %s", async (os, shown, isCovered) => {
  jest.replaceProperty(Platform, 'OS', os);
  await render(<WebPage testID="page" address="https://bank.example" loadsOnce />);
  const nativeEvent = { url: 'https://bank.example' };
  if (shown === 'a page') await fireEvent(view(), 'loadingFinish', { nativeEvent });
  let isDefaultPrevented = false;
  await fireEvent(view(), 'loadingError', {
    nativeEvent,
    persist() {},
    preventDefault: () => (isDefaultPrevented = true),
    isDefaultPrevented: () => isDefaultPrevented,
  });
  expect(!!screen.queryByText(/^Sayfa yüklenemedi/)).toBe(isCovered);
});

test.each([
  ['Android', 'renderProcessGone'],
  ['an iPhone', 'contentProcessDidTerminate'],
])("a page that %s has ended can load again, unless it is a bank's", async (_phone, event) => {
  const { rerender } = await render(<WebPage testID="page" address="https://site.example" />);
  await fireEvent(view(), event, { nativeEvent: {} });
  await fireEvent.press(screen.getByTestId('web-page-retry-button'));
  expect(view().props.newSource).toEqual({ uri: 'https://site.example' });

  await rerender(<WebPage testID="page" address="https://site.example" loadsOnce />);
  await fireEvent(view(), event, { nativeEvent: {} });
  screen.getByText(/^Sayfa yüklenemedi/);
  expect(screen.queryByTestId('web-page-retry-button')).toBeNull();
});
