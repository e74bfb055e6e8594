import { withoutFalseLists } from '@/core/helpers/as-sent';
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

/** Members that hold a list wherever they occur in results, filters and hotel pages. */
const lists = new Set([
  ...['items', 'galleryList', 'notes', 'activities', 'availablePayMethodLabels', 'cards', 'bankCampaign'],
  ...['bankCampaigns', 'contentParsed', 'listData', 'get_items', 'imageBanners'],
  ...['filters', 'selectedFilters', 'children'],
  ...[
    'sliders',
    'campaigns',
    'cmsComments',
    'commentList',
    'Activity',
    'flags',
    'subFlags',
    'hotelRules',
    'mealDetails',
  ],
  ...['rooms', 'roomPhotos', 'attributes', 'prices'],
  ...['availableDepartureFlights', 'availableReturnFlights', 'legs'],
  ...['availableDepartureTransfers', 'availableReturnTransfers'],
]);

/** For answers with many lists: one that is none, in one hotel's record, must not take the whole page down. */
function postForLists<Body, Answer>(path: string) {
  const ask = post<Body, Answer>(path);
  return async (body: Body, signal?: AbortSignal) => withoutFalseLists(await ask(body, signal), lists);
}

export const HotelAPI = {
  hotelSearch: postForLists<HotelSearchParams, HotelSearchResult>('/hotel/search'),
  hotelSearchFilter: postForLists<HotelSearchParams, HotelFilterResult>('/hotel/search-filter'),
  hotelSearchTerm: (query: { term: string }, signal?: AbortSignal) =>
    appApiClient.get<HotelTermResult>(`/hotel/search-term?${new URLSearchParams(query)}`, signal),
  getHotelDetail: postForLists<HotelPageRequest, HotelDetailData>('/hotel/hotel-page'),
  fetchPaymentOptions: post<PaymentOptionsRequest, { installments?: InstallmentBank[] }>(
    '/reservation/payment-options',
  ),
  fetchWinterHotels: post<{ screen?: string }, WinterHotelsAnswer>('/hotel/winter-hotel'),
  getRoute: post<{ url: string }, PageRoute>('/common/get-route'),
  getRoomAvailability: post<RoomAvailabilityRequest, RoomAvailability>('/hotel/room-availability'),
};
