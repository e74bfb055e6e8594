import { Refusal, type Area } from '../route';

/** Banks, their card programmes, the longest plan and from which one on it costs more. */
const banks = [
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
const plans = [1, 2, 3, 4, 6, 9, 12];
const MONTHLY_CHARGE = 0.018;

const round = (amount: number) => Math.round(amount * 100) / 100;

/** What paying a price costs with each bank's cards. */
export function installmentsOf(price: number, currency: string) {
  return banks.map(({ longest, freeUntil, logo, ...bank }) => ({
    ...bank,
    logo: `/images/logos/${logo}`,
    options: plans
      .filter((count) => count <= longest)
      .map((installment) => {
        const total = round(price * (1 + Math.max(0, installment - freeUntil) * MONTHLY_CHARGE));
        return {
          id: bank.bankId * 100 + installment,
          installment,
          amount: round(total / installment),
          price: total,
          posterPrice: total,
          currency,
          discountRate: 0,
          use3D: true,
          badge:
            installment === freeUntil && installment > 1
              ? { text: 'Peşin fiyatına', color: '#15846F', template: 'worldcard' }
              : {},
        };
      }),
  }));
}

export const reservation: Area = {
  routes: [
    {
      call: 'POST /reservation/payment-options',
      answer({ body }) {
        const price = Number(body.price);
        if (!(price > 0)) throw new Refusal('Taksit seçenekleri bulunamadı.');
        return { installments: installmentsOf(price, String(body.currency || 'TL')) };
      },
    },
  ],
};
