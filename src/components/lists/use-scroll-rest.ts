import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Browsers don't report the end of a scroll: it has ended when nothing moved for so long. */
const REST_MS = 120;

/**
 * Returns handlers for a `ScrollView`. `onRest` gets the offset at which it came to rest after it was let go, `onHold`
 * whether a finger holds it.
 */
export function useScrollRest(onRest: (offset: { x: number; y: number }) => void, onHold?: (isHeld: boolean) => void) {
  const offset = useRef({ x: 0, y: 0 });
  const isHeld = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const wait = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      if (!isHeld.current) onRest(offset.current);
    }, REST_MS);
  };
  const hold = () => {
    isHeld.current = true;
    onHold?.(true);
  };
  const release = () => {
    isHeld.current = false;
    onHold?.(false);
    wait();
  };
  const handlers = {
    scrollEventThrottle: 16,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      // Copied, since a browser's event always tells the offset of now: 0 once the screen is covered.
      const { x, y } = nativeEvent.contentOffset;
      offset.current = { x, y };
      wait();
    },
    onTouchStart: hold,
    onTouchEnd: release,
    onTouchCancel: release,
    onScrollBeginDrag: hold,
    onScrollEndDrag: release,
  };
  return { handlers, isMoving: () => timer.current !== undefined };
}
