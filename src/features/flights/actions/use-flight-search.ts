/*
 * Runs the flight search and the loading of fares behind the list of flights, and gathers what the
 * screen draws. A search is asked for by a flag in the store: mounting sets it, and fetchFlights
 * clears it before sending, so one request leads to one search. The answer goes into the store,
 * and the selectors bring it back to the screen. Choosing flights then loads their fares; if the
 * search is over by that time, the traveller is told and the flag is set again.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { askForUnheard } from '@/core/payments/unheard';
import { FlightAPI } from '@/core/services/flight-api';
import { getSession } from '@/core/services/flight-session';
import { afterOverlay, showErrorMessage, showWarning } from '@/core/services/messages';
import { useRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { forgetSession } from '@/core/store/auth';
import {
  clearFlightResult,
  requestFlightSearch,
  resetFlightSearchRequest,
  selectFlightState,
  selectSearchRequested,
  selectTotalFlightPrice,
  setFlights,
} from '@/core/store/flight';
import { setPriceRange } from '@/core/store/flight-filter';
import { useAppSelector } from '@/core/store/hooks';
import { hideLoader, selectLoader, showLoader } from '@/core/store/loader';

import { isComplete } from '../logic/choice';
import { getPriceRange } from '../logic/filter-sort';
import { getSections } from '../logic/list-rows';
import { toSearchRequest } from '../logic/requests';

import { isSearchOver, loadFares } from './fares';

async function searchFlights(signal: AbortSignal) {
  const AuthId = await getSession();
  // The wait for the session doesn't take the signal, so an abort during it shows only here.
  // Throwing before the try also keeps the session from being forgotten.
  if (signal.aborted) throw new Error('Given up');
  try {
    // The state is read after the wait for the session, so the request carries the criteria of
    // this moment.
    const request = toSearchRequest(selectFlightState(store.getState()), AuthId)!;
    return { ...(await FlightAPI.searchFlights(request, signal)), AuthId };
  } catch (failure) {
    // It may have ended, although the platform didn't say so when asked.
    if (!signal.aborted) store.dispatch(forgetSession(AuthId));
    throw failure;
  }
}

/** Searches anew once the traveller has read why. */
function tellSearchIsOver() {
  const text = 'Uçuş aramanızın süresi doldu. Güncel uçuşlar yeniden aranacak.';
  afterOverlay(() => showWarning(text, () => store.dispatch(requestFlightSearch())));
}

/** Shows the loading overlay while busy. */
function useOverlay(isBusy: boolean) {
  useEffect(() => {
    if (!isBusy) return;
    store.dispatch(showLoader());
    // Runs when the work ends and also on unmounting, so each showLoader gets its hideLoader.
    return () => void store.dispatch(hideLoader());
  }, [isBusy]);
}

/** For the list of flights: searches whenever a search is requested, and loads the price of the chosen flights. */
export function useFlightSearch() {
  const flight = useAppSelector(selectFlightState);
  const total = useAppSelector(selectTotalFlightPrice);
  const isRequested = useAppSelector(selectSearchRequested);
  const isCovered = useAppSelector(selectLoader);
  const search = useRequest();
  const fares = useRequest();
  const [hasEnded, setHasEnded] = useState(false);
  const { criteria, searchId, departure, arrival } = flight;

  const fetchFlights = useEffectEvent(() => {
    // Asks the store, not isRequested: on mounting, the flag is set by an effect of the same pass,
    // which the rendered value doesn't show yet.
    if (!criteria || !selectSearchRequested(store.getState())) return;
    store.dispatch(resetFlightSearchRequest());
    store.dispatch(clearFlightResult());
    search.send(
      searchFlights,
      (answer) => {
        store.dispatch(setFlights(answer));
        store.dispatch(setPriceRange(getPriceRange(answer.Result)));
        setHasEnded(true);
      },
      (failure) => {
        setHasEnded(true);
        showErrorMessage(failure);
      },
    );
  });
  const fetchFares = useEffectEvent(() => {
    // With a way still to be chosen there is nothing to price, and a request for an earlier choice
    // no longer counts.
    if (!isComplete(flight)) return fares.cancel();
    fares.send(
      () => loadFares(),
      () => {},
      (failure) => (isSearchOver() ? tellSearchIsOver() : showErrorMessage(failure)),
    );
  });

  useEffect(() => {
    store.dispatch(requestFlightSearch());
    // Flights that were paid for before the app was closed have to be known before any are bought.
    void askForUnheard();
  }, []);
  useEffect(() => fetchFlights(), [isRequested]);
  useEffect(() => fetchFares(), [searchId, departure, arrival]);

  // One flag for both requests: the overlay stays until neither is busy.
  const isBusy = search.isBusy || fares.isBusy;
  useOverlay(isBusy);
  return {
    flight,
    sections: getSections(flight),
    isLoading: isCovered || isBusy || (isRequested && !!criteria),
    isFetched: hasEnded && !search.isBusy,
    showFooter: total !== null && isComplete(flight),
    total,
  };
}
