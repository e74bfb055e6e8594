import { unwrapResult } from '@reduxjs/toolkit';

import { createLatest } from '@/core/helpers/latest';
import type { FareListResult } from '@/core/records/flight';
import { fetchFareList } from '@/core/services/flight-operations';
import { getSession } from '@/core/services/flight-session';
import { isLineLost } from '@/core/services/messages';
import { store } from '@/core/store';
import { selectFares, selectFlightState } from '@/core/store/flight';

import { toFareRequest } from '../logic/requests';

const newest = createLatest();
/** Session and time in which the stored fares were requested. */
let session = '';
let askedAt = 0;
/** The last session that had a price, and so knew the search. */
let pricedIn = '';

/** Whether the price was refused in a session that doesn't know the search: only a new search has prices again. */
export function isSearchOver() {
  const { error, searchSession } = selectFlightState(store.getState());
  return !!error && !isLineLost(error) && !!searchSession && ![searchSession, pricedIn].includes(session);
}

/**
 * Price of the chosen flights in the platform's current session; only requested when it isn't there yet. null when the
 * choice isn't complete or has changed meanwhile. Fails when session or price can't be had. A price older than `maxAge`
 * milliseconds is requested anew: the platform may have let it lapse.
 */
export async function loadFares(maxAge = Infinity): Promise<FareListResult | null> {
  const { isLatest } = newest.start();
  const AuthId = await getSession();
  if (!isLatest()) return null;
  const fares = selectFares(store.getState());
  if (fares && session === AuthId && Date.now() - askedAt <= maxAge) return fares;

  const request = toFareRequest(store.getState().flight, AuthId);
  if (!request) return null;
  session = AuthId;
  askedAt = Date.now();
  const answer = await store.dispatch(fetchFareList(request));
  if (fetchFareList.fulfilled.match(answer)) pricedIn = AuthId;
  // Whoever has asked since hears of their own failure.
  if (isLatest()) unwrapResult(answer);
  return selectFares(store.getState());
}
