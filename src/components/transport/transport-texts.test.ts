import { getFlightTime } from './transport-texts';

test.each([
  ['2:05', '2 saat 5 dakika'],
  ['0:45', '45 dakika'],
  ['03:00', '3 saat 0 dakika'],
  ['', ''],
  [undefined, ''],
  ['iki saat', ''],
])('a flight of %s takes "%s"', (time, text) => {
  expect(getFlightTime(time)).toBe(text);
});
