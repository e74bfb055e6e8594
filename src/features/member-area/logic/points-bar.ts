/** Marks of the bar under a member's points, in the middle of its four quarters. */
export const milestones = [
  { label: '5.000', threshold: 5000 },
  { label: '10.000', threshold: 10_000 },
  { label: '15.000', threshold: 15_000 },
  { label: '20.000', threshold: 20_000 },
];

const SPAN = 5000;
const STEP = 250;
const FULL = 25_000;

/** Filled part of the bar, in percent: one for each step of points, half before the first and after the last mark. */
export function fillWidth(point: number): number {
  if (point >= FULL) return 100;
  if (point <= 0) return 0;
  const reached = milestones.filter(({ threshold }) => point >= threshold).length;
  const steps = Math.ceil((point % SPAN) / STEP);
  const isHalfSpan = reached === 0 || reached === milestones.length;
  return Math.max(0, reached * 25 - 12.5) + (isHalfSpan ? Math.round(steps / 2) : steps);
}
