/*
 * Lists the ways in which a booking can be paid, and turns the fields of a call into terms for
 * `summarize`. Payment looks up its method in the same list, so one left out here is also refused
 * there.
 */
import { getCurrencySymbol } from '@/core/helpers/labels';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { PaymentAction, PaymentOptionRecord, PaymentType } from '@/core/records/payment-calls';
import { text } from '../member/state';
import { Refusal, type Call } from '../route';
import type { Booking } from './booking';
import { findPlan } from './plans';
import { summarize, type Terms } from './price';

/** Most that a wallet pays at once, in lira. */
const WALLET_LIMIT = 10_000;

/**
 * The price is what is due now, so the summary is made with the terms of the action: a part for
 * "partial", otherwise the whole.
 */
function actionOf(booking: Booking, code: PaymentType): PaymentAction {
  const isPartial = code === 'partial';
  const { transactionAmount: price = 0, currencyCode } = summarize(booking, { isPartial });
  return {
    code,
    price,
    currency: getCurrencySymbol(currencyCode),
    currencyCode,
    priceText: formatPriceWithDecimal(price, currencyCode),
    ...(isPartial && {
      priceInfo: 'Kalan tutar, girişinizden 7 gün önce aynı karttan çekilir.',
      description: 'Tatilinizin yarısını şimdi, yarısını sonra ödeyin.',
    }),
  };
}

/** Payment methods of a booking. */
export function optionsOf(booking: Booking): PaymentOptionRecord[] {
  // Compared in lira, like the limit. Exceeding it adds a warning but keeps the method.
  const isDear = summarize(booking).localTotalAmount > WALLET_LIMIT;
  const options: (PaymentOptionRecord | false)[] = [
    { code: 'creditcard', actions: [actionOf(booking, 'total'), actionOf(booking, 'partial')] },
    { code: 'worldpay' },
    {
      code: 'hepsipay',
      alertText: isDear
        ? 'Rezervasyon tutarı Hepsipay günlük limitinizi aşabilir. Limitinizi Hepsipay uygulamasından yükseltebilirsiniz.'
        : undefined,
    },
    booking.product.isCardFree && { code: 'nocreditcard' },
  ];
  // Drops the `false` left when the product can't be booked without a card.
  return options.filter((option) => !!option);
}

/** Terms of payment in a call. Only cards know parts and plans. */
export function termsOf({ optionCode, actionCode, installmentId }: Call['body']): Terms {
  if (optionCode !== 'creditcard') return {};
  const plan = findPlan(installmentId);
  // No id means that no plan is chosen yet; an unknown one is refused, not ignored.
  if (text(installmentId) && !plan) throw new Refusal('Seçtiğiniz taksit seçeneği bulunamadı.');
  return { isPartial: actionCode === 'partial', plan };
}
