import { travelTo } from '@/testing/time-zone';

import {
  formatDate,
  formatDateFromTimestamp,
  formatDateRange,
  formatDateSafe,
  formatDateWithOffset,
  isValidDateValue,
  moveDay,
  parseTimestampFromResponse,
} from './dates';

const july1 = Date.UTC(2025, 6, 1);

describe.each(['Europe/Istanbul', 'America/Los_Angeles', 'Pacific/Auckland'])('in %s', (zone) => {
  beforeEach(() => travelTo(zone));

  test.each([
    ['2025-07-01', undefined, '01.07.2025'],
    [july1, 'd MMMM yyyy EEEE', '1 Temmuz 2025 Salı'],
    [new Date(july1), 'MMMM, d', 'Temmuz, 1'],
    ['2025-07-01T23:05:00', 'dd.MM.yyyy HH:mm', '01.07.2025 23:05'],
    ['2025-12-31T23:59:00', 'EEEE d', 'Çarşamba 31'],
  ])('%s as %s is %s', (value, pattern, text) => {
    expect(formatDate(value, pattern)).toBe(text);
  });

  test('days move by the calendar', () => {
    expect(formatDateWithOffset('2025-01-31', 1)).toBe('01 Şubat 2025');
    expect(formatDateWithOffset(Date.UTC(2025, 0, 1), -1)).toBe('31 Aralık 2024');
    expect(formatDateFromTimestamp(july1)).toBe('01.07.2025');
    const lateToday = new Date(2025, 6, 2, 23, 30).getTime();
    expect([moveDay(lateToday, -1), moveDay(july1, 0)]).toEqual([july1, july1]);
  });
});

test.each([undefined, null, '', 0, 'yakında', '2025-13-45', '01.07.2025', '0001-01-01T00:00:00', NaN])(
  '%s reads as no date',
  (value) => {
    expect([formatDate(value), formatDateSafe(value), isValidDateValue(value)]).toEqual(['', '', false]);
  },
);

test('a range keeps its dash', () => {
  expect(formatDateRange('2025-07-01', undefined)).toBe('01.07.2025 - ');
});

test.each([
  ['/Date(1751328000000)/', 1751328000000],
  ['x /Date(5)/ /Date(6)/', 5],
  ['/Date(1751328000000+0300)/', undefined],
  ['/Date(-5)/', undefined],
  [undefined, undefined],
])('the flight platform writes %s for %s', (text, time) => {
  expect(parseTimestampFromResponse(text)).toBe(time);
});
