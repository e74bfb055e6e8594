import { swiperPlaces } from './swiper-places';

test('a strip with an end holds each page once, and turns back after the last', () => {
  const { placeCount, placeOf, after, placeAt, isNearEnd } = swiperPlaces(3, false);
  expect(placeCount).toBe(3);
  expect([placeOf(2), placeOf(0, 2), after(2, 1), after(0, -1)]).toEqual([2, 0, 0, 2]);
  expect([-40, 390, 560, 2000].map((offset) => placeAt(offset, 390))).toEqual([0, 1, 1, 2]);
  expect(isNearEnd(0)).toBe(false);
});

test('an endless strip begins in its middle, goes the shorter way, and knows when it runs out', () => {
  const { placeCount, placeOf, pageAt, after, isNearEnd } = swiperPlaces(5, true);
  const start = placeOf(0);
  expect([pageAt(start), pageAt(after(start, -1)), pageAt(after(start, 1))]).toEqual([0, 4, 1]);
  expect([placeOf(4, start), placeOf(2, start), placeOf(0, start + 4)]).toEqual([start - 1, start + 2, start + 5]);
  expect([0, 4, start, placeCount - 1].map(isNearEnd)).toEqual([true, true, false, true]);
});

test('a single page never goes round', () => {
  expect(swiperPlaces(1, true)).toMatchObject({ placeCount: 1 });
});
