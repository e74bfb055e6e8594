import { act } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { setHotelCustomersTemp, setHotelListData } from '@/core/store/hotel';
import { setTourDetail, setTourListData } from '@/core/store/tour';
import { renderScreen, resetStore } from '@/testing/render-screen';

import { useForgottenSearches } from './use-forgotten-searches';

function Home() {
  useForgottenSearches();
  return null;
}

test('lists, pages and what was picked there are forgotten once the screen is in front again', () => {
  resetStore();
  renderScreen(Home);
  act(() => navigationRef.navigate('HotelStack'));
  store.dispatch(setHotelListData({ currentPage: 2 }));
  store.dispatch(setHotelCustomersTemp({ adults: 4, children: 0, childAges: [], customersText: '4 Yetişkin' }));
  store.dispatch(setTourListData({ currentPage: 2 }));
  store.dispatch(setTourDetail({ headerId: 1 }));
  expect(store.getState().hotel.hotelListData).not.toBeNull();
  act(() => navigationRef.goBack());
  const { hotel, tour } = store.getState();
  expect(hotel).toMatchObject({ hotelListData: null, customersTemp: null });
  expect([tour.tourListData, tour.tourDetail]).toEqual([null, {}]);
});
