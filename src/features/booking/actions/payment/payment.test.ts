/*
 * Drives a hotel payment from the press of the button to its outcome through the real store, with
 * the server's answers, the navigation and the clock in the test's hands. A test queues answers
 * with `agencySays`, calls `press`, which also plays the card form, lets time run with `settle`,
 * and then reads the sent bodies, the alert, the phase and the countdown. Coming back from the
 * bank means calling the callbacks in the route params of its page. Before each test the store is
 * reset, payments of earlier bookings are forgotten and a booking with a new id is opened.
 */
import { act, renderHook } from '@testing-library/react-native';

import { navigate } from '@/core/navigation/reference';
import { forgetPayment } from '@/core/payments/unheard';
import type { PaymentOptionCode, ReservationPaymentResponse } from '@/core/records/payment-calls';
import type { ReservationPriceSummary } from '@/core/records/reservation';
import { Failure, ServerFault } from '@/core/services/failures';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { setLogin } from '@/core/store/account';
import { hideAlert } from '@/core/store/alert';
import { hideLoader, showLoader } from '@/core/store/loader';
import {
  ReservationPayWithCardState,
  ReservationPayWithHepsiState,
  ReservationPayWithNoCreditCardState,
  ReservationPayWithWorldState,
} from '@/core/store/payment-methods';
import * as reservation from '@/core/store/reservation';
import { resetStore } from '@/testing/render-screen';

import { changeBooking } from '../change-booking';
import { questionPrice, storePrice } from '../price';

import { completePayment, getPayment } from './payment';
import { useContracts } from './use-contracts';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use an outer variable because the
 * name begins with `mock`. It is read inside `isReady`, so a test can change it while a payment
 * runs.
 */
let mockHasWindow = true;
// Without a root state `openConfirmation` finds no stack and takes its `navigate` branch, which
// `hasConfirmed` can read.
jest.mock('@/core/navigation/reference', () => ({
  navigate: jest.fn(),
  navigationRef: { isReady: () => mockHasWindow, getRootState: () => undefined, getCurrentRoute: () => undefined },
}));

const payWithCard = jest.spyOn(PaymentAPI, 'payWithCard');
const { dispatch, getState } = store;
const state = () => getState().reservation;

const bankCard = {
  cardHolder: 'Ada',
  cardNumber: '4111111111111111',
  expireMonth: '03',
  expireYear: '2031',
  cvv: '123',
};
/**
 * The same card under the names of the request body.
 */
const cardFields = {
  creditCardHolder: 'Ada',
  creditCardNumber: '4111111111111111',
  creditCardExpMonth: '03',
  creditCardExpYear: '2031',
  creditCardCvv: '123',
};

const asksBank: ReservationPaymentResponse = { status: 'popupverify', popupUrl: 'https://bank.example/3d' };
const booked: ReservationPaymentResponse = { status: 'success', reservation: { number: 'R1' } };
const noBooking: ReservationPaymentResponse = { status: 'error' };
const summary = { totalAmount: 4600 } as ReservationPriceSummary;
const refusal = new Failure('api', 'Kart reddedildi.');
/**
 * A plain Error carries no word of the agency, so the outcome of the payment stays unknown. The
 * `Failure` above is a clear no.
 */
const lostLine = new Error('Network request failed');

/** What the agency says to each request, in order. */
function agencySays(...answers: (ReservationPaymentResponse | Error)[]) {
  // Answers are used up one by one: an Error rejects its call, anything else resolves it.
  for (const answer of answers) {
    if (answer instanceof Error) payWithCard.mockRejectedValueOnce(answer);
    else payWithCard.mockResolvedValueOnce(answer);
  }
}

/** Lets answers arrive, and the messages that wait for the overlay to go. */
const settle = () => jest.advanceTimersByTimeAsync(1000);

/**
 * Counts through the whole run, B1, B2 and so on, so no test meets an id used before, and the
 * clean-up can go through all of them.
 */
let bookings = 0;
/** Another one than before, which begins with a full hold. */
function openBooking() {
  dispatch(reservation.removeReservationCountdown());
  const booking = { ...state().booking, bookingId: `B${++bookings}` };
  dispatch(reservation.setBookingReservationCustomers({ ...state(), booking, customers: [] }));
  // The card is offered and chosen from the start, so a plain `press()` needs no further choice.
  const payWithCardState = new ReservationPayWithCardState();
  dispatch(reservation.setReservationPaymentOptions({ payWithCard: payWithCardState }));
  dispatch(reservation.setSelectedPaymentOption(payWithCardState));
  return booking.bookingId;
}

