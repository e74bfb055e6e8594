/** Values of a range slider. */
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

/** The value at this share of the rail: a whole step, or the end of the rail where that is nearer. */
export function valueAt(share: number, { min, max, step }: Scale) {
  const way = share * (max - min);
  const stepped = min + Math.round(way / step) * step;
  return Math.abs(max - min - way) < Math.abs(stepped - min - way) ? max : stepped;
}

/** Where the ends stand on the rail, from 0 to 1. A scale of a single value has them at both ends of the rail. */
export function findShares({ low, high }: Ends, { min, max }: Scale): Ends {
  if (max <= min) return { low: 0, high: 1 };
  const shareOf = (value: number) => Math.min(1, Math.max(0, (value - min) / (max - min)));
  return { low: shareOf(low), high: shareOf(Math.max(low, high)) };
}

/** Moves one end. It stays on the scale and never crosses the other, which may have been typed beyond the scale. */
export function moveEnd({ low, high }: Ends, end: End, to: number, { min, max }: Scale): Ends {
  return end === 'low'
    ? { low: Math.min(Math.max(to, min), high), high }
    : { low, high: Math.max(Math.min(to, max), low) };
}

/** Distance by which each key moves an end. */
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
