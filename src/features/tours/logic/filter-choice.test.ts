import { anyPeriod } from '@/core/helpers/tour-period';
import type { TourFilterItem, TourListData } from '@/core/records/tour';

import {
  applyFilter,
  getFirstAndLastDayOfMonth,
  parsePeriodIdToYearMonth,
  startFilter,
  toggle,
  toggleCategory,
  withPeriod,
} from './filter-choice';
import { newTourList } from './search-query';

const item = (id: number | string, name: string, mainCategoryName = 'Ulaşım'): TourFilterItem => ({
  id,
  name,
  mainCategoryName,
});
const [march, april] = [item(202503, 'Mart 2025', 'Dönem'), item(202504, 'Nisan 2025', 'Dönem')];
const [bus, plane] = [item(31, 'Otobüs'), item(4, 'Uçak')];
const periods = { id: 1, name: 'Dönem', children: [march, april] };
const transports = { id: 2, name: 'Ulaşım', children: [bus, plane] };
const list: TourListData = {
  currentPage: 3,
  totalRows: 45,
  searchTrigger: false,
  selectedSorting: { sortColumn: 'Price', sortOrder: 'Asc' },
  selectedCategories: [march, bus],
  selectedFlags: [item('x', 'Vizesiz')],
  categories: [periods, transports],
  data: [{ headerId: 1 }],
};
const inApril = { ...anyPeriod, id: 2, name: 'Nisan 2025' };

test('the screen opens with the committed period, whatever the last filter chose', () => {
  expect(startFilter(list, inApril).selectedCategories).toEqual([bus, april]);
  expect(startFilter(list, anyPeriod).selectedCategories).toEqual([bus]);
  expect(startFilter(null, inApril)).toEqual(newTourList);
});

test('a search sends the committed month in place of the one in the filter', () => {
  expect(withPeriod(list, inApril)?.selectedCategories).toEqual([bus, april]);
  expect(withPeriod(list, { ...inApril, name: march.name })).toBe(list);
  // A month that was chosen elsewhere is sent as the period alone.
  const unfiltered = { ...list, selectedCategories: [bus] };
  expect(withPeriod(unfiltered, inApril)).toBe(unfiltered);
});

test('one period at most, any number of the others', () => {
  let chosen: readonly TourFilterItem[] = [march];
  for (const each of [bus, plane]) chosen = toggleCategory(chosen, each, transports);
  chosen = toggleCategory(chosen, april, periods);
  expect(chosen).toEqual([bus, plane, april]);
  expect(toggleCategory(chosen, april, periods)).toEqual([bus, plane]);
  expect(toggle(toggle([], plane), { ...plane, id: '4' })).toEqual([]);
});

test('applying commits the period and searches from page 1 in the same order', () => {
  const selectedCategories = [bus, march, item('b', 'B'), plane];
  const choice = { selectedCategories, selectedFlags: [], selectedPrice: { min: 5000, max: 50 } };
  const { period, next } = applyFilter({ ...newTourList, ...list, ...choice });
  expect(period).toEqual({
    id: 202503,
    name: 'Mart 2025',
    firstDay: '2025-03-01',
    endDay: '2025-03-31',
    firstDayYearMonth: '2025-03',
    endDayYearMonth: '2025-03',
    selectedTourDetailPeriod: null,
  });
  expect(next.selectedCategories?.map(({ id }) => id)).toEqual([4, 31, 202503, 'b']);
  expect(next).toMatchObject({
    currentPage: 1,
    searchTrigger: true,
    selectedPrice: { min: 5000, max: 6000 },
    selectedSorting: list.selectedSorting,
    data: list.data,
  });
  expect(applyFilter(newTourList)).toMatchObject({ period: anyPeriod, next: { selectedPrice: null } });
});

test.each([
  [202503, '2025-03', '2025-03-31'],
  ['20240299', '2024-02', '2024-02-29'],
  [202513, '', ''],
  [2025, '', ''],
  [null, '', ''],
])('the period id %p stands for "%s"', (id, month, lastDay) => {
  expect(parsePeriodIdToYearMonth(id)).toBe(month);
  expect(getFirstAndLastDayOfMonth(month).endDay).toBe(lastDay);
});
