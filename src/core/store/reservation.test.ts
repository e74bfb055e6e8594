/*
 * Runs the reservation reducer by itself, without a store, and checks the state it returns. Each
 * test starts from the reducer's first state, held in one shared variable that every batch of
 * actions replaces. The fake timers cover the clock too, so a test can move the time on without
 * letting an interval fire. The cases follow the countdown, the tie between the chosen payment
 * method and its key, the edits to guests, and what a cleared booking leaves behind.
 */
import {
  ReservationPayWithCardState,
  ReservationPayWithHepsiState,
  ReservationPayWithNoCreditCardState,
} from '@/core/store/payment-methods';
import * as reservation from '@/core/store/reservation';
import { ReservationCustomerState } from '@/core/store/reservation-customer';

const { reducer } = reservation.reservationSlice;
type State = ReturnType<typeof reducer>;
type Action = Parameters<typeof reducer>[1];

let state: State;
/**
 * Folds the actions into the shared state in order. Their arguments are evaluated before the first
 * one is reduced, so they see the state from before the call.
 */
const run = (...actions: Action[]) => {
  state = actions.reduce(reducer, state);
  return state;
};

beforeEach(() => {
  jest.useFakeTimers();
  state = reducer(undefined, { type: 'start' });
});
afterEach(() => jest.useRealTimers());

describe('the hold', () => {
  const { setReservationCountdownStatus: setStatus, decreaseReservationCountdownCounter: tick } = reservation;
  const atStart = { screen: 'customer', status: 'pending', counter: 600, intervalRef: null };

  const startTimer = () => {
    const onTick = jest.fn(() => run(tick()));
    run(setStatus('active'), reservation.setReservationCountdownIntervalRef(setInterval(onTick, 1000)));
    return onTick;
  };

  it('follows the clock while timers sleep', () => {
    startTimer();
    jest.advanceTimersByTime(2000);
    expect(state.reservationCountdown.counter).toBe(598);
    // Moves the clock by 100 seconds without firing the interval. The next tick comes one second
    // later and takes off 101 at once: 598 - 101 = 497.
    jest.setSystemTime(Date.now() + 100_000);
    jest.advanceTimersByTime(1000);
    expect(state.reservationCountdown.counter).toBe(497);
    jest.setSystemTime(Date.now() + 600_000);
    jest.advanceTimersByTime(1000);
    // The counter is not held at zero: 497 - 601 = -104.
    expect(state.reservationCountdown.counter).toBe(-104);
  });

  it('stands still while the bank asks', () => {
    run(setStatus('active'));
    jest.setSystemTime(Date.now() + 10_000);
    // No tick came in the ten seconds, yet leaving 'active' accounts for them. The 120 seconds
    // spent pending cost nothing, so the tick after the restart finds 600 - 10 = 590.
    run(setStatus('pending'));
    jest.setSystemTime(Date.now() + 120_000);
    run(setStatus('active'), tick());
    expect(state.reservationCountdown.counter).toBe(590);
  });

  it('brings no fresh ten minutes when a payment fails', () => {
    startTimer();
    jest.advanceTimersByTime(2000);
    run(reservation.setReservationPaymentTrigger(true), reservation.removeReservationPaymentStatus());
    expect(state).toMatchObject({ paymentTrigger: false, reservationCountdown: { status: 'active', counter: 598 } });
  });

  it.each([reservation.clearReservationState(), reservation.removeReservationCountdown()])(
    'is whole again, and silent, after $type',
    (reset) => {
      const onTick = startTimer();
      jest.advanceTimersByTime(1000);
      run(reservation.setReservationCountdownScreen('payment'), reset);
      jest.advanceTimersByTime(5000);
      // The one call is from before the reset. Five more seconds bring no other, so the interval
      // itself was cleared and not only its handle forgotten.
      expect(onTick).toHaveBeenCalledTimes(1);
      expect(state.reservationCountdown).toMatchObject(atStart);
    },
  );
});

