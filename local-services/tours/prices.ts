import type { Guests } from '../hotels/stay';
import { money } from '../reservation/money';
import type { Departure } from './departures';
import type { TourHotel } from './data/route';
import type { Tour } from './tour';

/** Amount before and after the discount, and the second one in lira. */
export interface Price {
  full: number;
  paid: number;
  lira: number;
}

const sum = (all: Price[]): Price =>
  all.reduce((a, b) => ({ full: a.full + b.full, paid: a.paid + b.paid, lira: a.lira + b.lira }), {
    full: 0,
    paid: 0,
    lira: 0,
  });

const SINGLE = 1.4;
const EXTRA_BED = 0.8;
const CHILD = 0.5;

/** Price rounded to whole amounts, so that the rows of a table add up to the price of a booking. */
function unit({ currency, off = 0 }: Tour, amount: number): Price {
  const full = Math.round(amount);
  const paid = Math.round((full * (100 - off)) / 100);
  return { full, paid, lira: money(paid, currency ?? 'TL').localAmount };
}

/** Prices of a leg for one guest, by the room. `person` is the price for each of two. */
export const roomPrices = (tour: Tour, person: number) => ({
  person: unit(tour, person),
  single: unit(tour, person * SINGLE),
  extraBed: unit(tour, person * EXTRA_BED),
  child: unit(tour, person * CHILD),
});

/**
 * Price of all guests. Adults share double rooms: a remaining one gets an extra bed, or a single room when alone. On a day
 * tour each pays the same.
 */
export function priceFor(tour: Tour, person: number, { adults, childAges }: Guests): Price {
  const rooms = roomPrices(tour, person);
  const odd = adults % 2 && tour.nights ? [adults === 1 ? rooms.single : rooms.extraBed] : [];
  const inPairs = Array.from({ length: adults - odd.length }, () => rooms.person);
  return sum([...inPairs, ...odd, ...childAges.map(() => rooms.child)]);
}

export const isOpen = ({ opensLater }: TourHotel, { index }: Departure) => !opensLater || index > 1;

/** Price of the whole tour, with the first hotel of each leg. */
export const totalFor = (tour: Tour, guests: Guests) =>
  tour.dayPrice
    ? priceFor(tour, tour.dayPrice, guests)
    : sum(tour.legs.flatMap(({ hotels: [hotel] }) => (hotel ? priceFor(tour, hotel.price, guests) : [])));
