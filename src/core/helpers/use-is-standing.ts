import { useCallback, useEffect, useRef } from 'react';

/** Tells whether the screen is still open, for callbacks that run late. */
export function useIsStanding() {
  const isStanding = useRef(true);
  useEffect(() => {
    isStanding.current = true;
    return () => void (isStanding.current = false);
  }, []);
  return useCallback(() => isStanding.current, []);
}
