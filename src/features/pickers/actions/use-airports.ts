import { useEffect, useRef, useState } from 'react';

import type { AirportRecord } from '@/core/records/flight';
import { AirportAPI } from '@/core/services/airport-api';
import { useRequest } from '@/core/services/use-request';

interface AirportSearch {
  search(term: string, signal: AbortSignal): Promise<AirportRecord[] | undefined>;
  /** How long the typing pauses before it is searched for. */
  pauseMs: number;
  /** Fewer letters find nothing. */
  shortest: number;
  onFailure(): void;
}

/** What fails is left out: the next letter asks again. */
const anyAirport: AirportSearch = {
  search: (term, signal) => AirportAPI.searchAirports(term, signal),
  pauseMs: 300,
  shortest: 2,
  onFailure: () => {},
};

/** Looks for airports whenever the typing pauses. */
export function useAirports({ search, pauseMs, shortest, onFailure }: AirportSearch = anyAirport) {
  const [typed, setTyped] = useState('');
  const [airports, setAirports] = useState<AirportRecord[]>([]);
  const { isBusy, send, cancel } = useRequest();
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  function type(text: string) {
    setTyped(text);
    clearTimeout(pause.current);
    if (text.length < shortest) {
      cancel();
      return setAirports([]);
    }
    pause.current = setTimeout(
      () =>
        send(
          (signal) => search(text, signal),
          (found) => setAirports(Array.isArray(found) ? found : []),
          onFailure,
        ),
      pauseMs,
    );
  }
  return { typed, type, airports, isBusy };
}
