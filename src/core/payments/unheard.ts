import { useSyncExternalStore } from 'react';

import type { Id } from '@/core/helpers/ids';
import { pause } from '@/core/helpers/pause';
import { DAY_MS } from '@/core/helpers/stay';
import { navigationRef } from '@/core/navigation/reference';
import type { TicketOrder } from '@/core/records/flight';
import type { ReservationPaymentCompletion } from '@/core/records/payment-calls';
import { Failure, isRefusal } from '@/core/services/failures';
import { isPageFree } from '@/core/services/messages';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';
import { selectAlert, showAlert } from '@/core/store/alert';
import { secretStore } from '@/platform/secret';
import { storage } from '@/platform/storage';

import { paymentFailed, readPaymentAnswer } from './payment-answer';
import { issueTicket } from './ticket';

/*
 * Payments whose outcome isn't known: the answer was lost, and the trip may be booked. They are kept when the app is
 * closed, and the agency is asked until the outcome is known; a message then tells what was booked. So nobody pays for
 * a second trip without knowing of the first.
 */

/** Requests that can be sent again without paying anew. */
interface Bodies {
  hotel: ReservationPaymentCompletion;
  flight: TicketOrder;
}

export type PaymentKind = keyof Bodies;

interface KindRules<Body> {
  /**
   * Sends the request again and resolves to the booking's number. With `asGuest` it names nobody; otherwise the current
   * member.
   */
  ask: (body: Body, asGuest: boolean) => Promise<string>;
  message: (number: string) => string;
  /** Message for a refusal after the card was charged. */
  refusalMessage?: (reason: string) => string;
}

const kinds: { [Kind in PaymentKind]: KindRules<Bodies[Kind]> } = {
  hotel: {
    async ask(body, asGuest) {
      const request = asGuest ? { ...body, memberId: 0, memberLoginId: '' } : body;
      const answer = readPaymentAnswer(await PaymentAPI.payWithCard(request));
      if ('bankPage' in answer) throw paymentFailed();
      return answer.reservation.number ?? '';
    },
    message: (number) => `Önceki rezervasyonunuz onaylandı. Rezervasyon Numarası: ${number}`,
  },
  flight: {
    ask: async (order) => (await issueTicket(order))[0]?.PnrNumber ?? '',
    message: (number) => `Önceki uçuş rezervasyonunuz onaylandı. PNR Numarası: ${number}`,
    refusalMessage: (reason) => `Önceki uçuş rezervasyonunuz onaylanmadı. ${reason}`,
  },
};

const messageForOthers = 'Bu telefondan daha önce yapılan bir ödemenin rezervasyonu onaylandı.';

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
  /** Booking number, kept until its message has been shown. */
  number?: string;
  /** Reason of a refusal, kept likewise. */
  refusal?: string;
  /** Whether other users of the phone have seen that something was booked. */
  isHinted?: boolean;
}

const KEY = 'unheardPayments';
const KEPT_FOR_MS = DAY_MS;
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
const isSame = (one: UnheardPayment, other: UnheardPayment) => keyOf(one) === keyOf(other);
/** The same may be bought once more: an answer is about one payment alone. */
const tryOf = (payment: UnheardPayment) => [keyOf(payment), payment.since].join();

const drop = (payment: UnheardPayment) => change(payments.filter((each) => !isSame(each, payment)));
const replace = (payment: UnheardPayment) => change(payments.map((each) => (isSame(each, payment) ? payment : each)));

const isOpen = ({ number, refusal }: UnheardPayment) => number === undefined && refusal === undefined;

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

/** Others learn once that something was booked, and never of a refusal. */
const isForAll = ({ refusal, isHinted }: UnheardPayment) => refusal === undefined && !isHinted;

const findUntold = () => payments.find((payment) => !isOpen(payment) && (isOwn(payment) || isForAll(payment)));

/** Whether a message about an earlier payment is still to come. No payment may start before. */
export const isMessageDue = () => !!findUntold();

/** Keeps a payment in its newest state. */
const keep = (payment: UnheardPayment) => change([...payments.filter((each) => !isSame(each, payment)), payment]);

/** Shows the outcome of a payment, and again if another message takes its place before it is closed. */
function showOutcome(payment: UnheardPayment) {
  const { kind, number = '', refusal } = payment;
  const msg = refusal ?? (isOwn(payment) ? kinds[kind].message(number) : messageForOthers);
  store.dispatch(showAlert({ type: refusal === undefined ? 'success' : 'error', msg }));
  const stop = store.subscribe(() => {
    const alert = selectAlert(store.getState());
    if (alert.show && alert.msg === msg) return;
    stop();
    if (!alert.show) return;
    keep(payment);
    void showUntold();
  });
}

let isShowing = false;

