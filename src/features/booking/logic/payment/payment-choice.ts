import type { PaymentChoice } from '@/core/records/payment-calls';
import { selectReservationInstallmentId, selectReservationSelectedPaymentOption } from '@/core/store/reservation';

type State = Parameters<typeof selectReservationSelectedPaymentOption>[0];

/** How the traveller means to pay, as every call about price, payment and contract tells it. */
export function readPaymentChoice(state: State): PaymentChoice {
  const method = selectReservationSelectedPaymentOption(state);
  if (method?.paymentOption !== 'creditcard') return { optionCode: method?.paymentOption ?? '', actionCode: 'total' };
  const installmentId = selectReservationInstallmentId(state) ?? undefined;
  return { optionCode: method.paymentOption, actionCode: method.paymentType, installmentId };
}
