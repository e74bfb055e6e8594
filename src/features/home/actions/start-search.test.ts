import { navigate } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { setConfig } from '@/core/store/config';
import { setHotelAccommodationDate, setHotelCustomers, setSearchTerm } from '@/core/store/hotel';
import { removeTourSearchTerm, setTourCustomers, setTourSearchTerm } from '@/core/store/tour';
import { showDialog } from '@/platform/dialog';
import { resetStore } from '@/testing/render-screen';

import { startHotelSearch, startTourSearch } from './start-search';

jest.mock('@/core/navigation/reference', () => ({ navigate: jest.fn() }));
jest.mock('@/platform/dialog', () => ({ showDialog: jest.fn() }));
jest.useFakeTimers();

const { hotel, tour, config } = store.getState();
const everywhere = { name: 'Yurtiçi Oteller', url: '/yurtici-oteller', isDefault: true };
const setMenu = (...hotelMenu: (typeof everywhere)[]) => store.dispatch(setConfig({ ...config, hotelMenu }));

beforeEach(() => {
  resetStore();
  setMenu(everywhere);
});

function alertText() {
  jest.runAllTimers();
  return store.getState().alert.msg;
}

test('without a destination the default one is searched', () => {
  startHotelSearch();
  expect(store.getState().hotel.searchTerm).toEqual(everywhere);
  expect(navigate).toHaveBeenCalledWith('HotelStack', { screen: 'HotelListScreen' });
  expect(alertText()).toBe('');
});

test.each([
  [true, 'PremiumHotelDetailScreen'],
  [undefined, 'HotelDetailScreen'],
])('one hotel, premium %s, opens %s', (isPremium, screen) => {
  store.dispatch(setSearchTerm({ name: 'Deniz', type: 'Hotel', webId: 7, isPremium }));
  startHotelSearch();
  expect(navigate).toHaveBeenCalledWith('HotelStack', { screen, params: { id: 7, hotelName: 'Deniz' } });
  expect(store.getState().hotel.isSearchNavigation).toBe(true);
});

test.each([
  ['a destination', () => setMenu(), 'Lütfen otel, şehir, bölge veya tema adı giriniz'],
  [
    'dates',
    () => store.dispatch(setHotelAccommodationDate({ ...hotel.accommodationDate, dateText: '' })),
    'Lütfen bir tarih seçiniz.',
  ],
  [
    'guests',
    () => store.dispatch(setHotelCustomers({ ...hotel.customers, adults: 0 })),
    'En az bir yetişkin seçmelisiniz.',
  ],
])('a hotel search needs %s', (_, prepare, text) => {
  prepare();
  startHotelSearch();
  expect(alertText()).toBe(text);
  expect(navigate).not.toHaveBeenCalled();
});

describe('tours', () => {
  const term = { ...tour.searchTerm, id: 12, label: 'Balkanlar', url: '/balkan' };

  test.each([
    ['Tour', { screen: 'TourDetail', params: { id: 12, tourName: 'Balkanlar', url: '/balkan' } }],
    ['TourCategory', { screen: 'TourList' }],
  ])('%s opens its screen in any period', (type, opened) => {
    store.dispatch(setTourSearchTerm({ ...term, type }));
    startTourSearch();
    expect(navigate).toHaveBeenCalledWith('HotelStack', opened);
  });

  test('the first thing missing is told', () => {
    store.dispatch(setTourSearchTerm({ ...term, type: 'Tour' }));
    store.dispatch(setTourCustomers({ ...tour.customers, adults: 0 }));
    startTourSearch();
    expect(showDialog).toHaveBeenLastCalledWith('', 'En az bir yetişkin seçmelisiniz.');
    store.dispatch(removeTourSearchTerm());
    startTourSearch();
    expect(showDialog).toHaveBeenLastCalledWith('', 'Lütfen bir tur seçiniz.');
    expect(navigate).not.toHaveBeenCalled();
  });
});
