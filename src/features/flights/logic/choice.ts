import { SelectWay } from '@/core/helpers/flight-enums';
import type { FlightOption } from '@/core/records/flight';
import type { FlightState } from '@/core/store/flight';

type Choice = Pick<FlightState, 'criteria' | 'result' | 'departure' | 'arrival'>;

/** Abroad one option holds the way there and the way back. */
export const isAbroad = (flights: FlightOption[]) => !flights.some(({ IsDomestic }) => IsDomestic);

/** Whether all is chosen that the trip needs. */
export function isComplete({ criteria, result, departure, arrival }: Choice) {
  return !!departure && (criteria?.way !== SelectWay.RoundTrip || !!arrival || isAbroad(result));
}

/** Of the chosen flights, the way there first. */
export function getFlightIds({ criteria, departure, arrival }: Choice) {
  const flights = [departure, criteria?.way === SelectWay.RoundTrip ? arrival : null];
  return flights.flatMap((flight) => flight?.FlightId ?? []);
}
