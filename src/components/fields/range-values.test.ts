import { keySteps, moveEnd, valueAt, type End } from './range-values';

const price = { min: 0, max: 200_000, step: 50 };
const score = { min: 6, max: 10, step: 1 };

test.each<[string, [low: number, high: number], End, to: number, [low: number, high: number]]>([
  ['moves freely', [0, 200_000], 'low', 5000, [5000, 200_000]],
  ['stops a step before the higher end', [1000, 5000], 'low', 9000, [4950, 5000]],
  ['stops a step behind the lower end', [1000, 5000], 'high', 0, [1000, 1050]],
  ['stays on the scale', [1000, 5000], 'low', -Infinity, [0, 5000]],
  ['leaves a typed end beyond the scale alone', [0, 250_000], 'low', 300, [300, 250_000]],
  ['brings a typed end back onto the scale', [0, 250_000], 'high', Infinity, [0, 200_000]],
  ['does not fall below 0 for a typed end', [0, 20], 'low', 50, [0, 20]],
  ['never crosses a typed end', [210_000, 250_000], 'high', 1000, [210_000, 210_000]],
])('an end %s', (_case, [low, high], end, to, [nextLow, nextHigh]) => {
  expect(moveEnd({ low, high }, end, to, price)).toEqual({ low: nextLow, high: nextHigh });
});

test('a place on the rail stands for the nearest step', () => {
  expect(valueAt(0.5001, price)).toBe(100_000);
  expect(valueAt(0.6, score)).toBe(8);
});

test('keys that leap do so by whole steps, and by one at least', () => {
  expect(keySteps(price)).toMatchObject({ ArrowRight: 50, PageUp: 10_000 });
  expect(keySteps(score)).toMatchObject({ ArrowLeft: -1, PageDown: -1 });
});
