import { PriceSortingOption } from '@/core/helpers/flight-enums';
import type { FlightOption } from '@/core/records/flight';
import type { FlightFilterState } from '@/core/store/flight-filter';

/** Minutes since midnight on the phone's clock. */
function getDepartureMinutes({ FlightDateTime }: FlightOption) {
  const digits = /\d+/.exec(FlightDateTime ?? '')?.[0];
  if (digits === undefined) return undefined;
  const time = new Date(Number(digits));
  return time.getHours() * 60 + time.getMinutes();
}

/** The flights that pass every filter. One that doesn't tell when it leaves never does. */
export function filterFlights(flights: FlightOption[], filter: FlightFilterState) {
  const { priceRange, airlines, connectionTypes, departureTimeRange, arrivalTimeRange } = filter;
  return flights.filter((flight) => {
    const { FlightPrice, AirWay = '', SegmentCount, IsReturnFlight } = flight;
    const minutes = getDepartureMinutes(flight);
    const hours = IsReturnFlight ? arrivalTimeRange : departureTimeRange;
    return (
      (priceRange.min === -1 || FlightPrice >= priceRange.min) &&
      (priceRange.max === -1 || FlightPrice <= priceRange.max) &&
      (!airlines.length || airlines.includes(AirWay)) &&
      (!connectionTypes.length || connectionTypes.includes(SegmentCount)) &&
      minutes !== undefined &&
      minutes >= hours.min * 60 &&
      minutes <= hours.max * 60
    );
  });
}

/** Flights of the same price stay as the platform ordered them. */
export function sortFlights(flights: FlightOption[], option: PriceSortingOption) {
  const sign = option === PriceSortingOption.DescendingPrice ? -1 : 1;
  return [...flights].sort((one, other) => sign * (one.FlightPrice - other.FlightPrice));
}

/** The lowest and the highest price there is. */
export function getPriceRange(flights: FlightOption[]) {
  const prices = flights.map(({ FlightPrice }) => FlightPrice).filter(Number.isFinite);
  return { min: Math.min(...prices), max: Math.max(...prices) };
}
