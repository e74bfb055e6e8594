import { startTransition, useEffect, useState } from 'react';

/** False on the first pass, for parts that may wait until the rest of the screen is drawn. */
export function useNextPass(isAtOnce = false) {
  const [isDue, setIsDue] = useState(isAtOnce);
  useEffect(() => startTransition(() => setIsDue(true)), []);
  return isDue;
}
