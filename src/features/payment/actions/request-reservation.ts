import type { ReservationPaymentCompletion, ReservationPaymentRequest } from '@/core/records/payment-calls';
import { isRefusal } from '@/core/services/failures';
import { showSuccessMessage } from '@/core/services/messages';
import { PaymentAPI } from '@/core/services/payment-api';
import { secretStore } from '@/platform/secret';

import { readPaymentAnswer, type Reservation } from '../logic/payment-answer';

const KEY = 'approvals';

/** What banks have agreed to and the agency has not answered yet. A phone keeps it when the app is closed. */
let approvals: Promise<ReservationPaymentCompletion[]> | undefined;

async function readApprovals(): Promise<ReservationPaymentCompletion[]> {
  try {
    const kept: unknown = JSON.parse((await secretStore?.getItem(KEY)) ?? '[]');
    return Array.isArray(kept) ? kept : [];
  } catch {
    return [];
  }
}

const listApprovals = () => (approvals ??= readApprovals());

function replaceApproval({ bookingId }: ReservationPaymentCompletion, ...next: ReservationPaymentCompletion[]) {
  approvals = listApprovals().then(async (list) => {
    const changed = [...list.filter((each) => each.bookingId !== bookingId), ...next];
    await secretStore?.setItem(KEY, JSON.stringify(changed)).catch(() => {});
    return changed;
  });
}

/** Sends a payment, or what the bank has said to it. Never throws. */
export async function requestReservation(body: ReservationPaymentRequest | ReservationPaymentCompletion) {
  const approval = 'postResponseWithJson' in body ? body : undefined;
  if (approval) replaceApproval(approval, approval);
  const answer = await PaymentAPI.payWithCard(body)
    .then(readPaymentAnswer)
    .catch((failure: unknown) => ({ failure }));
  const isUnheard = 'failure' in answer && !isRefusal(answer.failure);
  if (approval && !isUnheard) replaceApproval(approval);
  return answer;
}

/** For a booking that is no longer the open one. */
export const tellReservation = ({ number = '' }: Reservation) =>
  showSuccessMessage(`Rezervasyonunuz Onaylandı! Rezervasyon Numarası: ${number}`);

let asking: Promise<void> | undefined;

async function askForEach(openBookingId?: string) {
  for (const approval of await listApprovals()) {
    if (approval.bookingId === openBookingId) continue;
    const answer = await requestReservation(approval);
    if ('reservation' in answer) tellReservation(answer.reservation);
  }
}

/**
 * Asks once more for the bookings whose answers were lost, as their travellers would pay again for what they have. That of
 * the open booking is asked for by its own step.
 */
export const askForLostReservations = (openBookingId?: string) =>
  (asking ??= askForEach(openBookingId).finally(() => (asking = undefined)));
