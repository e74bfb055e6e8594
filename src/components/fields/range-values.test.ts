import { findShares, keySteps, moveEnd, valueAt, type End } from './range-values';

const price = { min: 0, max: 200_000, step: 50 };
const score = { min: 6, max: 10, step: 1 };

test.each<[string, [low: number, high: number], End, to: number, [low: number, high: number]]>([
  ['moves freely', [0, 200_000], 'low', 5000, [5000, 200_000]],
  ['stops at the higher end', [1000, 5000], 'low', 9000, [5000, 5000]],
  ['stops at the lower end', [1000, 5000], 'high', 0, [1000, 1000]],
  ['stays on the scale', [1000, 5000], 'low', -Infinity, [0, 5000]],
  ['leaves a typed end beyond the scale alone', [0, 250_000], 'low', 300, [300, 250_000]],
  ['brings a typed end back onto the scale', [0, 250_000], 'high', Infinity, [0, 200_000]],
  ['never crosses a typed end', [210_000, 250_000], 'high', 1000, [210_000, 210_000]],
])('an end %s', (_case, [low, high], end, to, [nextLow, nextHigh]) => {
  expect(moveEnd({ low, high }, end, to, price)).toEqual({ low: nextLow, high: nextHigh });
});

test('a position on the rail stands for the nearest step', () => {
  expect(valueAt(0.5001, price)).toBe(100_000);
  expect(valueAt(0.6, score)).toBe(8);
});

test('the rail ends at its top, whole step or not, and a single price has room for both ends', () => {
  const flights = { min: 1234, max: 8777, step: 50 };
  expect([0, 0.99, 0.999, 1].map((share) => valueAt(share, flights))).toEqual([1234, 8684, 8777, 8777]);
  const one = { min: 1234, max: 1234, step: 50 };
  expect(findShares({ low: 1234, high: 1234 }, one)).toEqual({ low: 0, high: 1 });
  expect([0, 1].map((share) => valueAt(share, one))).toEqual([1234, 1234]);
});

test('keys that leap do so by whole steps, and by one at least', () => {
  expect(keySteps(price)).toMatchObject({ ArrowRight: 50, PageUp: 10_000 });
  expect(keySteps(score)).toMatchObject({ ArrowLeft: -1, PageDown: -1 });
});
