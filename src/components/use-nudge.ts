import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** The offset of a button that draws the eye once, a moment after the first change. */
export function useNudge(hasChanges: boolean) {
  const [offset] = useState(() => new Animated.Value(-20));
  useEffect(() => {
    if (!hasChanges) return;
    const nudge = Animated.spring(offset, {
      toValue: 0,
      delay: 1000,
      friction: 0.5,
      tension: 20,
      // The rest of such a loose spring's way can't be seen, but would keep the button from lying still.
      restDisplacementThreshold: 0.5,
      restSpeedThreshold: 5,
      useNativeDriver: false,
    });
    nudge.start();
    return () => nudge.stop();
  }, [hasChanges, offset]);
  return hasChanges ? offset : 0;
}
