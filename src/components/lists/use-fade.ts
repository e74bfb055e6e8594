import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

const FADE_MS = 300;

/**
 * Fades a list out before it shows another tab, and in again. `shown` is the tab that can be seen at the moment; a list
 * that isn't drawn changes at once.
 */
export function useFade<Tab>(tab: Tab, isDrawn: boolean) {
  const [shown, setShown] = useState(tab);
  const [opacity] = useState(() => new Animated.Value(1));
  const isLeaving = shown !== tab;
  if (isLeaving && !isDrawn) setShown(tab);

  useEffect(() => {
    const fading = Animated.timing(opacity, {
      toValue: isLeaving ? 0 : 1,
      duration: FADE_MS,
      useNativeDriver: false,
    });
    fading.start(({ finished }) => finished && isLeaving && setShown(tab));
    return () => fading.stop();
  }, [isLeaving, tab, opacity]);

  return { shown, opacity, isLeaving };
}
