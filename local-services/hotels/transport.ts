import { makeSlug } from '@/core/helpers/text';
import type { CalculatedHotelPrice } from '@/core/records/hotel-page';
import type { PackageFlight, PackageFlightLeg, PackageTransfer } from '@/core/records/package-transport';
import { airlines, airportsOf, clock } from '../flights/timetable';
import { findHotel } from './all-hotels';
import type { Hotel } from './hotel';
import type { Stay } from './stay';

/** Trip in one direction: between airports, by code ("ISTALL" for any of a city), or hotels, by id. */
export interface Trip {
  from: string;
  to: string;
  /** "yyyy-MM-dd" */
  day: string;
  people: number;
}

/** Fare of the flight that the agency proposes, by the airport that isn't the hotel's. */
const fares: Record<string, number> = { ISTALL: 750, IST: 750, SAW: 750, ESB: 680, ADB: 770, COV: 630 };
const OTHER_FARE = 1050;

const FLIGHT_MINUTES = 95;
const WAIT_MINUTES = 80;

/** Minutes after midnight, what a seat costs beyond the proposed flight's, and the class. The first one is proposed. */
const timetable = [
  { leaves: 525, more: 0 },
  { leaves: 410, more: -50, via: 'ADB' },
  { leaves: 690, more: 125 },
  { leaves: 1050, more: 500 },
  { leaves: 525, more: 1500, business: true },
  { leaves: 1050, more: 1950, business: true },
];

const asDate = (day: string) => day.split('-').reverse().join('.');

/** Id that holds the whole trip, so that a booking finds the same flight again. */
const idOf = (kind: 'F' | 'T', { from, to, day, people }: Trip, i: number) =>
  [kind, from, to, day.replaceAll('-', ''), people, i + 1].join('-');

function flight(trip: Trip, i: number): PackageFlight {
  const { leaves, more, via, business } = timetable[i]!;
  const [code, airway] = airlines[i % airlines.length]!;
  const [from, to] = [trip.from, trip.to].map((each) => {
    const airports = airportsOf(each, each.endsWith('ALL'));
    return airports[i % airports.length] ?? { code: each, name: each };
  }) as [{ code: string; name: string }, { code: string; name: string }];

  const stops = via && via !== from.code && via !== to.code ? [from, ...airportsOf(via, false), to] : [from, to];
  const legs = stops.slice(1).map((end, leg): PackageFlightLeg => {
    const departure = leaves + leg * (FLIGHT_MINUTES + WAIT_MINUTES);
    const start = stops[leg]!;
    return {
      departureDate: asDate(trip.day),
      departureTime: clock(departure),
      arrivalDate: asDate(trip.day),
      arrivalTime: clock(departure + FLIGHT_MINUTES),
      departureAirport: `${start.name} (${start.code})`,
      arrivalAirport: `${end.name} (${end.code})`,
      flightCode: `${code}${940 + i * 6 + leg * 2}`,
      flightTime: clock(FLIGHT_MINUTES).replace(/^0/, ''),
      airway,
    };
  });
  const fare = fares[trip.from] ?? fares[trip.to] ?? OTHER_FARE;
  return {
    id: idOf('F', trip, i),
    isSelected: i === 0,
    className: business ? 'BUSINESS' : 'Ekonomi',
    classCode: business ? 'C' : 'Y',
    airwayLogo: `/images/airlines/${makeSlug(airway)}.png`,
    legs,
    departureAirport: from.code,
    arrivalAirport: to.code,
    departureAirportName: from.name,
    arrivalAirportName: to.name,
    totalPrice: (fare + more) * trip.people,
    currency: 'TL',
    flightTime: clock(legs.length * FLIGHT_MINUTES + (legs.length - 1) * WAIT_MINUTES).replace(/^0/, ''),
  };
}

/** The flights of a day, the proposed one first. */
export const flightsOf = (trip: Trip): PackageFlight[] => timetable.map((_, i) => flight(trip, i));

const transfers = [
  // The agency's own system has no name for it, so nobody can choose it.
  { typeCode: 'TAXI', seat: 200 },
  { type: 'Paylaşımlı Servis', typeCode: 'SHUTTLE', seat: 250 },
  { type: 'Özel Araç', typeCode: 'PRIVATE', seat: 700 },
];

const placeName = (code: string) => airportsOf(code, false)[0]?.name ?? findHotel(code)?.name ?? '';

/** Transfers between an airport and a hotel, either way. */
export const transfersOf = (trip: Trip): PackageTransfer[] =>
  transfers.map(({ seat, ...transfer }, i) => ({
    id: idOf('T', trip, i),
    ...transfer,
    totalPrice: seat * trip.people,
    currency: 'TL',
    departure: placeName(trip.from),
    arrival: placeName(trip.to),
  }));

/** Finds the flight or transfer of an id. */
const finder =
  <Option extends { id: string | number }>(kind: string, optionsOf: (trip: Trip) => Option[]) =>
  (id: unknown): Option | undefined => {
    const [, from, to, day, people] = /^(?:F|T)-(\w+)-(\w+)-(\d{8})-(\d+)-\d+$/.exec(String(id)) ?? [];
    if (!from || !to || !day || !String(id).startsWith(kind)) return undefined;
    const trip = { from, to, day: day.replace(/(....)(..)(..)/, '$1-$2-$3'), people: Number(people) };
    return optionsOf(trip).find((option) => option.id === id);
  };

export const findFlight = finder('F', flightsOf);
export const findTransfer = finder('T', transfersOf);

export const isSoldAsPackage = ({ kind, roomOnly }: Hotel) => kind === 'cyprus' && !roomOnly;

const CYPRUS_AIRPORT = 'ECN';

/** Transport of a package: the options, and what the agency proposes. */
export function transportOf(hotel: Hotel, { checkIn, checkOut, adults, childAges }: Stay, airport = 'ISTALL') {
  const people = adults + childAges.length;
  const way = (from: string, to: string, day: string): Trip => ({ from, to, day, people });
  const availableDepartureFlights = flightsOf(way(airport, CYPRUS_AIRPORT, checkIn));
  const availableReturnFlights = flightsOf(way(CYPRUS_AIRPORT, airport, checkOut)).slice(0, 5);
  const availableDepartureTransfers = transfersOf(way(CYPRUS_AIRPORT, String(hotel.id), checkIn));
  const availableReturnTransfers = transfersOf(way(String(hotel.id), CYPRUS_AIRPORT, checkOut));
  return {
    availableDepartureFlights,
    availableReturnFlights,
    availableDepartureTransfers,
    availableReturnTransfers,
    departureFlight: availableDepartureFlights[0]!,
    returnFlight: availableReturnFlights[0]!,
    departureTransfer: availableDepartureTransfers[1]!,
    returnTransfer: availableReturnTransfers[1]!,
  } satisfies CalculatedHotelPrice;
}

/** Price of the proposed flights and transfers. */
export function transportPrice(hotel: Hotel, stay: Stay, airport?: string): number {
  const { departureFlight, returnFlight, departureTransfer, returnTransfer } = transportOf(hotel, stay, airport);
  return [departureFlight, returnFlight, departureTransfer, returnTransfer].reduce(
    (sum, { totalPrice }) => sum + totalPrice,
    0,
  );
}
