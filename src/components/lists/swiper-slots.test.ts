import { swiperSlots } from './swiper-slots';

test('a strip with an end holds each page once, and turns back after the last', () => {
  const { slotCount, slotOf, after, slotAt, isNearEnd } = swiperSlots(3, false);
  expect(slotCount).toBe(3);
  expect([slotOf(2), slotOf(0, 2), after(2, 1), after(0, -1)]).toEqual([2, 0, 0, 2]);
  expect([-40, 390, 560, 2000].map((offset) => slotAt(offset, 390))).toEqual([0, 1, 1, 2]);
  expect(isNearEnd(0)).toBe(false);
});

test('an endless strip begins in its middle, goes the shorter way, and knows when it runs out', () => {
  const { slotCount, slotOf, pageAt, after, isNearEnd } = swiperSlots(5, true);
  const start = slotOf(0);
  expect([pageAt(start), pageAt(after(start, -1)), pageAt(after(start, 1))]).toEqual([0, 4, 1]);
  expect([slotOf(4, start), slotOf(2, start), slotOf(0, start + 4)]).toEqual([start - 1, start + 2, start + 5]);
  expect([0, 4, start, slotCount - 1].map(isNearEnd)).toEqual([true, true, false, true]);
});

test('a single page never goes round', () => {
  expect(swiperSlots(1, true)).toMatchObject({ slotCount: 1 });
});
