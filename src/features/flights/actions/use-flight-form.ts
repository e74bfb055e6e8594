/*
 * Turns the stored search values into the texts and handlers of the flight form. Values come from
 * the store, except for a swap of the airports, which lives in this hook until a search stores it.
 * The handlers open a screen, change the store or start the search with the values as shown. Those
 * that navigate or search act only while the screen has focus.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { formatDate, formatDateRange } from '@/components/dates';
import type { FlightForm } from '@/components/flight-search-input';
import { useWhenInFront } from '@/components/use-when-in-front';
import {
  FlightDirection,
  ONE_WAY,
  PreferredClassLabels,
  ROUND_TRIP,
  SelectWay,
  type PreferredClass,
} from '@/core/helpers/flight-enums';
import { navigate } from '@/core/navigation/reference';
import type { RootRoutes } from '@/core/navigation/routes';
import { store } from '@/core/store';
import { selectFlightForm, setSelectedWay } from '@/core/store/airport';
import { refreshFlightDates, selectOneWayDate, selectRoundDates } from '@/core/store/flight';
import { getPassengerDataText, selectPassengers } from '@/core/store/flight-passenger';
import { useAppSelector } from '@/core/store/hooks';

import { startFlightSearch } from './search-form';

const refreshDates = () => store.dispatch(refreshFlightDates());

/**
 * Values of the flight form, and the screens that its fields open. `onSearchPress` is called when a search was started.
 */
export function useFlightForm(onSearchPress?: (way: SelectWay, cabinClass: PreferredClass) => void): FlightForm {
  const navigation = useNavigation();
  const stored = useAppSelector(selectFlightForm);
  // The counts serve only to notice a change of passengers; the form shows the text below.
  const counts = useAppSelector(selectPassengers);
  const passengers = useAppSelector(getPassengerDataText);
  const { firstDay, endDay } = useAppSelector(selectRoundDates);
  const oneWayDate = useAppSelector(selectOneWayDate);
  useWhenInFront(refreshDates);

  // Only the search stores swapped airports: any other change to the stored ones undoes the swap.
  const [swapped, setSwapped] = useState<{ stored: object; counts: object }>();
  // Compared by identity, so the selectors must return the same object while nothing has changed.
  // A new object for either one ends the swap without any clean-up.
  const isSwapped = swapped?.stored === stored && swapped.counts === counts;
  // With IST to ADB stored, the form shows ADB to IST while the store keeps its order.
  const form = isSwapped ? { ...stored, departure: stored.arrival, arrival: stored.departure } : stored;
  const { way, class: cabinClass } = form;

  // A second, hasty press must not open two screens or search twice.
  const once = (act: () => void) => () => {
    // Focus is checked at the moment of the press, not when the handler is made.
    if (navigation.isFocused()) act();
  };
  // Returns a handler; nothing is opened until it is called.
  const open = (page: RootRoutes['FlightModal']) => once(() => navigate('FlightModal', page));
  const openAirports = (type: FlightDirection) =>
    open({ screen: 'AirportSearch', params: { type, searchType: 'flight' } });

  // A round trip needs both days before a range is shown: with only the first one chosen, the text
  // is still `ROUND_TRIP`.
  return {
    way,
    departure: form.departure?.code,
    arrival: form.arrival?.code,
    dates:
      way === SelectWay.RoundTrip
        ? firstDay && endDay
          ? formatDateRange(firstDay, endDay)
          : ROUND_TRIP
        : formatDate(oneWayDate) || ONE_WAY,
    passengers,
    cabinClass: PreferredClassLabels[cabinClass],
    onWay: (next) => store.dispatch(setSelectedWay(next)),
    onDeparture: openAirports(FlightDirection.departure),
    onArrival: openAirports(FlightDirection.arrival),
    // A second press removes the swap. Otherwise the current objects are remembered, and the swap
    // holds only as long as they do.
    onSwap: () => setSwapped(isSwapped ? undefined : { stored, counts }),
    onDates: open({ screen: 'FlightCalendarScreen', params: { wayTurn: way } }),
    onPassengers: open({ screen: 'FlightPassengerScreen' }),
    onClass: open({ screen: 'SelectClassScreen' }),
    onSearch: once(() => {
      // The form is passed with its airports as shown. The search stores them in that order, which
      // changes `stored` and ends the swap, so they aren't turned round twice. An incomplete form
      // returns false, and the callback isn't called.
      if (startFlightSearch(form)) onSearchPress?.(way, cabinClass);
    }),
  };
}
