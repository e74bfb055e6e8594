import { useSyncExternalStore } from 'react';

import type { ReservationPaymentCompletion, ReservationPaymentRequest } from '@/core/records/payment-calls';
import { Failure, isRefusal } from '@/core/services/failures';
import { showErrorMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { hideLoader, selectLoader, setScreen, showLoader } from '@/core/store/loader';
import {
  removeReservationBankCard,
  removeReservationPaymentStatus,
  selectBooking,
  selectReservationPaymentTrigger,
  selectReservationSelectedPaymentOption,
  setReservationCountdownStatus,
  setReservationInstallmentId,
  setReservationPaymentTrigger,
} from '@/core/store/reservation';

import { paymentFailed } from '../../logic/payment/payment-answer';
import { findMissing } from '../../logic/payment/payment-checks';
import { buildPaymentRequest } from '../../logic/payment/payment-request';

import { askBank } from './ask-bank';
import { finishBooking } from './finish-booking';
import { reportPaymentInfo } from './report-payment';
import { requestReservation, tellReservation } from './request-reservation';

/*
 * The one owner of the payment. A press starts it by raising the trigger; card form and installment chooser answer that
 * through the store. From there on only an answer moves it, or three minutes without one.
 */

export type PaymentPhase =
  | 'idle'
  /** The trigger is up, card and plan are still to come. */
  | 'collecting'
  | 'sending'
  | 'at the bank'
  /** The bank has agreed, but nobody has heard whether the booking was made. */
  | 'unanswered'
  | 'done';

interface Payment {
  bookingId: string;
  roomId: string | number;
  phase: PaymentPhase;
  /** What the bank has agreed to, until the agency has answered it. */
  approval?: ReservationPaymentCompletion;
}

interface Press {
  roomId: string | number;
  hasAcceptedTerms: boolean;
  isNewsletterMember: boolean;
}

let payment: Payment = { bookingId: '', roomId: '', phase: 'idle' };
let stopFollowing = () => {};
const listeners = new Set<() => void>();

const openBookingId = () => selectBooking(store.getState()).bookingId;
/** The traveller may have begun another booking while the bank's page stood open. */
const isOfOpenBooking = () => payment.bookingId === openBookingId();

/** While money may be on its way the hold must not end. */
const pausesHold = (phase: PaymentPhase) => phase !== 'idle' && phase !== 'collecting';

/** `follow` hears each change of the store for as long as the phase lasts. */
function enter(phase: PaymentPhase, follow?: () => void) {
  const wasPaused = pausesHold(payment.phase);
  payment.phase = phase;
  stopFollowing();
  stopFollowing = follow ? store.subscribe(follow) : () => {};
  if (isOfOpenBooking() && pausesHold(phase) !== wasPaused) {
    store.dispatch(setReservationCountdownStatus(wasPaused ? 'active' : 'pending'));
  }
  listeners.forEach((tell) => tell());
}

/** It stays however long the answer takes, and whoever else hides it. */
function showOverlay() {
  if (!selectLoader(store.getState())) store.dispatch(showLoader());
}

function fail(failure: unknown) {
  // Without a word from the agency the booking may be made: the next press asks for it again and never pays anew.
  const isUnheard = payment.approval && !isRefusal(failure);
  if (!isUnheard) delete payment.approval;
  enter(isUnheard ? 'unanswered' : 'idle');
  store.dispatch(removeReservationPaymentStatus());
  showErrorMessage(failure);
}

async function send(body: ReservationPaymentRequest | ReservationPaymentCompletion): Promise<void> {
  const own = payment;
  enter('sending', showOverlay);
  store.dispatch(setScreen(true));
  showOverlay();
  const call = requestReservation(body);
  store.dispatch(removeReservationBankCard());
  const answer = await call;

  store.dispatch(setScreen(false));
  if (own !== payment) {
    if ('reservation' in answer) void tellReservation(answer.reservation);
    return;
  }
  if ('failure' in answer) return fail(answer.failure);
  delete own.approval;
  enter('reservation' in answer ? 'done' : 'at the bank');
  store.dispatch(hideLoader());
  if ('bankPage' in answer) return visitBank(answer.bankPage);
  if (isOfOpenBooking()) finishBooking(answer.reservation, own.roomId);
  else void tellReservation(answer.reservation);
}

async function visitBank(address: string): Promise<void> {
  const own = payment;
  store.dispatch(setReservationPaymentTrigger(false));
  const answer = await askBank(address);
  if (own !== payment) return;
  if (answer === 'failed') return fail(paymentFailed());
  if (answer === 'closed') return enter('idle');
  own.approval = { bookingId: own.bookingId, postResponseWithJson: answer.result };
  await send(own.approval);
}

/** Where the payment of the open booking stands. */
export const getPaymentPhase = () => (isOfOpenBooking() ? payment.phase : 'idle');

export const usePaymentPhase = () =>
  useSyncExternalStore((tell) => {
    listeners.add(tell);
    return () => listeners.delete(tell);
  }, getPaymentPhase);

/** Until the answer is in, nothing may be changed and nobody may leave. */
export const isPaying = () => ['sending', 'at the bank'].includes(getPaymentPhase());

/** A press of "Rezervasyonu Tamamla". */
export function completePayment({ roomId, hasAcceptedTerms, isNewsletterMember }: Press) {
  // The price may be changing: what is charged has to be seen first.
  if (selectLoader(store.getState())) return;
  const phase = getPaymentPhase();
  if (phase === 'unanswered' && payment.approval) return void send(payment.approval);
  if (phase !== 'idle') return;

  const missing = findMissing(selectReservationSelectedPaymentOption(store.getState()), hasAcceptedTerms);
  if (missing) return showErrorMessage(new Failure('app', missing));
  reportPaymentInfo(roomId);

  payment = { bookingId: openBookingId(), roomId, phase: 'idle' };
  store.dispatch(setReservationInstallmentId(null));
  enter('collecting', () => {
    const state = store.getState();
    const request = buildPaymentRequest(state, isNewsletterMember);
    if (request) void send(request);
    else if (!selectReservationPaymentTrigger(state)) enter('idle');
  });
  store.dispatch(setReservationPaymentTrigger(true));
}
