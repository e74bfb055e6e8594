/*
 * Takes the hotel page, the booked room and the prices from the store and turns them into
 * analytics events for the payment step and the purchase. Both exported functions start from
 * readRoom and stop when it says that nothing is to be reported, which is so for tours and when no
 * hotel page is held.
 */
import { getPaymentTypeLabel, logAddPaymentInfo, logPurchase } from '@/core/analytics/room-events';
import { store } from '@/core/store';
import { selectHotelDetail } from '@/core/store/hotel';
import {
  selectBooking,
  selectReservationPrices,
  selectReservationPriceSummary,
  selectReservationSelectedInstallmentInfo,
  selectReservationSelectedPaymentOption,
  selectReservationType,
} from '@/core/store/reservation';

import { findBookedRoom } from '../../logic/booked-room';

/** Payments of tours are not reported. */
function readRoom(roomId: string | number) {
  const state = store.getState();
  const page = selectHotelDetail(state);
  const isTour = selectReservationType(state) === 'tour';
  // The booked rate is taken from the first price; without one the id is empty.
  const priceId = selectReservationPrices(state)[0]?.id ?? '';
  // The room is looked up even when nothing is reported, so callers check isReported before they
  // use it.
  return { state, page, isReported: !isTour && !!page.hotel, room: findBookedRoom(page, { roomId, priceId }) };
}

/** Reports a press that may lead to a payment. Of the card only bank and programme are sent. */
export function reportPaymentInfo(roomId: string | number) {
  const { state, page, isReported, room } = readRoom(roomId);
  if (!isReported) return;
  const installment = selectReservationSelectedInstallmentInfo(state);
  const details = {
    paymentType: getPaymentTypeLabel(selectReservationSelectedPaymentOption(state)?.paymentOption),
    cartType: installment?.cardName,
    cartBankInfo: installment?.bankName,
    cartInstalmentAmount: installment?.installmentAmount ?? '0',
  };
  // Not awaited, so the payment doesn't wait for analytics.
  void logAddPaymentInfo(room, selectReservationPriceSummary(state).localTotalAmount, details, page);
}

export function reportPurchase(roomId: string | number) {
  const { state, page, isReported, room } = readRoom(roomId);
  if (!isReported) return;
  // The total is in lira even for a rate in another currency: 150 euros may be reported as 7800.
  const { localTotalAmount } = selectReservationPriceSummary(state);
  void logPurchase(room, localTotalAmount, selectBooking(state).reservationNo, page);
}