const phase = () => getPayment().phase;

/** Closes the message, if there is one, and presses the button. The forms answer as they do on the screen. */
function press({ hasAcceptedTerms = true, isPriceKnown = true } = {}) {
  // A press behind an open message doesn't count, so the message goes first.
  if (getState().alert.show) dispatch(hideAlert());
  // Collecting empties the chosen plan, so it is put back before another press.
  if (phase() !== 'sending') dispatch(reservation.setReservationInstallmentId(103));
  // Storing the price that is already there makes it count as known, and the press then has no
  // reason of its own to ask for it.
  if (isPriceKnown) storePrice(state().priceSummary);
  completePayment({ roomId: '7', hasAcceptedTerms, isNewsletterMember: false });
  // The form answers only when it was asked. A press that was turned down never gets here, and a
  // method without a card has already gone on.
  if (phase() !== 'collecting') return;
  // The press has emptied the plan, and the body must hold 103, so the request has to wait for the
  // second dispatch.
  dispatch(reservation.setReservationBankCard(bankCard));
  dispatch(reservation.setReservationInstallmentId(103));
}

const bankPages = () => jest.mocked(navigate).mock.calls.filter(([, to]) => to?.screen === 'CheckoutPayment3d');
type BankPage = { onPaymentSuccess(result: string): void; onPaymentError(): void; onClose(): void };
/**
 * The page opened last. A test that needs an earlier one must keep it before the next is opened.
 */
const bankPage = () => bankPages().at(-1)![1]!.params as unknown as BankPage;
const hasConfirmed = () => jest.mocked(navigate).mock.lastCall?.[1]?.screen === 'CheckoutConfirm';
const bodies = () => payWithCard.mock.calls.map(([body]) => body);

let bookingId = '';
beforeEach(() => {
  jest.useFakeTimers();
  payWithCard.mockReset();
  // A payment left open by one test would be asked about before the next booking is paid, and
  // would use up an answer queued for something else.
  for (let booking = 1; booking <= bookings; booking++) forgetPayment('hotel', `B${booking}`);
  resetStore();
  // Opened after the reset, which would otherwise take the booking away again.
  bookingId = openBooking();
});

// Four presses fall before the answer, at the bank and after the booking, yet two requests go out:
// the payment with the card, and the completion with the bank's result.
test('a card goes to the bank and back, in two requests whatever is pressed meanwhile', async () => {
  const summary = { ...state().priceSummary, totalAmount: 4600 };
  const payments = [{ amount: 4600 }];
  agencySays(asksBank, { ...booked, reservation: { number: 'R1', summary, detail: { payments } } });
  press();
  press();
  // The card has left the store although its request is still out, and the hold is paused while
  // the answer is due.
  expect(state()).toMatchObject({ bankCard: null, reservationCountdown: { status: 'pending' } });
  expect(getState().loader).toMatchObject({ show: true, screen: true });
  // Another request has ended and takes its overlay away.
  dispatch(hideLoader());
  expect(getState().loader.show).toBe(true);

  await settle();
  press();
  // At the bank the overlay is down, so that the page can be used, and the press just made has
  // raised no trigger.
  expect([phase(), getState().loader.show, state().paymentTrigger]).toEqual(['at the bank', false, false]);
  // The page reports twice here. The first result is sent on and the second is dropped, as the
  // second body below shows.
  bankPage().onPaymentSuccess('{"status":"success"}');
  bankPage().onPaymentSuccess('{"status":"again"}');
  await settle();
  press();
  await settle();

  const choice = { optionCode: 'creditcard', actionCode: 'total', installmentId: 103 };
  expect(bodies()).toEqual([
    { bookingId, ...choice, ...cardFields, isNewsletterMember: false },
    { bookingId, postResponseWithJson: '{"status":"success"}' },
  ]);
  expect(bankPages()).toHaveLength(1);
  expect(navigate).toHaveBeenLastCalledWith('HotelStack', { screen: 'CheckoutConfirm', params: { roomId: '7' } });
  // Number, price and payments come from the answer, and the hold stays paused after the booking.
  expect(state()).toMatchObject({
    booking: { reservationNo: 'R1' },
    reservationCountdown: { status: 'pending' },
    priceSummary: summary,
    reservationSummary: { payments },
  });
  // Without this the confirmation would hide the price.
  expect(state().paymentStatus).toBeNull();
  expect(getState().loader).toMatchObject({ show: false, screen: false });
});

