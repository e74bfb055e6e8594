import type { DayMark, DayMarks, DayRange } from '@/components/calendar/calendar-rules';
import { DAY_MS } from '@/core/helpers/stay';

/*
 * The rules of the hotel page's calendar. Days are picked as their midnight in UTC, as in every calendar.
 */

const LONGEST_STAY = 21;

export function pressDay({ start, end }: DayRange, day: number): DayRange | 'too long' {
  if (start === undefined || end !== undefined || day === start) return { start: day };
  if (day < start) return { start };
  return day - start > LONGEST_STAY * DAY_MS ? 'too long' : { start, end: day };
}

/** How a day is drawn. `marks` holds the stay and the holidays. */
export function markDay(day: string, { start, end }: DayRange, marks: DayMarks): DayMark | undefined {
  const time = Date.parse(day);
  const isAwaitingEnd = start !== undefined && end === undefined;
  // Days on which the stay can't end look disabled but can be pressed: a message then tells why.
  if (isAwaitingEnd && (time < start || time - start > LONGEST_STAY * DAY_MS)) return { isDisabled: true };
  const mark = marks[day];
  return mark?.color ? { ...mark, dotColor: undefined } : mark;
}
