import { fireEvent, render, screen } from '@testing-library/react-native';

import { links } from '../links';

import { WebPage } from './index';

const mockDecide = jest.fn();
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: (...answer: unknown[]) => mockDecide(...answer) },
}));

const view = () => screen.getByTestId('page');

test.each([
  ['https://bank.example/pay', true],
  ['about:srcdoc', true],
  ['data:text/html,frame', true],
  ['blob:https://bank.example/1', true],
  ['tel:08500000000', false],
  ['bank-app://confirm?id=1', false],
])('%s belongs to the page: %s', async (url, isOfPage) => {
  const openAddress = jest.spyOn(links, 'openAddress').mockResolvedValue();
  await render(<WebPage testID="page" address="https://bank.example" />);
  await fireEvent(view(), 'shouldStartLoadWithRequest', { nativeEvent: { url, lockIdentifier: 7 } });
  expect(mockDecide.mock.calls).toEqual([[isOfPage, 7]]);
  expect(openAddress.mock.calls).toEqual(isOfPage ? [] : [[url]]);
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
