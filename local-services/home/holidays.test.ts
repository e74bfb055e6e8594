/*
 * Checks the list of holidays for a fixed day, so that the outcome doesn't hang on the date of the
 * test run.
 */
import { publicHolidays } from './holidays';

test('holidays of the coming two years, in their order', () => {
  // The end is exclusive, at 2030-02-27, so Kurban Bayramı of 2030-04-13 stays out.
  const holidays = publicHolidays('2028-02-27');
  expect(holidays.map(({ title, dates }) => `${dates[0]!.date} ${title}`)).toEqual([
    // Has begun already, and isn't over yet.
    '2028-02-26 Ramazan Bayramı',
    '2028-04-23 Ulusal Egemenlik ve Çocuk Bayramı',
    '2028-05-01 Emek ve Dayanışma Günü',
    '2028-05-05 Kurban Bayramı',
    '2028-05-19 Atatürk’ü Anma, Gençlik ve Spor Bayramı',
    '2028-07-15 Demokrasi ve Millî Birlik Günü',
    '2028-08-30 Zafer Bayramı',
    '2028-10-29 Cumhuriyet Bayramı',
    '2029-01-01 Yılbaşı',
    '2029-02-14 Ramazan Bayramı',
    '2029-04-23 Ulusal Egemenlik ve Çocuk Bayramı',
    '2029-04-24 Kurban Bayramı',
    '2029-05-01 Emek ve Dayanışma Günü',
    '2029-05-19 Atatürk’ü Anma, Gençlik ve Spor Bayramı',
    '2029-07-15 Demokrasi ve Millî Birlik Günü',
    '2029-08-30 Zafer Bayramı',
    '2029-10-29 Cumhuriyet Bayramı',
    '2030-01-01 Yılbaşı',
    '2030-02-04 Ramazan Bayramı',
  ]);
  // A holiday that has begun keeps its past days too, and days and months keep their leading
  // zeros.
  expect(holidays[0]!.dates.map(({ day, month }) => `${day}.${month}`)).toEqual(['26.02', '27.02', '28.02']);
});
