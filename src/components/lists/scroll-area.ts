import { createContext, useState, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

export interface ScrollArea {
  scroller: RefObject<ScrollView | null>;
  /** Calls the listener a few times a second while the area scrolls. Returns how to stop. */
  onMove(listener: () => void): () => void;
}

/** Scroll view of the page around a component. */
export const ScrollAreaContext = createContext<ScrollArea | undefined>(undefined);

const BETWEEN_NOTICES_MS = 100;

export function useScrollArea(scroller: ScrollArea['scroller']) {
  const [{ area, moved }] = useState(() => {
    const listeners = new Set<() => void>();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const notify = () => {
      timer = undefined;
      listeners.forEach((listener) => listener());
    };
    return {
      area: {
        scroller,
        onMove(listener: () => void) {
          listeners.add(listener);
          return () => void listeners.delete(listener);
        },
      },
      moved() {
        if (listeners.size) timer = timer ?? setTimeout(notify, BETWEEN_NOTICES_MS);
      },
    };
  });
  return { area, moved };
}
