import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { backKey } from '@/platform/back';

/**
 * Hears the phone's back key, in a browser its Back button, while the screen is in front. `true` takes the press over,
 * anything else lets it go one screen back. For every way of leaving a screen there is its "beforeRemove" event.
 */
export function useBackKey(onPress: () => boolean | void) {
  const isFocused = useIsFocused();
  const hear = useEffectEvent(onPress);
  useEffect(() => (isFocused ? backKey.onPress(() => hear()) : undefined), [isFocused]);
}
