import type { Id } from '@/core/helpers/ids';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { selectBooking, setReservationZvPoint } from '@/core/store/reservation';

import { changeBooking } from './change-booking';

/** Returns the club points that pay a part of the open booking. */
export const releasePoints = (words: Parameters<typeof changeBooking>[1]) =>
  changeBooking(PaymentAPI.removeZvClubPoint, {
    ...words,
    onMade: () => store.dispatch(setReservationZvPoint(0)),
  });

/**
 * The same without overlay or message, for steps that close: otherwise the points stay tied to a booking that nobody
 * pays.
 */
export function dropPoints(bookingId: Id) {
  PaymentAPI.removeZvClubPoint({ bookingId }).catch(() => {});
  if (selectBooking(store.getState()).bookingId === bookingId) store.dispatch(setReservationZvPoint(0));
}
