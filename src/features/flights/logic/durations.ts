import type { FlightSegment } from '@/core/records/flight';

/** "1:45" as [1, 45]; anything without a colon counts nothing. */
const readTime = (text = '') => (text.includes(':') ? text.split(':').map((part) => Number(part) || 0) : [0, 0]);

/** Flying and waiting time of all legs together. */
export function calculateTotalDuration(legs: FlightSegment[] = []) {
  const times = legs.flatMap(({ FlightTime, FlightWaitTime }) => [readTime(FlightTime), readTime(FlightWaitTime)]);
  const total = times.reduce((sum, [hours = 0, minutes = 0]) => sum + hours * 60 + minutes, 0);
  return { hours: Math.floor(total / 60), minutes: total % 60 };
}

/** "5 sa 5 dk." */
export function writeDuration(legs?: FlightSegment[]) {
  const { hours, minutes } = calculateTotalDuration(legs);
  return `${hours} sa ${minutes} dk.`;
}
