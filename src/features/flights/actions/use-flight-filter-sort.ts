import { useState } from 'react';

import { PriceSortingOption } from '@/core/helpers/flight-enums';
import type { FlightOption } from '@/core/records/flight';
import { selectFlightFilter } from '@/core/store/flight-filter';
import { useAppSelector } from '@/core/store/hooks';

import { filterFlights, sortFlights } from '../logic/filter-sort';

/** Filtered and sorted flights. The order lasts as long as the list, the filter until the next search. */
export function useFlightFilterSort(flights: FlightOption[]) {
  const filter = useAppSelector(selectFlightFilter);
  const [sortingOption, handleSort] = useState(PriceSortingOption.Default);
  const filteredFlights = sortFlights(filterFlights(flights, filter), sortingOption);
  return {
    filteredFlights,
    departureFlights: filteredFlights.filter(({ IsReturnFlight }) => !IsReturnFlight),
    arrivalFlights: filteredFlights.filter(({ IsReturnFlight }) => IsReturnFlight),
    sortingOption,
    handleSort,
  };
}
