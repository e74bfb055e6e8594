import { callFirst, pressAgain } from '@/core/payments/payment-answer';

import { stillUnheard, type FlightPayment, type FlightPaymentPhase } from './flight-payment';

const own = `Bankanız ödemenizi onayladı, ancak biletinizin yanıtı bize ulaşmadı. ${pressAgain}`;
const earlier =
  'Önceki uçuşunuzun ödemesini bankanız onayladı, ancak bileti henüz öğrenilemedi. Ödeme yapmak istediğinizde önce onun sonucu sorulur.';
const unknown = `Bir uçuş ödemenizin sonucu bize ulaşmadı. Bankanız onayladıysa kartınızdan ödeme alınmış olabilir: ${callFirst}`;

/** Phases in which the payment's own outcome is awaited, or known. */
const withoutNotice: FlightPaymentPhase[] = ['at the bank', 'issuing', 'done'];

/** Notice of the checkout about payments whose outcome isn't known: that of its own flights, or an earlier one. */
export function findNotice({ phase, hasAsked }: FlightPayment, unheard?: 'question' | 'unknown') {
  // Its outcome may have been told meanwhile.
  if (phase === 'unheard' && unheard === 'question') return own;
  if (!unheard || withoutNotice.includes(phase)) return undefined;
  if (unheard === 'unknown') return unknown;
  return hasAsked ? stillUnheard : earlier;
}
