/*
 * Checks the labels and order of the filter choices, and how hours are written.
 */
import type { FlightOption } from '@/core/records/flight';

import { formatTime, generateSupplierList, getConnections } from './filter-groups';

test('airlines and connections stand in the order of the flights', () => {
  const flights = [
    { AirWay: 'Turkuaz', SegmentCount: 3 },
    { AirWay: 'Martı', SegmentCount: 1 },
    {},
    { AirWay: 'Turkuaz', SegmentCount: 3 },
  ] as FlightOption[];
  // The flight without an airline gets no entry, and the order is neither alphabetical nor by
  // count.
  expect(generateSupplierList(flights).map(({ label }) => label)).toEqual(['Turkuaz (2)', 'Martı (1)']);
  expect(getConnections(flights).map(({ label }) => label)).toEqual(['2 Aktarma', 'Direkt Uçuş']);
});

// 24 wraps to 0, so the end of the day reads as midnight.
test.each([
  [0, '00:00'],
  [6.5, '06:30'],
  [24, '00:00'],
])('%d hours after midnight it is %s', (hours, text) => expect(formatTime(hours)).toBe(text));
