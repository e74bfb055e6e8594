/*
 * Checks the rows that the date picker offers, months and departures alike, and the row it opens
 * with. The day that counts as today is passed in, so the results don't depend on the clock. The
 * departure rows are built once and shared by the last two tests.
 */
import { anyPeriod } from '@/core/helpers/tour-period';

import { firstChoice, generateDefaultDates, generatePeriods } from './periods';

test('the months follow one another, also from the last day of one and into the next year', () => {
  // Counting a month on from 31 January could skip February, so each row is built from a month's
  // first day. The 14 rows are any period, this month and twelve more.
  const rows = generateDefaultDates(new Date(2030, 0, 31));
  expect(rows).toHaveLength(14);
  expect(rows[0]).toMatchObject({ id: 0, name: 'Farketmez', firstDay: '', firstDayYearMonth: 'Farketmez' });
  expect(rows.slice(1, 4).map(({ name }) => name)).toEqual(['Ocak 2030', 'Şubat 2030', 'Mart 2030']);
  expect(rows[2]).toEqual({
    id: 2,
    name: 'Şubat 2030',
    firstDay: '2030-02-01',
    endDay: '2030-02-28',
    firstDayYearMonth: '2030-02',
    endDayYearMonth: '2030-02',
    selectedTourDetailPeriod: null,
  });
  expect(generateDefaultDates(new Date(2030, 11, 1)).at(-1)).toMatchObject({ id: 13, name: 'Aralık 2031' });
});

const departures = [
  { firstDay: '2030-07-04', endDay: '2030-07-08', name: '04 - 08 Temmuz' },
  { firstDay: '2030-07-05', endDay: '2030-07-05', name: 'Cuma' },
  { firstDay: '2030-07-19', endDay: '2030-07-23', name: '19 - 23 Temmuz' },
];
/**
 * The departure of 4 July is dropped before the ids are given, so `rows[0]` is the one of 5 July,
 * with id 1.
 */
const rows = generatePeriods(departures, new Date(2030, 6, 5));

test('departures are listed from today on, one-day tours by their day', () => {
  expect(rows.map(({ id, name, selectedTourDetailPeriod }) => [id, name, selectedTourDetailPeriod?.name])).toEqual([
    [1, 'Temmuz 2030', '05 Temmuz 2030'],
    [2, 'Temmuz 2030', '19 - 23 Temmuz'],
  ]);
});

const march = { ...anyPeriod, id: 203003, name: 'Mart 2030' };

test.each([
  ['the committed month', march, {}, march],
  ['the departure on the page', anyPeriod, { dateBegin: '2030-07-19T00:00:00', dateEnd: '2030-07-23' }, rows[1]],
  ['the first departure', anyPeriod, { dateBegin: '2030-08-01T00:00:00' }, rows[0]],
])('the picker opens with %s', (_, committed, tour, choice) => {
  // `toBe` asks for the very same object. A tour that begins on 1 August matches no row, so the
  // first one is taken.
  expect(firstChoice(committed, rows, tour)).toBe(choice);
});
