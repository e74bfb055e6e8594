import { buildStay } from '@/core/helpers/stay';
import { navigate, openInTabs } from '@/core/navigation/reference';
import type { PageRoute } from '@/core/records/hotel-search';
import { settings } from '@/core/settings';
import { store } from '@/core/store';
import { hideAlert } from '@/core/store/alert';
import { removeHotelListData, setHotelAccommodationDate, setHotelListData, setSearchTerm } from '@/core/store/hotel';
import { hideLoader } from '@/core/store/loader';
import { links } from '@/platform/links';

import { HotelAPI } from './hotel-api';
import { routePage } from './page-routing';

jest.mock('@/core/navigation/reference', () => ({ navigate: jest.fn(), openInTabs: jest.fn() }));
jest.mock('@/platform/links', () => ({ links: { openAddress: jest.fn(async () => {}) } }));

const screen = {};
const getRoute = jest.spyOn(HotelAPI, 'getRoute');
const alertText = () => {
  jest.runAllTimers();
  return store.getState().alert.msg;
};

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(hideAlert());
  store.dispatch(removeHotelListData());
  store.dispatch(setSearchTerm({ name: 'Bodrum' }));
});

describe('an address with a screen of its own', () => {
  test.each([
    ['zv-club', openInTabs, ['AccountStack', 'WhatIsZvClub']],
    ['https://site.example/zv-club', openInTabs, ['AccountStack', 'WhatIsZvClub']],
    ['resmi-tatil-gunleri', openInTabs, ['Category', 'PublicHolidayScreen']],
    ['kayak-merkezleri', openInTabs, ['Category', 'WinterHotels']],
    ['/kayak-merkezleri/#kar', openInTabs, ['Category', 'WinterHotels']],
    ['kampanyalar?utm_source=app ', navigate, ['HotelModal', { screen: 'CategoryCampaignScreen' }]],
    ['tatil-kampanyalari', navigate, ['HotelModal', { screen: 'CategoryCampaignScreen' }]],
    [`https://${settings.SITE_DOMAIN}/kampanyalar/`, navigate, ['HotelModal', { screen: 'CategoryCampaignScreen' }]],
    ['https://bank.example/kampanyalar/', links.openAddress, ['https://bank.example/kampanyalar/']],
    ['otel-kategorileri', navigate, ['HotelModal', { screen: 'HotelThemes' }]],
    ['https://site.example/otel-kategorileri', links.openAddress, ['https://site.example/otel-kategorileri']],
  ])('%s', async (address, operation, expected) => {
    await expect(routePage(address, screen)).resolves.toBeUndefined();
    expect(operation).toHaveBeenCalledWith(...expected);
    expect(getRoute).not.toHaveBeenCalled();
  });
});

