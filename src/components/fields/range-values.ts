/** What a range slider runs over. */
export interface Scale {
  min: number;
  max: number;
  step: number;
}

export interface Ends {
  low: number;
  high: number;
}

export type End = keyof Ends;

/** The value at this share of the rail, on a whole step. */
export function valueAt(share: number, { min, max, step }: Scale) {
  return min + Math.round((share * (max - min)) / step) * step;
}

/**
 * Moves one end. It stays on the scale and a step away from the other, which may lie outside the scale when it was
 * typed; the ends never cross.
 */
export function moveEnd({ low, high }: Ends, end: End, to: number, { min, max, step }: Scale): Ends {
  if (end === 'low') return { low: Math.min(Math.max(Math.min(to, high - step), min), high), high };
  return { low, high: Math.max(Math.min(Math.max(to, low + step), max), low) };
}

/** How far each key moves an end. */
export function keySteps({ min, max, step }: Scale): Record<string, number | undefined> {
  const far = Math.max(step, Math.round((max - min) / 20 / step) * step);
  return {
    ArrowLeft: -step,
    ArrowDown: -step,
    ArrowRight: step,
    ArrowUp: step,
    PageDown: -far,
    PageUp: far,
    Home: -Infinity,
    End: Infinity,
  };
}
