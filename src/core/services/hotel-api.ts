import type { HotelDetailData } from '@/core/records/hotel-page';
import type {
  HotelFilterResult,
  HotelSearchParams,
  HotelSearchResult,
  HotelTermResult,
  PageRoute,
} from '@/core/records/hotel-search';
import type { InstallmentBank } from '@/core/records/payment-calls';
import type { RoomAvailability, RoomAvailabilityRequest } from '@/core/records/room-availability';
import type { WinterHotelsAnswer } from '@/core/records/winter';

import { appApiClient } from './app-api-client';
import { post } from './operation';

interface HotelPageRequest {
  hotelId: string | number;
  checkInDate: string;
  checkOutDate: string;
  adultCount: number;
  childAges: number[];
  withPrice: true;
  isPackage: boolean;
  departureAirport?: string;
  memberId: number | null;
}

interface PaymentOptionsRequest {
  id: string | number;
  type: 'basket' | 'hotel';
  currency: string;
  price: number;
  contractType?: string | number;
}

export const HotelAPI = {
  hotelSearch: post<HotelSearchParams, HotelSearchResult>('/hotel/search'),
  hotelSearchFilter: post<HotelSearchParams, HotelFilterResult>('/hotel/search-filter'),
  hotelSearchTerm: (query: { term: string }, signal?: AbortSignal) =>
    appApiClient.get<HotelTermResult>(`/hotel/search-term?${new URLSearchParams(query)}`, signal),
  getHotelDetail: post<HotelPageRequest, HotelDetailData>('/hotel/hotel-page'),
  fetchPaymentOptions: post<PaymentOptionsRequest, { installments?: InstallmentBank[] }>(
    '/reservation/payment-options',
  ),
  fetchWinterHotels: post<{ screen?: string }, WinterHotelsAnswer>('/hotel/winter-hotel'),
  getRoute: post<{ url: string }, PageRoute>('/common/get-route'),
  getRoomAvailability: post<RoomAvailabilityRequest, RoomAvailability>('/hotel/room-availability'),
};
