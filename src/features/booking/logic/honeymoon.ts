import type { ReservationAction, ReservationBooking } from '@/core/records/reservation';
import type { ReservationCustomerState } from '@/core/store/reservation-customer';

/** An offer for couples follows the genders of the two guests. */

const isForCouples = ({ rule }: ReservationAction) => rule === 'honeymoon';

/** One woman and one man. The first guest's gender is still in the form. */
export function isCouple(customers: ReservationCustomerState[], firstGenderId: string) {
  const secondGenderId = customers[1]?.gender.id;
  return customers.length === 2 && Boolean(firstGenderId && secondGenderId) && firstGenderId !== secondGenderId;
}

export const hasHoneymoon = ({ selectedActions }: ReservationBooking) => selectedActions.some(isForCouples);

interface HoneymoonChange {
  /** The booking's offers as they are to be listed. */
  actions: ReservationAction[];
  /** Offer to take off the booking first, which leaves the others chosen. */
  removal?: { actionId: ReservationAction['id']; selectedActions: ReservationAction[] };
}

/** What the guests' genders change about the booking's offers, if anything. */
export function honeymoonChange(
  booking: Pick<ReservationBooking, 'actions' | 'selectedActions'>,
  customers: ReservationCustomerState[],
  firstGenderId: string,
): HoneymoonChange | undefined {
  const honeymoon = booking.actions?.find(isForCouples);
  if (!booking.actions || !honeymoon || customers.length !== 2) return undefined;
  const canBeAdded = isCouple(customers, firstGenderId);
  const isChosen = ({ id }: ReservationAction) => booking.selectedActions.some((chosen) => chosen.id === id);
  const mustGo = !canBeAdded && booking.selectedActions.some(isForCouples);
  if (honeymoon.canBeAdded === canBeAdded && !mustGo) return undefined;

  const actions = booking.actions.map((action) => (isForCouples(action) ? { ...action, canBeAdded } : action));
  if (!mustGo) return { actions };
  const selectedActions = actions.filter((action) => isChosen(action) && !isForCouples(action));
  return { actions, removal: { actionId: honeymoon.id, selectedActions } };
}
