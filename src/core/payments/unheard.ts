import { useSyncExternalStore } from 'react';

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
import { showAlert } from '@/core/store/alert';
import { secretStore } from '@/platform/secret';

import { paymentFailed, readPaymentAnswer } from './payment-answer';
import { issueTicket } from './ticket';

/*
 * Payments whose outcome nobody has heard: the answer was lost, and the trip may be booked. They are kept when the app is
 * closed and asked for again until there is a word; what was booked is told. So nobody pays for a second trip without
 * knowing of the first.
 */

/** What can be sent again without paying anew. */
interface Bodies {
  hotel: ReservationPaymentCompletion;
  flight: TicketOrder;
}

export type PaymentKind = keyof Bodies;

interface Way<Body> {
  /** Resolves to the number of what was booked. `asGuest` names nobody: else the member of this moment is sent along. */
  ask: (body: Body, asGuest: boolean) => Promise<string>;
  news: (number: string) => string;
  /** Told where a card was charged before the agency said no. */
  refusalNews?: (reason: string) => string;
}

const ways: { [Kind in PaymentKind]: Way<Bodies[Kind]> } = {
  hotel: {
    async ask(body, asGuest) {
      const request = asGuest ? { ...body, memberId: 0, memberLoginId: '' } : body;
      const answer = readPaymentAnswer(await PaymentAPI.payWithCard(request));
      if ('bankPage' in answer) throw paymentFailed();
      return answer.reservation.number ?? '';
    },
    news: (number) => `Önceki rezervasyonunuz onaylandı. Rezervasyon Numarası: ${number}`,
  },
  flight: {
    ask: async (order) => (await issueTicket(order, true))[0]?.PnrNumber ?? '',
    news: (number) => `Önceki uçuş rezervasyonunuz onaylandı. PNR Numarası: ${number}`,
    refusalNews: (reason) => `Önceki uçuş rezervasyonunuz onaylanmadı. ${reason}`,
  },
};

const newsForOthers = 'Bu telefondan daha önce yapılan bir ödemenin rezervasyonu onaylandı.';

interface PaymentName<Kind extends PaymentKind = PaymentKind> {
  kind: Kind;
  /** Of the booking. */
  id: string;
  /** None for a card that was charged at once: nobody but the agency can tell what became of that. */
  body?: Bodies[Kind];
}

interface UnheardPayment extends PaymentName {
  memberId: number;
  since: number;
  /** Once it is known to be booked; it still has to be told. */
  number?: string;
  /** The same for a refusal. */
  refusal?: string;
  /** Whoever else uses the phone has heard that something was booked. */
  isHinted?: boolean;
}

const KEY = 'unheardPayments';
const KEPT_FOR_MS = DAY_MS;

let payments: UnheardPayment[] = [];
let loading: Promise<void> | undefined;
let writing = Promise.resolve();
const listeners = new Set<() => void>();

const isKept = (payment?: UnheardPayment) =>
  !!payment && payment.kind in ways && typeof payment.id === 'string' && payment.since > Date.now() - KEPT_FOR_MS;

async function readKept() {
  try {
    const kept = JSON.parse((await secretStore?.getItem(KEY)) ?? '[]') as UnheardPayment[];
    payments = [...kept.filter(isKept), ...payments];
  } catch {
    // Unreadable records are dropped.
  }
}

const load = () => (loading ??= readKept());

function change(next: UnheardPayment[]) {
  payments = next;
  listeners.forEach((notify) => notify());
  // Not awaited: the payment goes on.
  writing = Promise.all([writing, load()])
    .then(() => secretStore?.setItem(KEY, JSON.stringify(payments)))
    .catch(() => {});
}

const isSame = (one: PaymentName, other: PaymentName) =>
  one.kind === other.kind && one.id === other.id && !one.body === !other.body;

const drop = (payment: PaymentName) => change(payments.filter((each) => !isSame(each, payment)));
const replace = (payment: UnheardPayment) => change(payments.map((each) => (isSame(each, payment) ? payment : each)));

const memberNow = () => selectUser(store.getState()).memberId;
/** A guest's payment is anybody's who uses the phone. */
const isOwn = ({ memberId }: UnheardPayment) => !memberId || memberId === memberNow();

/** Messages about other bookings would be read as the bank's answer there. */
const bankPages = ['CheckoutPayment3d', 'Payment3dScreen'];
const CALM_MS = 1000;

const isCalm = () => isPageFree() && !bankPages.includes(navigationRef.getCurrentRoute()?.name ?? '');

const isOpen = ({ number, refusal }: UnheardPayment) => number === undefined && refusal === undefined;

const findNews = () => payments.find((payment) => !isOpen(payment) && (isOwn(payment) || !payment.isHinted));

/** Whether a message about an earlier payment is still to come. No payment may start before. */
export const isNewsDue = () => !!findNews();

let isShowing = false;

