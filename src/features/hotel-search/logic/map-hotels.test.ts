import type { HotelListItem } from '@/core/records/hotel-search';

import { hotelsOnMap, nearestPage } from './map-hotels';

test('only hotels with a whole position stand on the map, in list order', () => {
  const points: [latitude?: number, longitude?: number][] = [
    [36.8, 30.7],
    [0, 0],
    [36.9, 0],
    [undefined, 30.7],
    [NaN, 30.7],
    [-33.9, 18.4],
  ];
  const data = points.map<HotelListItem>(([latitude, longitude], id) => ({ id, hotelName: '', latitude, longitude }));
  expect(hotelsOnMap({ data }).map(({ id }) => id)).toEqual([0, 5]);
  expect(hotelsOnMap(null)).toEqual([]);
});

test.each([
  ['hotel', { price: 20_000, posterPrice: 21_000 }],
  ['package', { price: 24_000, posterPrice: 25_000 }],
] as const)('on the map of a %s list a hotel costs what the list says', (searchType, prices) => {
  const place = { id: 1, hotelName: '', latitude: 35.1, longitude: 33.9 };
  const packagePrices = { dynamicPrice: 24_000, dynamicPosterPrice: 25_000 };
  const data = [{ ...place, price: 20_000, posterPrice: 21_000, ...packagePrices }];
  expect(hotelsOnMap({ searchType, data })).toMatchObject([prices]);
});

test.each([
  [0, 0],
  [389.6, 1],
  [390.4, 1],
  [580, 1],
  [590, 2],
])('a strip at %p shows page %p', (offset, page) => {
  expect(nearestPage(offset, 390)).toBe(page);
});
