import type { FlightOption } from '@/core/records/flight';
import { store } from '@/core/store';
import { showAlert } from '@/core/store/alert';
import {
  requestFlightSearch,
  selectFlightState,
  setArrivalDate,
  setArrivalFlight,
  setDepartureDate,
  setDepartureFlight,
} from '@/core/store/flight';

import { returnsTooEarly } from '../logic/choice';
import type { Way } from '../logic/list-rows';

import { fillDates } from './search-form';

/** Returns false for a flight that can't be flown together with the one chosen for the other way. */
export function chooseFlight(way: Way, flight: FlightOption | null) {
  if (returnsTooEarly({ ...selectFlightState(store.getState()), [way]: flight })) {
    const msg = 'Dönüş uçuşunuz, gidiş uçuşunuz varmadan kalkıyor. Lütfen başka bir uçuş seçin.';
    store.dispatch(showAlert({ type: 'warning', msg }));
    return false;
  }
  store.dispatch((way === 'departure' ? setDepartureFlight : setArrivalFlight)(flight));
  return true;
}

/** Searches for the same trip with another day there or back. The form shows the days, too. */
export function searchOtherDay(way: Way, day: number) {
  store.dispatch((way === 'departure' ? setDepartureDate : setArrivalDate)(day));
  fillDates();
  store.dispatch(requestFlightSearch());
}
