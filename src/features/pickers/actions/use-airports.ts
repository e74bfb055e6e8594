import { useEffect, useRef, useState } from 'react';

import type { AirportRecord } from '@/core/records/flight';
import { AirportAPI } from '@/core/services/airport-api';
import { useRequest } from '@/core/services/use-request';

const PAUSE_MS = 300;
const SHORTEST = 2;

/** Looks for airports whenever the typing pauses. What fails is left out: the next letter asks again. */
export function useAirports() {
  const [typed, setTyped] = useState('');
  const [airports, setAirports] = useState<AirportRecord[]>([]);
  const { send, cancel } = useRequest();
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  function type(text: string) {
    setTyped(text);
    clearTimeout(pause.current);
    if (text.length < SHORTEST) {
      cancel();
      return setAirports([]);
    }
    pause.current = setTimeout(
      () =>
        send(
          (signal) => AirportAPI.searchAirports(text, signal),
          (found) => setAirports(found ?? []),
          () => {},
        ),
      PAUSE_MS,
    );
  }
  return { typed, type, airports };
}
