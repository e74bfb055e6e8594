import type { HotelListData, HotelListItem, HotelSearchResult } from '@/core/records/hotel-search';

/** A list that is still to be searched for. */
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

/** A hotel page leaves a record that holds only its kind of search; that is no list yet. */
export const isList = (list: HotelListData | null): list is HotelListData => list?.searchTrigger !== undefined;

/** What was chosen for a search that failed, to be searched for again when the traveller asks. */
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

/** The list after an answer. Filters, ranges and order are what the server applied, not what was asked for. */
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
