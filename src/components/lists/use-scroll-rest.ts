import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** A browser doesn't tell when a scroll ends: it has ended when nothing moved for so long. */
const REST_MS = 120;

/**
 * With the handlers on a `ScrollView`, `onRest` is told where it came to rest after it was let go, and `onHold` when a
 * finger takes hold of it and lets it go.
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
