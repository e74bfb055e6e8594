import { logHomepageHotelSelectItem, logViewItemList } from '@/core/analytics/list-events';
import { toLabelId } from '@/core/helpers/labels';
import { openHotelPage } from '@/core/navigation/open-hotel-page';
import type { HomeHotel } from '@/core/records/home';
import type { HotelRecord } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import {
  removeSearchTerm,
  setDirectNavigationInfo,
  setHomepageListInfo,
  setHotelIndex,
  setHotelListSearchType,
} from '@/core/store/hotel';

/** The reports of a hotel page name the list that it was opened from. */
export function setListOrigin(listName: string) {
  const origin = { listName, listId: toLabelId(listName), locationId: 'homepage' };
  store.dispatch(setHomepageListInfo(origin));
  store.dispatch(setDirectNavigationInfo(origin));
}

export const reportHotels = (hotels: { item: HomeHotel; index: number }[], listName: string) =>
  void logViewItemList(
    hotels.map(({ item, index }) => ({ item: item as HotelRecord, index })),
    'homepage',
    listName,
    toLabelId(listName),
  );

export function pressHotel(hotel: HomeHotel, index: number, listName: string) {
  store.dispatch(setHotelIndex(index));
  setListOrigin(listName);
  void logHomepageHotelSelectItem(hotel as HotelRecord, index, listName, toLabelId(listName), 'homepage');
  store.dispatch(removeSearchTerm());
  store.dispatch(setHotelListSearchType('hotel'));
  const { id = '', hotelName, title, isPremium, IsPremium } = hotel;
  openHotelPage({ id, name: hotelName || title, isPremium: isPremium || IsPremium });
}
