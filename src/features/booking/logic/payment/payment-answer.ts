import type { ReservationPaymentResponse } from '@/core/records/payment-calls';
import { Failure } from '@/core/services/failures';

export type Reservation = NonNullable<ReservationPaymentResponse['reservation']>;

export const paymentFailed = () => new Failure('app', 'Ödeme sırasında hata oluştu');

/** Either the bank asks first, or the booking is made. Anything else has failed, however friendly it looks. */
export function readPaymentAnswer(
  answer?: ReservationPaymentResponse,
): { bankPage: string } | { reservation: Reservation } | { failure: unknown } {
  const { status, popupUrl, reservation } = answer ?? {};
  if (status === 'popupverify') {
    const isAddress = typeof popupUrl === 'string' && /^https?:\/\//i.test(popupUrl);
    return isAddress ? { bankPage: popupUrl } : { failure: paymentFailed() };
  }
  return reservation && typeof reservation === 'object' ? { reservation } : { failure: paymentFailed() };
}
