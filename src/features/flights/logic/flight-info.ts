/*
 * Turns a flight and the searched airports into the texts of its row, and converts between an
 * airport and its "name (code)" form.
 */
import type { AirportRecord, FlightCriteria, FlightOption } from '@/core/records/flight';

import { writeDuration } from './durations';

/**
 * The trim matters when the name is missing: "(ADB)" then has no leading space. The brackets stay
 * even without a code.
 */
export const withCode = (name = '', code = '') => `${name} (${code})`.trim();

/** "İzmir (ADB)" */
export const writeAirport = ({ cityName, code }: AirportRecord) => withCode(cityName, code);

/** "ADB" of "İzmir (ADB)". */
export const getCode = (airport: string) => /\(([^)]+)\)/.exec(airport)?.[1] ?? airport;

/** Texts of a flight's row. The airports are those of the search, except for İstanbul's several ones. */
export function getFlightInfo(
  { FlightList: legs = [], IsReturnFlight }: FlightOption,
  { departure, arrival }: Pick<FlightCriteria, 'departure' | 'arrival'>,
) {
  const [first] = legs;
  const last = legs.at(-1);
  const wanted = writeAirport(IsReturnFlight ? departure : arrival);
  // The first class of the first leg stands for the whole flight; without legs the class texts are
  // empty.
  const { ClassName = '', ClassType } = first?.FlightClassList?.[0] ?? {};
  return {
    departureAirport: withCode(first?.DepartureCity, first?.Departure),
    arrivalAirport: wanted.includes('ISTALL') ? withCode('İstanbul', last?.Arrival) : wanted,
    departureTime: first?.DepartureTime,
    arrivalTime: last?.ArrivalTime,
    totalDuration: writeDuration(legs),
    className: ClassName,
    classType: ClassType ? `(${ClassType})` : '',
  };
}
