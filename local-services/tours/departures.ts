import { dayAfter, today } from '../hotels/stay';
import type { Tour } from './tour';

export interface Departure {
  /** "yyyy-MM-dd", like `end`. */
  begin: string;
  end: string;
  /** Name in the period picker. */
  name: string;
  /** "yyyy-MM" */
  month: string;
  /** "Temmuz 2030" */
  season: string;
  /** Index among the coming departures. */
  index: number;
}

const MONTHS = 13;

const dayName = new Intl.DateTimeFormat('tr-TR', { day: '2-digit', month: 'long', year: 'numeric', timeZone: 'UTC' });
const weekdayName = new Intl.DateTimeFormat('tr-TR', { weekday: 'long', timeZone: 'UTC' });
const monthName = new Intl.DateTimeFormat('tr-TR', { month: 'long', year: 'numeric', timeZone: 'UTC' });

export const nameOfDay = (day: string) => dayName.format(new Date(day));
export const nameOfMonth = (month: string) => monthName.format(new Date(`${month}-01`));

/** First such weekday of a month. */
function firstOf(weekday: number, month: string) {
  const first = `${month}-01`;
  return dayAfter(first, (weekday - new Date(first).getUTCDay() + 7) % 7);
}

/** Departures from tomorrow on, for as long as the period picker offers months. */
export function departuresOf({ leaves, nights }: Pick<Tour, 'leaves' | 'nights'>): Departure[] {
  const [year, month] = today().split('-').map(Number);
  return Array.from({ length: MONTHS }, (_, i) =>
    new Date(Date.UTC(year!, month! - 1 + i, 1)).toISOString().slice(0, 7),
  )
    .flatMap((one) => leaves.weeks.map((week) => dayAfter(firstOf(leaves.weekday, one), (week - 1) * 7)))
    .filter((begin) => begin > today())
    .map((begin, index) => {
      const end = dayAfter(begin, nights);
      return {
        begin,
        end,
        name: nights
          ? `${nameOfDay(begin)} - ${nameOfDay(end)}`
          : `${nameOfDay(begin)} - ${weekdayName.format(new Date(begin))}`,
        month: begin.slice(0, 7),
        season: nameOfMonth(begin.slice(0, 7)),
        index,
      };
    });
}

/** The departure on `startDate`, else the first one in the period "yyyy-MM", else the next one. */
export function departureFor(tour: Tour, { startDate, period }: { startDate?: unknown; period?: unknown }) {
  const all = departuresOf(tour);
  return all.find(({ begin }) => begin === startDate) ?? all.find(({ month }) => month === period) ?? all[0]!;
}
