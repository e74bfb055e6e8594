import { logHotelSelectItem } from '@/core/analytics/list-events';
import { openHotelPage } from '@/core/navigation/open-hotel-page';
import type { HotelListItem } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { setHotelIndex } from '@/core/store/hotel';

/** `hotelIndex` is the hotel's place on its page of the list, banners left out: reports find it there again. */
export function pressHotelCard({ id, hotelName, isPremium }: HotelListItem, hotelIndex: number) {
  if (!id) return;
  openHotelPage({ id, name: hotelName, isPremium }, { fromList: true });
  store.dispatch(setHotelIndex(hotelIndex));
  void logHotelSelectItem(hotelIndex);
}
