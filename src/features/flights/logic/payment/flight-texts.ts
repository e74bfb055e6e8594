import { DATE_FORMATS, formatDate, parseTimestampFromResponse } from '@/components/dates';
import type { AirportRecord, Fare, FlightOption } from '@/core/records/flight';

import { dayAtAirport } from '../airport-clock';
import { withCode } from '../flight-info';

/** Summary of a flight, from its first leg to its last. */
export function extractFlightInfo({ FlightList: legs = [] }: FlightOption) {
  const [first = {}] = legs;
  const last = legs.at(-1) ?? {};
  return {
    carrier: first.CarrierCode,
    flightNo: [first.CarrierCode, first.FlightNo].filter(Boolean).join('-'),
    departureDate: parseTimestampFromResponse(first.DepartureDate),
    firstLanding: parseTimestampFromResponse(first.ArrivalDate),
    departureTime: first.DepartureTime ?? '',
    arrivalTime: last.ArrivalTime ?? '',
    connectionAirport: first.ConnectedNext ? withCode(first.ArrivalCity, first.Arrival) : undefined,
    ends: [withCode(first.DepartureCity, first.Departure), withCode(last.ArrivalCity, last.Arrival)] as const,
  };
}

/** A search for a whole city has to show which of its airports it is. */
const nameAirport = ({ name, code }: AirportRecord, own: string) => (code.includes('ALL') ? own : withCode(name, code));

/** Labels and values of one direction. */
export function listFlightLines(flight: FlightOption, from: AirportRecord, to: AirportRecord) {
  const info = extractFlightInfo(flight);
  const { flightNo, departureTime, arrivalTime, connectionAirport, ends } = info;
  const day = dayAtAirport(info.departureDate, departureTime, info.firstLanding);
  const lines: [label: string, value?: string][] = [
    ['Tarih:', formatDate(day, DATE_FORMATS.FULL_DATE_WITH_DAY)],
    ['Kalkış:', `${flightNo} | ${departureTime} ${nameAirport(from, ends[0])}`],
    ['Aktarma', connectionAirport],
    ['Varış:', `${nameAirport(to, ends[1])} | ${arrivalTime}`],
  ];
  return lines.filter((line): line is [string, string] => !!line[1]);
}

const passengerWords = { Adult: 'Yetişkin', Child: 'Çocuk', Infant: 'Bebek' };

/** Rows of a price. Those of the way back follow those of the way there, as many for each. */
export function listFareRows(fares: Fare[], isRoundTrip: boolean) {
  // A ticket's order that an older version of the app has stored may hold them as numbers.
  const groups = new Set(fares.map(({ FareGroupId }) => `${FareGroupId ?? ''}`.trim()).filter(Boolean)).size || 1;
  const countThere = Math.trunc(fares.length / groups);
  const wayThere = isRoundTrip && groups === 1 ? 'Gidiş-Dönüş' : 'Gidiş';
  return fares.map(({ PassengerType, PassengerCount = 1, BasePrice = 0, TotalPrice = 0 }, index) => {
    const words = [
      PassengerCount,
      PassengerType && passengerWords[PassengerType],
      index < countThere ? wayThere : 'Dönüş',
    ];
    return {
      title: words.filter(Boolean).join(' '),
      base: BasePrice,
      taxes: TotalPrice - BasePrice,
      total: TotalPrice,
    };
  });
}
