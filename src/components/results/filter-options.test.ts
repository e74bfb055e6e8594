/*
 * Checks paging, page size and search of filter options on small trees built by `option`.
 */
import type { HotelFilterNode } from '@/core/records/hotel-search';

import { findOptions, nextCount, pageSizeOf } from './filter-options';

const option = (name: string, ...children: HotelFilterNode[]): HotelFilterNode => ({ id: name, name, children });

test.each([
  ['50 flat options', 50, 15, [15, 30, 50, 15]],
  ['16 flat options', 16, 15, [15, 16, 15]],
  ['80 flat options', 80, 15, [15, 30, 45, 80, 15]],
  ['12 options with others below them', 12, 3, [3, 6, 12, 3]],
  ['2 matches of a search among 50', 50, 15, [2, 17, 32, 50]],
])('%s are shown in steps', (_group, total, pageSize, steps) => {
  // Each press leads from one step to the next: of 80 options, 45 shown are past the limit of 40,
  // so all 80 follow.
  steps.slice(1).forEach((next, press) => expect(nextCount(steps[press]!, total, pageSize)).toBe(next));
});

test('a group with sub-options opens on fewer options', () => {
  expect(pageSizeOf([option('Havuz'), option('Plaj')])).toBe(15);
  expect(pageSizeOf([option('Havuz'), option('Plaj', option('Kumlu Plaj'))])).toBe(3);
});

/**
 * `Deniz` nests two deep: a match on `Çakıllı Plaj` must return the top option.
 */
const options = [
  option('İstanbul'),
  option('Iğdır'),
  option('Deniz', option('Plaj', option('Çakıllı Plaj'))),
  option('Şanlıurfa'),
];

// Case, outer spaces and Turkish letters must not matter.
test.each([
  ['istanbul', ['İstanbul']],
  ['ISTAN', ['İstanbul']],
  ['ığdır', ['Iğdır']],
  [' sanli ', ['Şanlıurfa']],
  ['cakilli', ['Deniz']],
  ['izmir', []],
])('"%s" finds %p', (text, names) => {
  expect(findOptions(options, text).map(({ name }) => name)).toEqual(names);
});
