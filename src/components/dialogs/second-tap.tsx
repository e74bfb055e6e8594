import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

const DOUBLE_TAP_MS = 300;

/** A finger that has moved less still presses. An iPhone's lists follow it from 10 points on. */
const PRESS_POINTS = 8;

interface Touch {
  touchActive: boolean;
  startPageX: number;
  startPageY: number;
  currentPageX: number;
  currentPageY: number;
}

interface ScrollQuestion {
  touchHistory: { touchBank: readonly Touch[] };
  stopPropagation(): void;
}

const catchers = new Set<() => void>();

let wasSwipe = false;

/**
 * For the app's outermost view. An iPhone cancels the touch that swipes a page away, and tells of the closed page late: a
 * catcher would lie over the finished one.
 */
export const swipeWatch = {
  onTouchStart() {
    wasSwipe = false;
  },
  onTouchCancel() {
    wasSwipe = Platform.OS === 'ios';
  },
  /** On iPhones, a page would take the touch from its button whenever a slider on it turns by itself. */
  onScrollShouldSetResponderCapture(event: ScrollQuestion) {
    const hasMoved = event.touchHistory.touchBank.some(
      ({ touchActive, startPageX, startPageY, currentPageX, currentPageY }) =>
        touchActive && Math.hypot(currentPageX - startPageX, currentPageY - startPageY) >= PRESS_POINTS,
    );
    if (!hasMoved) event.stopPropagation();
  },
};

/** For what changes the screen at once: a page, a window that closes, rows that take another's place. */
export function catchSecondTap() {
  if (!wasSwipe) catchers.forEach((raise) => raise());
}

/**
 * Takes the touches of a moment: the second of two taps is meant for what stood there before. No touch makes it stay any
 * longer. Drawn last in the app, and last in each window, since a window lies over the app's own.
 */
export function SecondTapCatcher() {
  const [changes, setChanges] = useState(wasSwipe ? 0 : 1);
  const [settled, setSettled] = useState(0);
  useEffect(() => {
    const raise = () => setChanges((count) => count + 1);
    catchers.add(raise);
    return () => void catchers.delete(raise);
  }, []);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(changes), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [changes]);
  return changes !== settled && <ClearView key={changes} />;
}

/** Moved away by native code, which is on time also while a new page keeps the app busy. */
function ClearView() {
  const [translateY] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(translateY, {
      toValue: -10_000,
      duration: DOUBLE_TAP_MS,
      easing: Math.floor,
      useNativeDriver: Platform.OS !== 'web',
      // Lists wait for interactions before they draw further rows.
      isInteraction: false,
    }).start();
  }, [translateY]);
  return (
    <Animated.View testID="second-tap-catcher" style={[StyleSheet.absoluteFill, { transform: [{ translateY }] }]} />
  );
}
