/*
 * Pins the edges of the period: a start late at night, a missing leap day and the turn of the
 * year.
 */
import { pointsPeriod } from './points-period';

test.each([
  ['2025-03-10T23:30:00', '2022-03-11', '2025-03-11'],
  // 29 February 2025 runs on into March.
  ['2028-02-28T00:30:00', '2025-03-01', '2028-02-29'],
  ['2027-12-31T12:00:00', '2025-01-01', '2028-01-01'],
])('an app started at %s asks from %s to %s', (start, startDate, endDate) => {
  expect(pointsPeriod(new Date(start))).toEqual({ startDate, endDate });
});
