import { buildStay } from '@/core/helpers/stay';
import { navigate } from '@/core/navigation/reference';
import { HotelSearchService } from '@/core/services/hotel-search-service';
import { settings } from '@/core/settings';
import { store } from '@/core/store';
import { showAlert } from '@/core/store/alert';
import { removeWebViewLink } from '@/core/store/app-navigation';
import { setHotelAccommodationDate } from '@/core/store/hotel';

import { DeepLinkManager } from './deep-link-manager';

jest.mock('@/core/navigation/reference', () => ({ navigate: jest.fn() }));

const routing = jest.spyOn(HotelSearchService, 'routing').mockResolvedValue(undefined);
const site = settings.RUVUR_BACKREF;

/** The container with this route in focus. */
const at = (name: string) => ({ navigate, getCurrentRoute: () => ({ name }) });

async function follow(link: string, navigation: Parameters<typeof DeepLinkManager.handle>[1] = at('Home')) {
  const handled = DeepLinkManager.handle(link, navigation, store.dispatch);
  await jest.runAllTimersAsync();
  await handled;
}

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(removeWebViewLink());
});

test.each([
  ['zentravoya://payment/abc?d=1', { url: `${site}/payment/abc?d=1` }],
  [`${site}/user/reset/x`, { url: `${site}/user/reset/x` }],
  [
    `${site}/gizlilik-sozlesmesi?utm=1`,
    { url: `${site}/gizlilik-sozlesmesi?requestMode=zentravoyaApp`, title: 'Gizlilik Sözleşmesi' },
  ],
])('%s opens as a web page', async (link, page) => {
  await follow(link);
  expect(store.getState().appNavigation.webViewLink).toEqual(page);
  expect(routing).not.toHaveBeenCalled();
});

test.each([
  [`${site}/antalya-otelleri?utm=1`, 'antalya-otelleri'],
  ['zentravoya://antalya-otelleri', 'antalya-otelleri'],
  ['https://elsewhere.example/x', 'https://elsewhere.example/x'],
  [`${site}/search?type=otel&url=antalya-otelleri`, 'antalya-otelleri'],
])('%s goes to the router', async (link, page) => {
  await follow(link);
  expect(routing.mock.calls).toEqual([[page, expect.anything()]]);
});

test.each([
  ...[site, `${site}/`, `${site}/?utm=1`, `${site}/hotel/detailid/`, 'https://insiderzentravoya.example/x', ''],
  // Foreign addresses behind the app's own
  ...['zentravoya://https://evil.example/x', `${site}/ https://evil.example/x`],
  'zentravoya://search?type=otel&url=https%3A%2F%2Fevil.example',
])('"%s" leads nowhere', async (link) => {
  await follow(link);
  expect(routing).not.toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();
});

test('a hotel opens over the tabs, whatever lay above them', async () => {
  await follow(`${site}/hotel/detailid/0042/#odalar`, at('HotelListScreen'));
  expect(jest.mocked(navigate).mock.calls).toEqual([
    ['TabNavigator'],
    ['HotelStack', { screen: 'HotelDetailScreen', params: { id: '0042', hotelName: '' } }],
  ]);
});

test('a hotel opens for a stay to come', async () => {
  jest.setSystemTime(new Date(2030, 5, 10, 12));
  store.dispatch(setHotelAccommodationDate(buildStay('2030-06-01', '2030-06-06', 'link')));
  await follow(`${site}/hotel/detailid/42`);
  expect(store.getState().hotel.accommodationDate.firstDay >= '2030-06-10').toBe(true);
});

test.each([
  ['of a page that the link closes', true, 'hotel/detailid/42', false],
  ['of a page that stays below the sheet', true, 'payment/abc', true],
  ['of anything else', false, 'hotel/detailid/42', true],
])('a message %s', async (_, shouldGoBack, link, stays) => {
  const onPress = jest.fn();
  store.dispatch(showAlert({ type: 'error', msg: 'Süre Doldu!', shouldGoBack, onPress }));
  await follow(`${site}/${link}`, at('CheckoutCustomer'));
  expect(store.getState().alert.show).toBe(stays);
  expect(onPress).toHaveBeenCalledTimes(stays ? 0 : 1);
});

test('a page opens even if the tabs could not be returned to', async () => {
  jest.mocked(navigate).mockImplementationOnce(() => {
    throw new Error('x');
  });
  await follow(`${site}/antalya-otelleri`, at('HotelListScreen'));
  expect(routing).toHaveBeenCalledTimes(1);
});

test('a failed routing ends here', async () => {
  routing.mockRejectedValueOnce(new Error('x'));
  await expect(follow(`${site}/x`)).resolves.toBeUndefined();
});
