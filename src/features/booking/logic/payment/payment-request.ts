import type { ReservationPaymentRequest } from '@/core/records/payment-calls';
import {
  selectBooking,
  selectReservationBankCard,
  selectReservationPaymentTrigger,
  selectReservationPayWithHepsi,
} from '@/core/store/reservation';

import { readPaymentChoice } from './payment-choice';

type State = Parameters<typeof readPaymentChoice>[0];

/** The first request of a payment; none while the card, or the plan to pay it by, is still to come. */
export function buildPaymentRequest(state: State, isNewsletterMember: boolean): ReservationPaymentRequest | undefined {
  const { optionCode, actionCode, installmentId } = readPaymentChoice(state);
  if (!selectReservationPaymentTrigger(state) || !optionCode) return undefined;

  const request = { bookingId: selectBooking(state).bookingId, optionCode, actionCode, isNewsletterMember };
  if (optionCode === 'hepsipay') return { ...request, hepsipayId: selectReservationPayWithHepsi(state).phone };
  if (optionCode !== 'creditcard') return request;

  const card = selectReservationBankCard(state);
  if (!card || installmentId === undefined) return undefined;
  return {
    ...request,
    installmentId,
    creditCardHolder: card.cardHolder,
    creditCardNumber: card.cardNumber,
    creditCardExpMonth: card.expireMonth,
    creditCardExpYear: card.expireYear,
    creditCardCvv: card.cvv,
  };
}
