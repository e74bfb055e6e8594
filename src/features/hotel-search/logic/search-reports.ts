import type { AdjustEventData } from '@/core/analytics/adjust-events';
import type { HotelSearchResult } from '@/core/records/hotel-search';
import { settings } from '@/core/settings';
import type { RootState } from '@/core/store';

import { buildAppliedFilters, hasFilterChanged } from './filter-analytics';

export type SearchCriteria = RootState['hotel'];

/** The last search, for crash reports. */
export function searchAttribute({ searchTerm, accommodationDate, customers }: SearchCriteria): string {
  const { name = '', label = '', type = '', id = '', webId = '', url = '' } = searchTerm;
  return JSON.stringify({
    searchTerm: { name, label, type, id, webId, url },
    accommodationDate: accommodationDate.dateText,
    customers: `${customers.customersText} ${customers.childAges.join(',')}`,
  });
}

const destinationTypes: Record<string, string> = { Hotel: 'hotel', HotelArea: 'region' };

export function searchEvent({ searchTerm, accommodationDate, customers }: SearchCriteria): AdjustEventData {
  const destination = searchTerm.name ?? searchTerm.label ?? '';
  return {
    search_term: destination,
    destination,
    start_date: accommodationDate.firstDay,
    end_date: accommodationDate.endDay,
    adults: String(customers.adults),
    children: String(customers.children),
    destination_type: destinationTypes[searchTerm.type ?? ''] ?? 'city',
  };
}

/** Event details of the price and score ranges, by every name in use for them. */
const rangeTypes: Record<string, { filter_type: string; sorting_type?: string }> = Object.fromEntries([
  ...['price_range', 'fiyat_araligi', 'fiyat_aralığı'].map((name) => [
    name,
    { filter_type: 'Price', sorting_type: 'price_asc' },
  ]),
  ...['score_range', 'puan_araligi', 'puan_aralığı'].map((name) => [name, { filter_type: 'Score' }]),
]);

/** Reports of a filter that the traveller or the server changed; undefined when none did. */
export function filterReport({ hotelListData, searchTerm }: SearchCriteria, answer: HotelSearchResult) {
  const { selectedFilters, selectedPrice, selectedScore } = answer;
  const { lastAppliedFilterType, lastAppliedFilterValue: value = '' } = hotelListData ?? {};
  const type = lastAppliedFilterType ?? '';
  const hasChanged = hasFilterChanged({
    prevFilters: hotelListData?.selectedFilters,
    newFilters: selectedFilters,
    prevPrice: hotelListData?.selectedPrice,
    newPrice: selectedPrice,
    prevScore: hotelListData?.selectedScore,
    newScore: selectedScore,
  });
  if (!hasChanged && lastAppliedFilterType === undefined) return undefined;

  const searchType = hotelListData?.searchType ?? 'hotel';
  return {
    adjust: {
      filter_type: type,
      filter_value: value,
      category: searchType === 'hotel' ? 'Hotel' : 'Package',
      sorting_type: 'category_asc',
      ...rangeTypes[type],
    },
    hardal: {
      search_type: searchType,
      destination: searchTerm.name ?? '',
      ...(type && { filter_type: type }),
      ...(value && { filter_value: value }),
      results_before: hotelListData?.totalRows ?? 0,
      results_after: answer.totalRows ?? 0,
      applied_filters: {
        ...buildAppliedFilters(selectedFilters, selectedPrice, selectedScore),
        ...(type && value && { [type]: value }),
      },
    },
    page: { url: `${settings.RUVUR_BACKREF}/arama/sonuclar`, title: 'Filtre Uygula' },
  };
}
