/*
 * Makes up the flights for a search; the same request gives the same flights, ids and prices.
 * `findFlights` turns both codes into airports, picks the departures for that pair of cities and
 * has `fly` build an option from each, with fares from `faresOf` and segments from `legsOf`.
 * Within Turkey the ways there and back stay separate options, while abroad `joinWays` pairs them
 * by their position.
 */
import type { AirportRecord, Fare, FlightOption, FlightSearchRequest, FlightSegment } from '@/core/records/flight';
import { toCents } from '../reservation/money';
import { airportList } from './data/airports';
import { departures, usualDepartures, type Departure } from './data/departures';

/** Made-up airlines: code, name and baggage. */
export const airlines = [
  ['MR', 'Martı Hava Yolları', '15 kg bagaj'],
  ['TQ', 'Turkuaz Air', '8 kg kabin bagajı'],
  ['AK', 'Anadolu Kanat', '15 kg bagaj'],
] as const;

/**
 * Hours wrap at midnight: a flight that leaves at 23:59 and takes 75 minutes lands at minute 1514,
 * written "01:14".
 */
export const clock = (minutes: number) =>
  `${String(Math.floor(minutes / 60) % 24).padStart(2, '0')}:${String(minutes % 60).padStart(2, '0')}`;

/** Time in the platform's own format. Turkey is three hours ahead all year. */
const stamp = (day: string, minutes: number) => `/Date(${Date.parse(`${day}T00:00:00+03:00`) + minutes * 60_000})/`;

const isDomestic = ({ countryName }: AirportRecord) => countryName === 'Türkiye';

/** Airports for a code; with `all` those of its whole city. */
export function airportsOf(code: string, all: boolean): AirportRecord[] {
  // "IST" finds its city by its own entry or by "ISTALL", whichever comes first in the list.
  const city = airportList.find((airport) => airport.code === code || airport.code === `${code}ALL`)?.cityName;
  // Entries for a whole city are left out, since no flight can leave from them.
  const inCity = airportList.filter((airport) => airport.cityName === city && !airport.code.includes('ALL'));
  return all ? inCity : inCity.filter((airport) => airport.code === code);
}

/** "31.12.2027" as "2027-12-31"; '' when it is no day. */
const toDay = (text: string) => (/^\d\d\.\d\d\.\d{4}$/.test(text) ? text.split('.').reverse().join('-') : '');

interface Trip {
  from: AirportRecord;
  to: AirportRecord;
  day: string;
}

type Passengers = FlightSearchRequest['RequestedPassengers'];

/**
 * Part of the adult price that each `PassengerType` pays.
 */
const shares = { 1: 1, 2: 0.8, 3: 0.2 };
const names = { 1: 'Adult', 2: 'Child', 3: 'Infant' } as const;

/** Fares by kind of passenger. They rise towards the weekend. */
function faresOf({ day }: Trip, price: number, passengers: Passengers, isReturn: boolean): Required<Fare>[] {
  // A bare date is read as midnight UTC, so the UTC weekday is right in whatever time zone this
  // runs. Sunday is 0 and keeps the price, Monday adds 4 per cent, Saturday 24.
  const each = price * (1 + new Date(day).getUTCDay() * 0.04);
  return passengers.map(({ PassengerType: type, Count }) => {
    // Rounded once for the whole group: two adults at 1231.9 on a Monday make 2562.352, so
    // 2562.35, where rounding each first would give 2562.36.
    const total = toCents(each * shares[type] * Count);
    return {
      PassengerType: names[type],
      PassengerCount: Count,
      BasePrice: toCents(total * 0.78),
      TotalPrice: total,
      FareGroupId: isReturn ? '2' : '1',
    };
  });
}

