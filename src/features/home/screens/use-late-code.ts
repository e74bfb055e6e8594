import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Code that a piece of the home screen needs and the screen itself doesn't wait for; undefined until it is there. Suspense
 * would do this, too, but not until a third of a second later.
 */
export function useLateCode<Code extends object>(load: () => Promise<Code>, onFailure = () => {}) {
  const [code, setCode] = useState<Code>();
  const fetchCode = useEffectEvent(() => void load().then(setCode, onFailure));
  useEffect(() => fetchCode(), []);
  return code;
}
