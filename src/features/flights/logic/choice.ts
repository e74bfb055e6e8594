import { parseTimestampFromResponse } from '@/components/dates';
import { SelectWay } from '@/core/helpers/flight-enums';
import { dayOf } from '@/core/helpers/stay';
import type { FlightCriteria, FlightOption } from '@/core/records/flight';
import type { FlightState } from '@/core/store/flight';

import { calculateTotalDuration } from './durations';

type Choice = Pick<FlightState, 'criteria' | 'result' | 'departure' | 'arrival'>;

/** Whether the flights go abroad, where one option holds the way there and the way back. */
export const isAbroad = (flights: FlightOption[]) => !flights.some(({ IsDomestic }) => IsDomestic);

/** Whether all flights of the trip are chosen. */
export function isComplete({ criteria, result, departure, arrival }: Choice) {
  return !!departure && (criteria?.way !== SelectWay.RoundTrip || !!arrival || isAbroad(result));
}

/** Whether the way back leaves before the way there has landed, as it can on the same day. */
export function returnsTooEarly({ departure, arrival }: Pick<FlightState, 'departure' | 'arrival'>) {
  const [leaves, returns] = [departure, arrival].map(
    (flight) => parseTimestampFromResponse(flight?.FlightDateTime) ?? NaN,
  ) as [number, number];
  const { hours, minutes } = calculateTotalDuration(departure?.FlightList);
  return returns < leaves + (hours * 60 + minutes) * 60_000;
}

/** Flights that are about to be bought, or were. */
export interface ChosenTrip {
  /** Identifies the flights by their data, since ids may change with the next search, by class and number of travellers. */
  name: string;
  criteria: FlightCriteria;
  departure: FlightOption;
  arrival: FlightOption | null;
  isRoundTrip: boolean;
  /** Return day, where one flight covers both ways. */
  returnDay: number | null;
}

/** The way there first. */
export const getFlightIds = ({ departure, arrival }: ChosenTrip) =>
  [departure, arrival].flatMap((flight) => flight?.FlightId ?? []);

function nameFlight({ FlightId, FlightList: legs = [] }: FlightOption) {
  const isNamed = legs.length > 0 && legs.every(({ FlightNo, DepartureDate }) => FlightNo && DepartureDate);
  if (!isNamed) return [FlightId];
  return legs.map(({ CarrierCode, FlightNo, Departure, Arrival, DepartureDate }) =>
    [CarrierCode, FlightNo, Departure, Arrival, DepartureDate].join(' '),
  );
}

export function getChosenTrip(flight: FlightState): ChosenTrip | undefined {
  const { criteria, departure, arrivalDate } = flight;
  if (!criteria || !departure) return undefined;
  const isRoundTrip = criteria.way === SelectWay.RoundTrip;
  const arrival = isRoundTrip ? flight.arrival : null;
  const returnDay = isRoundTrip && !arrival ? arrivalDate : null;
  // The legs of a way back that isn't chosen by itself may be missing: only its id tells it from others.
  const wayBack = returnDay === null ? [] : [dayOf(returnDay), departure.FlightId];
  const { adult, children, infant } = criteria.passengers;
  const seats = [[adult, children, infant].join('+'), criteria.class];
  const name = [...nameFlight(departure), ...(arrival ? nameFlight(arrival) : []), ...wayBack, ...seats].join(', ');
  return { name, criteria, departure, arrival, isRoundTrip, returnDay };
}
