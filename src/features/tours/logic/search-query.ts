import { ANY_PERIOD } from '@/core/helpers/tour-period';
import type { CustomerCounts } from '@/core/records/hotel-search';
import type {
  TourDateTime,
  TourFilterChoice,
  TourListData,
  TourSearchResult,
  TourSearchTerm,
} from '@/core/records/tour';

export interface TourSearch {
  searchTerm: TourSearchTerm;
  dateTime: TourDateTime;
  customers: CustomerCounts;
  tourListData: TourListData | null;
}

const PAGE_SIZE = 20;

const idsOf = (items?: readonly { id: string | number }[]) => items?.map(({ id }) => id).join(',');

/** Query of a tour search. Undefined members aren't sent, empty ones are. */
export function tourSearchQuery({ searchTerm, dateTime, customers, tourListData }: TourSearch) {
  const { selectedCategories, selectedFlags, selectedPrice, selectedSorting, currentPage } = tourListData ?? {};
  const hasPeriod = dateTime.name !== ANY_PERIOD;
  return {
    url: searchTerm.url || undefined,
    searchTourV2: searchTerm.label || undefined,
    adultCount: customers.adults,
    childCount: customers.children,
    childAges: customers.childAges.join(','),
    periodText: hasPeriod ? dateTime.name : undefined,
    period: hasPeriod ? dateTime.firstDayYearMonth : undefined,
    categories: idsOf(selectedCategories),
    flags: idsOf(selectedFlags),
    minPrice: selectedPrice?.min,
    maxPrice: selectedPrice?.max,
    orderBy: selectedSorting ? `${selectedSorting.sortColumn}${selectedSorting.sortOrder}` : undefined,
    pageIndex: currentPage ?? 1,
    pageSize: PAGE_SIZE,
  };
}

export const encodeQuery = (query: Record<string, string | number | undefined>) =>
  Object.entries(query)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(value!)}`)
    .join('&');

export const noChoice: TourFilterChoice = { selectedPrice: null, selectedCategories: [], selectedFlags: [] };

/** The list before its first search. */
export const newTourList: TourListData & TourFilterChoice = {
  ...noChoice,
  currentPage: 1,
  selectedSorting: null,
  totalRows: 0,
  searchTrigger: true,
  data: [],
  categories: [],
  flags: [],
};

/** List data from an answer. The page is the one that the server names. */
export function toTourList(
  before: TourListData | null,
  { resultList, categories = [], flags = [] }: TourSearchResult,
): TourListData {
  if (!resultList) throw new Error('The answer has no tours.');
  const { totalCount: totalRows = 0, items: data = [], pageIndex: currentPage = before?.currentPage ?? 1 } = resultList;
  return { ...newTourList, ...before, searchTrigger: false, totalRows, currentPage, data, categories, flags };
}
