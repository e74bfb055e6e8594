import { useCallback, useEffect, useRef } from 'react';

/** Tells whether the screen is still there, for what comes late: an answer, or what follows a closing window. */
export function useIsStanding() {
  const isStanding = useRef(true);
  useEffect(() => {
    isStanding.current = true;
    return () => void (isStanding.current = false);
  }, []);
  return useCallback(() => isStanding.current, []);
}