describe('the payment methods', () => {
  it('keep the chosen one and its key one object through each change', () => {
    const card = new ReservationPayWithCardState();
    const payWithHepsi = new ReservationPayWithHepsiState();
    run(reservation.setReservationPaymentOptions({ payWithCard: card, payWithHepsi }));
    run(reservation.setSelectedPaymentOption(card), reservation.setReservationPayWithCardPaymentType('partial'));
    expect(state.selectedPaymentOption).toBe(state.payWithCard);
    expect(state.selectedPaymentOption).toBeInstanceOf(ReservationPayWithCardState);
    expect(state.selectedPaymentOption).toMatchObject({ paymentOption: 'creditcard', paymentType: 'partial' });
    // Watchers see a change only in a new object.
    expect(state.payWithCard).not.toBe(card);

    // Hepsi is not the chosen method here, so replacing its object must leave the choice on the
    // card.
    run(reservation.setReservationPayWithHepsiPhone('+905'));
    expect(state.payWithHepsi.phone).toBe('+905');
    expect(state.selectedPaymentOption).toBe(state.payWithCard);
  });

  it('forget the choice when others are offered, and the card when another is chosen', () => {
    const payWithNoCreditCard = new ReservationPayWithNoCreditCardState();
    const bankCard = { cardHolder: 'A', cardNumber: '4', expireMonth: '01', expireYear: '2030', cvv: '1' };
    run(reservation.setSelectedPaymentOption(state.payWithCard), reservation.setReservationBankCard(bankCard));
    run(reservation.setReservationInstallmentId(3), reservation.setReservationPaymentTrigger(true));
    // Choosing the same method again counts as a new choice and drops the card, the installment
    // and the trigger.
    run(reservation.setSelectedPaymentOption(state.payWithCard));
    expect(state).toMatchObject({ bankCard: null, installmentId: null, paymentTrigger: false });

    // The payload names one method only, so the card falls back to its default, whose status is
    // false.
    run(reservation.setReservationPaymentOptions({ payWithNoCreditCard }));
    expect(state.selectedPaymentOption).toBeNull();
    expect(state.payWithCard.status).toBe(false);
  });
});

describe('the guests', () => {
  const services = [{ id: 1, name: 'Spa', price: 1, currency: 'TL', isMandatory: false, isSelected: false }];
  const groups = [{ id: 'g', name: 'Ekstra', additionalServices: services }];

  beforeEach(() => {
    // A leap day: neither 2010 nor 2021 has a 29 February, so the birth dates land on the 28th.
    // The adult, given with age 0, gets a date 18 years back: 2028 - 18 = 2010.
    jest.setSystemTime(new Date(2028, 1, 29, 12));
    const customers = [
      new ReservationCustomerState(1, 'adult', 0, groups, '1. Kişi'),
      new ReservationCustomerState(2, 'child', 7, groups, '1. Çocuk'),
    ];
    run(reservation.setBookingReservationCustomers({ ...state, customers }));
  });

  it('start on the birth date of their age', () => {
    expect(state.customers.map(({ birthDate }) => birthDate.toDateString())).toEqual([
      'Sun Feb 28 2010',
      'Sun Feb 28 2021',
    ]);
  });

  it('take what their form says', () => {
    const form = { name: 'Ada', surname: 'Deniz', gender: { id: 'F', name: 'Kadın' }, birthDate: new Date() };
    const before = state.customers;
    run(reservation.setReservationCustomerInfo({ index: 1, ...form, isCitizen: false, transportPointId: 5 }));
    // Leaving isCitizen out sets it back to true, while a null transportPointId keeps the 5 of the
    // call before.
    run(reservation.setReservationCustomerInfo({ index: 1, ...form, transportPointId: null }));
    run(reservation.setReservationCustomerInfo({ index: 9, ...form }));
    expect(state.customers).toHaveLength(2);
    expect(state.customers[0]).toBe(before[0]);
    expect(state.customers[1]).toMatchObject({ id: 2, name: 'Ada', isCitizen: true, transportPointId: 5 });
    // The guest object from before the edits keeps its blank name, because an edit makes a new
    // object.
    expect(before[1]!.name).toBe('');
  });

  it('switch an extra service of their own only', () => {
    // Both guests were built from one groups array, so the switch must not write into that array.
    const change = { customerId: 2, additionalServiceGroupId: 'g', serviceId: 1 };
    run(reservation.setCustomerAdditionalServiceIsSelected(change));
    run(reservation.setCustomerAdditionalServiceIsSelected({ ...change, serviceId: 9 }));
    const selected = state.customers.map(
      (guest) => guest.additionalServiceGroups[0]?.additionalServices[0]?.isSelected,
    );
    expect(selected).toEqual([false, true]);
  });
});

it('leaves the last confirmation in place for the next booking', () => {
  const summary = { payments: [{ amount: 1 }], extraServices: [], flights: [], transfers: [], busses: [] };
  run(reservation.setReservationSummary({ ...summary, reservationNo: 'R1' }), reservation.setReservationNote('Not'));
  run(reservation.clearReservationState());
  // The number is kept on the booking and not in the summary, so clearing empties it while the
  // summary stays.
  expect(state).toMatchObject({ reservationSummary: summary, reservationNote: '', booking: { reservationNo: '' } });
});
