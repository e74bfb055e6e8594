import { tellsDay, TURKEY_AHEAD_MS } from '@/core/helpers/stay';

/** Birth date of someone who turns this age today; preset for guests. On 29 February it may be the 28th. */
export function getChildBirthDate(age: number): Date {
  const date = new Date();
  const month = date.getMonth();
  date.setFullYear(date.getFullYear() - age);
  if (date.getMonth() !== month) date.setDate(0);
  return date;
}

export function getDefaultAdultBirthDate(): Date {
  return getChildBirthDate(18);
}

/** Birth date as the server means it, wherever the phone is: a time in its text is one in Turkey. */
export function readBirthDate(text: string): Date | null {
  if (!tellsDay(text)) return null;
  const hasZone = /(Z|[+-]\d\d:?\d\d)$/.test(text);
  const time = hasZone ? Date.parse(text) + TURKEY_AHEAD_MS : Date.parse(text.slice(0, 10));
  return isNaN(time) ? null : new Date(`${new Date(time).toISOString().slice(0, 10)}T00:00`);
}
