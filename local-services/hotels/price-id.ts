import { daysBetween, type Stay } from './stay';

const DAY = 86_400_000;

/** The id of an offer for a stay: all that a booking has to know, so that nothing has to be kept until it comes. */
export const priceIdOf = (offer: string, { nights, adults, childAges }: Stay): string =>
  [offer, nights[0]!.replaceAll('-', ''), nights.length, adults, ...childAges].join('_');

/** The other way round; undefined when it is no such id. */
export function readPriceId(id: string): { offer: string; stay: Stay } | undefined {
  const [, offer, ...day] = /^([^_]+)_(\d{4})(\d\d)(\d\d)_/.exec(id) ?? [];
  const [count, adults, ...childAges] = id.split('_').slice(2).map(Number);
  const checkInDate = day.join('-');
  const lastDay = new Date(Date.parse(checkInDate) + count! * DAY);
  if (!offer || !adults || Number.isNaN(lastDay.getTime())) return undefined;
  const nights = daysBetween(checkInDate, lastDay.toISOString().slice(0, 10));
  return nights.length ? { offer, stay: { nights, adults, childAges } } : undefined;
}
