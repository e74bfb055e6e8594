import { localDay } from '@/core/helpers/stay';

const MONTHS = 36;

/**
 * First and last day of the points' history, "yyyy-MM-dd": up to the day after the app's start. A day that the month
 * three years ago didn't have runs on into the next.
 */
export function pointsPeriod(start: Date) {
  const end = new Date(start.getFullYear(), start.getMonth(), start.getDate() + 1);
  const first = new Date(end.getFullYear(), end.getMonth() - MONTHS, end.getDate());
  return { startDate: localDay(first), endDate: localDay(end) };
}
