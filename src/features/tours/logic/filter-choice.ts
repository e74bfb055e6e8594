import { settlePrice } from '@/components/results/price-range';
import { isSameId } from '@/core/helpers/ids';
import { ANY_PERIOD, anyPeriod } from '@/core/helpers/tour-period';
import type { SelectedRange } from '@/core/records/hotel-search';
import type { TourDateTime, TourFilterGroup, TourFilterItem, TourListData } from '@/core/records/tour';

import { newTourList } from './search-query';

/** Price range in lira. The whole range is no limit. */
export const fullPrice: SelectedRange = { min: 0, max: 1_000_000 };

export const toLimit = ({ min, max }: SelectedRange) =>
  min === fullPrice.min && max === fullPrice.max ? null : { min, max };

const isPeriodName = (name = '') => name.toLowerCase().includes('dönem');

export const getPeriodCategory = (groups?: readonly TourFilterGroup[]) =>
  groups?.find(({ name }) => isPeriodName(name));

/**
 * List with which the filter opens: the choices change in this copy, which only "Sonuçları Göster" applies. The period is
 * the committed one, which may have been chosen elsewhere.
 */
export function startFilter(list: TourListData | null, period: TourDateTime) {
  const copy = { ...newTourList, ...list };
  const others = copy.selectedCategories.filter(({ mainCategoryName }) => !isPeriodName(mainCategoryName));
  const month =
    period.name !== ANY_PERIOD &&
    getPeriodCategory(copy.categories)?.children?.find(({ name }) => name === period.name);
  return { ...copy, selectedCategories: month ? [...others, month] : others };
}

/** The list to search for: a month that was chosen in its filter gives way to the committed one. */
export function withPeriod(list: TourListData | null, period: TourDateTime) {
  const isOther = ({ mainCategoryName, name }: TourFilterItem) =>
    isPeriodName(mainCategoryName) && name !== period.name;
  return list?.selectedCategories?.some(isOther) ? startFilter(list, period) : list;
}

const isSame = (a: TourFilterItem, b: TourFilterItem) => isSameId(a.id, b.id);

export const toggle = (items: readonly TourFilterItem[], item: TourFilterItem) =>
  items.some((each) => isSame(each, item)) ? items.filter((each) => !isSame(each, item)) : [...items, item];

/** Adds or removes an item. Only one period can be chosen. */
export function toggleCategory(items: readonly TourFilterItem[], item: TourFilterItem, group: TourFilterGroup) {
  const others = group.children?.filter((each) => !isSame(each, item)) ?? [];
  const kept = isPeriodName(group.name) ? items.filter((each) => !others.some((other) => isSame(each, other))) : items;
  return toggle(kept, item);
}

/** "2030-03" for 203003; empty for an id that names no month. */
export function parsePeriodIdToYearMonth(id?: string | number | null) {
  const [, year, month] = /^(.{4})(\d\d)/.exec(String(id || '')) ?? [];
  return Number(month) >= 1 && Number(month) <= 12 ? `${year}-${month}` : '';
}

export function getFirstAndLastDayOfMonth(yearMonth: string) {
  const [year, month] = yearMonth.split('-').map(Number);
  if (!year || !month || month > 12) return { firstDay: '', endDay: '' };
  const toDay = (time: number) => new Date(time).toISOString().slice(0, 10);
  return { firstDay: toDay(Date.UTC(year, month - 1, 1)), endDay: toDay(Date.UTC(year, month, 0)) };
}

function toPeriod(item: TourFilterItem | undefined): TourDateTime {
  if (!item) return anyPeriod;
  const { id, name } = item;
  const position = parseInt(String(id), 10) || 0;
  if (name.toLowerCase() === ANY_PERIOD.toLowerCase()) return { ...anyPeriod, id: position, name };
  const yearMonth = parsePeriodIdToYearMonth(id);
  return {
    id: position,
    name,
    ...getFirstAndLastDayOfMonth(yearMonth),
    firstDayYearMonth: yearMonth,
    endDayYearMonth: yearMonth,
    selectedTourDetailPeriod: null,
  };
}

const isWhole = ({ id }: TourFilterItem) => /^\d+$/.test(String(id));

/** Items with numeric ids first, in ascending order; then the others as they were chosen. */
const inOrder = (items: readonly TourFilterItem[]) => [
  ...items.filter(isWhole).sort((a, b) => Number(a.id) - Number(b.id)),
  ...items.filter((item) => !isWhole(item)),
];

/** Period to commit, and list data that starts a search. The old rows stay until the answer comes. */
export function applyFilter(list: ReturnType<typeof startFilter>) {
  const { selectedCategories, selectedFlags, selectedPrice } = list;
  const months = getPeriodCategory(list.categories)?.children ?? [];
  const next: TourListData = {
    ...list,
    selectedCategories: inOrder(selectedCategories),
    selectedFlags: inOrder(selectedFlags),
    selectedPrice: selectedPrice && settlePrice(selectedPrice),
    currentPage: 1,
    totalRows: 0,
    searchTrigger: true,
    categories: [],
    flags: [],
  };
  return { period: toPeriod(selectedCategories.find((item) => months.some((month) => isSame(month, item)))), next };
}
