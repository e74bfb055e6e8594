/*
 * Checks which holidays remain for a given day, with dates spread over two years.
 */
import { comingHolidays } from './holiday-shortcuts';

test('the holidays of a year, today included, and none a second time', () => {
  const holidays = [
    ['Ramazan Bayramı', '2027-03-09'],
    ['Çocuk Bayramı', '2027-04-23'],
    ['Yılbaşı', '2028-01-01'],
    ['Ramazan Bayramı', '2028-02-26'],
    ['Çocuk Bayramı', '2028-04-23'],
  ].map(([title, date = '']) => ({ title, dates: [{ date, month: '', year: '' }] }));
  // 'Boş' has no `dates` and must drop out without throwing.
  const shown = (today: string) =>
    comingHolidays([...holidays, { title: 'Boş' }], today).map(({ dates: [first] = [] }) => first?.date);
  // The first holiday begins on the day itself and stays; both repeats of 2028 go.
  expect(shown('2027-03-09')).toEqual(['2027-03-09', '2027-04-23', '2028-01-01']);
  expect(shown('2027-03-10')).toEqual(['2027-04-23', '2028-01-01', '2028-02-26']);
});