function legsOf({ from, to, day }: Trip, { at, airline, stops = [] }: Departure, isReturn: boolean): FlightSegment[] {
  const [code, , BagInfo] = airlines[airline]!;
  // Minutes of each segment, not of the whole journey.
  const duration = isDomestic(from) && isDomestic(to) ? 75 : 205;
  const via = stops.flatMap(([stop, wait]) => {
    // A stop at either end of the trip is dropped, such as ESB on a flight to Ankara. Comparing
    // objects works because `from` and `to` are taken from this same list.
    const airport = airportList.find((each) => each.code === stop && each !== from && each !== to);
    return airport ? [{ airport, wait }] : [];
  });
  let leaves = at;
  // The destination is the last landing, with no wait, so a flight without stops still gets one
  // segment.
  return [...via, { airport: to, wait: 0 }].map(({ airport, wait }, i) => {
    const start = i ? via[i - 1]!.airport : from;
    const lands = leaves + duration;
    const leg = {
      Departure: start.code,
      Arrival: airport.code,
      DepartureCity: start.cityName,
      ArrivalCity: airport.cityName,
      DepartureDate: stamp(day, leaves),
      ArrivalDate: stamp(day, lands),
      DepartureTime: clock(leaves),
      ArrivalTime: clock(lands),
      FlightTime: clock(duration),
      FlightWaitTime: wait ? clock(wait) : '',
      CarrierCode: code,
      FlightNo: String(1200 + (at % 700) + i + (isReturn ? 1 : 0)),
      FlightClassList: [{ ClassName: 'Ekonomi', ClassType: 'Y' }],
      ConnectedNext: wait > 0,
      BagInfo,
    };
    // The 16:20 flight lands at 17:35, waits 50 minutes and leaves again at 18:25. The minutes run
    // on past 1440, which moves the stamps to the next day.
    leaves = lands + wait;
    return leg;
  });
}

const sum = (fares: Required<Fare>[]) => toCents(fares.reduce((total, { TotalPrice }) => total + TotalPrice, 0));

function fly(trip: Trip, departure: Departure, i: number, passengers: Passengers, isReturn: boolean): FlightOption {
  const { from, to, day } = trip;
  const [code, airline] = airlines[departure.airline]!;
  const FareList = faresOf(trip, departure.price, passengers, isReturn);
  const FlightList = legsOf(trip, departure, isReturn);
  // The position in the list keeps ids apart when two flights leave at the same hour.
  return {
    FlightId: [from.code, to.code, day, i].join('-'),
    FlightPrice: sum(FareList),
    IsDomestic: true,
    IsReturnFlight: isReturn,
    SegmentCount: FlightList.length,
    Carrier: code,
    AirWay: airline,
    FlightDateTime: departure.isUntimed ? undefined : stamp(day, departure.at),
    FareList,
    FlightList,
  };
}

/** Abroad one option holds the way there and back, with a single price. */
function joinWays(there: FlightOption, back: FlightOption | undefined): FlightOption {
  // Without a way back the price is that of the way there.
  const price = toCents(there.FlightPrice + (back?.FlightPrice ?? 0));
  // One fare stands for all passengers: the first lends its kind and group, while the count and
  // the prices cover everybody.
  const [fare] = there.FareList!;
  const PassengerCount = there.FareList!.reduce((count, each) => count + each.PassengerCount!, 0);
  return {
    ...there,
    FlightId: back ? `${there.FlightId}+${back.FlightId}` : there.FlightId,
    FlightPrice: price,
    IsDomestic: false,
    FareList: [{ ...fare, PassengerCount, BasePrice: toCents(price * 0.78), TotalPrice: price }],
  };
}

/** The flights of a day, and those back when a return day is given. */
export function findFlights(search: Partial<FlightSearchRequest>): FlightOption[] {
  const { Departure = '', Arrival = '', DepartureDate = '', ArrivalDate = '', RequestedPassengers = [] } = search;
  const [from = [], to = []] = [Departure, Arrival].map((code) => airportsOf(code, search.AllPortInCity === 1));
  // An unknown code gives an empty result, not an error.
  if (!from[0] || !to[0]) return [];
  const isAbroad = !isDomestic(from[0]) || !isDomestic(to[0]);

  const findWay = (starts: AirportRecord[], ends: AirportRecord[], date: string, isReturn: boolean) => {
    const day = toDay(date);
    // This is how a one-way trip gets no flights back.
    if (!day) return [];
    // The key has to match the city names in the departures letter for letter.
    const route = `${starts[0]!.cityName}-${ends[0]!.cityName}`;
    const list = departures[route] ?? usualDepartures(isAbroad ? 5200 : 1450);
    return list.map((departure, i) => {
      // The flights take turns among a city's airports: with two, even positions use the first and
      // odd ones the second.
      const trip = { from: starts[i % starts.length]!, to: ends[i % ends.length]!, day };
      return fly(trip, departure, i, RequestedPassengers, isReturn);
    });
  };
  const there = findWay(from, to, DepartureDate, false);
  const back = findWay(to, from, ArrivalDate, true);
  return isAbroad ? there.map((flight, i) => joinWays(flight, back[i])) : [...there, ...back];
}
