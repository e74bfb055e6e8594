import { createContext, startTransition, use, useEffect, useEffectEvent } from 'react';

import { useRowState } from './use-row-state';

// No scroll event for so long means that the list rests.
const RESTS_MS = 120;
const BETWEEN_ROWS_MS = 40;

/** Calls on waiting rows while a list rests: one after the other, so that a finger that comes back isn't kept waiting. */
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
 * Whether the list has rested since the row shows `item`. What only a resting row needs can wait for it: a row that
 * flies past is then lighter to draw.
 */
export function useRowRested(item: unknown) {
  const list = use(ListRest);
  const [hasRested, setRested] = useRowState(item, !list);
  const rest = useEffectEvent(() => startTransition(() => setRested(true)));
  useEffect(() => (hasRested ? undefined : list?.waitFor(rest)), [hasRested, item, list]);
  return hasRested;
}
