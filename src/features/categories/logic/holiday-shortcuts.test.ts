import { comingHolidays } from './holiday-shortcuts';

test('the holidays of a year, today included, and none a second time', () => {
  const days = ['2027-12-31', '2028-01-01', '2028-04-23', '2028-12-31', '2029-01-01', '2029-04-23'];
  const holidays = days.map((date) => ({ title: date, dates: [{ date, month: '', year: '' }] }));
  const shown = comingHolidays([...holidays, { title: 'Boş' }], '2028-01-01');
  expect(shown.map(({ title }) => title)).toEqual(['2028-01-01', '2028-04-23', '2028-12-31']);
});
