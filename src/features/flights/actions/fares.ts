import { unwrapResult } from '@reduxjs/toolkit';

import { createLatest } from '@/core/helpers/latest';
import type { FareListResult } from '@/core/records/flight';
import { fetchFareList } from '@/core/services/flight-operations';
import { getSession } from '@/core/services/flight-session';
import { store } from '@/core/store';
import { selectFares } from '@/core/store/flight';

import { toFareRequest } from '../logic/requests';

const newest = createLatest();
/** Session in which the stored fares were requested. */
let session = '';

/**
 * Price of the chosen flights in the platform's current session; only requested when it isn't there yet. null when the
 * choice isn't complete or has changed meanwhile. Fails when session or price can't be had.
 */
export async function loadFares(): Promise<FareListResult | null> {
  const { isLatest } = newest.start();
  const AuthId = await getSession();
  if (!isLatest()) return null;
  const fares = selectFares(store.getState());
  if (fares && session === AuthId) return fares;

  const request = toFareRequest(store.getState().flight, AuthId);
  if (!request) return null;
  session = AuthId;
  const answer = await store.dispatch(fetchFareList(request));
  // Whoever has asked since hears of their own failure.
  if (isLatest()) unwrapResult(answer);
  return selectFares(store.getState());
}
