import type { Id } from '@/core/helpers/ids';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { selectBooking, setReservationZvPoint } from '@/core/store/reservation';

import { changeBooking } from './change-booking';

/** Requests for club points, by booking. The points may be tied to it, whatever was answered, until they are back. */
const requests = new Map<Id, Promise<unknown>>();

/** Remembers a request for club points, which it returns. */
export function followPoints<Answer>(bookingId: Id, request: Promise<Answer>) {
  requests.set(bookingId, request);
  return request;
}

/** Returns the club points that pay a part of the open booking. */
export const releasePoints = (words: Parameters<typeof changeBooking>[1]) =>
  changeBooking(PaymentAPI.removeZvClubPoint, {
    ...words,
    onMade() {
      requests.delete(selectBooking(store.getState()).bookingId);
      store.dispatch(setReservationZvPoint(0));
    },
  });

/** The same without overlay or message, for a booking that nobody pays any more. */
export async function dropPoints(bookingId: Id) {
  await requests.get(bookingId)?.catch(() => {});
  if (requests.delete(bookingId)) await PaymentAPI.removeZvClubPoint({ bookingId }).catch(() => {});
}
