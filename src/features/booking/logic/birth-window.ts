import { readDate } from '@/components/dates';
import { clampDate } from '@/components/pickers/date-bounds';
import { getChildBirthDate } from '@/core/helpers/birth-dates';
import type { ReservationCustomerState } from '@/core/store/reservation-customer';

type Guest = Pick<ReservationCustomerState, 'type' | 'minBirthDate' | 'maxBirthDate'>;

/** Possible birth dates of a further guest: as the server says, or else by being an adult or a child. */
export function birthWindow({ type, minBirthDate, maxBirthDate }: Guest): { earliest: Date; latest: Date } {
  const [earliest, latest] = [readDate(minBirthDate), readDate(maxBirthDate)];
  if (earliest && latest) return { earliest, latest };
  return type === 'adult'
    ? { earliest: getChildBirthDate(120), latest: getChildBirthDate(17) }
    : { earliest: getChildBirthDate(18), latest: new Date() };
}

/** A further guest's birth date; the preset one may lie a day beside the window. */
export function possibleBirthDate(customer: ReservationCustomerState) {
  const { earliest, latest } = birthWindow(customer);
  return clampDate(customer.birthDate, earliest, latest);
}
