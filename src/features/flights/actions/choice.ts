import type { FlightOption } from '@/core/records/flight';
import { store } from '@/core/store';
import {
  requestFlightSearch,
  setArrivalDate,
  setArrivalFlight,
  setDepartureDate,
  setDepartureFlight,
} from '@/core/store/flight';

import type { Way } from '../logic/list-rows';

import { fillDates } from './search-form';

export function chooseFlight(way: Way, flight: FlightOption | null) {
  store.dispatch((way === 'departure' ? setDepartureFlight : setArrivalFlight)(flight));
}

/** Searches for the same trip with another day there or back. The form shows the days, too. */
export function searchOtherDay(way: Way, day: number) {
  store.dispatch((way === 'departure' ? setDepartureDate : setArrivalDate)(day));
  fillDates();
  store.dispatch(requestFlightSearch());
}
