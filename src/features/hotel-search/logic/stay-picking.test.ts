import { markDay, pressDay } from './stay-picking';

const day = (text: string) => Date.parse(text);
const checkIn = { start: day('2027-07-05') };
const stay = { ...checkIn, end: day('2027-07-08') };

test.each([
  ['the first day', {}, '2027-07-05', checkIn],
  ['a later day', checkIn, '2027-07-08', stay],
  ['21 nights', checkIn, '2027-07-26', { ...checkIn, end: day('2027-07-26') }],
  ['22 nights', checkIn, '2027-07-27', 'too long'],
  ['an earlier day', checkIn, '2027-07-04', checkIn],
  ['the check-in again', stay, '2027-07-05', checkIn],
  ['the check-out', stay, '2027-07-08', { start: day('2027-07-08') }],
  ['any day after a full stay', stay, '2027-07-01', { start: day('2027-07-01') }],
])('pressing %s', (_, picked, pressed, expected) => {
  expect(pressDay(picked, day(pressed))).toEqual(expected);
});

test('while a check-out is awaited, the days that can be none are pale', () => {
  const isPale = (picked: object) =>
    ['2027-07-04', '2027-07-05', '2027-07-26', '2027-07-27'].map(
      (text) => markDay(text, picked, {})?.isDisabled ?? false,
    );
  expect(isPale(checkIn)).toEqual([true, false, false, true]);
  expect(isPale(stay)).toEqual([false, false, false, false]);
});

test('a holiday is dotted outside the stay only', () => {
  const marks = { '2027-07-06': { color: 'blue', dotColor: 'orange' }, '2027-07-15': { dotColor: 'orange' } };
  expect(markDay('2027-07-06', stay, marks)).toEqual({ color: 'blue' });
  expect(markDay('2027-07-15', stay, marks)).toEqual({ dotColor: 'orange' });
});