async function showUntold() {
  if (isShowing) return;
  isShowing = true;
  while (findUntold()) {
    const couldShow = canShowMessage();
    await pause(FREE_FOR_MS);
    const payment = findUntold();
    if (!payment || !couldShow || !canShowMessage()) continue;
    showOutcome(payment);
    if (isOwn(payment)) drop(payment);
    else replace({ ...payment, isHinted: true });
  }
  isShowing = false;
}

/** Announces a payment that was answered after its checkout had been left. */
export function reportBooked(payment: PaymentName, number = '') {
  keep({ ...payment, memberId: memberNow(), since: Date.now(), number });
  void showUntold();
}

/** Outcome of a payment. "booked" has been shown to the traveller. */
type Outcome = 'booked' | 'settled' | 'unheard';

/** Requests still running, by payment. */
const underWay = new Map<string, Promise<Outcome>>();

function follow(payment: UnheardPayment, outcome: Promise<Outcome>) {
  const key = tryOf(payment);
  underWay.set(key, outcome);
  return outcome.finally(() => underWay.delete(key));
}

/** Sends a payment, and keeps it until its outcome is known. */
export async function requestPayment<Answer>(payment: PaymentName, request: () => Promise<Answer>): Promise<Answer> {
  const earlier = findOwn(payment.kind, payment.id, !!payment.body);
  const own = { ...payment, memberId: earlier?.memberId ?? memberNow(), since: Date.now() };
  keep(own);
  // The outcome of this attempt says nothing about an earlier one with another card.
  const end = () => (payment.body || !earlier) && drop(own);
  const answer = request();
  void follow(
    own,
    answer.then(
      () => 'settled',
      () => 'unheard',
    ),
  );
  try {
    const heard = await answer;
    end();
    return heard;
  } catch (failure) {
    if (isRefusal(failure)) end();
    throw failure;
  }
}

/** Forgets the payment of a booking that is confirmed by now. */
export const forgetPayment = (kind: PaymentKind, id: Id) =>
  change(payments.filter((each) => each.kind !== kind || !isOwnOf(id, each)));

async function ask(payment: UnheardPayment): Promise<Outcome> {
  const rules: KindRules<never> = kinds[payment.kind];
  const wasOwn = isOwn(payment);
  const isStillKept = () => payments.some((each) => tryOf(each) === tryOf(payment));
  try {
    const number = await rules.ask(payment.body as never, !payment.memberId || !wasOwn);
    if (!isStillKept()) return 'unheard';
    // Of a trip that is booked, no other attempt is in question.
    drop({ ...payment, body: undefined });
    replace({ ...payment, number });
    void showUntold();
    return 'booked';
  } catch (failure) {
    // Without the member's name the agency may refuse what it has booked for them.
    if (!isRefusal(failure) || !wasOwn || !isStillKept()) return 'unheard';
    const refusal = rules.refusalMessage?.(failure instanceof Failure ? failure.texts.join(' ') : '');
    if (refusal === undefined) drop(payment);
    else replace({ ...payment, refusal });
    void showUntold();
    return 'settled';
  }
}

interface Question {
  /** Open booking to leave out, since its own step asks for it. */
  except?: Id;
  /** Counts the payments of everybody: before a payment it matters that something was booked, not by whom. */
  ofAnybody?: boolean;
}

/** Asks for the outcome of all payments that can be asked for, or waits for the requests under way. */
export async function askForUnheard({ except, ofAnybody = false }: Question = {}): Promise<Outcome[]> {
  await load();
  if (!payments.every(isKept)) change(payments.filter(isKept));
  void showUntold();
  return Promise.all(
    payments
      .filter((payment) => !isOwnOf(except, payment) && payment.body && isOpen(payment))
      .filter((payment) => ofAnybody || isOwn(payment))
      .map((payment) => underWay.get(tryOf(payment)) ?? follow(payment, ask(payment))),
  );
}

/** How long a payment waits for the outcome of an earlier one. */
const EARLIER_KNOWN_MS = 15_000;

/** Outcome of the payments for other bookings, as far as the agency answers in time. */
export async function askForOthers(booking: Id): Promise<Outcome> {
  const answers = askForUnheard({ except: booking, ofAnybody: true });
  const outcomes = await Promise.race([answers, pause(EARLIER_KNOWN_MS)]);
  if (outcomes?.includes('booked')) return 'booked';
  return !outcomes || outcomes.includes('unheard') ? 'unheard' : 'settled';
}

/** Whether there are payments without an outcome: one that can be asked for, or only one that can't. */
export function findUnheard(kind: PaymentKind, except?: Id): 'question' | 'unknown' | undefined {
  const open = payments.filter((each) => each.kind === kind && !isOwnOf(except, each) && isOpen(each));
  if (open.some(({ body }) => body)) return 'question';
  return open.length ? 'unknown' : undefined;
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
