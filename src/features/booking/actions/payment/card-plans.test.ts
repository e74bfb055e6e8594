import type { InstallmentListResult, InstallmentPlan } from '@/core/records/payment-calls';
import type { ReservationPriceSummary } from '@/core/records/reservation';
import { Failure } from '@/core/services/failures';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { ReservationPayWithCardState } from '@/core/store/payment-methods';
import * as reservation from '@/core/store/reservation';
import { resetStore } from '@/testing/render-screen';

import { changeBooking } from '../change-booking';
import { isPriceKnown, learnPrice, questionPrice } from '../price';

import { createCardPlans } from './card-plans';

jest.mock('@/core/navigation/reference', () => ({ navigate: jest.fn() }));

const { dispatch, getState } = store;
const state = () => getState().reservation;
const listPlans = jest.spyOn(PaymentAPI, 'getInstallmentOptions');
const getPrice = jest.spyOn(PaymentAPI, 'getPriceSummary');
const settle = () => jest.advanceTimersByTimeAsync(1000);

const price = (totalAmount: number, change: Partial<ReservationPriceSummary> = {}) =>
  ({ ...state().priceSummary, partialPaymentInfo: undefined, totalAmount, ...change }) as ReservationPriceSummary;
const half = { amount: 500, remainingAmount: 500, localAmount: 500, localRemainingAmount: 500 };

const plan = (id: number, change: Partial<InstallmentPlan> = {}): InstallmentPlan => ({
  ...{ id, installment: id % 100, amount: 1000 / (id % 100), price: 1000, currency: 'TL' },
  ...change,
});
const offers = (plans: InstallmentPlan[], summary = price(1000)): InstallmentListResult => ({
  installments: [{ groupId: 1, bankId: 1, bankName: 'Banka', cardName: 'Kart', options: plans }],
  summary,
});

const card = { cardHolder: 'Ada', cardNumber: '4111111111111111', expireMonth: '03', expireYear: '2031', cvv: '123' };

let plans: ReturnType<typeof createCardPlans>;
let close: () => void;
async function open(answer: InstallmentListResult | Error = offers([plan(101), plan(102)])) {
  if (answer instanceof Error) listPlans.mockRejectedValueOnce(answer);
  else listPlans.mockResolvedValueOnce(answer);
  plans = createCardPlans();
  close = plans.open();
  await settle();
}

let bookings = 0;
const asked = () => listPlans.mock.lastCall![0];

beforeEach(() => {
  jest.useFakeTimers();
  listPlans.mockReset();
  getPrice.mockReset().mockRejectedValue(new Error());
  resetStore();
  const payWithCard = new ReservationPayWithCardState();
  const booking = { ...state().booking, bookingId: `B${++bookings}` };
  dispatch(reservation.setBookingReservationCustomers({ ...state(), booking, priceSummary: price(1000) }));
  dispatch(reservation.setReservationPaymentOptions({ payWithCard }));
  dispatch(reservation.setSelectedPaymentOption(payWithCard));
});
afterEach(() => close());

test('the first plan is chosen, and its price is the one that is charged', async () => {
  await open(offers([plan(101, { price: 950 }), plan(102)]));
  expect(asked()).toEqual({ bookingId: `B${bookings}`, optionCode: 'creditcard', actionCode: 'total', bin: '' });
  expect(state()).toMatchObject({ installmentId: 101, selectedInstallmentInfo: { cardName: 'Kart' } });
  expect(state().priceSummary).toMatchObject({ totalAmount: 950, transactionAmount: 950 });
  await plans.choosePlan(102);
  expect(state()).toMatchObject({ installmentId: 102, priceSummary: { totalAmount: 1000, transactionAmount: 1000 } });
  expect(getPrice).not.toHaveBeenCalled();
});

test('the newest card decides, whichever answer comes last', async () => {
  await open();
  const answers: ((answer: InstallmentListResult) => void)[] = [];
  listPlans.mockImplementation(() => new Promise((give) => answers.push(give)));
  plans.setBin('411111');
  plans.setBin('540061');
  answers[1]!(offers([plan(301)]));
  answers[0]!(offers([plan(103)]));
  await settle();
  expect(plans.read()).toMatchObject({ bin: '540061', chosenId: 301, isLoading: false });
});

test('a number that has become too short has no plans', async () => {
  await open();
  plans.setBin('411');
  expect(plans.read()).toMatchObject({ rows: [], isLoading: false });
  expect(state().installmentId).toBeNull();
  expect(listPlans).toHaveBeenCalledTimes(1);
});

describe('the trigger', () => {
  async function pay() {
    dispatch(reservation.setReservationInstallmentId(null));
    dispatch(reservation.setReservationPaymentTrigger(true));
    dispatch(reservation.setReservationBankCard(card));
    const { installmentId, bankCard, paymentTrigger } = state();
    await settle();
    return { installmentId, hasCard: !!bankCard, isUp: paymentTrigger, message: getState().alert.msg };
  }
  const refused = { installmentId: null, hasCard: false, isUp: false, message: 'Lütfen taksit seçin.' };

  it('is answered with the plan of this very card', async () => {
    await open();
    expect(await pay()).toEqual(refused);

    listPlans.mockResolvedValueOnce(offers([plan(103)]));
    plans.setBin('411111');
    expect(await pay()).toEqual(refused); // still on their way
    expect(await pay()).toMatchObject({ installmentId: 103, hasCard: true, isUp: true });
    dispatch(reservation.removeReservationPaymentStatus());
    dispatch(reservation.removeReservationBankCard());

    plans.setPaymentType('total');
    expect(await pay()).toEqual(refused); // the choice was taken back
  });

  it('asks again for plans that could not be had', async () => {
    await open();
    listPlans.mockRejectedValueOnce(new Error('Network request failed'));
    plans.setBin('411111');
    await settle();
    expect(plans.read().rows).toEqual([]);
    listPlans.mockResolvedValueOnce(offers([plan(103)]));
    expect(await pay()).toEqual(refused);
    expect(await pay()).toMatchObject({ installmentId: 103 });
  });
});

