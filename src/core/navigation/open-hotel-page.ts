import { navigate } from './reference';
import type { HotelSearchTerm } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { removeHotelDetail } from '@/core/store/hotel';

/** The page of the one hotel that a search names. */
export function openHotelPage({ isPremium, webId = '', name = '' }: HotelSearchTerm) {
  store.dispatch(removeHotelDetail());
  navigate('HotelStack', {
    screen: isPremium ? 'PremiumHotelDetailScreen' : 'HotelDetailScreen',
    params: { id: webId, hotelName: name },
  });
}
