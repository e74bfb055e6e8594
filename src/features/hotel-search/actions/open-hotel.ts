import { logHotelSelectItem } from '@/core/analytics/list-events';
import { navigate } from '@/core/navigation/reference';
import type { HotelListItem } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { setHotelIndex } from '@/core/store/hotel';

/** `hotelIndex` is the hotel's place on its page of the list, banners left out: reports find it there again. */
export function openHotel({ id, hotelName, isPremium }: HotelListItem, hotelIndex: number) {
  if (!id) return;
  navigate(
    'HotelStack',
    isPremium
      ? { screen: 'PremiumHotelDetailScreen', params: { id, hotelName } }
      : { screen: 'HotelDetailScreen', params: { id, hotelName, fromList: true } },
  );
  store.dispatch(setHotelIndex(hotelIndex));
  void logHotelSelectItem(hotelIndex);
}
