import type { ReservationPaymentResponse } from '@/core/records/payment-calls';
import { Failure, ServerFault } from '@/core/services/failures';
import { settings } from '@/core/settings';

export type Reservation = NonNullable<ReservationPaymentResponse['reservation']>;

const failedText = 'Ödeme sırasında hata oluştu';
export const paymentFailed = () => new Failure('app', failedText);

/** End of each text about a payment of which only the agency can tell what became. */
export const callFirst = `yeniden ödemeden önce lütfen ${settings.CALL_CENTRE_NUMBER} numaralı çağrı merkezimizi arayınız.`;

/** Either the bank asks first, or the booking is made. Anything else is thrown: as a refusal only what says that it is one. */
export function readPaymentAnswer(
  answer?: ReservationPaymentResponse,
): { bankPage: string } | { reservation: Reservation } {
  const { status, popupUrl, reservation } = answer ?? {};
  if (status === 'popupverify') {
    if (popupUrl && /^https?:\/\//i.test(popupUrl)) return { bankPage: popupUrl };
    throw paymentFailed();
  }
  // One that names neither holds no booking.
  if (reservation?.number || reservation?.summary) return { reservation };
  throw status === 'error' ? paymentFailed() : new ServerFault('app', failedText);
}
