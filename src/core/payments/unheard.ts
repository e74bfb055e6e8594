import { useSyncExternalStore } from 'react';

import type { Id } from '@/core/helpers/ids';
import { pause } from '@/core/helpers/pause';
import { DAY_MS } from '@/core/helpers/stay';
import { navigationRef } from '@/core/navigation/reference';
import type { FlightTicket, TicketOrder } from '@/core/records/flight';
import type { ReservationPaymentCompletion } from '@/core/records/payment-calls';
import { Failure, isRefusal, SessionEnded } from '@/core/services/failures';
import { isPageFree } from '@/core/services/messages';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';
import { selectAlert, showAlert, type AlertPayload } from '@/core/store/alert';
import { secretStore } from '@/platform/secret';
import { storage } from '@/platform/storage';

import { callFirst, paymentFailed, readPaymentAnswer } from './payment-answer';
import { issueTicket } from './ticket';

/*
 * Payments whose outcome isn't known: the answer was lost, and the trip may be booked. They are kept when the app is
 * closed, and the agency is asked again; a message then tells what was booked. An agency may take each payment once, and
 * refuse it the second time though the first has booked: after a lost answer no refusal settles anything. So nobody pays
 * for a second trip without knowing of the first.
 */

/** Requests that can be sent again without paying anew. */
interface Bodies {
  hotel: ReservationPaymentCompletion;
  flight: TicketOrder;
}

export type PaymentKind = keyof Bodies;

/** What is resolved to when a request is sent, the first time or again. */
interface Answers {
  hotel: ReturnType<typeof readPaymentAnswer>;
  flight: FlightTicket[];
}

interface KindRules<Body, Answer> {
  /** Sends the request again. With `asGuest` it names nobody; otherwise the current member. */
  ask: (body: Body, asGuest: boolean) => Promise<Answer>;
  readNumber: (answer: Answer) => string | undefined;
  message: (number: string) => string;
}

const kinds: { [Kind in PaymentKind]: KindRules<Bodies[Kind], Answers[Kind]> } = {
  hotel: {
    ask: async (body, asGuest) => readPaymentAnswer(await PaymentAPI.payWithCard(body, asGuest)),
    readNumber(answer) {
      if ('bankPage' in answer) throw paymentFailed();
      return answer.reservation.number;
    },
    message: (number) => `Önceki rezervasyonunuz onaylandı. Rezervasyon Numarası: ${number}`,
  },
  flight: {
    ask: issueTicket,
    readNumber: ([ticket]) => ticket?.PnrNumber,
    message: (number) => `Önceki uçuş rezervasyonunuz onaylandı. PNR Numarası: ${number}`,
  },
};

const messageForOthers = 'Bu telefondan daha önce yapılan bir ödemenin rezervasyonu onaylandı.';

const unanswered = `Önceki ödemenizin yanıtı bize ulaşmadı. Rezervasyonunuz yapılmış olabilir: ${callFirst}`;

const writeRefusal = ({ texts }: Failure) =>
  `Önceki ödemenizin yanıtı bize ulaşmadı. Yeniden sorduğumuzda şu yanıt geldi: "${texts.join(' ')}" Rezervasyonunuz yine de yapılmış olabilir: ${callFirst}`;

interface PaymentName<Kind extends PaymentKind = PaymentKind> {
  kind: Kind;
  /** Id of the booking, or name of the flights. */
  id: Id;
  /** Missing for a card that is charged at once, or on the bank's page: only the agency can tell what became of it. */
  body?: Bodies[Kind];
}

interface UnheardPayment extends PaymentName {
  memberId: number;
  since: number;
  /** Booking number, kept until its message has been closed. */
  number?: string;
  /** Message about a payment of which no answer can be had any more, kept likewise. It stays in question. */
  warning?: string;
  /** Whether other users of the phone have seen that something was booked. */
  isHinted?: boolean;
}

const KEY = 'unheardPayments';
const KEPT_FOR_MS = DAY_MS;
/** How long a stay is asked for without a press: later, the question could charge what nobody expects any more. */
const STAY_ASKED_FOR_MS = 15 * 60_000;
/** A browser has no protected storage: there payments are kept without their requests, which name travellers. */
const keptIn = secretStore ?? storage;

let payments: UnheardPayment[] = [];
let loading: Promise<void> | undefined;
let writing = Promise.resolve();
const listeners = new Set<() => void>();

const isKept = (payment?: UnheardPayment) =>
  !!payment && payment.kind in kinds && !!payment.id && payment.since > Date.now() - KEPT_FOR_MS;

