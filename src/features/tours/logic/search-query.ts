/*
 * Turns the state of a tour search into a query string, and an answer back into list state.
 * `tourSearchQuery` gathers the term, dates, guests and filters in one record, where undefined
 * marks what to leave out, and `encodeQuery` writes it. `toTourList` lays the answer over the
 * earlier list, so the chosen filters and order last into the next query.
 */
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
  /**
   * Null leaves out the filters and the order, and asks for page 1.
   */
  tourListData: TourListData | null;
}

const PAGE_SIZE = 20;

type Query = Record<string, string | number | undefined>;

/**
 * Keeps two cases apart: no list gives undefined and isn't sent, an empty list gives '' and is
 * sent as an empty parameter.
 */
const idsOf = (items?: readonly { id: string | number }[]) => items?.map(({ id }) => id).join(',');

/** What each choice of the filter is in a query. */
const choices: { [Name in keyof TourFilterChoice]-?: (chosen?: TourFilterChoice[Name]) => Query } = {
  selectedCategories: (items) => ({ categories: idsOf(items) }),
  selectedFlags: (items) => ({ flags: idsOf(items) }),
  // A null range makes both ends undefined, so neither is sent. An end of 0 is sent.
  selectedPrice: (range) => ({ minPrice: range?.min, maxPrice: range?.max }),
};

/**
 * Every writer runs, even for a null list, and then returns undefined members. The type of
 * `choices` demands a writer for each filter, so a new one can't be forgotten here. The cast is
 * needed because `Object.entries` loses the tie between a name and its writer.
 */
const writeChoices = (list: TourListData | null): Query =>
  Object.assign({}, ...Object.entries(choices).map(([name, write]) => write(list?.[name as never])));

/** Query of a tour search. Undefined members aren't sent, empty ones are. */
export function tourSearchQuery({ searchTerm, dateTime, customers, tourListData }: TourSearch): Query {
  const { selectedSorting, currentPage } = tourListData ?? {};
  // Name and month are sent together or not at all.
  const hasPeriod = dateTime.name !== ANY_PERIOD;
  return {
    url: searchTerm.url || undefined,
    searchTourV2: searchTerm.label || undefined,
    adultCount: customers.adults,
    childCount: customers.children,
    childAges: customers.childAges.join(','),
    periodText: hasPeriod ? dateTime.name : undefined,
    period: hasPeriod ? dateTime.firstDayYearMonth : undefined,
    ...writeChoices(tourListData),
    orderBy: selectedSorting ? `${selectedSorting.sortColumn}${selectedSorting.sortOrder}` : undefined,
    pageIndex: currentPage ?? 1,
    pageSize: PAGE_SIZE,
  };
}

/**
 * Parameters keep the order of the record's members. Only undefined is dropped, so 0 and '' stay.
 */
export const encodeQuery = (query: Query) =>
  Object.entries(query)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(value!)}`)
    .join('&');

/** The dot on the filter's button goes by the names, which all begin with "selected". */
export const noChoice: Required<TourFilterChoice> = {
  selectedPrice: null,
  selectedCategories: [],
  selectedFlags: [],
} satisfies Record<`selected${string}`, unknown>;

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
  // An answer without `resultList` is a failure, unlike one with no items, which gives an empty
  // list.
  if (!resultList) throw new Error('The answer has no tours.');
  const { totalCount: totalRows = 0, items: data = [], pageIndex: currentPage = before?.currentPage ?? 1 } = resultList;
  // The order of the spreads matters: defaults fill in when `before` is null, `before` keeps the
  // choices, and the answer's values come last to replace the old ones.
  return { ...newTourList, ...before, searchTrigger: false, totalRows, currentPage, data, categories, flags };
}
