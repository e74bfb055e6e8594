import { twoDigits } from '@/core/helpers/text';
import type { FlightOption } from '@/core/records/flight';

/** Number of flights by value, in the order of first appearance. */
function countBy<Value>(flights: FlightOption[], read: (flight: FlightOption) => Value | undefined) {
  const counts = new Map<Value, number>();
  for (const value of flights.flatMap((flight) => read(flight) ?? [])) counts.set(value, (counts.get(value) ?? 0) + 1);
  return [...counts];
}

/** The airlines with their numbers of flights. */
export const generateSupplierList = (flights: FlightOption[]) =>
  countBy(flights, ({ AirWay }) => AirWay).map(([name, count]) => ({ value: name, label: `${name} (${count})` }));

export const getConnections = (flights: FlightOption[]) =>
  countBy(flights, ({ SegmentCount }) => SegmentCount).map(([count]) => ({
    value: count,
    label: count === 1 ? 'Direkt Uçuş' : `${count - 1} Aktarma`,
  }));

export const toggle = <Value>(chosen: readonly Value[], value: Value) =>
  chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value];

/** 6.5 as "06:30"; the end of the day is midnight. */
export function formatTime(hours: number) {
  const minutes = Math.round((hours % 1) * 60);
  return [Math.floor(hours) % 24, minutes].map(twoDigits).join(':');
}
