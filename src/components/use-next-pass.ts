import { startTransition, useEffect, useState } from 'react';

/** False at first, for what may wait until the rest of the screen is there. */
export function useNextPass(isAtOnce = false) {
  const [isDue, setIsDue] = useState(isAtOnce);
  useEffect(() => startTransition(() => setIsDue(true)), []);
  return isDue;
}
