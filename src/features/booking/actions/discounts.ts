import type { ReservationDiscount } from '@/core/records/reservation';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { setReservationCouponCode } from '@/core/store/reservation';

import { readPaymentChoice } from '../logic/payment/payment-choice';

import { changeBooking } from './change-booking';

/** A discount may depend on how the traveller pays. */
function readTerms() {
  const choice = readPaymentChoice(store.getState());
  return { ...choice, installmentId: choice.installmentId ?? '' };
}

export async function applyDiscountCode(code: string) {
  const isApplied = await changeBooking(
    (booking) => PaymentAPI.applyCouponCode({ ...booking, campaignId: 0, code, ...readTerms() }),
    { done: 'İndirim kodu başarıyla uygulandı.' },
  );
  if (isApplied) store.dispatch(setReservationCouponCode(code));
}

/** Whichever discount goes, the box for a code is free again. */
export async function removeDiscount(id: ReservationDiscount['id']) {
  const isRemoved = await changeBooking((booking) => PaymentAPI.removeCouponCode({ ...booking, id, ...readTerms() }), {
    done: 'İndirim kodu başarıyla kaldırıldı.',
  });
  if (isRemoved) store.dispatch(setReservationCouponCode(null));
}
