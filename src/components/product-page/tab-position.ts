/** Tolerance for rounded positions. */
const SLACK = 2;

/** Last tab whose section has reached the tab bar. `tops` are the scroll positions at which each one does. */
export const tabAt = (tops: readonly (number | undefined)[], offset: number) =>
  Math.max(
    0,
    tops.findLastIndex((top) => top !== undefined && top <= offset + SLACK),
  );

/** Section that a pressed tab scrolls to, and the distance left at the last check. */
export interface Aim {
  offset: number;
  distance: number;
}

/** Undefined once the distance grows: the page is then scrolled by hand. */
export function followAim({ offset, distance }: Aim, passing: number): Aim | undefined {
  const left = Math.abs(offset - passing);
  return left <= distance + SLACK ? { offset, distance: left } : undefined;
}
