import type { ReservationPaymentResponse } from '@/core/records/payment-calls';
import { Failure, ServerFault } from '@/core/services/failures';
import { settings } from '@/core/settings';

export type Reservation = NonNullable<ReservationPaymentResponse['reservation']>;

const failedText = 'Ödeme sırasında hata oluştu';
export const paymentFailed = () => new Failure('app', failedText);

const callUs = `lütfen ${settings.CALL_CENTRE_NUMBER} numaralı çağrı merkezimizi arayınız.`;

/** End of each text about a payment of which only the agency can tell what became. */
export const callFirst = `yeniden ödemeden önce ${callUs}`;

/** End of each text about a payment that the next press asks for. */
export const pressAgain = `Tekrar denediğinizde önce bu ödemenin sonucu sorulur. Yine öğrenilemezse ${callUs}`;

/** Either the bank asks first, or the booking is made. Anything else is thrown: as a refusal only what says that it is one. */
export function readPaymentAnswer(
  answer?: ReservationPaymentResponse,
): { bankPage: string } | { reservation: Reservation } {
  const { status, popupUrl, reservation } = answer ?? {};
  if (status === 'popupverify') {
    if (popupUrl && /^https?:\/\//i.test(popupUrl)) return { bankPage: popupUrl };
    throw paymentFailed();
  }
  // One that names neither holds no booking, and a refusal may repeat the price.
  if (reservation?.number || (reservation?.summary && status !== 'error')) return { reservation };
  throw status === 'error' ? paymentFailed() : new ServerFault('app', failedText);
}
