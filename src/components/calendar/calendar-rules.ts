import { colors } from '@/components/colors';
import { DAY_MS, localDay } from '@/core/helpers/stay';
import type { PublicHoliday } from '@/core/records/start-up';

/*
 * A picked day is the midnight in UTC of its date, on every phone, so that no time zone and no clock change
 * moves it. Today alone comes from the phone's own clock.
 */

const LONGEST_STAY = 21;

export interface CalendarRules {
  mode: 'oneWay' | 'roundTrip';
  screenType: 'hotel' | 'flight';
}

export interface DayRange {
  start?: number;
  end?: number;
}

export interface HeldDays extends DayRange {
  /** An even count: the next press begins a new range. */
  presses: number;
}

/** "yyyy-MM-dd" of a picked day. */
export const toDayText = (day: number) => new Date(day).toISOString().slice(0, 10);

/** A caller's time may be any instant, such as now; 0 is no day. */
export function toPickedDay(time: number | null | undefined) {
  if (!time) return undefined;
  return time % DAY_MS === 0 ? time : Date.parse(localDay(time));
}

/** A press that can't be an end counts all the same: the next one begins a new range. */
export function handleDayPress(held: HeldDays, day: number, { mode, screenType }: CalendarRules): HeldDays {
  if (mode === 'oneWay') return { ...held, start: day };
  const presses = held.presses + 1;
  if (held.presses % 2 === 0) return { start: day, presses };
  const nights = held.start === undefined ? -1 : (day - held.start) / DAY_MS;
  const isEnd = nights >= 0 && (screenType === 'flight' || nights <= LONGEST_STAY);
  return isEnd ? { ...held, end: day, presses } : { ...held, presses };
}

export function countNights({ start, end }: DayRange) {
  return start !== undefined && end !== undefined && end > start ? (end - start) / DAY_MS : 0;
}

export const canApply = (held: HeldDays, { mode }: CalendarRules) => mode === 'oneWay' || countNights(held) > 0;

/** The last day that can be pressed: two years ahead, or the end of the longest stay. */
export function getLastDay({ start, end }: HeldDays, { screenType }: CalendarRules, today: string) {
  if (screenType === 'hotel' && start !== undefined && end === undefined) {
    return toDayText(start + LONGEST_STAY * DAY_MS);
  }
  const date = new Date(today);
  date.setUTCFullYear(date.getUTCFullYear() + 2);
  return toDayText(date.getTime());
}

export interface DayMark {
  dotColor?: string;
  color?: string;
  isSelected?: boolean;
  /** The first and the last day of the coloured stretch. */
  isStart?: boolean;
  isEnd?: boolean;
  /** Looks like a day that can't be picked. It can still be pressed. */
  isDisabled?: boolean;
}

export type DayMarks = Partial<Record<string, DayMark>>;

export const markColors = {
  holiday: 'rgb(254, 149, 3)',
  picked: colors.action,
  between: 'rgba(42, 90, 179, 0.1)',
  /** Number of a day that can't be picked. */
  pale: '#c3cbd5',
};

export function getDayMarks(
  { start, end }: DayRange,
  { mode }: CalendarRules,
  holidays: PublicHoliday[],
  today: string,
): DayMarks {
  const marks: DayMarks = {};
  const add = (day: number, mark: DayMark) => (marks[toDayText(day)] = { ...marks[toDayText(day)], ...mark });

  for (const { date } of holidays.flatMap(({ dates = [] }) => dates)) marks[date] = { dotColor: markColors.holiday };
  if (start !== undefined) {
    add(start, { isSelected: true, isStart: true, isEnd: end === undefined, color: markColors.picked });
  }
  if (end !== undefined) add(end, { isSelected: true, isEnd: true, color: markColors.picked });
  if (start === undefined) return marks;

  if (end !== undefined) {
    for (let day = start + DAY_MS; day < end; day += DAY_MS) add(day, { color: markColors.between });
  } else {
    // While an end is awaited, the days before the start carry no holiday dots.
    for (let day = start - DAY_MS; day >= Date.parse(today); day -= DAY_MS) {
      marks[toDayText(day)] = { isDisabled: mode === 'roundTrip' };
    }
  }
  return marks;
}

/** The holidays that begin in a month ("yyyy-MM"). */
export function getHolidayLines(holidays: PublicHoliday[], month: string) {
  const [year, monthNumber] = month.split('-').map(Number);
  return holidays
    .filter(({ dates: [first] = [] }) => Number(first?.year) === year && Number(first?.month) === monthNumber)
    .map(({ title, subtitle }) => `•${[title, subtitle].filter(Boolean).join(' - ')}`);
}