// The last column tells what becomes of the hold. After a clear no, which includes a bank address
// that is no web address, it runs again. After a lost line, or a success without a number, it
// stays paused, because a booking may exist.
test.each([
  ['a refusal', refusal, 'Kart reddedildi.', 'active'],
  ['an answer that is no booking', noBooking, 'Ödeme sırasında hata oluştu', 'active'],
  [
    'a refusal that repeats the price',
    { ...noBooking, reservation: { summary } },
    'Ödeme sırasında hata oluştu',
    'active',
  ],
  [
    'a bank without an address',
    { ...asksBank, popupUrl: 'javascript:alert(1)' },
    'Ödeme sırasında hata oluştu',
    'active',
  ],
  // The card may have been charged.
  ['a lost line', lostLine, 'İnternet bağlantınızı kontrol ediniz.', 'pending'],
  ['a success without a booking', { status: 'success' }, 'Ödeme sırasında hata oluştu', 'pending'],
  [
    'a success with an empty one',
    { status: 'success', reservation: { number: '' } },
    'Ödeme sırasında hata oluştu',
    'pending',
  ],
])('after %s the step stands ready, and nothing is sent by itself', async (_, answer, message, status) => {
  // The second answer is for the second press. Had the step repeated the request by itself, it
  // would be used up before that, and the count of one call would fail.
  agencySays(answer, booked);
  press();
  // The clock jumps by 60 seconds while the answer is due. If they counted, the counter would be
  // below 600.
  jest.setSystemTime(Date.now() + 60_000);
  await settle();
  expect(getState().alert).toMatchObject({ show: true, msg: message });
  expect(state()).toMatchObject({ paymentTrigger: false, bankCard: null, paymentStatus: null });
  // The time that the answer took isn't the traveller's.
  expect(state().reservationCountdown).toMatchObject({ status, counter: 600 });
  await settle();
  expect(payWithCard).toHaveBeenCalledTimes(1);

  // No bank result exists in these rows, so there is nothing to ask again with: the next press
  // sends the card once more, after a lost answer too.
  press();
  await settle();
  expect(bodies()[1]).toMatchObject(cardFields);
  expect(hasConfirmed()).toBe(true);
});

