import type { ReservationPriceSummary } from '@/core/records/reservation';

import { listPrices, writeDue } from './price-rows';

const hotel: ReservationPriceSummary = {
  ...{ currencyCode: 'TL', localCurrencyCode: 'TL', totalAmount: 9000, localTotalAmount: 9000 },
  ...{ accommodationAmount: 8500, tourAmount: 0, localTourAmount: 0, discounts: [] },
  ...{ totalAdditionalServices: 0, localTotalAdditionalServices: 0, insurancePrice: 0, localInsurancePrice: 0 },
  ...{ transactionAmount: 9000, localTransactionAmount: 9000 },
};
const inEuros = { ...hotel, currencyCode: 'EUR', totalAmount: 100, localTotalAmount: 5200, accommodationAmount: 100 };
const part = { amount: 4500, remainingAmount: 4500, localAmount: 4500, localRemainingAmount: 4500 };
const withAll = {
  ...hotel,
  transportInfo: { type: 'Uçak', personCount: 2, price: 400, localPrice: 400 },
  ...{ insurancePrice: 60, localInsurancePrice: 60, totalAdditionalServices: 40, localTotalAdditionalServices: 40 },
};
const tour = { ...hotel, tourAmount: 700, localTourAmount: 700 };

const onPayment = { isTour: false, isPaymentStep: true };
const elsewhere = { isTour: false, isPaymentStep: false };

test.each<[string, ReservationPriceSummary, typeof onPayment, string[]]>([
  ['a room before the payment', hotel, elsewhere, ['Konaklama 8.500,00 TL', 'TOPLAM FİYAT 9.000,00 TL']],
  [
    'a room on the payment step',
    hotel,
    onPayment,
    ['Konaklama 8.500,00 TL', 'TOPLAM FİYAT 9.000,00 TL', 'ÇEKİLECEK TUTAR 9.000,00 TL'],
  ],
  [
    'a record without the amount to charge',
    { ...hotel, transactionAmount: undefined },
    onPayment,
    ['Konaklama 8.500,00 TL', 'TOPLAM FİYAT 9.000,00 TL'],
  ],
  [
    'half now, on any step',
    { ...hotel, partialPaymentInfo: part },
    elsewhere,
    [
      'Konaklama 8.500,00 TL',
      'TOPLAM FİYAT 9.000,00 TL',
      'KALAN ÖDEME TUTARI 4.500,00 TL',
      'ÇEKİLECEK TUTAR 4.500,00 TL',
    ],
  ],
  [
    'whatever can be added',
    withAll,
    elsewhere,
    [
      'Konaklama 8.500,00 TL',
      'Ulaşım 400,00 TL 2 Kişi için Uçak',
      'İptal Güvence Paketi 60,00 TL',
      'Toplam Ek Hizmetler 40,00 TL',
      'TOPLAM FİYAT 9.000,00 TL',
    ],
  ],
  [
    'transport without a name',
    { ...hotel, transportInfo: { personCount: 2, price: 400, localPrice: 400 } },
    elsewhere,
    ['Konaklama 8.500,00 TL', 'Ulaşım 400,00 TL 2 Kişi', 'TOPLAM FİYAT 9.000,00 TL'],
  ],
  ['a stay in euros', inEuros, elsewhere, ['Konaklama 100,00 EUR', 'TOPLAM FİYAT 100,00 EUR (5.200,00 TL)']],
  ['a tour', tour, { ...elsewhere, isTour: true }, ['Tur Fiyatı 700,00 TL', 'TOPLAM FİYAT 9.000,00 TL']],
])('%s', (_, summary, view, rows) => {
  const { before, after } = listPrices(summary, view);
  const written = [...before, ...after].map(({ label, amount, localAmount, note }) =>
    [label, amount, localAmount, note].filter(Boolean).join(' '),
  );
  expect(written).toEqual(rows);
});

test('what is due is the part that is paid now, else everything', () => {
  expect(writeDue(inEuros)).toEqual({ amount: '100,00 EUR', localAmount: '(5.200,00 TL)' });
  expect(writeDue({ ...hotel, partialPaymentInfo: part }).amount).toBe('4.500,00 TL');
});
