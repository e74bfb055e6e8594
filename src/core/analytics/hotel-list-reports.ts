import { toLabelId } from '@/core/helpers/labels';
import type { HomeHotel } from '@/core/records/home';
import type { HotelRecord } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { setDirectNavigationInfo, setHomepageListInfo, setHotelIndex } from '@/core/store/hotel';

import { logHomepageHotelSelectItem, logViewItemList } from './list-events';

export interface SeenHotel {
  item: HomeHotel;
  /** Position in the row. */
  index: number;
}

/** A row of hotels as reports name it. */
export interface ReportedList {
  name: string;
  location: 'homepage' | 'account';
}

/** Remembers the list that a hotel is opened from, for the reports of its page. */
export function setListOrigin({ name, location }: ReportedList) {
  const origin = { listName: name, listId: toLabelId(name), locationId: location };
  store.dispatch(setHomepageListInfo(origin));
  store.dispatch(setDirectNavigationInfo(origin));
}

export const reportHotels = (hotels: SeenHotel[], { name, location }: ReportedList) =>
  void logViewItemList(
    hotels.map(({ item, index }) => ({ item: item as HotelRecord, index })),
    location,
    name,
    toLabelId(name),
  );

/** Reports the hotel chosen from the row, before its page opens. */
export function reportChoice(hotel: HomeHotel, index: number, list: ReportedList) {
  store.dispatch(setHotelIndex(index));
  setListOrigin(list);
  void logHomepageHotelSelectItem(hotel as HotelRecord, index, list.name, toLabelId(list.name), list.location);
}