async function readKept() {
  try {
    const kept = JSON.parse((await keptIn.getItem(KEY)) ?? '[]') as UnheardPayment[];
    payments = [...kept.filter(isKept), ...payments];
    if (!kept.every(isKept)) change(payments);
  } catch {
    // Unreadable records are dropped.
  }
}

const load = () => (loading ??= readKept());

function writeKept() {
  const kept = secretStore ? payments : payments.map((payment) => ({ ...payment, body: undefined }));
  return keptIn.setItem(KEY, JSON.stringify(kept));
}

function change(next: UnheardPayment[]) {
  payments = next;
  listeners.forEach((notify) => notify());
  // Not awaited: the payment goes on.
  writing = Promise.all([writing, load()])
    .then(writeKept)
    .catch(() => {});
}

/** Several members may pay for the same flights. */
const keyOf = ({ kind, id, memberId, body }: UnheardPayment) => [kind, id, memberId, !!body].join();

/** Keeps a payment in its newest state. */
const keep = (payment: UnheardPayment) =>
  change([...payments.filter((each) => keyOf(each) !== keyOf(payment)), payment]);

const drop = (payment: UnheardPayment) => change(payments.filter((each) => each !== payment));

/**
 * Puts what is known of a payment now in its place, if it is still kept: the same may have been bought once more, and an
 * answer is about one payment alone.
 */
function replace(payment: UnheardPayment, known: Partial<UnheardPayment>) {
  const isStillKept = payments.includes(payment);
  drop(payment);
  if (isStillKept) keep({ ...payment, ...known });
}

const isOpen = ({ number }: UnheardPayment) => number === undefined;

const memberNow = () => selectUser(store.getState()).memberId;
/** A guest's payment belongs to anybody who uses the phone. */
const isOwn = ({ memberId }: UnheardPayment) => !memberId || memberId === memberNow();
const isOwnOf = (booking: Id | undefined, payment: UnheardPayment) => payment.id === booking && isOwn(payment);

const findOwn = (kind: PaymentKind, id: Id, hasBody: boolean) =>
  payments.find((each) => each.kind === kind && isOwnOf(id, each) && isOpen(each) && !!each.body === hasBody);

/** Messages about other bookings would be read as the bank's answer there. */
const bankPages = ['CheckoutPayment3d', 'Payment3dScreen'];
const FREE_FOR_MS = 1000;

const canShowMessage = () =>
  navigationRef.isReady() && isPageFree() && !bankPages.includes(navigationRef.getCurrentRoute()?.name ?? '');

/** Others learn once that something was booked, and nothing else. */
const isUntold = (payment: UnheardPayment) =>
  isOwn(payment) ? !isOpen(payment) || !!payment.warning : !isOpen(payment) && !payment.isHinted;

const findUntold = () => payments.find(isUntold);

/** Whether a message about an earlier payment is still to come. No payment may start before. */
export const isMessageDue = () => !!findUntold();

/** Shows a message, and resolves once it is gone: to false if another one took its place before it was closed. */
const showUntilClosed = (type: AlertPayload['type'], msg: string) =>
  new Promise<boolean>((resolve) => {
    store.dispatch(showAlert({ type, msg }));
    const stop = store.subscribe(() => {
      const alert = selectAlert(store.getState());
      if (alert.show && alert.msg === msg) return;
      stop();
      resolve(!alert.show);
    });
  });

/** The record outlives its message: the app may be ended while that stands there. */
async function tell(payment: UnheardPayment) {
  const { kind, number = '', warning } = payment;
  const wasOwn = isOwn(payment);
  const isRead = warning
    ? await showUntilClosed('warning', warning)
    : await showUntilClosed('success', wasOwn ? kinds[kind].message(number) : messageForOthers);
  if (!isRead) return;
  if (warning) replace(payment, { warning: undefined });
  else if (wasOwn) drop(payment);
  else replace(payment, { isHinted: true });
}

let isTelling = false;

async function tellOutcomes() {
  if (isTelling) return;
  isTelling = true;
  while (findUntold()) {
    const couldShow = canShowMessage();
    await pause(FREE_FOR_MS);
    const payment = findUntold();
    if (payment && couldShow && canShowMessage()) await tell(payment);
  }
  isTelling = false;
}

/** Forgets the payment of a booking that is confirmed by now. */
export const forgetPayment = (kind: PaymentKind, id: Id) =>
  change(payments.filter((each) => each.kind !== kind || !isOwnOf(id, each)));

/** Announces a payment that was answered after its checkout had been left. */
export function reportBooked(payment: PaymentName, number = '') {
  forgetPayment(payment.kind, payment.id);
  keep({ ...payment, memberId: memberNow(), since: Date.now(), number });
  void tellOutcomes();
}

