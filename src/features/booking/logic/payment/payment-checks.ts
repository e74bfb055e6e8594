import type { PaymentMethodState } from '@/core/store/payment-methods';

/** Message about the first thing that is missing before a payment may start. */
export function findMissing(method: PaymentMethodState | null, hasAcceptedTerms: boolean): string | undefined {
  if (!method) return 'Lütfen bir ödeme yöntemi seçin.';
  if (method.paymentOption === 'nocreditcard' && !method.confirmation) {
    return 'Rezervasyonu tamamlamak için lütfen "Kartsız rezervasyonla devam etmek istiyorum" seçeneğini işaretleyiniz';
  }
  if (!hasAcceptedTerms) {
    return 'Lütfen aşağıdaki sözleşmeleri onaylayınız:\nÖn Bilgilendirme Formu ve Mesafeli Satış Sözleşmesi';
  }
  return undefined;
}
