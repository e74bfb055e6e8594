import type { ReservationPriceSummary } from '@/core/records/reservation';
import { Failure } from '@/core/services/failures';
import { store } from '@/core/store';
import { clearReservationState, setBookingReservationCustomers } from '@/core/store/reservation';
import { resetStore } from '@/testing/render-screen';

import { changeBooking } from './change-booking';
import { expectPrice } from './expect-price';

const { dispatch, getState } = store;
const total = () => getState().reservation.priceSummary.totalAmount;
const price = (totalAmount: number) => ({ totalAmount }) as ReservationPriceSummary;
const settle = () => jest.advanceTimersByTimeAsync(1000);

function openBooking(bookingId: string) {
  const { reservation } = getState();
  dispatch(setBookingReservationCustomers({ ...reservation, booking: { ...reservation.booking, bookingId } }));
}

/** An answer that comes when the test says so. */
function late<Answer>() {
  let give!: (answer: Answer) => void;
  let fail!: (failure: unknown) => void;
  const answer = new Promise<Answer>((resolve, reject) => ([give, fail] = [resolve, reject]));
  return { answer, give, fail };
}

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  openBooking('B1');
});

test.each([
  ['priceSummary', { priceSummary: price(900) }, 900],
  ['summary', { summary: price(800) }, 800],
  ['no price', undefined, 0],
])('an answer with %s is done, and says so', async (_, answer, newTotal) => {
  const ask = jest.fn(async () => answer);
  const change = changeBooking(ask, { meanwhile: 'Ekleniyor...', done: 'Eklendi.' });
  expect(getState().loader).toMatchObject({ show: true, text: 'Ekleniyor...' });
  // A second press, before the overlay is there to take it.
  expect(await changeBooking(ask)).toBe(false);
  expect(await change).toBe(true);
  await settle();
  expect(ask.mock.calls).toEqual([[{ bookingId: 'B1' }]]);
  expect([total(), getState().loader.show, getState().alert.msg]).toEqual([newTotal, false, 'Eklendi.']);
});

test('a refusal is told, and the price stays', async () => {
  const refuse = () => Promise.reject(new Failure('api', 'Kod geçersiz.'));
  expect(await changeBooking(refuse, { done: 'Eklendi.' })).toBe(false);
  await settle();
  expect([total(), getState().loader.show, getState().alert.msg]).toEqual([0, false, 'Kod geçersiz.']);
  expect(await changeBooking(async () => ({ priceSummary: price(5) }))).toBe(true);
});

test('what comes after the booking was left concerns nobody', async () => {
  const answers = [late<{ priceSummary: ReservationPriceSummary }>(), late<never>()] as const;
  for (const { answer } of answers) {
    openBooking('B1');
    const change = changeBooking(() => answer, { done: 'Eklendi.' });
    dispatch(clearReservationState());
    answers[0].give({ priceSummary: price(900) });
    answers[1].fail(new Failure('api', 'Olmadı.'));
    await change;
  }
  await settle();
  expect([total(), getState().loader.show, getState().alert.show]).toEqual([0, false, false]);
});

test('a price that was asked for earlier never replaces a later one', () => {
  const [first, second, third] = [expectPrice(), expectPrice(), expectPrice()];
  first(price(100));
  third(price(300));
  second(price(200));
  third();
  expect(total()).toBe(300);
  expectPrice()(price(400));
  expect(total()).toBe(400);
});
