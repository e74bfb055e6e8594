import type { HotelFilterNode, HotelListData } from '@/core/records/hotel-search';

import {
  applyChoice,
  choiceOf,
  groupNameOf,
  noChoice,
  removeChip,
  toggleFilter,
  withServerMarks,
  type FilterChoice,
} from './filter-choice';

const node = (id: string, ...children: HotelFilterNode[]): HotelFilterNode => ({ id, name: `Ad ${id}`, children });

const sand = node('sand');
const beach = node('beach', sand, node('pebbles'));
const view = node('view');
const sea = node('sea', beach, view);
const pool = node('pool');
const groups = [node('features', sea, pool), node('class', node('5'))];

const ids = (nodes: readonly HotelFilterNode[] = []) => nodes.map(({ id }) => id).join(' ');
const marked = ({ marks }: FilterChoice) => Object.keys(marks).filter((id) => marks[id]);
const press = (...nodes: HotelFilterNode[]) => nodes.reduce(toggleFilter, noChoice);

test.each([
  ['a branch comes whole, each child before its own', [sea], 'sea beach sand pebbles view'],
  ['a checked child is not taken twice', [beach, sea], 'beach sand pebbles sea view'],
  ['a second press takes the branch away', [pool, beach, sea, sea], 'pool'],
  ['a child can be left out again', [beach, sand], 'beach pebbles'],
  ['a parent stays when its child goes', [sea, view, view], 'sea beach sand pebbles view'],
])('%s', (_case, presses, applied) => {
  const choice = press(...presses);
  expect(ids(choice.applied)).toBe(applied);
  expect(marked(choice).sort()).toEqual(applied.split(' ').sort());
});

test('the chips are what was applied before, and take their filter with them', () => {
  const opened = choiceOf({ selectedFilters: [beach, pool] });
  const unchecked = toggleFilter(toggleFilter(opened, pool), view);
  expect(ids(unchecked.chips)).toBe('beach pool');

  const removed = removeChip(unchecked, beach);
  expect(ids(removed.chips)).toBe('pool');
  expect(ids(removed.applied)).toBe('view');
  expect(marked(removed)).toEqual(['view']);
});

test('the server marks boxes only when it names some, and never changes what will be applied', () => {
  const opened = choiceOf({ selectedFilters: [pool] });
  expect(marked(withServerMarks(opened, []))).toEqual(['pool']);
  const choice = withServerMarks(opened, [view]);
  expect(marked(choice)).toEqual(['view']);
  expect(ids(choice.applied)).toBe('pool');
});

test.each([
  ['sea', 'Ad features'],
  ['beach', 'Ad features'],
  ['5', 'Ad class'],
  [5, 'Ad class'],
  ['sand', undefined],
  ['features', undefined],
  ['unknown', undefined],
])('filter %p belongs to group %p', (id, name) => {
  expect(groupNameOf(groups, id)).toBe(name);
});

const list: HotelListData = {
  searchType: 'package',
  currentPage: 3,
  searchTrigger: false,
  totalRows: 45,
  selectedFilters: [pool],
  selectedPrice: { min: 500, max: 0 },
  selectedScore: null,
  selectedSorting: { sortOrder: 'Asc', sortColumn: 'Price' },
  data: [{ id: 1, hotelName: 'Ada Otel' }],
  lastAppliedFilterType: 'eski',
};

test('a stored range without its upper end opens at its full width', () => {
  expect(choiceOf(list)).toMatchObject({ price: { min: 500, max: 200_000 }, score: { min: 6, max: 10 } });
  expect(choiceOf(null)).toEqual(noChoice);
});

test('applying searches from page 1 and keeps kind, order and the old rows', () => {
  const { next, hasChanged } = applyChoice(list, toggleFilter(choiceOf(list), sea), groups);
  expect(hasChanged).toBe(true);
  expect(next).toMatchObject({
    searchType: 'package',
    currentPage: 1,
    searchTrigger: true,
    totalRows: 0,
    selectedSorting: list.selectedSorting,
    data: list.data,
  });
});

test.each<[string, Partial<FilterChoice>, Partial<HotelListData>, hasChanged: boolean]>([
  ['nothing new', {}, { selectedPrice: null, selectedScore: null }, false],
  [
    'one filter',
    { applied: [pool, view] },
    { lastAppliedFilterType: 'ad_features', lastAppliedFilterValue: 'Ad view' },
    true,
  ],
  [
    'a price range',
    { price: { min: 500, max: 900 } },
    {
      selectedPrice: { min: 500, max: 900 },
      lastAppliedFilterType: 'fiyat_araligi',
      lastAppliedFilterValue: '500-900',
    },
    true,
  ],
  [
    'a highest price still being typed',
    { price: { min: 500, max: 9 } },
    { selectedPrice: { min: 500, max: 1500 }, lastAppliedFilterType: 'fiyat_araligi' },
    true,
  ],
  [
    'a range and a filter',
    { applied: [], score: { min: 7, max: 10 } },
    { selectedScore: { min: 7, max: 10 }, lastAppliedFilterType: '' },
    true,
  ],
])('%s is stored and named', (_case, change, stored, hasChanged) => {
  const before = { ...list, selectedPrice: null };
  const result = applyChoice(before, { ...choiceOf(before), ...change }, groups);
  expect(result.hasChanged).toBe(hasChanged);
  expect(result.next).toMatchObject(stored);
  expect(result.next.lastAppliedFilterType).toBe(stored.lastAppliedFilterType);
});