/** Requests still running, by payment; `end` resolves once their answer is known, or lost. */
const underWay = new Map<UnheardPayment, { answer: Promise<unknown>; end: Promise<unknown> }>();

function follow(payment: UnheardPayment, answer: Promise<unknown>, end = answer.catch(() => {})) {
  underWay.set(payment, { answer, end });
  return end.finally(() => underWay.delete(payment));
}

/**
 * Sends a payment, and keeps it until its outcome is known. If that is being asked for already, nothing is sent: an agency
 * that takes each payment once would refuse the second request, and nobody would hear the answer to the first.
 */
export async function requestPayment<Answer>(payment: PaymentName, request: () => Promise<Answer>): Promise<Answer> {
  const earlier = findOwn(payment.kind, payment.id, !!payment.body);
  const own = { ...payment, memberId: earlier?.memberId ?? memberNow(), since: Date.now() };
  keep(own);
  // After a lost answer, only a booking that is confirmed settles a payment.
  const end = () => (earlier ? replace(own, { body: undefined }) : drop(own));
  const question = earlier?.body && earlier.body === payment.body && underWay.get(earlier);
  const answer = question ? (question.answer as Promise<Answer>) : request();
  void follow(own, answer);
  try {
    const heard = await answer;
    end();
    return heard;
  } catch (failure) {
    // Nobody has looked at the card of a member whose session was over.
    if (failure instanceof SessionEnded && !payment.body) end();
    if (!isRefusal(failure)) throw failure;
    end();
    throw earlier && payment.body ? new Failure('app', writeRefusal(failure)) : failure;
  }
}

/** Keeps what is known of a payment now in place of its request, and tells it. */
function settle(payment: UnheardPayment, known: Partial<UnheardPayment>) {
  replace(payment, { ...known, body: undefined });
  void tellOutcomes();
}

function ask(payment: UnheardPayment) {
  const rules = kinds[payment.kind] as KindRules<unknown, unknown>;
  const wasOwn = isOwn(payment);
  const isLate = payment.kind === 'hotel' && payment.since < Date.now() - STAY_ASKED_FOR_MS;
  if (isLate) return wasOwn && settle(payment, { warning: unanswered });
  const answer = rules.ask(payment.body, !payment.memberId || !wasOwn);
  return follow(payment, answer, learn(payment, wasOwn, answer.then(rules.readNumber)));
}

async function learn(payment: UnheardPayment, wasOwn: boolean, number: Promise<string | undefined>) {
  try {
    settle(payment, { number: (await number) ?? '' });
  } catch (failure) {
    // Without the member's name the agency may refuse what it has booked for them.
    if (isRefusal(failure) && wasOwn) settle(payment, { warning: writeRefusal(failure) });
  }
}

/**
 * Asks for the outcome of all payments that can be asked for, or waits for the requests under way. Before another payment,
 * for the booking `next`, it matters that something was booked, not by whom; its own step asks for it.
 */
export async function askForUnheard(next?: Id) {
  await load();
  if (!payments.every(isKept)) change(payments.filter(isKept));
  void tellOutcomes();
  await Promise.all(
    payments
      .filter((payment) => payment.body && isOpen(payment))
      .filter((payment) => (next ? !isOwnOf(next, payment) : isOwn(payment)))
      .map((payment) => underWay.get(payment)?.end ?? ask(payment)),
  );
}

/** How long a payment waits for the outcome of an earlier one. */
const EARLIER_KNOWN_MS = 15_000;

/** Whether there are payments without an outcome: one that can be asked for, or only one that can't. */
export function findUnheard(kind: PaymentKind, except?: Id): 'question' | 'unknown' | undefined {
  const open = payments.filter((each) => each.kind === kind && !isOwnOf(except, each) && isOpen(each));
  if (open.some(({ body }) => body)) return 'question';
  return open.length ? 'unknown' : undefined;
}

/** Asks for the payments of other bookings. Resolves to whether one of the same kind is still in question. */
export async function askForOthers(kind: PaymentKind, id: Id) {
  await Promise.race([askForUnheard(id), pause(EARLIER_KNOWN_MS)]);
  return findUnheard(kind, id) === 'question';
}

/** Request that can be sent again for a booking whose checkout is opened anew. */
export const findBody = <Kind extends PaymentKind>(kind: Kind, id: Id) =>
  findOwn(kind, id, true)?.body as Bodies[Kind] | undefined;

export const useUnheard = (kind: PaymentKind, except?: Id) =>
  useSyncExternalStore(
    (notify) => {
      listeners.add(notify);
      return () => void listeners.delete(notify);
    },
    () => findUnheard(kind, except),
  );
