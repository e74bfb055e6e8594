/*
 * Builds the instalment plans of a few banks once, when the module loads, and prices them on
 * request. A plan holds a factor and no amount, so one list serves lookups by id, the choice of
 * plans for a card and the table of options by bank.
 */
import type { InstallmentBank, InstallmentPlan } from '@/core/records/payment-calls';
import type { CardKind } from './data/cards';
import { toCents } from './money';

interface Bank {
  bankId: number;
  groupId: number;
  bankName: string;
  cardName: string;
  logo: string;
  longest: number;
  /** Instalments of the longest plan without extra cost. */
  freeUntil: number;
  /** Discount for a single payment, in per cent. */
  offAtOnce?: number;
}

const banks: Bank[] = [
  {
    bankId: 1,
    groupId: 9,
    bankName: 'Çınar Bank',
    cardName: 'Çınar Kart',
    logo: 'cinar-bank',
    longest: 9,
    freeUntil: 9,
  },
  {
    bankId: 2,
    groupId: 6,
    bankName: 'Martı Bankası',
    cardName: 'Martı Kart',
    logo: 'marti-kart',
    longest: 12,
    freeUntil: 6,
    offAtOnce: 5,
  },
  {
    bankId: 3,
    groupId: 8,
    bankName: 'Lale Katılım',
    cardName: 'Lale Kart',
    logo: 'lale-kart',
    longest: 6,
    freeUntil: 3,
  },
  {
    bankId: 4,
    groupId: 3,
    bankName: 'Poyraz Bank',
    cardName: 'Poyraz Kart',
    logo: 'poyraz-bank',
    longest: 12,
    freeUntil: 4,
  },
];
const counts = [1, 2, 3, 4, 6, 9, 12];
const MONTHLY_CHARGE = 0.018;

export interface Plan {
  id: number;
  installment: number;
  /** Factor by which it changes the price. */
  factor: number;
  bank: Bank;
}

/**
 * The id joins bank and count, so bank 2 with 6 instalments gives 206. Ids stay unique while
 * counts are below 100.
 */
function planOf(bank: Bank, installment: number): Plan {
  const { bankId, freeUntil, offAtOnce = 0 } = bank;
  // A single payment takes the bank's discount, so 5 per cent gives 0.95. Longer plans cost extra
  // for each instalment beyond the free ones: 12 with 4 free give 1 + 8 × 0.018 = 1.144.
  const factor = installment === 1 ? 1 - offAtOnce / 100 : 1 + Math.max(0, installment - freeUntil) * MONTHLY_CHARGE;
  return { id: bankId * 100 + installment, installment, factor, bank };
}

const plans = banks.flatMap((bank) =>
  counts.filter((count) => count <= bank.longest).map((count) => planOf(bank, count)),
);

/**
 * Compares as text, so an id matches whether it comes as a number or a string.
 */
export const findPlan = (id: unknown): Plan | undefined => plans.find((plan) => String(plan.id) === String(id));

export const plansOf = ({ bankId, installments }: CardKind): Plan[] =>
  plans.filter(({ bank, installment }) => bank.bankId === bankId && installments.includes(installment));

function toOption(
  { id, installment, factor, bank }: Plan,
  price: number,
  currency: string,
  use3D: boolean,
): InstallmentPlan {
  const total = toCents(price * factor);
  // For a price of 1000 and a factor of 0.95, the total is 950 while posterPrice stays 1000.
  return {
    id,
    installment,
    amount: toCents(total / installment),
    price: total,
    posterPrice: Math.max(total, price),
    currency,
    discountRate: factor < 1 ? bank.offAtOnce : 0,
    use3D,
    badge:
      installment === bank.freeUntil && installment > 1
        ? { text: 'Peşin fiyatına', color: '#15846F', template: 'worldcard' }
        : undefined,
    // Other prices depend on the booking.
    trigger: factor === 1 ? undefined : 'price',
  };
}

/** The plans for a price, by bank. */
export function plansByBank(price: number, currency: string, offered = plans, use3D = true): InstallmentBank[] {
  return banks.flatMap((bank) => {
    const { bankId, groupId, bankName, cardName, logo } = bank;
    // Compares by reference, which works because planOf keeps the bank object itself. A bank left
    // without options is dropped.
    const options = offered.filter((plan) => plan.bank === bank).map((plan) => toOption(plan, price, currency, use3D));
    return options.length ? [{ bankId, groupId, bankName, cardName, logo: `/images/logos/${logo}`, options }] : [];
  });
}
