import { pause } from '@/core/helpers/pause';
import { navigationRef } from '@/core/navigation/reference';
import type { ReservationPaymentCompletion, ReservationPaymentRequest } from '@/core/records/payment-calls';
import { isRefusal } from '@/core/services/failures';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { selectAlert, showAlert } from '@/core/store/alert';
import { selectLoader } from '@/core/store/loader';
import { selectBooking } from '@/core/store/reservation';

import { readPaymentAnswer, type Reservation } from '../../logic/payment/payment-answer';

import { dropApproval, keepApproval, listApprovals } from './approvals';
import { isCheckoutOpen } from './open-confirmation';

type Body = ReservationPaymentRequest | ReservationPaymentCompletion;

/** Bookings whose answers are waited for, or still have to be told. */
const underWay = new Set<string>();

async function send(body: Body) {
  underWay.add(body.bookingId);
  const answer = await PaymentAPI.payWithCard(body)
    .then(readPaymentAnswer)
    .catch((failure: unknown) => ({ failure }));
  underWay.delete(body.bookingId);
  return { answer, isHeard: !('failure' in answer) || isRefusal(answer.failure) };
}

/** Sends a payment, or what the bank has said to it. Never throws. */
export async function requestReservation(body: Body) {
  const approval = 'postResponseWithJson' in body ? body : undefined;
  if (approval) keepApproval(approval);
  const { answer, isHeard } = await send(body);
  if (approval && isHeard) dropApproval(approval);
  return answer;
}

/** A failure is told so long after its overlay has gone. */
const STAYS_CALM_MS = 1000;

/** Neither an overlay nor another message may be replaced, and on a bank's page this would be read as its answer. */
const isCalm = () =>
  !selectLoader(store.getState()) &&
  !selectAlert(store.getState()).show &&
  navigationRef.getCurrentRoute()?.name !== 'CheckoutPayment3d';

/** Of a booking that is no longer the open one. */
export async function tellReservation({ number = '' }: Reservation) {
  for (let wasCalm = false; !(wasCalm && isCalm());) {
    wasCalm = isCalm();
    await pause(STAYS_CALM_MS);
  }
  const msg = `Önceki rezervasyonunuz onaylandı. Rezervasyon Numarası: ${number}`;
  store.dispatch(showAlert({ type: 'success', msg }));
}

async function askAgain(approval: ReservationPaymentCompletion) {
  const { answer, isHeard } = await send(approval);
  if (!isHeard) return;
  if (!('reservation' in answer)) return dropApproval(approval);
  // Only what was told is forgotten: the app may be closed before.
  underWay.add(approval.bookingId);
  void tellReservation(answer.reservation).then(() => {
    dropApproval(approval);
    underWay.delete(approval.bookingId);
  });
}

/**
 * Asks once more for the bookings whose answers were lost, as their travellers would pay again for what they have. That of
 * the open booking is asked for by its own step.
 */
export async function askForLostReservations() {
  const approvals = await listApprovals();
  const { bookingId } = selectBooking(store.getState());
  const isOpen = (approval: ReservationPaymentCompletion) => isCheckoutOpen() && approval.bookingId === bookingId;
  await Promise.all(
    approvals.filter((approval) => !isOpen(approval) && !underWay.has(approval.bookingId)).map(askAgain),
  );
}
