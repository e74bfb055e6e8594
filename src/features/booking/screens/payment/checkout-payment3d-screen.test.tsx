import { act, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/reference';
import type { WebPageProps } from '@/platform/web-page/types';
import { openRoute, press, renderScreen } from '@/testing/render-screen';

import { CheckoutPayment3dScreen } from './checkout-payment3d-screen';

let page: WebPageProps;
jest.mock('@/platform/web-page', () => ({ WebPage: (props: WebPageProps) => void (page = props) }));

// The route is opened with callbacks, which navigation would rather not keep.
jest.spyOn(console, 'warn').mockImplementation(() => {});

const end = 'https://site.example/app-3d-result?';
const heard: unknown[] = [];

/** Each tells where the traveller is by then. */
const params = {
  paymentUrl: 'https://bank.example/3d',
  onPaymentSuccess: (result: string) => void heard.push(result, openRoute().name),
  onPaymentError: () => void heard.push('failed', openRoute().name),
  onClose: () => void heard.push('closed', openRoute().name),
};

const go = (...addresses: string[]) => act(async () => addresses.forEach((address) => page.onNavigate?.(address)));

beforeEach(() => {
  heard.length = 0;
  renderScreen(CheckoutPayment3dScreen, params);
});

test('the first result counts, and is told when the page has gone', async () => {
  await go('https://bank.example/3d?status=asking');
  expect([page.address, openRoute().name]).toEqual([params.paymentUrl, 'Screen']);
  await go(`${end}status=Success&hash=a==`, `${end}status=fail`);
  expect(heard).toEqual(['{"status":"Success","hash":"a=="}', 'Below']);
});

test.each<[string, unknown[], () => Promise<void>]>([
  ["the bank's no", ['failed', 'Below'], () => go(`${end}status=fail`)],
  ['the cross', ['closed', 'Below'], () => press('close-button')],
  ['the back key', ['closed', 'Below'], () => act(async () => navigationRef.goBack())],
])('%s', async (_, outcome, leave) => {
  await leave();
  expect(heard).toEqual(outcome);
  screen.unmount();
  expect(heard).toEqual(outcome);
});
