import type { CheckoutStep } from '@/core/records/reservation';

type CountdownStatus = 'pending' | 'active' | 'expired';

/** Price hold of the open booking. */
export interface ReservationCountdown {
  /** Step whose countdown runs. */
  screen: CheckoutStep;
  status: CountdownStatus;
  /** Seconds left; below 0 while no step can show that the time is up. */
  counter: number;
  /** Time at which the counter reaches 0, while it is active: timers sleep while the traveller is in another app. */
  deadline: number | null;
  intervalRef: ReturnType<typeof setInterval> | null;
}

export const fullHold: ReservationCountdown = {
  screen: 'customer',
  status: 'pending',
  counter: 600,
  deadline: null,
  intervalRef: null,
};

/** One tick of the timer. */
export function countDown(countdown: ReservationCountdown) {
  const { counter, deadline } = countdown;
  countdown.counter = deadline === null ? counter - 1 : Math.round((deadline - Date.now()) / 1000);
}

/** Only an active hold runs down; any other keeps the seconds it had left. */
export function changeStatus(countdown: ReservationCountdown, status: CountdownStatus) {
  if (status === countdown.status) return;
  if (countdown.deadline !== null) countDown(countdown);
  countdown.deadline = status === 'active' ? Date.now() + countdown.counter * 1000 : null;
  countdown.status = status;
}

export function stopTimer(countdown: ReservationCountdown) {
  if (countdown.intervalRef !== null) clearInterval(countdown.intervalRef);
  countdown.intervalRef = null;
}
