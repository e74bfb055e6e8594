import { atRest, isPulledAway, keepInWindow, pageAtRest, zoomAround } from './photo-gestures';

test.each([
  ['a short, slow swipe', 1.3, -100, 1],
  ['a long one', 1.6, 0, 2],
  ['a flick', 1.1, -500, 2],
  ['a flick back', 0.9, 500, 0],
  ['a swipe that turns round at the end', 1.4, 500, 1],
  ['a tap that shook', 1, -900, 1],
])('%s ends on its page', (_, position, speed, page) => {
  expect(pageAtRest(1, position, speed, 3)).toBe(page);
});

test('there is nothing beyond the last page', () => {
  expect(pageAtRest(2, 2.6, -900, 3)).toBe(2);
});

test.each([
  [100, 100, false],
  [130, 0, true],
  [40, 450, true],
])('pulled down by %d at a speed of %d', (distance, speed, isAway) => {
  expect(isPulledAway(distance, speed)).toBe(isAway);
});

const photo = { width: 360, height: 200 };
const phone = { width: 390, height: 700 };

test('what lies under the fingers stays under them', () => {
  const finger = { x: 100, y: -40 };
  const larger = zoomAround(atRest, 2, finger, finger);
  expect(larger).toEqual({ scale: 2, x: -100, y: 40 });
  expect(zoomAround(larger, 1, finger, finger)).toEqual(atRest);
});

test('a photo shows no more than its edge, and stays in the middle where it is smaller than the window', () => {
  expect(keepInWindow({ scale: 2, x: -400, y: 90 }, photo, phone)).toEqual({ scale: 2, x: -165, y: 0 });
});
