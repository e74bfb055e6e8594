import { stayFrom, type Stay } from './stay';

/** Id of an offer for a stay. It holds all that a booking has to know, so that nothing has to be stored. */
export const priceIdOf = (offer: string, { checkIn, nights, adults, childAges }: Stay): string =>
  [offer, checkIn.replaceAll('-', ''), nights.length, adults, ...childAges].join('_');

/** Stay in such an id; undefined when it holds none. */
export function stayOfPrice(id: string): Stay | undefined {
  const [, year, month, day, count, adults, ages = ''] =
    /^[\d-]+_(\d{4})(\d\d)(\d\d)_(\d+)_(\d+)((?:_\d+)*)$/.exec(id) ?? [];
  const checkIn = `${year}-${month}-${day}`;
  if (Number.isNaN(Date.parse(checkIn))) return undefined;
  return stayFrom(checkIn, Number(count), { adults: Number(adults), childAges: ages.split('_').slice(1).map(Number) });
}
