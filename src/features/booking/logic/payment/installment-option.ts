import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { InstallmentBank, InstallmentPlan } from '@/core/records/payment-calls';

/** Plan as a row of the card form, with the bank that offers it. */
export interface InstallmentOption {
  groupId: string | number;
  bankId: string | number;
  bankName: string;
  cardName: string;
  id: string | number;
  installment: number;
  text: string;
  subText: string;
  installmentPrice: string;
  currency: string;
  totalPrice: string;
  discountRate?: number;
  totalPriceWithoutDiscount: string;
  use3D?: boolean;
  totalAmount: number;
  badge: NonNullable<InstallmentPlan['badge']>;
  /** Set when only the server knows the price that the plan leads to. */
  trigger?: unknown;
}

/** Plans of a bank. One that doesn't say how many instalments it has can't be offered. */
export const plansOf = ({ options = [] }: InstallmentBank) => options.filter(({ installment }) => installment > 0);

export const nameOfPlan = (installment: number | string) =>
  Number(installment) === 1 ? 'Tek Çekim' : `${installment} Taksit`;

export function toInstallmentOption(bank: InstallmentBank, plan: InstallmentPlan): InstallmentOption {
  const { id, installment, currency, discountRate, use3D, badge = {}, trigger } = plan;
  const write = (sum?: number) => formatPriceWithDecimal(sum, currency);
  return {
    groupId: bank.groupId,
    bankId: bank.bankId,
    bankName: bank.bankName,
    cardName: bank.cardName,
    id,
    installment,
    text: nameOfPlan(installment),
    subText: `${installment} x ${write(plan.amount)}`,
    installmentPrice: write(plan.amount),
    currency,
    totalPrice: write(plan.price),
    discountRate: discountRate === undefined ? undefined : Math.round(discountRate),
    totalPriceWithoutDiscount: write(plan.posterPrice),
    use3D,
    totalAmount: Number(plan.price),
    badge,
    trigger,
  };
}
