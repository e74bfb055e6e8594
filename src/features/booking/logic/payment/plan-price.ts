import { getCurrencySymbol } from '@/core/helpers/labels';
import type { PaymentType } from '@/core/records/payment-calls';
import type { ReservationPriceSummary } from '@/core/records/reservation';

import type { InstallmentOption } from './installment-option';

type Plan = Pick<InstallmentOption, 'currency' | 'totalAmount' | 'trigger'>;

/** Price record once a plan is chosen; undefined where only the server can work it out. */
export function priceWithPlan(
  whole: ReservationPriceSummary,
  { currency, totalAmount, trigger }: Plan,
  paymentType: PaymentType,
): ReservationPriceSummary | undefined {
  const currencies = new Set([currency, whole.currencyCode, whole.localCurrencyCode].map(getCurrencySymbol));
  if (paymentType === 'partial' || trigger !== undefined || currencies.size > 1) return undefined;
  return {
    ...whole,
    totalAmount,
    localTotalAmount: totalAmount,
    transactionAmount: totalAmount,
    localTransactionAmount: totalAmount,
  };
}

/** The same price when all of it is paid now. */
export function priceInOne(summary: ReservationPriceSummary): ReservationPriceSummary {
  if (!summary.partialPaymentInfo) return summary;
  const { partialPaymentInfo, ...rest } = summary;
  return { ...rest, transactionAmount: rest.totalAmount, localTransactionAmount: rest.localTotalAmount };
}
