import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { setReservationZvPoint } from '@/core/store/reservation';

import { changeBooking } from './change-booking';

/** Gives the club points back that pay a part of the open booking. */
export const releasePoints = (words: Parameters<typeof changeBooking>[1]) =>
  changeBooking(PaymentAPI.removeZvClubPoint, {
    ...words,
    onMade: () => store.dispatch(setReservationZvPoint(0)),
  });
