import { screen } from '@testing-library/react-native';

import { HotelAPI } from '@/core/services/hotel-api';
import { store } from '@/core/store';
import { setHotelListData, setSearchTerm } from '@/core/store/hotel';
import { openRoute, press, renderScreen, resetStore } from '@/testing/render-screen';

import { HotelListScreen } from './hotel-list-screen';

const search = jest.spyOn(HotelAPI, 'hotelSearch');

beforeEach(() => {
  resetStore();
  search.mockReset().mockResolvedValue({ items: [] });
  store.dispatch(setSearchTerm({ name: 'Kıbrıs Otelleri', url: '/kibris-otelleri', hasDynamicPack: true }));
});

test('a double press on a tab searches once, a later one again', async () => {
  const now = jest.spyOn(Date, 'now');
  store.dispatch(setHotelListData({ data: [], searchType: 'hotel', searchTrigger: false }));
  renderScreen(HotelListScreen);
  for (const time of [10_000, 10_200, 20_000]) {
    now.mockReturnValue(time);
    await press('hotel-list-tab-package');
  }
  now.mockRestore();
  expect(search.mock.calls.map(([{ isPackage }]) => isPackage)).toEqual([true, true]);
});

test.each([
  ['hotel', /sonuç bulunamadı$/],
  ['package', /"Kazandıran Paket" bulunamadı/],
] as const)('an empty %s list names what was searched for', (searchType, text) => {
  store.dispatch(setHotelListData({ data: [], searchType, searchTrigger: false }));
  renderScreen(HotelListScreen);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a banner is looked up once, and opens its hotel', async () => {
  const detail = { mobileImage: 'banner.jpg', appLink: 'zentravoya://deniz-otel' };
  const look = jest.spyOn(HotelAPI, 'getRoute').mockResolvedValue({ type: 'Hotel', webId: 7, label: 'Deniz Otel' });
  store.dispatch(
    setHotelListData({ data: [], imageBanners: [{ order: 0, routeId: 1, detail }], searchTrigger: false }),
  );
  renderScreen(HotelListScreen);
  await press('hotel-list-image-banner-1');
  expect(look).toHaveBeenCalledTimes(1);
  expect(openRoute()).toMatchObject({ params: { params: { id: 7, hotelName: 'Deniz Otel' } } });
});
