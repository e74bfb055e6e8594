import { listOf } from '@/core/helpers/as-sent';
import { SelectWay } from '@/core/helpers/flight-enums';
import type { FlightCriteria, FlightOption } from '@/core/records/flight';
import type { FlightState } from '@/core/store/flight';

type Choice = Pick<FlightState, 'criteria' | 'result' | 'departure' | 'arrival'>;

/** Whether the flights go abroad, where one option holds the way there and the way back. */
export const isAbroad = (flights: FlightOption[]) => !flights.some(({ IsDomestic }) => IsDomestic);

/** Whether all flights of the trip are chosen. */
export function isComplete({ criteria, result, departure, arrival }: Choice) {
  return !!departure && (criteria?.way !== SelectWay.RoundTrip || !!arrival || isAbroad(result));
}

type Flights = Pick<Choice, 'criteria' | 'departure' | 'arrival'>;

/** The chosen flights, the way there first. */
const listChosen = ({ criteria, departure, arrival }: Flights) =>
  [departure, criteria?.way === SelectWay.RoundTrip ? arrival : null].filter((flight) => flight !== null);

export const getFlightIds = (choice: Flights) => listChosen(choice).flatMap(({ FlightId }) => FlightId ?? []);

/** Identifies the chosen flights by their data, since ids may change with the next search. */
export const nameTrip = (choice: Flights) =>
  listChosen(choice)
    .flatMap(({ FlightId, FlightList }) => {
      const legs = listOf(FlightList);
      const isNamed = legs.length > 0 && legs.every(({ FlightNo, DepartureDate }) => FlightNo && DepartureDate);
      if (!isNamed) return FlightId;
      return legs.map(({ CarrierCode, FlightNo, DepartureDate }) => `${CarrierCode}${FlightNo} ${DepartureDate}`);
    })
    .join(', ');

/** Flights that are about to be bought, or were. */
export interface ChosenTrip {
  criteria: FlightCriteria;
  departure: FlightOption;
  arrival: FlightOption | null;
  isRoundTrip: boolean;
  /** Return day, where one flight covers both ways. */
  returnDay: number | null;
}

export function getChosenTrip(flight: FlightState): ChosenTrip | undefined {
  const { criteria, departure, arrivalDate } = flight;
  if (!criteria || !departure) return undefined;
  const isRoundTrip = criteria.way === SelectWay.RoundTrip;
  const arrival = isRoundTrip ? flight.arrival : null;
  return { criteria, departure, arrival, isRoundTrip, returnDay: isRoundTrip && !arrival ? arrivalDate : null };
}
