import { useEffect, useEffectEvent, useState } from 'react';

import { askForUnheard } from '@/core/payments/unheard';
import type { FlightSearchResult } from '@/core/records/flight';
import { FlightAPI } from '@/core/services/flight-api';
import { getSession } from '@/core/services/flight-session';
import { showErrorMessage } from '@/core/services/messages';
import { useRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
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

import { loadFares } from './fares';

async function searchFlights(signal: AbortSignal): Promise<FlightSearchResult> {
  const AuthId = await getSession();
  if (signal.aborted) throw new Error('Given up');
  return FlightAPI.searchFlights(toSearchRequest(selectFlightState(store.getState()), AuthId)!, signal);
}

/** Shows the loading overlay while busy. */
function useOverlay(isBusy: boolean) {
  useEffect(() => {
    if (!isBusy) return;
    store.dispatch(showLoader());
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
    if (isComplete(flight)) fares.send(loadFares, () => {});
    else fares.cancel();
  });

  useEffect(() => {
    store.dispatch(requestFlightSearch());
    // Flights that were paid for before the app was closed have to be known before any are bought.
    void askForUnheard();
  }, []);
  useEffect(() => fetchFlights(), [isRequested]);
  useEffect(() => fetchFares(), [searchId, departure, arrival]);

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
