import { formatDateFromTimestamp } from '@/components/dates';
import { SelectWay } from '@/core/helpers/flight-enums';
import type { FareListRequest, FlightSearchRequest } from '@/core/records/flight';
import type { FlightState } from '@/core/store/flight';
import { toRequestedPassengers } from '@/core/store/flight-passenger';

import { getChosenTrip, getFlightIds, isComplete } from './choice';

/** Search request; undefined while the form isn't complete. */
export function toSearchRequest(
  { criteria, departureDate, arrivalDate }: Pick<FlightState, 'criteria' | 'departureDate' | 'arrivalDate'>,
  AuthId: string,
): FlightSearchRequest | undefined {
  if (!criteria || departureDate === null) return undefined;
  const codes = [criteria.departure.code, criteria.arrival.code];
  const [Departure, Arrival] = codes.map((code) => code.replace('ALL', ''));
  return {
    AuthId,
    Departure: Departure!,
    Arrival: Arrival!,
    AllPortInCity: codes.some((code) => code.toUpperCase().includes('ALL')) ? 1 : 0,
    DepartureDate: formatDateFromTimestamp(departureDate),
    ArrivalDate: criteria.way === SelectWay.RoundTrip ? formatDateFromTimestamp(arrivalDate) : '',
    PreferedClass: criteria.class,
    Currency: 'TL',
    RequestedPassengers: toRequestedPassengers(criteria.passengers),
    ExtraCommission: 0,
  };
}

/** Price request; undefined until all flights of the trip are chosen. */
export function toFareRequest(flight: FlightState, AuthId: string): FareListRequest | undefined {
  const { searchId } = flight;
  const trip = getChosenTrip(flight);
  if (!trip || !searchId || !isComplete(flight)) return undefined;
  return {
    AuthId,
    SearchId: searchId,
    RequestedPassengers: toRequestedPassengers(trip.criteria.passengers),
    FlightIdList: getFlightIds(trip),
    ExtraCommission: 0,
  };
}
