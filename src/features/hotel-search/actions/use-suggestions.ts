/*
 * Turns typed text into destination suggestions, with one request per pause instead of one per
 * key.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import type { HotelTermResult } from '@/core/records/hotel-search';
import { HotelAPI } from '@/core/services/hotel-api';
import { useRequest } from '@/core/services/use-request';

import { isSearchable } from '../logic/suggestions';

const PAUSE_MS = 500;

/** Asks for suggestions whenever the typing pauses. The last ones stay until others come. */
export function useSuggestions(typed: string) {
  const [suggestions, setSuggestions] = useState<HotelTermResult>({});
  const { isBusy, send } = useRequest();

  // As an effect event it sees the current text without being a dependency, so only typing
  // restarts the pause.
  const ask = useEffectEvent(() =>
    send(
      (signal) => HotelAPI.hotelSearchTerm({ term: typed }, signal),
      (answer) => setSuggestions(answer ?? {}),
    ),
  );
  useEffect(() => {
    if (!isSearchable(typed)) return;
    const pause = setTimeout(() => ask(), PAUSE_MS);
    // Each further key cancels the waiting request.
    return () => clearTimeout(pause);
  }, [typed]);

  return { suggestions, isLoading: isBusy };
}
