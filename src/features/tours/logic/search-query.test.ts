/*
 * Checks both directions of a tour search: the query string written from the search state, and the
 * list state made from an answer. Each query case changes a few members of one common search, and
 * whole strings are compared, so the order of the parameters counts too.
 */
import { anyPeriod } from '@/core/helpers/tour-period';
import type { TourListData } from '@/core/records/tour';

import { encodeQuery, newTourList, tourSearchQuery, toTourList, type TourSearch } from './search-query';

const search: TourSearch = {
  searchTerm: { id: 7, caption: '', label: 'Balkan & Ege', type: 'TourCategory', url: 'yurtdisi/balkan' },
  dateTime: anyPeriod,
  customers: { adults: 2, children: 0, childAges: [], customersText: '' },
  tourListData: newTourList,
};
const period = { ...anyPeriod, id: 4, name: 'Mart 2030', firstDayYearMonth: '2030-03' };
/**
 * The lower price of 0 must reach the query as `minPrice=0`, since only undefined values are left
 * out.
 */
const filtered: TourListData = {
  ...newTourList,
  currentPage: 3,
  selectedCategories: [
    { id: 22, name: 'Uçak' },
    { id: 203003, name: 'Mart 2030' },
  ],
  selectedFlags: [{ id: 5, name: 'Vizesiz' }],
  selectedPrice: { min: 0, max: 5000 },
  selectedSorting: { sortColumn: 'Discountratio', sortOrder: 'Desc' },
};
/**
 * The part that all cases share. The slash, the spaces and the ampersand must be escaped, or
 * "Balkan & Ege" would break into two parameters.
 */
const beginning = 'url=yurtdisi%2Fbalkan&searchTourV2=Balkan%20%26%20Ege&adultCount=2';

test.each<[string, Partial<TourSearch>, string]>([
  ['a new list', {}, `${beginning}&childCount=0&childAges=&categories=&flags=&pageIndex=1&pageSize=20`],
  ['no list', { tourListData: null }, `${beginning}&childCount=0&childAges=&pageIndex=1&pageSize=20`],
  [
    'a family in March',
    { dateTime: period, customers: { adults: 2, children: 2, childAges: [4, 7], customersText: '' } },
    `${beginning}&childCount=2&childAges=4%2C7&periodText=Mart%202030&period=2030-03&categories=&flags=&pageIndex=1&pageSize=20`,
  ],
  [
    'filters, order and page',
    { tourListData: filtered },
    `${beginning}&childCount=0&childAges=&categories=22%2C203003&flags=5&minPrice=0&maxPrice=5000&orderBy=DiscountratioDesc&pageIndex=3&pageSize=20`,
  ],
])('the query of %s', (_, change, query) => {
  // A new list sends `categories=` and `flags=` empty, while a null list leaves them out. Both ask
  // for page 1.
  expect(encodeQuery(tourSearchQuery({ ...search, ...change }))).toBe(query);
});

test('an answer keeps the choices and the page that the server shows', () => {
  const answer = {
    resultList: { totalCount: 41, pageIndex: 2, items: [{ headerId: 1 }] },
    flags: [{ id: 1, name: 'a' }],
  };
  // Page 3 was asked for, but the answer's page 2 wins. `categories` becomes empty because the
  // answer has none, while the selected ones stay.
  expect(toTourList(filtered, answer)).toEqual({
    ...filtered,
    totalRows: 41,
    currentPage: 2,
    data: [{ headerId: 1 }],
    searchTrigger: false,
    categories: [],
    flags: [{ id: 1, name: 'a' }],
  });
  expect(() => toTourList(null, {})).toThrow();
});
