import type { PaymentChoice, PriceSummaryRequest } from '@/core/records/payment-calls';
import { selectReservationInstallmentId, selectReservationSelectedPaymentOption } from '@/core/store/reservation';

type State = Parameters<typeof selectReservationSelectedPaymentOption>[0];

/** Chosen way to pay, as every call about price, payment and contract sends it. */
export function readPaymentChoice(state: State): PaymentChoice {
  const method = selectReservationSelectedPaymentOption(state);
  if (method?.paymentOption !== 'creditcard') return { optionCode: method?.paymentOption ?? '', actionCode: 'total' };
  const installmentId = selectReservationInstallmentId(state) ?? undefined;
  return { optionCode: method.paymentOption, actionCode: method.paymentType, installmentId };
}

/**
 * Terms on which a price depends besides the booking. Only cards know plans and halves: all else costs the whole price.
 */
export type PriceTerms = Omit<PriceSummaryRequest, 'bookingId'>;

export const wholePriceTerms: PriceTerms = { optionCode: 'creditcard', actionCode: 'total', installmentId: '' };

export function readPriceTerms(state: State): PriceTerms {
  const { optionCode, actionCode, installmentId = '' } = readPaymentChoice(state);
  return optionCode === 'creditcard' ? { optionCode, actionCode, installmentId } : wholePriceTerms;
}
