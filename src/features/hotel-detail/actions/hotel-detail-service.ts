/*
 * Turns the hotel, stay and guests of one page into a single request and passes on the answer once
 * it is known to have a hotel. The criteria are fixed at construction, so useHotelDetail builds a
 * new service for each load.
 */
import type { HotelDetailData } from '@/core/records/hotel-page';
import type { AccommodationDate, CustomerCounts, HotelSearchType } from '@/core/records/hotel-search';
import { HotelAPI } from '@/core/services/hotel-api';

interface HotelPageCriteria {
  hotelId: string | number;
  accommodationDate: AccommodationDate;
  customers: CustomerCounts;
  hotelDetailType?: HotelSearchType;
  departureAirport?: string;
  /** If missing, the client sends the signed-in member. */
  memberId?: number;
}

/** Every airport of Istanbul. */
const DEFAULT_AIRPORT = 'ISTALL';

export class HotelDetailService {
  constructor(private readonly criteria: HotelPageCriteria) {}

  async getHotelDetail(signal?: AbortSignal): Promise<HotelDetailData> {
    const { hotelId, accommodationDate, customers, hotelDetailType, departureAirport, memberId } = this.criteria;
    // A premium page gives no type, airport or member, so its request has isPackage false, ISTALL
    // and a null memberId.
    const page = await HotelAPI.getHotelDetail(
      {
        hotelId,
        checkInDate: accommodationDate.firstDay,
        checkOutDate: accommodationDate.endDay,
        adultCount: customers.adults,
        childAges: customers.childAges,
        withPrice: true,
        isPackage: hotelDetailType === 'package',
        departureAirport: departureAirport || DEFAULT_AIRPORT,
        memberId: memberId ?? null,
      },
      signal,
    );
    // Without this, an empty answer would be stored as the page's data.
    if (!page?.hotel) throw new Error('The answer has no hotel.');
    return page;
  }
}
