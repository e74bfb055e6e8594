import type { ReservationType } from '@/core/records/hotel-page';
import type { HotelSearchType } from '@/core/records/hotel-search';

/** Reservation type of a booking from a hotel's page. A package stays a package on premium pages, too. */
export function reservationType(searchType: HotelSearchType, isPremium: boolean): ReservationType {
  return searchType === 'hotel' && isPremium ? 'premium-hotel' : searchType;
}
