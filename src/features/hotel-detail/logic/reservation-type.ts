import type { ReservationType } from '@/core/records/hotel-page';
import type { HotelSearchType } from '@/core/records/hotel-search';

/** What a booking is that begins on a hotel's page. A package stays one, whatever the page looks like. */
export function reservationType(searchType: HotelSearchType, isPremium: boolean): ReservationType {
  return searchType === 'hotel' && isPremium ? 'premium-hotel' : searchType;
}
