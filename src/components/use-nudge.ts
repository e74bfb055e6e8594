import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** Offset of a button that moves once to draw attention, a moment after the first change. */
export function useNudge(hasChanges: boolean) {
  const [offset] = useState(() => new Animated.Value(-20));
  useEffect(() => {
    if (!hasChanges) return;
    const nudge = Animated.spring(offset, {
      toValue: 0,
      delay: 1000,
      friction: 0.5,
      tension: 20,
      // The end of such a loose spring's movement can't be seen, but would keep the button moving.
      restDisplacementThreshold: 0.5,
      restSpeedThreshold: 5,
      useNativeDriver: false,
    });
    nudge.start();
    return () => nudge.stop();
  }, [hasChanges, offset]);
  return hasChanges ? offset : 0;
}
