import { act, screen } from '@testing-library/react-native';

import type { InstallmentListResult } from '@/core/records/payment-calls';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { ReservationPayWithCardState } from '@/core/store/payment-methods';
import {
  setReservationPaymentOptions,
  setReservationPaymentTrigger,
  setSelectedPaymentOption,
} from '@/core/store/reservation';
import { press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { PayWithCard } from './pay-with-card';

const { dispatch, getState } = store;
const plans: InstallmentListResult = {
  installments: [
    {
      ...{ groupId: 1, bankId: 1, bankName: 'Banka', cardName: 'Kart' },
      options: [{ id: 103, installment: 1, amount: 100, price: 100, currency: 'TL' }],
    },
  ],
  summary: { ...getState().reservation.priceSummary, partialPaymentInfo: undefined },
};
const listPlans = jest.spyOn(PaymentAPI, 'getInstallmentOptions').mockResolvedValue(plans);
const bins = () => listPlans.mock.calls.map(([{ bin }]) => bin);
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function pick(id: string, value: string) {
  await press(id);
  await press(`${id}_modal-item-${value}`);
  await press(`${id}_modal-done-button`);
}

/** Raises the trigger and tells what the payment would find. */
async function collect() {
  await act(async () => void dispatch(setReservationPaymentTrigger(true)));
  await pass(1000);
  const { bankCard, installmentId, paymentTrigger } = getState().reservation;
  return { bankCard, installmentId, paymentTrigger };
}

beforeEach(async () => {
  jest.useFakeTimers();
  resetStore();
  const payWithCard = new ReservationPayWithCardState();
  dispatch(setReservationPaymentOptions({ payWithCard }));
  dispatch(setSelectedPaymentOption(payWithCard));
  renderScreen(PayWithCard);
  await pass(0);
});

test('the plans follow the first six digits once the typing pauses', async () => {
  for (const text of ['41111', '411111', '4111 112']) await type('card-payment-number-input', text);
  await pass(499);
  expect(bins()).toEqual(['']);
  await pass(1);
  await type('card-payment-number-input', '411');
  await type('card-payment-number-input', '4111 11');
  await pass(500);
  expect(bins()).toEqual(['', '411111']);
  // A number that is pasted is whole.
  await type('card-payment-number-input', '5400610000001111');
  expect(bins()).toEqual(['', '411111', '540061']);
  await type('card-payment-number-input', '');
  await pass(500);
  expect(bins()).toEqual(['', '411111', '540061', '']);
});

test('the card leaves the form only whole, and only when it is asked for', async () => {
  await type('card-payment-name-input', 'Ada');
  await type('card-payment-number-input', '4111111111111111');
  await type('card-payment-cvv-input', '123');
  expect(await collect()).toMatchObject({ bankCard: null, paymentTrigger: false });
  expect(getState().alert.msg).toBe('Lütfen kart bilgilerinizi kontrol edin.');

  const year = String(new Date().getFullYear() + 2);
  await pick('card-payment-month-input', '03');
  await pick('card-payment-year-input', year);
  expect(getState().reservation.bankCard).toBeNull();
  const bankCard = {
    cardHolder: 'Ada',
    cardNumber: '4111111111111111',
    expireMonth: '03',
    expireYear: year,
    cvv: '123',
  };
  expect(await collect()).toEqual({ bankCard, installmentId: 103, paymentTrigger: true });
  screen.unmount();
});
