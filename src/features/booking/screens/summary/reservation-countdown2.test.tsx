/*
 * Checks that two countdowns mounted together share one count, that the count rests while the
 * status is 'pending', and that its end is announced only on a focused page. The store's countdown
 * screen picks which of the two runs. Time is moved with fake timers, and the strips' texts and
 * the alert in the store are compared.
 */
import { act, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { setReservationCountdownScreen, setReservationCountdownStatus } from '@/core/store/reservation';
import { renderScreen, resetStore } from '@/testing/render-screen';

import { ReservationCountdown2 } from './reservation-countdown2';

const { dispatch, getState } = store;
const pass = (seconds: number) => act(async () => void (await jest.advanceTimersByTimeAsync(seconds * 1000)));
/**
 * Texts of both strips in the order of `Steps`: customer, then payment. A strip that isn't
 * counting gives an empty text.
 */
const times = () => screen.getAllByTestId('countdown-timer-time').map(({ props }) => props.children);

/** Both steps stand at once: the first one lies below the second. */
function Steps() {
  return (
    <>
      <ReservationCountdown2 screenName="customer" />
      <ReservationCountdown2 screenName="payment" />
    </>
  );
}

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  dispatch(setReservationCountdownStatus('active'));
});

test('one count runs from step to step, and stands still while the payment is on its way', async () => {
  renderScreen(Steps);
  expect(times()).toEqual(['10:00', '']);
  // 600 - 61 = 539 seconds, which reads 08:59. Ten more on the payment step leave 529, or 08:49.
  await pass(61);
  expect(times()).toEqual(['08:59', '']);
  await act(async () => void dispatch(setReservationCountdownScreen('payment')));
  await pass(10);
  expect(times()).toEqual(['', '08:49']);
  await act(async () => void dispatch(setReservationCountdownStatus('pending')));
  // Longer than the whole hold, so a timer still running would have ended it and raised the alert.
  await pass(900);
  expect([times(), getState().alert.show]).toEqual([['', ''], false]);
  await act(async () => void dispatch(setReservationCountdownStatus('active')));
  await act(async () => void dispatch(setReservationCountdownScreen('customer')));
  // 529 - 9 = 520 seconds, or 08:40: the 900 seconds of waiting took nothing off.
  await pass(9);
  expect(times()).toEqual(['08:40', '']);
});

// The second value is how many pages the alert should go back: null on the customer step, 2 on the
// payment step.
test.each([
  ['customer', null],
  ['payment', 2],
] as const)('the end is told on the %s step once it is in front', async (step, back) => {
  dispatch(setReservationCountdownScreen(step));
  renderScreen(Steps);
  await act(async () => void navigationRef.navigate('HotelModal'));
  // The 600 seconds run out while another page covers the step, so there must be no alert yet.
  await pass(700);
  expect(getState().alert.show).toBe(false);
  await act(async () => void navigationRef.goBack());
  expect(getState().alert).toMatchObject({ show: true, bold: 'Süre Doldu!', shouldGoBack: true, goBackCount: back });
  expect(getState().reservation.reservationCountdown.status).toBe('expired');
  // Pressing the alert clears the reservation, which puts the countdown back to 'pending' with a
  // full 600 seconds.
  act(() => getState().alert.onPress?.());
  expect(getState().reservation.reservationCountdown).toMatchObject({ status: 'pending', counter: 600 });
});
