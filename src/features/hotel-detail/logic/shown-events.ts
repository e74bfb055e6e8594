import type { HotelPageActivity } from '@/core/records/hotel-page';

/** Only browsers read a blank between day and hour. */
const time = (text: string) => Date.parse(text.replace(' ', 'T'));

/** An activity without dates is always on; any other one between its dates, when it is meant for the app. */
export function isOn({ start_at: start, end_at: end, show_on_app }: HotelPageActivity, now: number): boolean {
  if (!start && !end) return true;
  return show_on_app === 'y' && (!start || time(start) <= now) && (!end || now <= time(end));
}
