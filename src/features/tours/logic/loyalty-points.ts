/** Points that a booking earns: no more than `maximum`, if that is above 0. */
export function earnedPoints(points = 0, maximum = 0): number {
  const earned = maximum > 0 ? Math.min(points, maximum) : points;
  return earned > 0 ? earned : 0;
}
