import type { BankCampaign, HotelListItem, ListImageBanner } from '@/core/records/hotel-search';

import { bannerSize } from './banner-size';
import { isCampaignRow, isImageBannerRow, mergeListWithOrderedItems, rowKey, type ResultRow } from './result-rows';
import { createSeenHotels } from './seen-hotels';

const hotels = (count: number) =>
  Array.from({ length: count }, (_, i) => ({ id: i + 1, hotelName: '' }) as HotelListItem);
const campaign = (id: string, order?: unknown) => ({ id, type: 'mixBanner', order }) as BankCampaign;
const image = (routeId: string, order?: unknown) => ({ routeId, order, detail: {} }) as ListImageBanner;

function shown(rows: ResultRow[]) {
  return rows.map((row) => (isCampaignRow(row) ? row.id : isImageBannerRow(row) ? row.routeId : row.id)).join(' ');
}

test.each<[string, number, BankCampaign[] | undefined, ListImageBanner[] | undefined, string]>([
  ['nothing but hotels', 2, undefined, undefined, '1 2'],
  [
    'numbers, texts and nonsense',
    5,
    [campaign('C', 2)],
    [image('A', '2'), image('B', 0), image('X', 'x')],
    'B X C A 1 2 3 4 5',
  ],
  [
    'positions that count the banners before them',
    12,
    [campaign('C', 5)],
    [image('A', 10)],
    '1 2 3 4 5 C 6 7 8 9 A 10 11 12',
  ],
  ['one position for several', 3, [campaign('C', 1), campaign('D', 1)], [image('A', 1)], '1 C D A 2 3'],
  ['positions outside the list', 2, [campaign('C', 99), campaign('D', -3)], [image('A', 40)], 'D 1 2 A C'],
  ['a position between two', 4, [campaign('C', 2)], [image('A', 2.7)], '1 2 A C 3 4'],
  ['missing positions', 1, [campaign('C'), campaign('D', null)], [image('A', '')], 'C D A 1'],
  ['no hotels', 0, [campaign('C', 2)], [image('A', 1)], 'A C'],
])('puts banners among the hotels: %s', (_, count, campaigns, images, expected) => {
  expect(shown(mergeListWithOrderedItems(hotels(count), campaigns, images))).toBe(expected);
});

test('keys tell rows apart whose ids are alike, or missing', () => {
  const rows = mergeListWithOrderedItems(
    hotels(1),
    [campaign('1', 1)],
    [image('1', 1), { order: 9 } as ListImageBanner],
  );
  expect(rows.map(rowKey)).toEqual(['hotel-1', 'banner-1', 'img-banner-1', 'img-banner-3']);
});

test('a hotel is reported once, together with those around it', () => {
  const rows = mergeListWithOrderedItems(hotels(4), [campaign('C', 1)]).map((item, index) => ({ item, index }));
  const reports: string[] = [];
  const see = createSeenHotels((seen) => reports.push(seen.map(({ item, index }) => `${item.id}@${index}`).join(' ')));
  see(rows.slice(0, 3));
  see(rows.slice(1, 4));
  see(rows.slice(0, 3));
  expect(reports).toEqual(['1@0 2@2', '2@2 1@0', '3@3 2@2']);
});

test.each([
  [{ bannerWidth: 880, bannerHeight: 120 }, 57],
  [{}, 57],
  [{ bannerWidth: 0, bannerHeight: 120 }, 57],
  [{ bannerWidth: 880, bannerHeight: 0 }, 1],
])('a banner keeps its proportions: %j', (detail, height) => {
  expect(bannerSize(detail, 375)).toEqual({ width: 343, height });
});