describe('once the bank has agreed', () => {
  // A function, since `bookingId` changes with each test and also within one.
  const approval = () => ({ bookingId, postResponseWithJson: '{"status":"success"}' });

  // The first request is answered with the bank page, so the answers passed in begin with the
  // second request, which carries the approval.
  async function comeBackFromBank(...answers: Parameters<typeof agencySays>) {
    agencySays(asksBank, ...answers);
    press();
    await settle();
    bankPage().onPaymentSuccess(approval().postResponseWithJson);
    await settle();
  }

  test.each([
    ['a lost line', lostLine],
    ['an unreadable answer', new SyntaxError('no JSON')],
    ['a broken server', new ServerFault('api', 'Hata')],
  ])('%s leaves the booking open to question: the next press asks again and never pays anew', async (_, failure) => {
    // The queue is bank, failure, failure, booked. Request 2 follows the bank by itself, and
    // requests 3 and 4 come from the two presses below, each repeating the approval.
    await comeBackFromBank(failure, failure, booked);
    expect([phase(), state().reservationCountdown.status]).toEqual(['idle', 'pending']);
    // The terms aren't accepted, and the press counts all the same: it asks about a payment that
    // the bank has approved and starts no new one.
    press({ hasAcceptedTerms: false });
    await settle();

    // The step is left and opened again, and nothing is chosen there.
    dispatch(reservation.removeReservationPaymentInfo());
    // The approval is held by the payment runner and not by the store's payment info, so it
    // survives the removal.
    expect(getPayment().approval).toEqual(approval());
    press({ hasAcceptedTerms: false });
    await settle();
    expect(bodies().slice(1)).toEqual([approval(), approval(), approval()]);
    expect(hasConfirmed()).toBe(true);
  });

  // When the approval's first answer is a clear no, nothing stays open: the hold runs again and
  // the third body holds the card, not the approval.
  test.each([
    ['a refusal', refusal],
    ['no booking', noBooking],
  ])('%s is a word as the first answer, and the next press pays anew', async (_, answer) => {
    await comeBackFromBank(answer, booked);
    expect([phase(), state().reservationCountdown.status]).toEqual(['idle', 'active']);
    press();
    await settle();
    expect(bodies()[2]).toMatchObject(cardFields);
  });

  // The approval may itself be answered with a bank page. Closing this second one ends the payment
  // as closing the first would.
  test('it may ask once more', async () => {
    await comeBackFromBank(asksBank);
    expect(bankPages()).toHaveLength(2);
    bankPage().onClose();
    await settle();
    expect(phase()).toBe('idle');
  });

  test('what is left open there is asked for before the next booking is paid', async () => {
    await comeBackFromBank(lostLine);
    const earlier = approval();
    bookingId = openBooking();
    expect([phase(), state().reservationCountdown.status]).toEqual(['idle', 'active']);
    // The first press on the new booking asks about the earlier payment, loses the answer and
    // stops with a notice. The second press doesn't ask again and pays for the new booking.
    agencySays(lostLine, booked);
    press();
    await settle();
    expect(getState().alert.msg).toContain('Önceki ödemenizin sonucu hâlâ öğrenilemedi.');
    press();
    await settle();
    expect(bodies().slice(2)).toEqual([earlier, expect.objectContaining({ bookingId, ...cardFields })]);
  });

  // The three calls are the card, the approval and the question about it. The first press learns
  // that the earlier booking R1 was made, and the second falls before its message is shown, so
  // neither pays for the new booking.
  test('a press that finds the earlier booking made tells so, and pays nothing', async () => {
    await comeBackFromBank(lostLine);
    openBooking();
    agencySays(booked);
    press();
    await jest.advanceTimersByTimeAsync(500);
    // The message is on its way.
    press();
    await settle();
    await settle();
    expect(getState().alert.msg).toContain('R1');
    expect(payWithCard).toHaveBeenCalledTimes(3);
  });
});

// An error on the page gets a message, while closing the page gets none. Both set the phase to
// idle and let the hold run again.
test.each([
  ['onPaymentError', 'Ödeme sırasında hata oluştu'],
  ['onClose', ''],
] as const)('%s of the bank page frees the step and says "%s"', async (answer, message) => {
  agencySays(asksBank);
  press();
  await settle();
  dispatch(hideAlert());
  bankPage()[answer]();
  await settle();
  expect(getState().alert.msg).toBe(message);
  expect([phase(), state().reservationCountdown.status]).toEqual(['idle', 'active']);
});

// The approval is answered when another booking is open, so no confirmation may take its place.
// The number R1 is told in an alert, and the new booking keeps its empty number and its running
// hold.
test('a booking that is made behind the next one is told, and leaves that as it is', async () => {
  agencySays(asksBank, booked);
  press();
  await settle();
  openBooking();
  bankPage().onPaymentSuccess('{"status":"success"}');
  await settle();
  await settle();
  expect(getState().alert).toMatchObject({ type: 'success', msg: expect.stringContaining('R1') });
  expect(state()).toMatchObject({ booking: { reservationNo: '' }, reservationCountdown: { status: 'active' } });
});

// `isReady` is false when the answer arrives, so neither confirmation nor alert appears at first.
// Once it is true again, an alert tells the number.
test('a booking that is made while the app has no window is told as soon as it has one', async () => {
  agencySays(booked);
  press();
  mockHasWindow = false;
  await settle();
  await settle();
  expect([hasConfirmed(), getState().alert.show]).toEqual([false, false]);
  mockHasWindow = true;
  await settle();
  await settle();
  expect(getState().alert.msg).toContain('R1');
});

