import type { HotelPageActivity } from '@/core/records/hotel-page';

/** Only browsers can read a date with a blank before the time. */
const time = (text: string) => Date.parse(text.replace(' ', 'T'));

/** An activity without dates is always on. Others are on between their dates, if meant for the app. */
export function isOn({ start_at: start, end_at: end, show_on_app }: HotelPageActivity, now: number): boolean {
  if (!start && !end) return true;
  return show_on_app === 'y' && (!start || time(start) <= now) && (!end || now <= time(end));
}
