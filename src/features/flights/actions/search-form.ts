/*
 * Moves a flight search between the form, the stored criteria and the list of flights. Starting a
 * search takes a snapshot of the form, clears the old results and filters, then stores criteria
 * and dates before the search is requested. The restoring functions go the other way and write the
 * last search back into the form. `fillForm` serves both directions, so form and criteria agree
 * after either.
 */
import { SelectWay, type PassengerType } from '@/core/helpers/flight-enums';
import type { FlightCriteria } from '@/core/records/flight';
import { store } from '@/core/store';
import {
  setArrivalAirport,
  setDepartureAirport,
  setPreferredClass,
  setSelectedWay,
  type AirportState,
} from '@/core/store/airport';
import { showAlert } from '@/core/store/alert';
import {
  clearFlightData,
  refreshFlightDates,
  requestFlightSearch,
  resetFlightSearchRequest,
  selectFlightCriteria,
  selectFlightState,
  selectOneWayDate,
  selectRoundDates,
  setArrivalDate,
  setDepartureDate,
  setFlightCriteria,
  setFlightEndDate,
  setFlightOneWayDate,
  setFlightStartDate,
} from '@/core/store/flight';
import { clearFilters } from '@/core/store/flight-filter';
import { selectPassengers, setPassengerCount } from '@/core/store/flight-passenger';

const { dispatch, getState } = store;

function fillForm({ departure, arrival, way, class: cabinClass, passengers }: FlightCriteria) {
  dispatch(setSelectedWay(way));
  dispatch(setPreferredClass(cabinClass));
  dispatch(setDepartureAirport(departure));
  dispatch(setArrivalAirport(arrival));
  for (const [type, count] of Object.entries(passengers)) {
    dispatch(setPassengerCount({ type: type as PassengerType, count }));
  }
}

/** Requests a search by the form's values from the list of flights. Returns false when they aren't complete. */
export function startFlightSearch({ departure, arrival, way, class: cabinClass }: AirportState): boolean {
  if (!departure?.code || !arrival?.code) {
    dispatch(showAlert({ type: 'warning', msg: 'Lütfen nereden/nereye uçacağınızı seçin' }));
    return false;
  }
  // The passengers are read before anything is cleared, and this one object goes to both the form
  // and the criteria.
  const criteria = { departure, arrival, way, class: cabinClass, passengers: selectPassengers(getState()) };
  dispatch(clearFlightData());
  dispatch(clearFilters());
  dispatch(refreshFlightDates());
  // The airports may have been swapped on the screen only, so the form's values are written back
  // to the store here.
  fillForm(criteria);
  dispatch(setFlightCriteria(criteria));
  // The state is read again, because the dates may have changed with the refresh above.
  const { firstDay, endDay } = selectRoundDates(getState());
  dispatch(setDepartureDate(way === SelectWay.OneWay ? selectOneWayDate(getState()) : firstDay));
  // This is stored for one-way trips as well; `fillDates` returns before it would use it for them.
  dispatch(setArrivalDate(endDay));
  // The reset has to come first, or it would undo the request that follows.
  dispatch(resetFlightSearchRequest());
  dispatch(requestFlightSearch());
  return true;
}

/** Shows the days of the last search in the form. */
export function fillDates() {
  const { criteria, departureDate, arrivalDate } = selectFlightState(getState());
  if (!departureDate) return;
  // A one-way day has its own field in the form, so the days of a round trip stay as they were.
  if (criteria?.way === SelectWay.OneWay) return void dispatch(setFlightOneWayDate(departureDate));
  dispatch(setFlightStartDate(departureDate));
  if (arrivalDate) dispatch(setFlightEndDate(arrivalDate));
}

/** Restores the search of the shown flights, dropping later choices. */
export function restoreFlightForm() {
  const criteria = selectFlightCriteria(getState());
  // Without a stored search the form keeps its values, but the dates are still filled in if there
  // are any.
  if (criteria) fillForm(criteria);
  fillDates();
}
