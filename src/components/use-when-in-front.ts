import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AppState } from 'react-native';

/** Acts whenever the screen comes to the front, or the app with it. `act` must stay the same function. */
export function useWhenInFront(act: () => void) {
  useFocusEffect(
    useCallback(() => {
      act();
      const watch = AppState.addEventListener('change', (state) => {
        if (state === 'active') act();
      });
      return () => watch.remove();
    }, [act]),
  );
}
