import type { ReservationPriceSummary } from '@/core/records/reservation';
import { Failure } from '@/core/services/failures';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { hideAlert } from '@/core/store/alert';
import { ReservationPayWithCardState } from '@/core/store/payment-methods';
import {
  clearReservationState,
  removeSelectedPaymentOption,
  setBookingReservationCustomers,
  setReservationInstallmentId,
  setReservationPaymentOptions,
  setSelectedPaymentOption,
} from '@/core/store/reservation';
import { resetStore } from '@/testing/render-screen';

import { wholePriceTerms } from '../logic/payment/payment-choice';

import { askAboutBooking, changeBooking } from './change-booking';
import { expectPrice, isPriceKnown, learnPrice, leaveBooking, questionPrice, storePrice } from './price';

const { dispatch, getState } = store;
const total = () => getState().reservation.priceSummary.totalAmount;
const price = (totalAmount: number) => ({ totalAmount }) as ReservationPriceSummary;
const settle = () => jest.advanceTimersByTimeAsync(1000);
const listPlans = jest.spyOn(PaymentAPI, 'getInstallmentOptions');
const getPrice = jest.spyOn(PaymentAPI, 'getPriceSummary');

let bookings = 0;
function openBooking() {
  const { reservation } = getState();
  const booking = { ...reservation.booking, bookingId: `B${++bookings}` };
  dispatch(setBookingReservationCustomers({ ...reservation, booking, priceSummary: price(1000) }));
}

/** An answer that comes when the test says so. */
function late<Answer>() {
  let give!: (answer: Answer) => void;
  let fail!: (failure: unknown) => void;
  const answer = new Promise<Answer>((resolve, reject) => ([give, fail] = [resolve, reject]));
  return { answer, give, fail };
}

const lostLine = () => Promise.reject(new Error('Network request failed'));
const refuse = () => Promise.reject(new Failure('api', 'Kod geçersiz.'));

beforeEach(() => {
  jest.useFakeTimers();
  listPlans.mockReset().mockRejectedValue(new Error('Network request failed'));
  resetStore();
  openBooking();
});

test.each([
  ['priceSummary', { priceSummary: price(900) }, 900],
  ['summary', { summary: price(800) }, 800],
  ['no price', undefined, 1000],
])('an answer with %s is done, and says so', async (_, answer, newTotal) => {
  const ask = jest.fn(async () => answer);
  const change = changeBooking(ask, { meanwhile: 'Ekleniyor...', done: 'Eklendi.' });
  expect(getState().loader).toMatchObject({ show: true, text: 'Ekleniyor...' });
  // A second press, before the overlay is there to take it.
  expect(await changeBooking(ask)).toBe(false);
  expect(await change).toBe(true);
  await settle();
  expect(ask.mock.calls).toEqual([[{ bookingId: `B${bookings}` }]]);
  expect([total(), getState().loader.show, getState().alert.msg]).toEqual([newTotal, false, 'Eklendi.']);
  expect(isPriceKnown()).toBe(!!answer);
});

test('a refusal is told, and the price stays', async () => {
  expect(await changeBooking(refuse, { done: 'Eklendi.' })).toBe(false);
  await settle();
  expect([total(), getState().loader.show, getState().alert.msg]).toEqual([1000, false, 'Kod geçersiz.']);
  expect([isPriceKnown(), listPlans.mock.calls]).toEqual([true, []]);
  expect(await changeBooking(async () => ({ priceSummary: price(5) }))).toBe(true);
});

test.each([
  ['and forgotten', () => dispatch(clearReservationState()), 0],
  ['by the back key', () => leaveBooking(`B${bookings}`), 1000],
])('what comes after the booking was left %s concerns nobody', async (_, leave, totalLeft) => {
  const answers = [late<{ priceSummary: ReservationPriceSummary }>(), late<never>()] as const;
  for (const { answer } of answers) {
    openBooking();
    const change = changeBooking(() => answer, { done: 'Eklendi.' });
    leave();
    answers[0].give({ priceSummary: price(900) });
    answers[1].fail(new Failure('api', 'Olmadı.'));
    await change;
  }
  await settle();
  expect([total(), getState().loader.show, getState().alert.show]).toEqual([totalLeft, false, false]);
});

test('a price that was asked for earlier never replaces a later one', () => {
  const [first, second, third] = [expectPrice(), expectPrice(), expectPrice()];
  first(price(100));
  third(price(300));
  second(price(200));
  third();
  expect(total()).toBe(300);
  storePrice(price(400));
  expect(total()).toBe(400);
});

test('a price is known only for the way to pay that it was asked for', () => {
  const payWithCard = new ReservationPayWithCardState();
  dispatch(setReservationPaymentOptions({ payWithCard }));
  dispatch(setSelectedPaymentOption(payWithCard));
  const keepPrice = expectPrice();
  dispatch(setReservationInstallmentId(201));
  keepPrice(price(950));
  expect(isPriceKnown()).toBe(false);
  dispatch(removeSelectedPaymentOption());
  expect(isPriceKnown()).toBe(true);
});

test.each([
  ['fails', refuse],
  ['brings no price', async () => ({ installments: [] })],
])('where the list of plans %s the price is asked for alone', async (_, list) => {
  listPlans.mockImplementationOnce(list);
  getPrice.mockResolvedValueOnce(price(1200));
  questionPrice();
  await learnPrice();
  expect(getPrice.mock.lastCall).toEqual([{ bookingId: `B${bookings}`, ...wholePriceTerms }]);
  expect([total(), isPriceKnown()]).toEqual([1200, true]);
});