describe('the route that the server knows', () => {
  const page = { url: 'a/b', name: 'Ad', webId: 7 };

  test.each<[string, PageRoute, string, object]>([
    ['DynamicPageTour', page, 'HotelModal', { screen: 'TourCategories', params: { url: 'a/b', title: 'Ad' } }],
    ['Tour', page, 'HotelStack', { screen: 'TourDetail', params: { url: 'a/b', tourName: 'Ad' } }],
    ['TourCategory', page, 'HotelStack', { screen: 'TourList' }],
    ['HotelRegion', page, 'HotelStack', { screen: 'HotelListScreen', params: { url: 'a/b' } }],
    ['Hotel', page, 'HotelStack', { screen: 'HotelDetailScreen', params: { id: 7, hotelName: 'Ad' } }],
    ['HotelTheme', page, 'HotelStack', { screen: 'HotelListScreen' }],
  ])('%s', async (type, route, stack, target) => {
    getRoute.mockResolvedValue({ ...route, type });
    await expect(routePage('kibris-otelleri', screen)).resolves.toEqual({ ...route, type, hasDynamicPack: true });
    expect(jest.mocked(navigate).mock.calls).toEqual([[stack, target]]);
    expect(store.getState().loader.show).toBe(false);
  });

  test('is waited for under the overlay, whoever hides it meanwhile', async () => {
    let answer = (_: PageRoute) => {};
    getRoute.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    const routed = routePage('spa-otelleri', screen);
    store.dispatch(hideLoader());
    expect(store.getState().loader.show).toBe(true);
    answer({ type: 'HotelRegion' });
    await routed;
    expect(store.getState().loader.show).toBe(false);
  });

  test('a region becomes the search, under whichever text it has', async () => {
    getRoute.mockResolvedValue({ type: 'HotelCategory', name: '', label: 'Spa', url: 'spa' });
    await routePage('spa-otelleri', screen);
    expect(store.getState().hotel.searchTerm).toMatchObject({ name: 'Spa', url: 'spa', hasDynamicPack: false });
  });

  test('another region begins without the filters of the last one, and not in the past', async () => {
    store.dispatch(setHotelListData({ data: [], selectedFilters: [{ url: 'bolge/Antalya/Akseki' } as never] }));
    store.dispatch(setHotelAccommodationDate(buildStay('2020-07-01', '2020-07-06', 'link')));
    getRoute.mockResolvedValue({ type: 'HotelCategory', name: 'İstanbul', url: '/istanbul-otelleri' });
    await routePage('istanbul-otelleri', screen);
    const { hotelListData, accommodationDate } = store.getState().hotel;
    expect(hotelListData).toMatchObject({ selectedFilters: [], searchTrigger: true });
    expect(accommodationDate.firstDay > '2026').toBe(true);
  });

  test('a tour category can be searched for again', async () => {
    getRoute.mockResolvedValue({ type: 'TourCategory', name: 'Balkanlar', url: 'balkan' });
    await routePage('balkan-turlari', screen);
    expect(store.getState().tour.searchTerm).toEqual({
      caption: 'Balkanlar',
      label: 'Balkanlar',
      url: 'balkan',
      type: 'TourCategory',
    });
  });

  test('one hotel leaves a list beneath as it is', async () => {
    const list = { data: [{ id: 1, hotelName: 'Deniz' }], currentPage: 2, searchTrigger: false };
    getRoute.mockResolvedValue({ type: 'Hotel', name: 'Kum', webId: 7 });

    await routePage('kum-otel', screen);
    expect(store.getState().hotel.searchTerm.name).toBe('Kum');

    store.dispatch(setSearchTerm({ name: 'Bodrum' }));
    store.dispatch(setHotelListData(list));
    await routePage('kum-otel', screen);
    expect(store.getState().hotel).toMatchObject({ searchTerm: { name: 'Bodrum' }, hotelListData: list });
  });
});

describe('settles and tells', () => {
  test.each([
    ['without a navigation', 'x', null, 'Yönlendirme yapılamadı.'],
    ['without an address', '', screen, 'Yönlendirme işlemi yapılamadı.'],
  ])('%s', async (_, address, navigation, text) => {
    await expect(routePage(address, navigation)).resolves.toBeUndefined();
    expect(alertText()).toBe(text);
  });

  test.each([
    ['a failed lookup', () => Promise.reject(new Error('API Msg: Bakımdayız.')), 'Bakımdayız.'],
    ['a route without a type', async () => ({ url: 'x' }), 'Yönlendirme işlemi yapılamadı.'],
    ['no route at all', async () => null as never, 'Beklenmedik bir hata oluştu.'],
  ])('%s', async (_, answer, text) => {
    getRoute.mockImplementation(answer);
    await expect(routePage('x', screen)).rejects.toBeTruthy();
    expect(store.getState().loader.show).toBe(false);
    expect(alertText()).toBe(text);
    expect(navigate).not.toHaveBeenCalled();
  });

  test('an address that the system cannot open', async () => {
    jest.mocked(links.openAddress).mockRejectedValueOnce(new Error('none'));
    await routePage('https://site.example', screen);
    await Promise.resolve();
    expect(alertText()).toBe('Beklenmedik bir hata oluştu.');
  });
});
