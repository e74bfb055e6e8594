/** Positions are rounded on their way. */
const SLACK = 2;

/** The last tab whose section has come up to the tab bar. `tops` are the offsets that bring each of them there. */
export const tabAt = (tops: readonly (number | undefined)[], offset: number) =>
  Math.max(
    0,
    tops.findLastIndex((top) => top !== undefined && top <= offset + SLACK),
  );

/** Where a pressed tab leads, and how far that was when last looked at. */
export interface Aim {
  offset: number;
  distance: number;
}

/** Undefined once the page moves away from there: it is then scrolled by hand. */
export function followAim({ offset, distance }: Aim, passing: number): Aim | undefined {
  const left = Math.abs(offset - passing);
  return left <= distance + SLACK ? { offset, distance: left } : undefined;
}
