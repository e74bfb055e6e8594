import { PriceSortingOption } from '@/core/helpers/flight-enums';
import type { FlightOption } from '@/core/records/flight';
import type { FlightFilterState } from '@/core/store/flight-filter';

import { minutesAtAirport } from './airport-clock';

interface Hours {
  min: number;
  max: number;
}

/** Whether a flight leaves between these hours. One without a time never does. */
function leavesWithin({ FlightDateTime, FlightList: [first] = [] }: FlightOption, { min, max }: Hours) {
  const digits = /\d+/.exec(FlightDateTime ?? '')?.[0];
  if (digits === undefined) return false;
  const minutes = minutesAtAirport(Number(digits), first?.DepartureTime);
  return minutes >= min * 60 && minutes <= max * 60;
}

/** Flights that pass every filter. Those without an id or a price can't be sold and are left out. */
export function filterFlights(flights: FlightOption[], filter: FlightFilterState) {
  const { priceRange, airlines, connectionTypes, departureTimeRange, arrivalTimeRange } = filter;
  return flights.filter((flight) => {
    const { FlightId, FlightPrice, AirWay = '', SegmentCount = 0, IsReturnFlight } = flight;
    return (
      !!FlightId &&
      Number.isFinite(FlightPrice) &&
      (priceRange.min === -1 || FlightPrice >= priceRange.min) &&
      (priceRange.max === -1 || FlightPrice <= priceRange.max) &&
      (!airlines.length || airlines.includes(AirWay)) &&
      (!connectionTypes.length || connectionTypes.includes(SegmentCount)) &&
      leavesWithin(flight, IsReturnFlight ? arrivalTimeRange : departureTimeRange)
    );
  });
}

/** Flights of the same price stay as the platform ordered them. */
export function sortFlights(flights: FlightOption[], option: PriceSortingOption) {
  const sign = option === PriceSortingOption.DescendingPrice ? -1 : 1;
  return [...flights].sort((one, other) => sign * (one.FlightPrice - other.FlightPrice));
}

/** Lowest and highest price. */
export function getPriceRange(flights: FlightOption[]) {
  const prices = flights.map(({ FlightPrice }) => FlightPrice).filter(Number.isFinite);
  return { min: Math.min(...prices), max: Math.max(...prices) };
}