// Unlike above, the new booking is already being paid when the earlier bank page answers. That
// late approval is not sent: after the first request only the card for the new booking goes out.
test('an answer that comes for another booking changes nothing in this one', async () => {
  agencySays(asksBank);
  press();
  await settle();
  const earlier = bankPage();
  bookingId = openBooking();
  agencySays(booked);
  press();
  earlier.onPaymentSuccess('{"status":"success"}');
  await settle();
  expect(bodies().slice(1)).toEqual([expect.objectContaining({ bookingId, ...cardFields })]);
});

// Comparing the whole body is the point here: a card field or a plan that slipped in would fail
// the test. The phone is the one detail that is added.
test.each<[PaymentOptionCode, object]>([
  ['worldpay', {}],
  ['hepsipay', { hepsipayId: '+905321234567' }],
  ['nocreditcard', {}],
])('%s needs no card and sends none', async (optionCode, details) => {
  agencySays(booked);
  const payWithHepsi = Object.assign(new ReservationPayWithHepsiState(), { phone: '+905321234567' });
  // Without this confirmation the press would stop with a message, as the test of what is missing
  // shows.
  const payWithNoCreditCard = Object.assign(new ReservationPayWithNoCreditCardState(), { confirmation: true });
  const methods = { payWithHepsi, payWithNoCreditCard, payWithWorld: new ReservationPayWithWorldState() };
  dispatch(reservation.setReservationPaymentOptions(methods));
  dispatch(
    reservation.setSelectedPaymentOption(
      Object.values(methods).find(({ paymentOption }) => paymentOption === optionCode)!,
    ),
  );
  press();
  await settle();
  expect(bodies()).toEqual([{ bookingId, optionCode, actionCode: 'total', isNewsletterMember: false, ...details }]);
});

// The contracts must describe the same part of the price that is then charged, so both calls and
// the payment have to name 'partial'.
test('half now is what the contracts tell and a card is asked for when that was chosen', async () => {
  agencySays(booked);
  dispatch(reservation.setReservationPayWithCardPaymentType('partial'));
  const texts = [jest.spyOn(PaymentAPI, 'getContract'), jest.spyOn(PaymentAPI, 'getPreInformation')];
  for (const text of texts) text.mockResolvedValue({ html: '' });
  dispatch(reservation.setReservationInstallmentId(103));
  const { result } = renderHook(useContracts);
  for (const open of [result.current.openContract, result.current.openPreInformation]) await act(async () => open());
  const half = { bookingId, optionCode: 'creditcard', actionCode: 'partial', installmentId: 103 };
  expect(texts.map(({ mock }) => mock.calls)).toMatchObject([[[half]], [[half]]]);

  press();
  await settle();
  expect(bodies()).toMatchObject([{ optionCode: 'creditcard', actionCode: 'partial' }]);
});

// One thing is said per press: first the method, then the method's own confirmation, then the
// terms. The terms are refused in all three presses but named in the third alone, since the
// earlier gaps come first.
test('what is missing is said in order, and nothing is sent', async () => {
  const messages: (string | undefined)[] = [];
  const pressAndRead = async () => {
    press({ hasAcceptedTerms: false });
    await settle();
    messages.push(getState().alert.msg);
  };
  dispatch(reservation.removeSelectedPaymentOption());
  await pressAndRead();
  dispatch(reservation.setSelectedPaymentOption(new ReservationPayWithNoCreditCardState()));
  await pressAndRead();
  dispatch(reservation.setSelectedPaymentOption(new ReservationPayWithCardState()));
  await pressAndRead();
  expect(messages).toEqual([
    'Lütfen bir ödeme yöntemi seçin.',
    'Rezervasyonu tamamlamak için lütfen "Kartsız rezervasyonla devam etmek istiyorum" seçeneğini işaretleyiniz',
    'Lütfen aşağıdaki sözleşmeleri onaylayınız:\nÖn Bilgilendirme Formu ve Mesafeli Satış Sözleşmesi',
  ]);
  expect(payWithCard).not.toHaveBeenCalled();
});

// An overlay raised by something else is up, so the press leaves the phase at idle and sends
// nothing.
test('a press while the price may be changing does nothing', async () => {
  dispatch(showLoader());
  press();
  expect(phase()).toBe('idle');
  expect(payWithCard).not.toHaveBeenCalled();
});

