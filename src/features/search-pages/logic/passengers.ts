import { PassengerType } from '@/core/helpers/flight-enums';
import type { PassengerCounts } from '@/core/records/flight';

const MOST = 6;

/** Each infant sits on an adult's lap. */
export const passengerRows = ({ adult }: PassengerCounts) => [
  { type: PassengerType.Adult, label: 'Yetişkin', min: 1, max: MOST, testID: 'flight-passenger-adult' },
  { type: PassengerType.Children, label: 'Çocuk', min: 0, max: MOST, testID: 'flight-passenger-children' },
  { type: PassengerType.Infant, label: 'Bebek', min: 0, max: adult, testID: 'flight-passenger-baby' },
];

/** Changes a count within its limits, also when the presses come faster than the screen follows. */
export const changePassengers =
  (type: PassengerType, change: 1 | -1) =>
  (counts: PassengerCounts): PassengerCounts => {
    const { min, max } = passengerRows(counts).find((row) => row.type === type)!;
    const next = { ...counts, [type]: Math.min(max, Math.max(min, counts[type] + change)) };
    return { ...next, infant: Math.min(next.infant, next.adult) };
  };
