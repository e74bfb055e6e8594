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
  const hotels = points.map<HotelListItem>(([latitude, longitude], id) => ({ id, hotelName: '', latitude, longitude }));
  expect(hotelsOnMap(hotels).map(({ id }) => id)).toEqual([0, 5]);
  expect(hotelsOnMap(undefined)).toEqual([]);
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
