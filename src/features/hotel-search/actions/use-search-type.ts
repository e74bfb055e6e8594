import { useRef } from 'react';

import type { HotelSearchType } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { setHotelListSearchType } from '@/core/store/hotel';

const DOUBLE_PRESS_MS = 500;

/** Searches for rooms or packages, also when that kind is already shown. A double press searches once. */
export function useSearchType() {
  const last = useRef<{ kind?: HotelSearchType; time: number }>({ time: 0 });
  return (kind: HotelSearchType) => {
    const time = Date.now();
    const isRepeated = kind === last.current.kind && time - last.current.time < DOUBLE_PRESS_MS;
    last.current = { kind, time };
    if (!isRepeated) store.dispatch(setHotelListSearchType(kind));
  };
}
