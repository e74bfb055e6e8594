import { act, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/reference';
import type { PageRoute } from '@/core/records/hotel-search';
import { HotelAPI } from '@/core/services/hotel-api';
import { store } from '@/core/store';
import { setHotelListCurrentPage, setHotelListData, setSearchTerm } from '@/core/store/hotel';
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

test('a banner that is looked up slowly covers nothing that was begun since, and holds up no other one', async () => {
  const banner = (routeId: number) => ({ order: 0, routeId, detail: { mobileImage: 'b.jpg', appLink: `/${routeId}` } });
  const answers: ((route: PageRoute) => void)[] = [];
  const look = jest.spyOn(HotelAPI, 'getRoute');
  look.mockReset().mockImplementation(() => new Promise((give) => answers.push(give)));
  store.dispatch(setHotelListData({ data: [], imageBanners: [banner(1), banner(2)], searchTrigger: false }));
  renderScreen(HotelListScreen);
  for (const id of [1, 1, 2]) await press(`hotel-list-image-banner-${id}`);
  expect(look.mock.calls).toEqual([[{ url: '/1' }], [{ url: '/2' }]]);

  await press('hotel-list-filter-button');
  await act(async () => answers[0]?.({ type: 'Hotel', webId: 1 }));
  expect(openRoute().params).toMatchObject({ screen: 'FilterScreen' });
  await act(async () => navigationRef.goBack());
  await act(async () => void store.dispatch(setHotelListCurrentPage(2)));
  await act(async () => answers[1]?.({ type: 'Hotel', webId: 2 }));
  expect(openRoute().name).toBe('Screen');
});
