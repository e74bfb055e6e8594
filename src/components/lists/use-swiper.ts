import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState, type Ref } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { swiperSlots } from './swiper-slots';
import { useRowState } from './use-row-state';
import { useScrollRest } from './use-scroll-rest';

export interface SwiperHandle {
  /** Turns one page on (1) or back (-1), from the last page to the first. */
  turn(step: 1 | -1): void;
  show(page: number, isAnimated?: boolean): void;
}

export interface SwiperOptions {
  pageCount: number;
  /** Width of a page, and of the swiper. */
  width: number;
  firstPage?: number;
  /** Whether swipes lead from the last page on to the first, and back. */
  isEndless?: boolean;
  /** Called when another page has come to rest. */
  onPageChange?: (page: number) => void;
  /**
   * Called while it moves with the number of pages to the left: 1.5 is half-way from the second to the third. Not for
   * an endless swiper.
   */
  onMove?: (pages: number) => void;
  /** Item of a recycled row: with another one the swiper starts anew. */
  owner?: unknown;
  /** Draws only the shown page for now, which can't be swiped. */
  isPostponed?: boolean;
  /** Milliseconds after which the page turns by itself. */
  turnsEvery?: number;
  ref?: Ref<SwiperHandle>;
}

/** Position of a swiper, and the handlers that move it. */
export function useSwiper(options: SwiperOptions) {
  const { pageCount, width, firstPage = 0, isEndless = false, owner, isPostponed } = options;
  const { onPageChange, onMove, turnsEvery, ref } = options;
  const slots = swiperSlots(pageCount, isEndless);
  const start = slots.slotOf(firstPage < pageCount ? firstPage : 0);
  const content = `${String(owner)} ${pageCount}`;
  // While it scrolls by itself, `to` is where it leads. Each jump has a number of its own.
  const [{ from, to, jump }, setShown] = useRowState(content, { from: start, to: start, jump: 0 });
  const [passing, setPassing] = useRowState(content, start);
  const [isHeld, setHeld] = useState(false);
  const scroller = useRef<ScrollView>(null);
  const offset = useRef(0);
  /** Slot at which it rests or to which it was last sent, maybe still on its way. */
  const target = useRef(start);

  const scrollTo = useEffectEvent((animated: boolean) => {
    const isThere = target.current === to && Math.abs(offset.current - to * width) < 1;
    target.current = to;
    if (!isThere) scroller.current?.scrollTo({ x: to * width, animated });
  });
  useLayoutEffect(() => {
    if (isPostponed) offset.current = 0;
    else scrollTo(false);
  }, [content, isPostponed, jump, width]);
  useEffect(() => {
    if (to !== from || to !== target.current) scrollTo(true);
  }, [from, to]);

  const jumpTo = (slot: number) => setShown({ from: slot, to: slot, jump: jump + 1 });
  const turn = (step: 1 | -1) => setShown({ from, to: slots.after(to, step), jump });
  useImperativeHandle(ref, () => ({
    turn,
    show(page, isAnimated = false) {
      const slot = slots.slotOf(page, to);
      if (isAnimated) setShown({ from, to: slot, jump });
      else if (from !== slot || to !== slot || offset.current !== slot * width) jumpTo(slot);
    },
  }));

  const { handlers } = useScrollRest(
    ({ x }) => {
      const slot = slots.slotAt(x, width);
      const page = slots.pageAt(slot);
      target.current = slot;
      if (slot === from && slot === to) return;
      // Pages are only removed now: earlier a browser would break off its scrolling.
      if (slots.isNearEnd(slot)) jumpTo(slots.slotOf(page));
      else setShown({ from: slot, to: slot, jump });
      if (page !== slots.pageAt(from)) onPageChange?.(page);
    },
    turnsEvery ? setHeld : undefined,
  );

  function onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement } = event.nativeEvent;
    // Browsers report an offset of 0 for a covered page.
    if (!layoutMeasurement.width) return;
    const { x } = contentOffset;
    offset.current = x;
    handlers.onScroll(event);
    setPassing(slots.slotAt(x, width));
    onMove?.(x / width);
  }
  return { slots, from, to, passing, isHeld, turn, scroller, handlers: { ...handlers, onScroll } };
}
