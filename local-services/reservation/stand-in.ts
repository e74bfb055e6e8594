/*
 * Makes stays from dates and invents the flights and transfers on offer for a trip. A trip is
 * written into the id of each option, so no list of offers is stored: the finders read the trip
 * back out of an id, build its options again and pick the one with that id.
 */
import type { PackageFlight, PackageTransfer } from '@/core/records/package-transport';
import { readPriceId } from '../hotels/price-id';
import { daysBetween, type Stay as HotelStay } from '../hotels/stay';

/** What the hotels' own modules are about to offer under the same names. */

export type Guests = Pick<HotelStay, 'adults' | 'childAges'>;
export type Stay = HotelStay & { checkIn: string; checkOut: string };

/**
 * Works in UTC throughout, so daylight saving never shifts the day: '2099-01-31' and 1 give
 * '2099-02-01'. A day that cannot be parsed throws a RangeError.
 */
export const dayAfter = (day: string, count = 1) =>
  new Date(Date.parse(day) + count * 86_400_000).toISOString().slice(0, 10);

export const today = () => new Date().toISOString().slice(0, 10);

export const stayFrom = (checkIn: string, count: number, { adults, childAges }: Guests): Stay => {
  const checkOut = dayAfter(checkIn, count);
  return { checkIn, checkOut, nights: daysBetween(checkIn, checkOut), adults, childAges };
};

/**
 * Check-out is the first night plus the number of nights: three nights from 1 June end on 4 June.
 * Needs at least one night.
 */
export const withDays = (stay: HotelStay): Stay => stayFrom(stay.nights[0]!, stay.nights.length, stay);

export const stayOfPrice = (id: string): Stay | undefined => {
  const stay = readPriceId(id)?.stay;
  return stay && withDays(stay);
};

export interface Trip {
  from: string;
  to: string;
  day: string;
  people: number;
}

/**
 * The day loses its dashes because a dash separates the fields: ADB, ECN, 2099-06-01 and 2 people
 * give 'ADB-ECN-20990601-2'.
 */
const id = ({ from, to, day, people }: Trip) => [from, to, day.replaceAll('-', ''), people].join('-');

export const flightsOf = (trip: Trip): PackageFlight[] => [
  {
    id: `F-${id(trip)}`,
    className: 'Ekonomi',
    classCode: 'Y',
    legs: [{ airway: 'Martı Hava Yolları', flightCode: 'MR940', departureTime: '08:45', arrivalTime: '10:20' }],
    departureAirport: trip.from,
    arrivalAirport: trip.to,
    totalPrice: 750 * trip.people,
    currency: 'TL',
    flightTime: '1:35',
  },
];

export const transfersOf = (trip: Trip): PackageTransfer[] => [
  { id: `T-${id(trip)}`, type: 'Özel Araç', typeCode: 'PRIVATE', totalPrice: 700 * trip.people, currency: 'TL' },
];

const find =
  <Option extends { id: string | number }>(optionsOf: (trip: Trip) => Option[]) =>
  (wanted: unknown) => {
    // The leading F or T is skipped. The day stays without dashes, which gives the same id when it
    // is built again.
    const [, from, to, day, people] = String(wanted).split('-');
    const trip = { from: from!, to: to!, day: day ?? '', people: Number(people) };
    // Comparing the whole id leaves malformed or missing ones without a match, so they give
    // undefined.
    return optionsOf(trip).find((option) => option.id === wanted);
  };

export const findFlight = find(flightsOf);
export const findTransfer = find(transfersOf);
