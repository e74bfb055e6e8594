import { reportChoice } from '@/core/analytics/hotel-list-reports';
import { openHotelPage } from '@/core/navigation/open-hotel-page';
import type { HomeHotel } from '@/core/records/home';
import { store } from '@/core/store';
import { removeSearchTerm, setHotelListSearchType } from '@/core/store/hotel';

export function pressHotel(hotel: HomeHotel, index: number, listName: string) {
  reportChoice(hotel, index, { name: listName, location: 'homepage' });
  store.dispatch(removeSearchTerm());
  store.dispatch(setHotelListSearchType('hotel'));
  const { id = '', hotelName, title, isPremium, IsPremium } = hotel;
  openHotelPage({ id, name: hotelName || title, isPremium: isPremium || IsPremium });
}
