import { execFileSync } from 'node:child_process';

import {
  buildStay,
  dayOf,
  getEarliestDay,
  guestsText,
  hasPassed,
  nightsBetween,
  type StayWriter,
} from '@/core/helpers/stay';

it.each<[string, string, StayWriter, string]>([
  ['2025-03-03', '2025-03-08', 'pagePicker', '03 - 08 Mart 2025'],
  ['2025-07-28', '2025-08-03', 'slice', '28 Temmuz - 03 Ağustos 2025'],
  ['2025-07-28', '2025-08-03', 'picker', '28 Temmuz - 03 Ağustos 2025'],
  ['2025-07-28', '2025-08-03', 'pagePicker', '28.07.2025 - 03.08.2025'],
  ['2025-12-29', '2026-01-03', 'slice', '29 Aralık - 03 Ocak 2026'],
  ['2025-12-29', '2026-01-03', 'link', '29 Aralık - 03 Ocak 2026'],
  ['2025-12-29', '2026-01-03', 'picker', '29.12.2025 - 03.01.2026'],
  ['2025-12-29', '2026-01-03', 'pagePicker', '29.12.2025 - 03.01.2026'],
])('writes %s to %s by "%s" as "%s"', (firstDay, endDay, writer, dateText) => {
  expect(buildStay(firstDay, endDay, writer).dateText).toBe(dateText);
});

it('gives each day its own month and year', () => {
  expect(buildStay('2025-12-29', '2026-01-03', 'link')).toMatchObject({
    firstDayText: '29 Aralık 2025',
    endDayText: '03 Ocak 2026',
    nights: 5,
    nightsText: '5 Gece',
  });
});

it.each(['', '2025-02-30', '2025-13-01', '2025-7-1', '01.07.2025'])('takes "%s" for no day', (day) => {
  expect(nightsBetween('2025-02-01', day)).toBeNaN();
});

it('keeps its days in every time zone', () => {
  const script = `
    const { buildStay, localDay } = require('./src/core/helpers/stay.ts');
    for (const zone of ['America/Los_Angeles', 'Europe/Istanbul', 'Pacific/Auckland']) {
      process.env.TZ = zone;
      const { firstDayText, nights } = buildStay('2025-03-08', '2025-04-07', 'slice');
      console.log(firstDayText, nights, localDay(Date.UTC(2025, 11, 31, 22)));
    }`;
  // Only a process of its own can change its time zone.
  const output = execFileSync(process.execPath, ['--require', 'tsx/cjs', '-e', script], { encoding: 'utf8' });
  expect(output.trim().split('\n')).toEqual([
    '08 Mart 2025 30 2025-12-31',
    '08 Mart 2025 30 2026-01-01',
    '08 Mart 2025 30 2026-01-01',
  ]);
});

it('names children only when there are any', () => {
  expect([guestsText(2, 0), guestsText(2, 1), guestsText(2, 1, ' + ')]).toEqual([
    '2 Yetişkin',
    '2 Yetişkin, 1 Çocuk',
    '2 Yetişkin + 1 Çocuk',
  ]);
});

it('counts by the calendar of the phone, also around midnight', () => {
  const [night, evening] = [new Date(2025, 0, 5, 0, 30), new Date(2025, 0, 5, 23, 59)].map(Number) as [number, number];
  expect([night, evening, Date.UTC(2025, 0, 5)].map(dayOf)).toEqual(Array(3).fill('2025-01-05'));
  for (const now of [night, evening]) {
    jest.useFakeTimers({ now });
    expect([4, 5].map((day) => hasPassed(Date.UTC(2025, 0, day)))).toEqual([true, false]);
  }
  jest.useRealTimers();
});

it.each([
  [new Date(2027, 2, 1, 2, 59), 3, '2027-02-28'],
  [new Date(2027, 2, 1, 3, 0), 3, '2027-03-01'],
  [new Date(2027, 2, 1, 0, 0), NaN, '2027-03-01'],
])('begins at %s, with a limit of %d hours, on %s', (now, limit, expected) => {
  expect(getEarliestDay(now, limit)).toBe(expected);
});
