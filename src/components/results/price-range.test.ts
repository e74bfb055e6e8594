/*
 * Checks the functions that turn sliding and typing into a price range. Each row of the table
 * holds a name, the result and the expected range; typing starts from `price`, with `full` or a
 * shorter rail as the limits.
 */
import { settlePrice, slideTo, typeHighest, typeLowest, typeWithin } from './price-range';

const full = { min: 0, max: 200_000 };
const price = { min: 500, max: 900 };

// Typed text is stripped to its digits, so `-7.50 TL` becomes 750. A lowest price of 900 isn't
// below the highest, so the range stays.
test.each([
  ['a lowest price below the highest', typeLowest(price, '800', full), { min: 800, max: 900 }],
  ['a lowest price that reaches the highest', typeLowest(price, '900', full), price],
  ['no lowest price', typeLowest(price, '', full), { min: 0, max: 900 }],
  ['other signs than digits', typeLowest(price, '-7.50 TL', full), { min: 750, max: 900 }],
  [
    'no lowest price on a rail that begins at 300',
    typeLowest(price, '', { min: 300, max: 900 }),
    { min: 300, max: 900 },
  ],
  ['a highest price above the slider', typeHighest(price, '250000', full), { min: 500, max: 250_000 }],
  ['the first digit of a highest price', typeHighest(price, '8', full), { min: 500, max: 8 }],
  ['no highest price', typeHighest(price, '', full), { min: 500, max: 200_000 }],
  ['a highest price of 0', typeHighest(price, '0', full), { min: 500, max: 200_000 }],
  ['a highest price left below the lowest', settlePrice({ min: 500, max: 8 }), { min: 500, max: 1500 }],
  ['a finished range', settlePrice(price), price],
  ['both ends slid to the start', slideTo(0, 0), { min: 0, max: 50 }],
])('%s', (_typed, after, expected) => {
  expect(after).toEqual(expected);
});

test('prices that must stay on the rail', () => {
  const rail = { min: 300, max: 900 };
  const after = (end: 'min' | 'max', text: string) => typeWithin(price, end, text, rail);
  expect([after('min', '600 TL'), after('max', '500')]).toEqual([
    { min: 600, max: 900 },
    { min: 500, max: 500 },
  ]);
  // The empty text and `x` give NaN, which fails the comparisons; the numbers lie outside 300 to
  // 900.
  for (const text of ['', 'x', '5', '299', '901', '-600'])
    expect([after('min', text), after('max', text)]).toEqual([price, price]);
});
