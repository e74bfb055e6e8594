import type { ReservationDiscount } from '@/core/records/reservation';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { setReservationCouponCode } from '@/core/store/reservation';

import { readPaymentChoice, readPriceTerms } from '../logic/payment/payment-choice';

import { changeBooking } from './change-booking';

/** Terms of payment, on which a discount may depend. */
function readTerms() {
  const state = store.getState();
  const choice = readPaymentChoice(state);
  return { choice: { ...choice, installmentId: choice.installmentId ?? '' }, terms: readPriceTerms(state) };
}

export function applyDiscountCode(code: string) {
  const { choice, terms } = readTerms();
  void changeBooking((booking) => PaymentAPI.applyCouponCode({ ...booking, campaignId: 0, code, ...choice }), {
    terms,
    done: 'İndirim kodu başarıyla uygulandı.',
    onMade: () => store.dispatch(setReservationCouponCode(code)),
  });
}

/** Whichever discount goes, the box for a code is free again. */
export function removeDiscount(id: ReservationDiscount['id']) {
  const { choice, terms } = readTerms();
  void changeBooking((booking) => PaymentAPI.removeCouponCode({ ...booking, id, ...choice }), {
    terms,
    done: 'İndirim kodu başarıyla kaldırıldı.',
    onMade: () => store.dispatch(setReservationCouponCode(null)),
  });
}