test('where the price beside the plans is that of a single payment, the one without its discount counts', async () => {
  const plan = (id: number, sum: number) => ({ id, installment: id, amount: sum, price: sum, currency: 'TL' });
  const options = [{ ...plan(1, 950), posterPrice: 1000 }, plan(2, 1050), plan(3, 1000)];
  const installments = [{ groupId: 1, bankId: 1, bankName: '', cardName: '', options }];
  listPlans.mockResolvedValueOnce({ summary: price(950), installments });
  getPrice.mockResolvedValueOnce(price(1000));
  questionPrice();
  await learnPrice();
  expect(getPrice.mock.lastCall).toEqual([{ bookingId: `B${bookings}`, ...wholePriceTerms, installmentId: 3 }]);
  expect([total(), isPriceKnown()]).toEqual([1000, true]);
});

test('the answer to a change beats every question that was asked before it had ended', async () => {
  const change = late<{ priceSummary: ReservationPriceSummary }>();
  const isDone = changeBooking(() => change.answer);
  const [early, later] = [expectPrice(), expectPrice()];
  early(price(1000));
  change.give({ priceSummary: price(900) });
  await isDone;
  later(price(1000));
  expect([total(), isPriceKnown()]).toEqual([900, true]);

  // A question that goes the same way changes nothing, and keeps its turn.
  const question = late<{ priceSummary: ReservationPriceSummary }>();
  const isAnswered = askAboutBooking(() => question.answer);
  await settle();
  storePrice(price(800));
  question.give({ priceSummary: price(900) });
  await isAnswered;
  expect(total()).toBe(800);
});

describe('when the answer to a change is lost', () => {
  const onMade = jest.fn();
  const lose = () => changeBooking(lostLine, { done: 'Eklendi.', onMade });

  test.each([
    ['another price tells that it was made', 900, true, 'Eklendi.'],
    ['the same price at another rate that it was not', 1000, false, 'İnternet bağlantınızı kontrol ediniz.'],
    ['nor is it one that has moved by a kuruş', 1000.01, false, 'İnternet bağlantınızı kontrol ediniz.'],
  ])('%s', async (_, newTotal, isMade, message) => {
    listPlans.mockResolvedValueOnce({ summary: { ...price(newTotal), localTotalAmount: 51_000 } });
    const change = lose();
    expect(getState().loader.show).toBe(true);
    expect(await change).toBe(isMade);
    await settle();
    const terms = { optionCode: 'creditcard', actionCode: 'total', bin: '' };
    expect(listPlans.mock.calls).toEqual([[{ bookingId: `B${bookings}`, ...terms }]]);
    expect([onMade.mock.calls.length, total(), getState().alert.msg]).toEqual([isMade ? 1 : 0, newTotal, message]);
    expect(isPriceKnown()).toBe(true);
  });

  test('and no price can be had, the next change asks for it first', async () => {
    expect(await lose()).toBe(false);
    await settle();
    expect(isPriceKnown()).toBe(false);

    const next = jest.fn(async () => ({ priceSummary: price(700) }));
    expect(await changeBooking(next)).toBe(false);
    await settle();
    dispatch(hideAlert());
    listPlans.mockResolvedValueOnce({ summary: price(900) });
    // The screen shows something else than what was pressed.
    expect(await changeBooking(next, { id: 'insurance' })).toBe(false);
    await settle();
    expect([onMade.mock.calls.length, next.mock.calls.length, total()]).toEqual([1, 0, 900]);
    expect(getState().alert.msg).toContain('900,00 TL');
    expect(await changeBooking(next)).toBe(true);
  });

  test('and the price tells of it at the next press, that is done if it asks for the same', async () => {
    await changeBooking(lostLine, { id: 'insurance' });
    await settle();
    dispatch(hideAlert());
    listPlans.mockResolvedValueOnce({ summary: price(900) });
    const again = jest.fn(async () => {});
    expect(await changeBooking(again, { id: 'insurance' })).toBe(true);
    await settle();
    expect([getState().alert.show, again.mock.calls]).toEqual([false, []]);
  });

  test('a price that comes by another way tells it as well', async () => {
    await lose();
    storePrice(price(900));
    expect([onMade.mock.calls.length, isPriceKnown()]).toEqual([1, true]);
    await learnPrice();
    expect(listPlans).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['tells it', async () => price(850), 1],
    ['is gone', refuse, 0],
    ['has no price', async () => ({}) as ReservationPriceSummary, 0],
  ])('nobody pays by another plan before the one of then %s', async (_, answer, made) => {
    const [first, other] = [101, 102].map((installmentId) => ({ ...wholePriceTerms, installmentId }));
    storePrice(price(950), first);
    getPrice.mockRejectedValueOnce(new Error('Network request failed'));
    await lose();
    storePrice(price(900), other);
    expect(isPriceKnown(other)).toBe(false);
    getPrice.mockImplementationOnce(answer).mockResolvedValueOnce(price(900));
    await learnPrice(other);
    expect([onMade.mock.calls.length, total(), isPriceKnown(other)]).toEqual([made, 900, true]);
  });
});
