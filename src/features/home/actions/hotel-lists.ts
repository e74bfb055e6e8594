import { reportChoice } from '@/core/analytics/hotel-list-reports';
import { openHotelOutsideResults } from '@/core/navigation/open-hotel-page';
import type { HomeHotel } from '@/core/records/home';
import { store } from '@/core/store';
import { removeSearchTerm } from '@/core/store/hotel';

export function pressHotel(hotel: HomeHotel, index: number, listName: string) {
  reportChoice(hotel, index, { name: listName, location: 'homepage' });
  store.dispatch(removeSearchTerm());
  const { id = '', hotelName, title, isPremium, IsPremium } = hotel;
  openHotelOutsideResults({ id, name: hotelName || title, isPremium: isPremium || IsPremium });
}
