import type { CustomerCounts } from '@/core/records/hotel-search';
import type { TourDateTime, TourListData, TourSearchTerm } from '@/core/records/tour';
import { TourAPI } from '@/core/services/tour-api';

import { encodeQuery, toTourList, tourSearchQuery } from '../logic/search-query';
import { validateTourSearch } from '../logic/tour-validation';

/** A tour search with the criteria at the time of its creation. */
export class TourSearchService {
  constructor(
    private readonly searchTerm: TourSearchTerm,
    private readonly dateTime: TourDateTime,
    private readonly customers: CustomerCounts,
    private readonly tourListData: TourListData | null = null,
  ) {}

  /** Returns what is missing for a search, or null. */
  validate() {
    return validateTourSearch(this.searchTerm, this.dateTime, this.customers);
  }

  async search(signal?: AbortSignal) {
    const { searchTerm, dateTime, customers, tourListData } = this;
    const query = tourSearchQuery({ searchTerm, dateTime, customers, tourListData });
    return toTourList(tourListData, await TourAPI.tourSearch(encodeQuery(query), signal));
  }
}
