import { stillUnheard, type FlightPayment } from './flight-payment';

const own =
  'Bankanız ödemenizi onayladı, ancak biletinizin yanıtı bize ulaşmadı. Tekrar denediğinizde kartınızdan yeniden ödeme alınmaz.';
const earlier =
  'Önceki uçuşunuzun ödemesini bankanız onayladı, ancak bileti henüz öğrenilemedi. Ödeme yapmak istediğinizde önce onun sonucu sorulur.';
const leftBank =
  'Bankanızın sayfası, yanıtı bize ulaşmadan kapandı. Orada onay verdiyseniz kartınızdan ödeme alınmış olabilir; tekrar denemeden önce lütfen bankanıza sorun.';

/** Notice of the checkout about payments whose outcome isn't known: that of its own flights, or an earlier one. */
export function findNotice({ phase, hasAsked, hasLeftBank }: FlightPayment, isEarlierUnheard: boolean) {
  if (phase === 'unheard') return own;
  if (phase === 'done') return undefined;
  if (isEarlierUnheard) return hasAsked ? stillUnheard : earlier;
  return hasLeftBank ? leftBank : undefined;
}
