import type {
  AccommodationDate,
  CustomerCounts,
  HotelListData,
  HotelSearchParams,
  HotelSearchTerm,
  MapRegion,
} from '@/core/records/hotel-search';
import type { HotelMenuItem } from '@/core/records/start-up';
import { store } from '@/core/store';

import { HotelAPI } from './hotel-api';
import { routePage } from './page-routing';

/** The `hotel` slice, or a copy of it with some members replaced. */
interface HotelSearchCriteria {
  searchTerm: HotelSearchTerm;
  accommodationDate: AccommodationDate;
  customers: CustomerCounts;
  hotelListData: HotelListData | null;
}

const ROWS_PER_PAGE = 20;

/** One hotel search, with the criteria and the member of the moment it is made. */
export class HotelSearchService {
  /** Opens the screen of an address or slug of the web site. */
  static routing = routePage;

  private readonly memberId = store.getState().account.user.memberId || null;

  constructor(
    private readonly criteria: HotelSearchCriteria,
    private readonly mapRegion?: MapRegion,
  ) {}

  /** Returns what is missing for a search, or undefined. */
  getValidationSearchText(hotelMenu: HotelMenuItem[]): string | undefined {
    const { searchTerm, accommodationDate, customers } = this.criteria;
    if (!searchTerm.name && !hotelMenu.some((entry) => entry.isDefault)) {
      return 'Lütfen otel, şehir, bölge veya tema adı giriniz';
    }
    if (accommodationDate.dateText === '') return 'Lütfen bir tarih seçiniz.';
    if (customers.adults === 0) return 'En az bir yetişkin seçmelisiniz.';
    return undefined;
  }

  getHotelSearchParams(): HotelSearchParams {
    const { searchTerm, accommodationDate, customers, hotelListData } = this.criteria;
    const { type, webId, url, departureAirport } = searchTerm;
    const mapRegion = searchTerm.mapRegion ?? this.mapRegion;
    const { selectedFilters, selectedScore, selectedPrice, selectedSorting } = hotelListData ?? {};
    return {
      isPackage: hotelListData?.searchType === 'package',
      url,
      pageNumber: hotelListData?.currentPage || 1,
      rowsPerPage: ROWS_PER_PAGE,
      checkInDate: accommodationDate.firstDay,
      checkOutDate: accommodationDate.endDay,
      adultCount: customers.adults,
      childAges: customers.childAges,
      filtersRequired: true,
      memberId: this.memberId,
      ...(type && { dynamic: { pageType: type, webId } }),
      ...(departureAirport && { departureAirport: departureAirport.code }),
      ...(selectedFilters?.length && { selectedFilters }),
      ...(selectedScore && { selectedScore }),
      ...(selectedPrice && { selectedPrice }),
      ...(selectedSorting && { selectedSorting }),
      ...(mapRegion && {
        latitudeTop: mapRegion.latitudeTop,
        latitudeBottom: mapRegion.latitudeBottom,
        longitudeLeft: mapRegion.longitudeLeft,
        longitudeRight: mapRegion.longitudeRight,
      }),
    };
  }

  search(signal?: AbortSignal) {
    return HotelAPI.hotelSearch(this.getHotelSearchParams(), signal);
  }

  searchFilter(signal?: AbortSignal) {
    return HotelAPI.hotelSearchFilter(this.getHotelSearchParams(), signal);
  }
}