async function showNews() {
  if (isShowing) return;
  isShowing = true;
  while (findNews()) {
    const wasCalm = isCalm();
    await pause(CALM_MS);
    const payment = findNews();
    if (!payment || !wasCalm || !isCalm()) continue;
    const { kind, number = '', refusal } = payment;
    const msg = refusal ?? (isOwn(payment) ? ways[kind].news(number) : newsForOthers);
    store.dispatch(showAlert({ type: refusal === undefined ? 'success' : 'error', msg }));
    if (isOwn(payment)) drop(payment);
    else replace({ ...payment, isHinted: true });
  }
  isShowing = false;
}

/** For a payment that was answered after its checkout had been left. */
export function reportBooked(payment: PaymentName, number = '') {
  const kept = payments.filter((each) => !isSame(each, payment));
  change([...kept, { ...payment, memberId: memberNow(), since: Date.now(), number }]);
  void showNews();
}

/** Outcome of a payment. "booked" has been shown to the traveller. */
type Outcome = 'booked' | 'refused' | 'unheard';

/** Requests still running, by payment. */
const underWay = new Map<string, Promise<Outcome>>();

const keyOf = ({ kind, id, body }: PaymentName) => [kind, id, !!body].join();

function follow(payment: PaymentName, outcome: Promise<Outcome>) {
  const key = keyOf(payment);
  underWay.set(key, outcome);
  return outcome.finally(() => underWay.delete(key));
}

/** Sends a payment, and keeps it until there is a word of what became of it. */
export async function requestPayment<Answer>(payment: PaymentName, request: () => Promise<Answer>): Promise<Answer> {
  const wasUnheard = payments.some((each) => isSame(each, payment));
  if (!wasUnheard) change([...payments, { ...payment, memberId: memberNow(), since: Date.now() }]);
  // A word on this attempt tells nothing of an earlier one with another card.
  const end = () => (payment.body || !wasUnheard) && drop(payment);
  const answer = request();
  void follow(
    payment,
    answer.then(
      () => 'refused',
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

/** For a booking that is confirmed by now. */
export const forgetPayment = (kind: PaymentKind, id: string) =>
  change(payments.filter((each) => each.kind !== kind || each.id !== id));

async function ask(payment: UnheardPayment): Promise<Outcome> {
  const way: Way<never> = ways[payment.kind];
  try {
    const number = await way.ask(payment.body as never, !payment.memberId || !isOwn(payment));
    replace({ ...payment, number });
    void showNews();
    return 'booked';
  } catch (failure) {
    // Asked in nobody's name, the agency may say no to what it has booked for its member.
    if (!isRefusal(failure) || !isOwn(payment)) return 'unheard';
    const refusal = way.refusalNews?.(failure instanceof Failure ? failure.texts.join(' ') : '');
    if (refusal === undefined) drop(payment);
    else replace({ ...payment, refusal });
    void showNews();
    return 'refused';
  }
}

interface Question {
  /** The open booking: its own step asks for that. */
  except?: string;
  /** Before a payment it matters that something was booked, not by whom. */
  ofAnybody?: boolean;
}

/** Asks once more for all that can be asked for, or waits for the question that is under way. */
export async function askForUnheard({ except, ofAnybody = false }: Question = {}): Promise<Outcome[]> {
  await load();
  if (!payments.every(isKept)) change(payments.filter(isKept));
  void showNews();
  return Promise.all(
    payments
      .filter((payment) => payment.id !== except && payment.body && isOpen(payment))
      .filter((payment) => ofAnybody || isOwn(payment))
      .map((payment) => underWay.get(keyOf(payment)) ?? follow(payment, ask(payment))),
  );
}

/** How long a payment waits for the outcome of an earlier one. */
const EARLIER_KNOWN_MS = 15_000;

/** What became of the payments for other bookings, as far as the agency tells it in time. */
export async function askForOthers(booking: string): Promise<Outcome> {
  const answers = askForUnheard({ except: booking, ofAnybody: true });
  const outcomes = await Promise.race([answers, pause(EARLIER_KNOWN_MS)]);
  if (outcomes?.includes('booked')) return 'booked';
  return !outcomes || outcomes.includes('unheard') ? 'unheard' : 'refused';
}

/** What is still open of earlier payments: one that can be asked for, or only one that can't. */
export function findUnheard(kind: PaymentKind, except: string): 'question' | 'unknown' | undefined {
  const open = payments.filter((each) => each.kind === kind && each.id !== except && isOpen(each));
  if (open.some(({ body }) => body)) return 'question';
  return open.length ? 'unknown' : undefined;
}

/** What can be sent again for a booking whose checkout is opened anew. */
export const findBody = <Kind extends PaymentKind>(kind: Kind, id: string) =>
  payments.find((each) => each.kind === kind && each.id === id && isOpen(each))?.body as Bodies[Kind] | undefined;

export const useUnheard = (kind: PaymentKind, except: string) =>
  useSyncExternalStore(
    (notify) => {
      listeners.add(notify);
      return () => void listeners.delete(notify);
    },
    () => findUnheard(kind, except),
  );