describe('a price that only the server knows', () => {
  it.each<[string, InstallmentPlan, Partial<ReservationPriceSummary>]>([
    ['a plan that changes it', plan(101, { trigger: 'price' }), {}],
    ['a stay in euros', plan(101), { currencyCode: 'EUR' }],
  ])('is asked for: %s', async (_, row, summary) => {
    getPrice.mockResolvedValueOnce(price(950));
    await open(offers([row], price(1000, summary)));
    expect(getPrice.mock.lastCall![0]).toMatchObject({
      bookingId: `B${bookings}`,
      actionCode: 'total',
      installmentId: 101,
    });
    expect(state().priceSummary.totalAmount).toBe(950);
  });

  it('takes a choice back when it can not be had', async () => {
    await open(offers([plan(101), plan(102, { trigger: 'price' })]));
    getPrice.mockRejectedValueOnce(new Failure('api', 'Olmadı.'));
    await plans.choosePlan(102);
    expect(state()).toMatchObject({ installmentId: 101, priceSummary: { totalAmount: 1000 } });
  });
});

test('half of it is asked for anew, and ends with the card form', async () => {
  await open();
  listPlans.mockResolvedValueOnce(
    offers([plan(101)], price(1000, { partialPaymentInfo: half, transactionAmount: 500 })),
  );
  getPrice.mockResolvedValueOnce(price(1000, { partialPaymentInfo: half, transactionAmount: 500 }));
  plans.setPaymentType('partial');
  await settle();
  expect(asked()).toMatchObject({ actionCode: 'partial' });
  expect(state().priceSummary.partialPaymentInfo).toEqual(half);

  close();
  expect(state().payWithCard.paymentType).toBe('total');
  expect(state().priceSummary).toMatchObject({ totalAmount: 1000, transactionAmount: 1000 });
  expect(state().priceSummary.partialPaymentInfo).toBeUndefined();
});

test('half of it ends with the card form even when no price can be had', async () => {
  await open(new Failure('api', 'Olmadı.'));
  dispatch(reservation.setReservationPriceSummary(price(1000, { partialPaymentInfo: half, transactionAmount: 500 })));
  close();
  await settle();
  expect(state().priceSummary).toMatchObject({ totalAmount: 1000, partialPaymentInfo: undefined });
});

test('with another method the whole price counts, and the agency has the last word on it', async () => {
  await open();
  // What this card pays at once stands where the whole price should.
  listPlans.mockResolvedValueOnce(offers([plan(101, { price: 950 })], price(950)));
  plans.setBin('424242');
  await settle();
  listPlans.mockResolvedValueOnce(offers([plan(101)]));
  dispatch(reservation.setSelectedPaymentOption(state().payWithWorld));
  close();
  expect([state().priceSummary.totalAmount, isPriceKnown()]).toEqual([950, false]);
  await settle();
  expect(asked()).toMatchObject({ actionCode: 'total', bin: '' });
  expect([state().priceSummary.totalAmount, isPriceKnown()]).toEqual([1000, true]);
});

test.each([
  ['the price is in question', questionPrice],
  [
    'newer plans are on their way',
    () => {
      listPlans.mockReturnValueOnce(new Promise(() => {}));
      plans.setBin('411111');
    },
  ],
])('a plan that is chosen while %s is listed anew', async (_, begin) => {
  await open();
  begin();
  listPlans.mockResolvedValueOnce(offers([plan(101, { price: 1100 }), plan(102, { price: 1100 })], price(1100)));
  await plans.choosePlan(102);
  expect(state()).toMatchObject({ installmentId: 102, priceSummary: { totalAmount: 1100 } });
  expect(isPriceKnown()).toBe(true);
});

test.each([
  ['stays', [plan(101), plan(102)], 102],
  ['stays under another id', [plan(201), plan(202)], 202],
  ['gives way to the first when it is no longer offered', [plan(103), plan(104)], 103],
])('after a discount the choice %s', async (_, rows, chosen) => {
  await open();
  await plans.choosePlan(102);
  const lower = price(900);
  listPlans.mockResolvedValueOnce(offers(rows, lower));
  await changeBooking(async () => ({ summary: lower }));
  await settle();
  expect(state().installmentId).toBe(chosen);
});

test('a chosen plan that is gone with a discount whose answer was lost gives way to its successor', async () => {
  await open(offers([plan(101)]));
  const gone = new Failure('api', 'Taksit bulunamadı.');
  getPrice.mockImplementation(async ({ installmentId }) => {
    if (installmentId === 101) throw gone;
    return price(900);
  });
  listPlans.mockResolvedValueOnce(offers([plan(201, { price: 900 })], price(900)));
  await changeBooking(() => Promise.reject(new Error('Network request failed')));
  await settle();
  expect(state()).toMatchObject({ installmentId: 201, priceSummary: { totalAmount: 900 } });
  await learnPrice();
  expect([isPriceKnown(), listPlans.mock.calls.length]).toEqual([true, 2]);
});
