import { useDeferredValue, useEffect, useRef, useState } from 'react';

import { useRequest } from './use-request';

interface TypedSearch<Found> {
  search(typed: string, signal: AbortSignal): Promise<Found>;
  /** Shorter texts aren't searched for. */
  fewestLetters?: number;
  pauseMs?: number;
  /** Whether the results go once the text is too short; otherwise the last ones stay until others come. */
  empties?: boolean;
  /** Called on a failure, which otherwise shows in the alert box. */
  onFailure?: () => void;
}

/** Searches for what is typed whenever the typing pauses. */
export function useTypedSearch<Found>({
  search,
  fewestLetters = 3,
  pauseMs = 500,
  empties = false,
  onFailure,
}: TypedSearch<Found>) {
  const [typed, setTyped] = useState('');
  const [found, setFound] = useState<Found>();
  const { isBusy, send, cancel } = useRequest();
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);
  const isSearchable = (text: string) => text.trim().length >= fewestLetters;

  function type(text: string) {
    setTyped(text);
    clearTimeout(pause.current);
    if (isSearchable(text)) {
      pause.current = setTimeout(() => send((signal) => search(text, signal), setFound, onFailure), pauseMs);
      return;
    }
    cancel();
    if (empties) setFound(undefined);
  }

  return {
    typed,
    /** What was typed, for the rows to mark: a letter shows in the field before they are drawn anew. */
    marked: useDeferredValue(typed),
    type,
    isSearchable: isSearchable(typed),
    found,
    isBusy,
  };
}
