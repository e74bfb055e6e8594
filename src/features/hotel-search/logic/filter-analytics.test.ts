import type { HotelFilterNode } from '@/core/records/hotel-search';

import {
  buildAppliedFilters,
  computeLastAppliedFilter,
  emitGA4FilterEvents,
  hasFilterChanged,
  toSnakeFromAction,
} from './filter-analytics';

const filter = (id: string | number, name: string): HotelFilterNode => ({ id, name });
const spa = filter(1, 'Spa Merkezi');
const allIn = filter(2, 'Her Şey Dahil');
const price = { min: 500, max: 900 };
const score = { min: 7, max: 10 };

const groupOf = (id: string | number, fallback: string) => (id === 1 ? ' Tesis Özellikleri ' : fallback);

test.each([
  ['the same in another order', { prevFilters: [spa, allIn], newFilters: [allIn, spa, spa] }, false, {}],
  ['ids as numbers and as texts', { prevFilters: [spa], newFilters: [filter('1', 'Spa')] }, false, {}],
  ['one more', { newFilters: [spa] }, true, ['tesis_ozellikleri', 'Spa Merkezi']],
  ['one whose group is unknown', { newFilters: [allIn] }, true, ['her_sey_dahil', 'Her Şey Dahil']],
  ['one whose name has no plain letter', { newFilters: [filter(9, '★★★')] }, true, ['9', '★★★']],
  ['two more', { newFilters: [spa, allIn] }, true, {}],
  ['one for another', { prevFilters: [allIn], newFilters: [spa] }, true, {}],
  ['one less', { prevFilters: [spa] }, true, {}],
  ['one less and another price', { prevFilters: [spa], newPrice: price }, true, {}],
  ['another price', { prevPrice: { min: 500, max: 800 }, newPrice: price }, true, ['fiyat_araligi', '500-900']],
  ['the whole price range spelled out', { newPrice: { min: 0, max: 200000 } }, true, ['fiyat_araligi', '0-200000']],
  ['no price limit any more', { prevPrice: price }, true, ['fiyat_araligi', '0-200000']],
  ['another score', { newScore: score }, true, ['puan_araligi', '7-10']],
  ['price and score', { newPrice: price, newScore: score }, true, {}],
  ['a filter and a price', { newFilters: [spa], newPrice: price }, true, {}],
])(
  'tells what changed: %s',
  (_, { prevFilters, newFilters, ...ranges }: Parameters<typeof hasFilterChanged>[0], changed, last) => {
    expect(hasFilterChanged({ prevFilters, newFilters, ...ranges })).toBe(changed);
    const [lastAppliedFilterType, lastAppliedFilterValue] = Array.isArray(last) ? last : [];
    expect(
      computeLastAppliedFilter({
        prevSelected: prevFilters,
        newSelected: newFilters,
        ...ranges,
        getActionForFilterId: groupOf,
      }),
    ).toEqual(Array.isArray(last) ? { lastAppliedFilterType, lastAppliedFilterValue } : {});
  },
);

test('names applied filters by their plain letters, and folds Turkish ones only for the kind of a change', () => {
  expect(buildAppliedFilters([allIn, filter(7, 'ÇĞ')], price, null)).toEqual({
    her_ey_dahil: 'Her Şey Dahil',
    7: 'ÇĞ',
    price_range: '500-900',
  });
  expect(buildAppliedFilters(undefined)).toEqual({});
  expect(toSnakeFromAction('  IŞIKLI  İç Avlu & Bahçe ')).toBe('isikli_ic_avlu__bahce');
});

test('reports every applied filter and narrowed range, one after another, and stops at a failure', async () => {
  const sent: unknown[] = [];
  const send = jest.fn(async (_name: string, params?: Record<string, unknown>) => {
    sent.push([params?.Action, params?.Label]);
    if (params?.Label === '7-10') throw new Error('offline');
  });
  emitGA4FilterEvents(send, [spa, allIn], (id) => (id === 1 ? 'Tesis' : undefined), 0, 900, 6, 10);
  emitGA4FilterEvents(send, [], () => undefined, 0, 200000, 6, 10);
  emitGA4FilterEvents(send, null, () => undefined, 0, 200000, 7, 10);
  await new Promise(setImmediate);
  expect(sent).toEqual([
    ['Tesis', 'Spa Merkezi'],
    ['Puan Aralığı', '7-10'],
    ['Her Şey Dahil', 'Her Şey Dahil'],
    ['Fiyat Aralığı', '0-900'],
  ]);
  expect(send).toHaveBeenCalledWith('otel_filtreleme', {
    event: 'otel_filtreleme',
    Category: 'Filtreleme',
    Action: 'Tesis',
    Label: 'Spa Merkezi',
  });
});