test('after a refusal no press counts before its message is there, nor behind it', async () => {
  agencySays(refusal);
  press();
  // Twenty presses in two seconds fall before and behind the message. They call `completePayment`
  // directly, because `press` would close the message first.
  for (let ms = 0; ms < 2000; ms += 100) {
    await jest.advanceTimersByTimeAsync(100);
    completePayment({ roomId: '7', hasAcceptedTerms: true, isNewsletterMember: false });
  }
  expect([getState().alert.show, phase(), payWithCard.mock.calls.length]).toEqual([true, 'idle', 1]);
});

describe('a press beside a price that is in question', () => {
  const getPrice = jest.spyOn(PaymentAPI, 'getPriceSummary');
  const price = (totalAmount: number) => ({ ...state().priceSummary, totalAmount });
  beforeEach(() => {
    getPrice.mockReset();
    // 4500 is the price that the traveller sees when each of these tests begins.
    dispatch(reservation.setReservationPriceSummary(price(4500)));
  });

  // One lookup is made with the terms of the current choice. 4500 against 4500 changes nothing, so
  // the same press goes on to pay.
  test('pays when the price is the same', async () => {
    getPrice.mockResolvedValueOnce(price(4500));
    agencySays(booked);
    press({ isPriceKnown: false });
    expect(getState().loader.show).toBe(true);
    await settle();
    const terms = { optionCode: 'creditcard', actionCode: 'total', installmentId: 103 };
    expect(getPrice.mock.calls).toEqual([[{ bookingId, ...terms }]]);
    expect(bodies()).toMatchObject([cardFields]);
  });

  // The first press loses the lookup and pays nothing. The second finds 5000 instead of 4500 and
  // tells it. The third pays without asking, as 5000 is known by then, so the lookups stay at two.
  test('tells another one first, and pays nothing without any', async () => {
    getPrice.mockRejectedValueOnce(lostLine).mockResolvedValueOnce(price(5000));
    const messages = [];
    for (let presses = 0; presses < 2; presses++) {
      press({ isPriceKnown: false });
      await settle();
      messages.push(getState().alert.msg);
    }
    expect(messages).toEqual(['İnternet bağlantınızı kontrol ediniz.', expect.stringContaining('5.000,00 TL')]);
    expect([phase(), payWithCard.mock.calls]).toEqual(['idle', []]);
    agencySays(booked);
    press({ isPriceKnown: false });
    await settle();
    expect([getPrice.mock.calls.length, payWithCard.mock.calls.length]).toEqual([2, 1]);
  });

  // The change lost its answer, so whether it was made is open. The press learns that it was,
  // calls `onMade` once and tells 4500, although this equals the price before the change. The
  // second press pays.
  test('shows first what a change has brought whose answer was lost', async () => {
    const onMade = jest.fn();
    storePrice(price(4500), { optionCode: 'creditcard', actionCode: 'total', installmentId: 102 });
    getPrice.mockRejectedValueOnce(lostLine);
    await changeBooking(() => Promise.reject(lostLine), { onMade });
    await settle();
    getPrice.mockResolvedValueOnce(price(4000)).mockResolvedValueOnce(price(4500));
    press();
    await settle();
    expect([onMade.mock.calls.length, payWithCard.mock.calls.length]).toEqual([1, 0]);
    expect(getState().alert.msg).toContain('4.500,00 TL');
    agencySays(booked);
    press();
    await settle();
    expect(payWithCard).toHaveBeenCalledTimes(1);
  });

  // With 850 points on the booking, press 1 pays and loses its answer. Press 2 finds 4500
  // unchanged and gets to the bank, which is closed. Press 3 finds 5000 and tells it, so the
  // payments stay at two.
  test('follows a payment that failed or was lost: club points may be back with their member', async () => {
    dispatch(reservation.setReservationZvPoint(850));
    agencySays(lostLine, asksBank);
    getPrice.mockResolvedValueOnce(price(4500)).mockResolvedValueOnce(price(5000));
    press();
    await settle();
    press({ isPriceKnown: false });
    await settle();
    bankPage().onClose();
    await settle();
    press({ isPriceKnown: false });
    await settle();
    expect([payWithCard.mock.calls.length, getState().alert.msg]).toEqual([2, expect.stringContaining('5.000,00 TL')]);
  });

  // This second press stores the price as known just before, and the lookup still happens: after
  // an unheard charge, a booking with points questions its price at each press.
  test('is so at each press after a lost answer: club points may also be back late', async () => {
    dispatch(reservation.setReservationZvPoint(850));
    agencySays(lostLine);
    press();
    await settle();
    getPrice.mockResolvedValueOnce(price(5000));
    press();
    await settle();
    expect([payWithCard.mock.calls.length, getState().alert.msg]).toEqual([1, expect.stringContaining('5.000,00 TL')]);
  });

  const inLira = (localTotalAmount: number) => ({ ...price(localTotalAmount), localTotalAmount });
  // Half of 100 EUR and half of the 4400 lira that they make.
  const half = { amount: 50, remainingAmount: 50, localAmount: 2200, localRemainingAmount: 2200 };

  test.each([
    ['beside half of it', { partialPaymentInfo: half }],
    ['at another rate', { localTotalAmount: 4000 }],
  ])('tells the price that stands %s, also after it told a new one', async (_, shown) => {
    const whole = { ...inLira(4400), totalAmount: 100, currencyCode: 'EUR' };
    getPrice.mockResolvedValue(whole);
    for (let presses = 0; presses < 2; presses++) {
      // The press before has learned this price, so without the question the second round would
      // have nothing to look up.
      questionPrice();
      press({ isPriceKnown: false });
      await settle();
      expect(getState().alert.msg).toContain('100,00 EUR (4.400,00 TL)');
      // The screen now shows half of the sum, or 100 EUR at 4000 instead of 4400 lira. After a
      // told price a difference below 1 lira would pass, but these are far larger, so the second
      // press has to tell the price too.
      dispatch(reservation.setReservationPriceSummary({ ...whole, ...shown }));
    }
    expect(payWithCard).not.toHaveBeenCalled();
  });

  // Press 1 pays and its answer is lost. Press 2 reads 4500.01 and tells it. Press 3 reads
  // 4500.02, which is less than 1 lira away from a told price, and pays. The lost answer begins
  // the round again: press 4 tells 4500.03 and press 5 pays. Without the tolerance no press after
  // the first would ever pay.
  test('tells one that moves by a kuruş with each question only once before each payment', async () => {
    dispatch(reservation.setReservationCouponCode('YAZ'));
    let kurus = 0;
    getPrice.mockImplementation(async () => inLira(4500 + ++kurus / 100));
    agencySays(lostLine, lostLine, lostLine);
    const paid = [];
    for (let presses = 0; presses < 5; presses++) {
      press();
      await settle();
      paid.push(payWithCard.mock.calls.length);
    }
    expect(paid).toEqual([1, 1, 2, 2, 3]);
  });

  // A refusal has no points or code to give back here, so the price stays known for these terms
  // and the second press pays without a lookup.
  test('is not brought by a payment that failed without points or a code', async () => {
    storePrice(price(4500), { optionCode: 'creditcard', actionCode: 'total', installmentId: 103 });
    agencySays(refusal, booked);
    press({ isPriceKnown: false });
    await settle();
    press({ isPriceKnown: false });
    await settle();
    expect([getPrice.mock.calls, hasConfirmed()]).toEqual([[], true]);
  });
});

// Lowering the trigger while no request can be built is how the form says no. `press` isn't used
// for it, as it would fill in the card. The press after it must work as usual.
test('a card form that refuses ends the press', async () => {
  completePayment({ roomId: '7', hasAcceptedTerms: true, isNewsletterMember: false });
  dispatch(reservation.setReservationPaymentTrigger(false));
  expect(phase()).toBe('idle');
  agencySays(booked);
  press();
  await settle();
  expect(payWithCard).toHaveBeenCalledTimes(1);
});

// 1250.55 less 850 has to come out as 400.55 without stray digits, and 500 less 850 ends at 0, not
// at -350. The login is needed, since the balance of a guest isn't touched.
test.each([
  [1250.55, 850, 400.55],
  [500, 850, 0],
])('of %s points a booking that took %s leaves %s', async (loyaltyPoint, used, left) => {
  dispatch(setLogin({ user: { ...getState().account.user, memberId: 1, loyaltyPoint }, userFavs: [] }));
  dispatch(reservation.setReservationZvPoint(used));
  agencySays(booked);
  press();
  await settle();
  expect(getState().account.user.loyaltyPoint).toBe(left);
});
