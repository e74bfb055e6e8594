import { startTransition, useEffect, useEffectEvent, useState } from 'react';

/**
 * Loads code that the home screen doesn't wait for; undefined until it is there. Suspense would do this, too, but not
 * until a third of a second later.
 */
export function useLateCode<Code extends object>(load: () => Promise<Code>, onFailure = () => {}) {
  const [code, setCode] = useState<Code>();
  // Drawn as a transition, so that presses are answered meanwhile.
  const show = (loaded: Code) => startTransition(() => setCode(loaded));
  const fetchCode = useEffectEvent(() => void load().then(show, onFailure));
  useEffect(() => fetchCode(), []);
  return code;
}
