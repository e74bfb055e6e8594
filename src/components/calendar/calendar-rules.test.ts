import type { PublicHoliday } from '@/core/records/start-up';

import {
  canApply,
  countNights,
  getDayMarks,
  getHolidayLines,
  getLastDay,
  handleDayPress,
  markColors,
  toDayText,
  toPickedDay,
  type CalendarRules,
  type HeldDays,
} from './calendar-rules';

const hotel: CalendarRules = { mode: 'roundTrip', screenType: 'hotel' };
const flight: CalendarRules = { mode: 'roundTrip', screenType: 'flight' };
const oneWay: CalendarRules = { mode: 'oneWay', screenType: 'flight' };
const today = '2025-07-01';

const july = (day: number) => Date.UTC(2025, 6, day);
const press = (rules: CalendarRules, ...days: number[]) =>
  days.reduce<HeldDays>((held, day) => handleDayPress(held, july(day), rules), { presses: 2 });

test.each([
  ['a first press', hotel, [10], '2025-07-10', undefined, 0, false],
  ['a stay', hotel, [10, 13], '2025-07-10', '2025-07-13', 3, true],
  ['the longest stay', hotel, [10, 31], '2025-07-10', '2025-07-31', 21, true],
  ['a stay too long', hotel, [10, 32], '2025-07-10', undefined, 0, false],
  ['a long journey', flight, [10, 60], '2025-07-10', '2025-08-29', 50, true],
  ['the same day twice', hotel, [10, 10], '2025-07-10', '2025-07-10', 0, false],
  ['an earlier day', hotel, [10, 8], '2025-07-10', undefined, 0, false],
  ['the press after an earlier day', hotel, [10, 8, 12], '2025-07-12', undefined, 0, false],
  ['a third press', hotel, [10, 13, 20], '2025-07-20', undefined, 0, false],
  ['one way', oneWay, [10, 8], '2025-07-08', undefined, 0, true],
] as const)('%s', (_, rules, days, start, end, nights, isReady) => {
  const held = press(rules, ...days);
  expect([held.start, held.end].map((day) => day && toDayText(day))).toEqual([start, end]);
  expect([countNights(held), canApply(held, rules)]).toEqual([nights, isReady]);
});

test('a new range begins over two given days', () => {
  const held = handleDayPress({ start: july(3), end: july(5), presses: 2 }, july(4), hotel);
  expect([held.start, held.end]).toEqual([july(4), undefined]);
});

test('the last day follows the start only for a stay', () => {
  expect(getLastDay(press(hotel, 10), hotel, today)).toBe('2025-07-31');
  expect(getLastDay(press(hotel, 10, 12), hotel, today)).toBe('2027-07-01');
  expect(getLastDay(press(flight, 10), flight, today)).toBe('2027-07-01');
});

test('a time is read as the day that the phone shows', () => {
  expect(toPickedDay(new Date(2025, 6, 1, 0, 30).getTime())).toBe(july(1));
  expect(toPickedDay(new Date(2025, 6, 1, 23, 30).getTime())).toBe(july(1));
  expect([toPickedDay(july(4)), toPickedDay(0)]).toEqual([july(4), undefined]);
});

const holiday: PublicHoliday = {
  title: 'Bayram',
  subtitle: '3 gün',
  dates: ['03', '04', '05'].map((day) => ({ date: `2025-07-${day}`, day, month: '07', year: '2025' })),
};
const dot = { dotColor: markColors.holiday };

test('marks while an end is awaited', () => {
  const marks = getDayMarks(press(hotel, 4), hotel, [holiday], today);
  expect(marks).toEqual({
    '2025-07-01': { isDisabled: true },
    '2025-07-02': { isDisabled: true },
    '2025-07-03': { isDisabled: true },
    '2025-07-04': { ...dot, isSelected: true, isStart: true, isEnd: true, color: markColors.picked },
    '2025-07-05': dot,
  });
  expect(getDayMarks(press(oneWay, 4), oneWay, [holiday], today)['2025-07-03']).toEqual({ isDisabled: false });
});

test('marks of a whole range', () => {
  expect(getDayMarks(press(hotel, 2, 4), hotel, [holiday], today)).toEqual({
    '2025-07-02': { isSelected: true, isStart: true, isEnd: false, color: markColors.picked },
    '2025-07-03': { ...dot, color: markColors.between },
    '2025-07-04': { ...dot, isSelected: true, isEnd: true, color: markColors.picked },
    '2025-07-05': dot,
  });
});

test('a holiday is named in the month of its first day', () => {
  expect(getHolidayLines([holiday], '2025-07')).toEqual(['•Bayram - 3 gün']);
  expect(getHolidayLines([{ ...holiday, subtitle: undefined }], '2025-07')).toEqual(['•Bayram']);
  expect(getHolidayLines([holiday, { title: 'Boş', dates: [] }], '2025-08')).toEqual([]);
});
