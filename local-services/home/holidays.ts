/*
 * Lists the holidays from a given day until the same day two years later. Fixed dates are repeated
 * for each year, moving ones come from a table that ends in 2030, and both are turned into the
 * same records before they are filtered and sorted. Days are "yyyy-MM-dd" texts, whose
 * alphabetical order is also their order in time.
 */
import { DAY_MS } from '@/core/helpers/stay';
import type { PublicHoliday } from '@/core/records/start-up';
import { today } from '../hotels/stay';

/** "MM-dd", the same each year. */
const fixed = [
  ['Yılbaşı', '01-01'],
  ['Ulusal Egemenlik ve Çocuk Bayramı', '04-23'],
  ['Emek ve Dayanışma Günü', '05-01'],
  ['Atatürk’ü Anma, Gençlik ve Spor Bayramı', '05-19'],
  ['Demokrasi ve Millî Birlik Günü', '07-15'],
  ['Zafer Bayramı', '08-30'],
  ['Cumhuriyet Bayramı', '10-29'],
] as const;

/** First days of the holidays that follow the moon. */
const moving = [
  ['Ramazan Bayramı', 3, ['2026-03-20', '2027-03-09', '2028-02-26', '2029-02-14', '2030-02-04']],
  ['Kurban Bayramı', 4, ['2026-05-27', '2027-05-16', '2028-05-05', '2029-04-24', '2030-04-13']],
] as const;

type Holiday = PublicHoliday & Required<Pick<PublicHoliday, 'dates'>>;

const monthName = new Intl.DateTimeFormat('tr-TR', { month: 'long', timeZone: 'UTC' });

/**
 * Needs a length of at least 1. A date without a time is read as UTC, and all that follows stays
 * in UTC, so steps of 24 hours can't slip at a clock change.
 */
function holiday(title: string, firstDay: string, length: number): Holiday {
  const days = Array.from({ length }, (_, i) => new Date(Date.parse(firstDay) + i * DAY_MS));
  const dates = days.map((day) => {
    const date = day.toISOString().slice(0, 10);
    const [year = '', month = '', dayOfMonth = ''] = date.split('-');
    return { date, day: dayOfMonth, month, year };
  });
  const [first, last] = [days[0]!, days[length - 1]!];
  // Names the first month only if it differs: "26 - 28 Şubat", but "28 Şubat - 1 Mart".
  const from = `${first.getUTCDate()}${first.getUTCMonth() === last.getUTCMonth() ? '' : ` ${monthName.format(first)}`}`;
  const to = `${last.getUTCDate()} ${monthName.format(last)}`;
  return { title, subtitle: length > 1 ? `${from} - ${to}` : to, dates };
}

/** Türkiye's public holidays of the coming two years. */
export function publicHolidays(from = today()): Holiday[] {
  const year = Number(from.slice(0, 4));
  const until = `${year + 2}${from.slice(4)}`;
  // Three calendar years, because two years from 2028-02-27 still take in 2030-01-01.
  const all = [
    ...[year, year + 1, year + 2].flatMap((each) => fixed.map(([title, day]) => holiday(title, `${each}-${day}`, 1))),
    ...moving.flatMap(([title, length, firstDays]) => firstDays.map((day) => holiday(title, day, length))),
  ];
  const firstDay = ({ dates }: Holiday) => dates[0]!.date;
  return all
    .filter((each) => each.dates.at(-1)!.date >= from && firstDay(each) < until)
    .sort((a, b) => firstDay(a).localeCompare(firstDay(b)));
}
