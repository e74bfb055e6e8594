import { useState } from 'react';

/** State of a recycled row. It starts anew as soon as the row shows something else. */
export function useRowState<Value>(owner: unknown, initial: Value) {
  const [held, setHeld] = useState({ owner, value: initial });
  const value = held.owner === owner ? held.value : initial;
  return [value, (next: Value) => setHeld({ owner, value: next })] as const;
}
