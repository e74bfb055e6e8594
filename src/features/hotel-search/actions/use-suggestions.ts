import { useEffect, useState } from 'react';

import { createLatest } from '@/core/helpers/latest';
import type { HotelTermResult } from '@/core/records/hotel-search';
import { HotelAPI } from '@/core/services/hotel-api';
import { showErrorMessage } from '@/core/services/messages';

import { isSearchable } from '../logic/suggestions';

const PAUSE_MS = 500;

/** Asks for suggestions whenever the typing pauses. The last ones stay until others come. */
export function useSuggestions(typed: string) {
  const [suggestions, setSuggestions] = useState<HotelTermResult>({});
  const [isLoading, setIsLoading] = useState(false);
  const [newest] = useState(createLatest);

  useEffect(() => {
    if (!isSearchable(typed)) return;
    const pause = setTimeout(() => {
      const ticket = newest.start();
      setIsLoading(true);
      HotelAPI.hotelSearchTerm({ term: typed }, ticket.signal).then(
        (answer) => {
          if (!ticket.isLatest()) return;
          setSuggestions(answer ?? {});
          setIsLoading(false);
        },
        (error: unknown) => {
          if (ticket.isLatest()) showErrorMessage(error, setIsLoading);
        },
      );
    }, PAUSE_MS);
    return () => clearTimeout(pause);
  }, [typed, newest]);
  useEffect(() => newest.cancel, [newest]);

  return { suggestions, isLoading };
}
