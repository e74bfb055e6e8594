import { stillUnheard, type FlightPayment } from './flight-payment';

const own =
  'Bankanız ödemenizi onayladı, ancak biletinizin yanıtı bize ulaşmadı. Tekrar denediğinizde kartınızdan yeniden ödeme alınmaz.';
const earlier =
  'Önceki uçuşunuzun ödemesini bankanız onayladı, ancak bileti henüz öğrenilemedi. Ödeme yapmak istediğinizde önce onun sonucu sorulur.';

/** Notice of the checkout about tickets whose outcome isn't known: that of its own flights, or an earlier one. */
export function findNotice({ phase, hasAsked }: FlightPayment, isEarlierUnheard: boolean): string | undefined {
  if (phase === 'unheard') return own;
  if (!isEarlierUnheard || phase === 'done') return undefined;
  return hasAsked ? stillUnheard : earlier;
}
