import { pause } from '@/core/helpers/pause';
import { navigationRef } from '@/core/navigation/reference';
import type { ReservationPaymentCompletion, ReservationPaymentRequest } from '@/core/records/payment-calls';
import { isRefusal } from '@/core/services/failures';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { selectAlert, showAlert } from '@/core/store/alert';
import { selectLoader } from '@/core/store/loader';
import { selectBooking } from '@/core/store/reservation';

import { readPaymentAnswer, type Reservation } from '../logic/payment-answer';

import { dropApproval, keepApproval, listOwnApprovals } from './approvals';

const underWay = new Set<string>();

/** Sends a payment, or what the bank has said to it. Never throws. */
export async function requestReservation(body: ReservationPaymentRequest | ReservationPaymentCompletion) {
  const approval = 'postResponseWithJson' in body ? body : undefined;
  if (approval) keepApproval(approval);
  underWay.add(body.bookingId);
  const answer = await PaymentAPI.payWithCard(body)
    .then(readPaymentAnswer)
    .catch((failure: unknown) => ({ failure }));
  const isUnheard = 'failure' in answer && !isRefusal(answer.failure);
  if (approval && !isUnheard) dropApproval(approval);
  underWay.delete(body.bookingId);
  return answer;
}

const LOOKS_AGAIN_MS = 1000;

/** Neither an overlay nor another message may be replaced, and on a bank's page this would be read as its answer. */
const isCalm = () =>
  !selectLoader(store.getState()) &&
  !selectAlert(store.getState()).show &&
  navigationRef.getCurrentRoute()?.name !== 'CheckoutPayment3d';

/** Of bookings that are no longer the open one. */
export async function tellReservations(reservations: Reservation[]) {
  while (!isCalm()) await pause(LOOKS_AGAIN_MS);
  const numbers = reservations.map(({ number = '' }) => number).join(', ');
  const msg = `Önceki rezervasyonunuz onaylandı. Rezervasyon Numarası: ${numbers}`;
  store.dispatch(showAlert({ type: 'success', msg }));
}

async function askForEach() {
  const made: Reservation[] = [];
  for (const { bookingId } of await listOwnApprovals()) {
    const isOpen = bookingId === selectBooking(store.getState()).bookingId;
    // Another one may have been answered while the last was asked for.
    const body = (await listOwnApprovals()).find((each) => each.bookingId === bookingId);
    if (!body || isOpen || underWay.has(bookingId)) continue;
    const answer = await requestReservation(body);
    if ('reservation' in answer) made.push(answer.reservation);
  }
  if (made.length) void tellReservations(made);
}

let asking: Promise<void> | undefined;

/**
 * Asks once more for the bookings whose answers were lost, as their travellers would pay again for what they have. That of
 * the open booking is asked for by its own step.
 */
export const askForLostReservations = () => (asking ??= askForEach().finally(() => (asking = undefined)));
