import type { HotelListData, HotelListItem, HotelSearchResult } from '@/core/records/hotel-search';

/** The list before its first search. */
export const newList: HotelListData = {
  searchType: 'hotel',
  currentPage: 1,
  selectedFilters: [],
  selectedScore: null,
  selectedPrice: null,
  selectedSorting: null,
  totalRows: 0,
  searchTrigger: true,
  data: [],
  bankCampaigns: [],
  imageBanners: [],
};

/** A hotel's page may store a record with nothing but the search type. That isn't a list. */
export const isList = (list: HotelListData | null): list is HotelListData => list?.searchTrigger !== undefined;

/** The criteria of a failed search, kept for the next try. */
export const withoutRows = ({
  searchType,
  currentPage,
  selectedFilters,
  selectedScore,
  selectedPrice,
  selectedSorting,
}: HotelListData): HotelListData => ({
  searchType,
  currentPage,
  selectedFilters,
  selectedScore,
  selectedPrice,
  selectedSorting,
  searchTrigger: false,
});

/** List data from an answer. Filters, ranges and order are those that the server applied. */
export function toListData(before: HotelListData | null, answer: HotelSearchResult): HotelListData {
  const searchType = before?.searchType ?? 'hotel';
  const items = answer.items ?? [];
  return {
    searchType,
    currentPage: before?.currentPage ?? 1,
    selectedFilters: answer.selectedFilters ?? [],
    selectedScore: answer.selectedScore ?? null,
    selectedPrice: answer.selectedPrice ?? null,
    selectedSorting: answer.selectedSorting ?? null,
    totalRows: answer.totalRows ?? 0,
    searchTrigger: false,
    data:
      searchType === 'package'
        ? items.flatMap((item) => ('hotel' in item && item.hotel) || [])
        : (items as HotelListItem[]),
    bankCampaigns: answer.bankCampaigns,
    imageBanners: answer.components?.imageBanners ?? [],
    cyprusAlert: answer.cyprusAlert,
  };
}
