import { twoDigits } from '@/core/helpers/text';
import type { AccommodationDate } from '@/core/records/hotel-search';

export const monthNames = [
  'Ocak',
  'Şubat',
  'Mart',
  'Nisan',
  'Mayıs',
  'Haziran',
  'Temmuz',
  'Ağustos',
  'Eylül',
  'Ekim',
  'Kasım',
  'Aralık',
] as const;

/** Who writes a stay; they differ in how they write its two days as one text. */
export type StayWriter = 'slice' | 'link' | 'picker' | 'pagePicker';

export const DAY_MS = 86_400_000;
/** Turkey's clock is three hours ahead of UTC, all year. */
export const TURKEY_AHEAD_MS = 3 * 3_600_000;

/** Days travel as "yyyy-MM-dd" and are counted in UTC, so that no time zone and no clock change shifts one. */
function dayTime(day: string): number {
  const time = /^\d{4}-\d\d-\d\d$/.test(day) ? Date.parse(`${day}T00:00:00Z`) : NaN;
  // 31 February is no day, though some engines read it as one in March.
  return new Date(time).getUTCDate() === Number(day.slice(8)) ? time : NaN;
}

/** NaN when one of them is no calendar day. */
export function nightsBetween(firstDay: string, endDay: string): number {
  return Math.abs(dayTime(endDay) - dayTime(firstDay)) / DAY_MS;
}

/** Whether a server's text tells a day. Some write the first one of the calendar for a date that was never set. */
export const tellsDay = (text: string) => /^(?!000[01])\d{4}-\d\d-\d\d/.test(text);

/** "yyyy-MM-dd" of the day that the phone's calendar shows. */
export function localDay(date: Date | number): string {
  const time = new Date(date);
  return `${time.getFullYear()}-${twoDigits(time.getMonth() + 1)}-${twoDigits(time.getDate())}`;
}

/** The same for a time that stands for a day: the midnight in UTC that calendars pick, or any moment of the day. */
export const dayOf = (time: number) =>
  time % DAY_MS === 0 ? new Date(time).toISOString().slice(0, 10) : localDay(time);

/**
 * The present as the phone's clock tells it, or Turkey's where that is ahead: on an American evening today has passed at
 * the hotels and airports there.
 */
export function getTripTime(now = new Date()) {
  return now.getTime() + Math.max(0, TURKEY_AHEAD_MS + now.getTimezoneOffset() * 60_000);
}

/** A day that was picked lasts as long as the phone's: a flight may leave from America tonight. */
export const hasPassed = (time: number) => dayOf(time) < localDay(time % DAY_MS === 0 ? Date.now() : getTripTime());

/** Just after midnight last night's check-in can still be booked. */
export function getEarliestDay(now: Date, lateCheckInHours: number) {
  const daysBack = now.getHours() < lateCheckInHours ? 1 : 0;
  return localDay(new Date(now.getFullYear(), now.getMonth(), now.getDate() - daysBack));
}

function parts(day: string) {
  const [year = '', month = '', date = ''] = day.split('-');
  return { year, month, date, monthName: monthNames[Number(month) - 1] ?? '' };
}

function dateText(firstDay: string, endDay: string, writer: StayWriter) {
  const first = parts(firstDay);
  const end = parts(endDay);
  const sameYear = first.year === end.year;
  const sameMonth = first.month === end.month && (sameYear || writer !== 'pagePicker');
  const namesMonths = { slice: true, link: true, picker: sameYear, pagePicker: false };

  if (sameMonth) return `${first.date} - ${end.date} ${first.monthName} ${first.year}`;
  if (namesMonths[writer]) return `${first.date} ${first.monthName} - ${end.date} ${end.monthName} ${end.year}`;
  return [first, end].map(({ date, month, year }) => `${date}.${month}.${year}`).join(' - ');
}

function dayText(day: string) {
  const { date, monthName, year } = parts(day);
  return `${date} ${monthName} ${year}`;
}

/** A stay with all its texts. Both days must be calendar days: `nightsBetween` tells. */
export function buildStay(firstDay: string, endDay: string, writer: StayWriter): AccommodationDate {
  const nights = nightsBetween(firstDay, endDay);
  return {
    ...(writer === 'slice' || writer === 'link' ? { name: '' } : {}),
    firstDay,
    endDay,
    firstDayText: dayText(firstDay),
    endDayText: dayText(endDay),
    dateText: dateText(firstDay, endDay, writer),
    nights,
    nightsText: `${nights} Gece`,
  };
}

/** "2 Yetişkin, 1 Çocuk"; the guest counter joins the two with " + ". */
export function guestsText(adults: number, children: number, joint = ', '): string {
  return `${adults} Yetişkin${children > 0 ? `${joint}${children} Çocuk` : ''}`;
}
