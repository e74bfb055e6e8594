import { twoDigits } from '@/core/helpers/text';
import type { Bank, BankInstallment } from '@/core/records/flight';
import type { PickerItem } from '@/core/records/picker-item';

/** Card family by which the platform knows a bank, for each group of the card check. */
const groupIdList: Record<number, string> = {
  3: 'axess',
  4: 'cardfinans',
  5: 'advantage',
  6: 'bonus',
  7: 'paraf',
  8: 'maximum',
  9: 'world',
  23: 'paraf',
  25: 'world',
  47: 'world',
  81: 'other',
};

const isSame = (one = '', other = '') => one.toLowerCase() === other.toLowerCase();

/** A card without a bank of its own is charged by the first one. */
export function findBank(banks: Bank[], groupId?: number): Bank | undefined {
  const family = groupIdList[groupId ?? 0] ?? 'ziraat';
  return banks.find(({ CardFamily }) => isSame(CardFamily, family)) ?? banks[0];
}

/** Amount charged: a single payment costs nothing more than the flights. */
export function getPlanPrice({ InstallmentCount, MaturityPrice = 0, MaturityPriceAddedTotalPrice }: BankInstallment) {
  const price = InstallmentCount === 1 ? MaturityPriceAddedTotalPrice - MaturityPrice : MaturityPriceAddedTotalPrice;
  return Math.round(price * 100) / 100;
}

/** Plans for a payment at once, the only one for flights. Those without a price are left out. */
export const findPlans = (plans: BankInstallment[], bank?: Bank) =>
  plans
    .filter(({ BankId, InstallmentCount }) => bank && isSame(BankId, bank.BankId) && InstallmentCount === 1)
    .filter((plan) => Number.isFinite(getPlanPrice(plan)));

export const listMonths = (): PickerItem[] =>
  Array.from({ length: 12 }, (_, index) => ({ label: twoDigits(index + 1), value: index + 1 }));

/** Years by their last two digits, as on cards. */
export function listYears(): PickerItem[] {
  const first = new Date().getFullYear();
  return Array.from({ length: 30 }, (_, index) => ({ label: String(first + index).slice(-2), value: first + index }));
}
