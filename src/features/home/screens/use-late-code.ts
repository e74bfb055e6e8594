import { startTransition, useEffect, useEffectEvent, useState } from 'react';

/**
 * Code that a piece of the home screen needs and the screen itself doesn't wait for; undefined until it is there. Suspense
 * would do this, too, but not until a third of a second later.
 */
export function useLateCode<Code extends object>(load: () => Promise<Code>, onFailure = () => {}) {
  const [code, setCode] = useState<Code>();
  // What comes then is drawn in pieces, between which a press is answered.
  const show = (loaded: Code) => startTransition(() => setCode(loaded));
  const fetchCode = useEffectEvent(() => void load().then(show, onFailure));
  useEffect(() => fetchCode(), []);
  return code;
}
