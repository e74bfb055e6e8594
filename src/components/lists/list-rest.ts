import { createContext, startTransition, use, useEffect, useEffectEvent } from 'react';

import { useRowState } from './use-row-state';

// No scroll event for so long means that the list rests.
const RESTS_MS = 120;
const BETWEEN_ROWS_MS = 40;

/** Calls waiting rows one after the other while a list rests, so that a new touch isn't kept waiting. */
export function createListRest() {
  const waiting = new Set<() => void>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const callNext = () => {
    const [first] = waiting;
    timer = first && setTimeout(callNext, BETWEEN_ROWS_MS);
    if (!first) return;
    waiting.delete(first);
    first();
  };
  return {
    moved() {
      clearTimeout(timer);
      timer = setTimeout(callNext, RESTS_MS);
    },
    waitFor(call: () => void) {
      waiting.add(call);
      timer ??= setTimeout(callNext, 0);
      return () => void waiting.delete(call);
    },
  };
}

export const ListRest = createContext<ReturnType<typeof createListRest> | undefined>(undefined);

/**
 * Whether the list has rested since the row shows `item`. Rows that fly past leave out what only a resting row needs.
 */
export function useRowRested(item: unknown) {
  const list = use(ListRest);
  const [hasRested, setRested] = useRowState(item, !list);
  const rest = useEffectEvent(() => startTransition(() => setRested(true)));
  useEffect(() => (hasRested ? undefined : list?.waitFor(rest)), [hasRested, item, list]);
  return hasRested;
}
