import { stillUnheard, type FlightPayment, type FlightPaymentPhase } from './flight-payment';

const own =
  'Bankanız ödemenizi onayladı, ancak biletinizin yanıtı bize ulaşmadı. Tekrar denediğinizde kartınızdan yeniden ödeme alınmaz.';
const earlier =
  'Önceki uçuşunuzun ödemesini bankanız onayladı, ancak bileti henüz öğrenilemedi. Ödeme yapmak istediğinizde önce onun sonucu sorulur.';
const leftBank =
  'Bankanızın sayfası, yanıtı bize ulaşmadan kapandı. Orada onay verdiyseniz kartınızdan ödeme alınmış olabilir; tekrar denemeden önce lütfen bankanıza sorun.';

/** Phases in which the payment's own outcome is awaited, or known. */
const withoutNotice: FlightPaymentPhase[] = ['at the bank', 'issuing', 'done'];

/** Notice of the checkout about payments whose outcome isn't known: that of its own flights, or an earlier one. */
export function findNotice({ phase, hasAsked }: FlightPayment, unheard?: 'question' | 'unknown') {
  if (phase === 'unheard') return own;
  if (!unheard || withoutNotice.includes(phase)) return undefined;
  if (unheard === 'unknown') return leftBank;
  return hasAsked ? stillUnheard : earlier;
}
