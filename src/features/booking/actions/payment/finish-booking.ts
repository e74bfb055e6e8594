/*
 * Turns an answered payment into what the app shows. Price, summary and success status go into the
 * store first, then the confirmation opens, and after that the spent points leave the balance and
 * the purchase is reported.
 */
import type { Reservation } from '@/core/payments/payment-answer';
import { store } from '@/core/store';
import { selectIsLogin, selectUser, setAccountLoyaltyPoint } from '@/core/store/account';
import {
  removeReservationPaymentStatus,
  selectReservationZvPoint,
  setReservationPaymentStatus,
  setReservationSummary,
} from '@/core/store/reservation';

import { storePrice } from '../price';

import { openConfirmation } from './open-confirmation';
import { reportPurchase } from './report-payment';

/** Stores and reports a booking that was made, and opens its confirmation. */
export function finishBooking({ number = '', summary, detail }: Reservation, roomId: string | number) {
  const { dispatch, getState } = store;
  // No answer that is still on its way replaces the price that was paid.
  storePrice(summary);
  // A missing detail or list becomes an empty list.
  const { payments = [], extraServices = [], flights = [], transfers = [], busses = [] } = detail ?? {};
  dispatch(setReservationSummary({ payments, extraServices, flights, transfers, busses, reservationNo: number }));
  dispatch(setReservationPaymentStatus({ success: true, message: 'success' }));
  openConfirmation(roomId);

  const spent = selectReservationZvPoint(getState());
  const { loyaltyPoint } = selectUser(getState());
  if (spent > 0 && selectIsLogin(getState())) {
    // 500 points less 850 spent stops at 0, and 1250.55 less 850 is rounded to 400.55.
    const left = Math.max(0, Number(loyaltyPoint) - spent);
    dispatch(setAccountLoyaltyPoint(Math.round(left * 100) / 100));
  }
  reportPurchase(roomId);
  // The success status goes once the confirmation is open.
  dispatch(removeReservationPaymentStatus());
}
