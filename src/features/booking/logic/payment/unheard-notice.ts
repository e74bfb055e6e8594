import { callFirst, pressAgain } from '@/core/payments/payment-answer';

import { stillUnheard, type HotelPayment } from './hotel-payment';

const notices = {
  approved: `Bankanız ödemenizi onayladı, ancak rezervasyonunuzun yanıtı bize ulaşmadı. ${pressAgain}`,
  charged: `Ödemenizin sonucu bize ulaşmadı. Rezervasyonunuz yapılmış olabilir: ${callFirst}`,
  question:
    'Önceki rezervasyonunuzun ödemesini bankanız onayladı, ancak sonucu henüz öğrenilemedi. Rezervasyonu tamamlamak istediğinizde önce onun sonucu sorulur.',
  unknown:
    'Önceki bir ödemenizin sonucu öğrenilemedi; o rezervasyon yapılmış olabilir. Devam ederseniz bu rezervasyon için ayrıca ödeme alınır.',
};

/** Notice of the payment step about payments whose outcome isn't known: of its own booking, and of earlier ones. */
export function findNotice(
  { phase, approval, isChargeUnheard, hasAsked }: Partial<HotelPayment>,
  earlier?: 'question' | 'unknown',
): string | undefined {
  if (phase === 'done') return undefined;
  if (approval) return notices.approved;
  if (isChargeUnheard) return notices.charged;
  if (earlier === 'question' && hasAsked) return stillUnheard;
  return earlier && notices[earlier];
}
