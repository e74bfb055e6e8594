import type { Id } from '@/core/helpers/ids';
import type { InstallmentPlan } from '@/core/records/payment-calls';
import type { ReservationPriceSummary } from '@/core/records/reservation';
import { Failure, isRefusal, SessionEnded, unexpectedText } from '@/core/services/failures';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import {
  selectBooking,
  selectReservationPriceSummary,
  setReservationPriceSummary,
  setReservationWholePrice,
} from '@/core/store/reservation';

import { plansOf } from '../logic/payment/installment-option';
import { readPriceTerms, wholePriceTerms, type PriceTerms } from '../logic/payment/payment-choice';
import { isPrice } from '../logic/price-rows';

/*
 * The price of the open booking is known or in question. It is known while the record on the screen was asked for after
 * the last change of the booking had ended, and for the way in which the traveller means to pay now.
 */

/**
 * Change whose answer was lost. It was made if the same terms cost at least 1 more or less from then on, in the booking's
 * own currency: its rate moves by itself, and so may cents.
 */
interface Doubt {
  total: number;
  terms: PriceTerms;
  onMade?: () => void;
  isMade?: boolean;
}

interface PriceState {
  bookingId: Id;
  /** The last price that was told, its terms, and the time at which it was requested. */
  record: ReservationPriceSummary;
  terms: PriceTerms;
  askedAt: number;
  /** Time from which on the booking may cost something else. */
  changedAt: number;
  isChanging: boolean;
  doubt?: Doubt;
  /** Counts the prices of the booking itself: what was worked out from an earlier one is outdated. */
  version: number;
  question?: Promise<void>;
}

/** Orders questions and changes. */
let clock = 0;

const begin = (bookingId: Id): PriceState => ({
  bookingId,
  record: selectReservationPriceSummary(store.getState()),
  terms: wholePriceTerms,
  askedAt: ++clock,
  changedAt: 0,
  isChanging: false,
  version: 0,
});

let price = begin('');

/** Each booking opens with its price. */
function ofOpenBooking() {
  const { bookingId } = selectBooking(store.getState());
  if (price.bookingId !== bookingId) price = begin(bookingId);
  return price;
}

/** Tells, whenever it is asked, whether the booking that is open now still is. */
export function followBooking() {
  const own = ofOpenBooking();
  return () => own === ofOpenBooking();
}

/** Call it once the steps of a booking have closed: answers that are still to come concern nobody. */
export function leaveBooking(bookingId: Id) {
  if (price.bookingId === bookingId) price = begin('');
}

const termsNow = () => readPriceTerms(store.getState());

const isSame = (one: PriceTerms, other: PriceTerms) =>
  one.actionCode === other.actionCode && String(one.installmentId) === String(other.installmentId);

const isSamePrice = (one: ReservationPriceSummary, other: ReservationPriceSummary) =>
  one.totalAmount === other.totalAmount && one.localTotalAmount === other.localTotalAmount;

function settleDoubt(own: PriceState, record: ReservationPriceSummary, terms: PriceTerms) {
  const { doubt } = own;
  if (!doubt || !isSame(terms, doubt.terms)) return;
  own.doubt = undefined;
  doubt.isMade = Math.abs(record.totalAmount - doubt.total) >= 1;
  if (doubt.isMade) doubt.onMade?.();
}

/**
 * Call it as a question for a price leaves, and what it returns with the price that comes: a record that was asked for
 * before a later one, or before a change had ended, is dropped, and so is that of another booking. `terms` are those that
 * it is for.
 */
export function expectPrice() {
  const own = ofOpenBooking();
  const askedAt = ++clock;
  const termsAsked = termsNow();
  return (record?: ReservationPriceSummary, terms = termsAsked) => {
    if (!isPrice(record) || !own.bookingId || own !== ofOpenBooking()) return;
    if (askedAt < Math.max(own.askedAt, own.changedAt)) return;
    Object.assign(own, { record, terms, askedAt });
    store.dispatch(setReservationPriceSummary(record));
    if (isSame(terms, wholePriceTerms)) store.dispatch(setReservationWholePrice(record));
    settleDoubt(own, record, terms);
  };
}

/** Stores a price that is known as of now. */
export const storePrice = (record?: ReservationPriceSummary, terms?: PriceTerms) => expectPrice()(record, terms);

/** Whether the record on the screen still tells what the booking costs, however it was to be paid then. */
export function isPriceCurrent() {
  const { askedAt, changedAt, isChanging } = ofOpenBooking();
  return !isChanging && askedAt > changedAt;
}

/** Whether it was told for these terms, and it is clear what it includes. */
export function isPriceKnown(terms = termsNow()) {
  const own = ofOpenBooking();
  return isPriceCurrent() && !own.doubt && isSame(own.terms, terms);
}

export const priceVersion = () => ofOpenBooking().version;

/** Call it when the agency may have changed the price by itself. */
export const questionPrice = () => void (ofOpenBooking().changedAt = ++clock);

/** If the price is that of a first plan with a discount of its own: a plan without one, which costs what all else does. */
function findUndiscounted({ totalAmount, localTotalAmount }: ReservationPriceSummary, plans: InstallmentPlan[]) {
  const { price = 0, posterPrice = 0 } = plans[0] ?? {};
  const isOfFirst = [totalAmount, localTotalAmount].includes(price);
  return isOfFirst && price < posterPrice ? plans.find((plan) => plan.price === posterPrice) : undefined;
}

async function request({ bookingId }: PriceState, { installmentId, ...kind }: PriceTerms) {
  if (installmentId === '') {
    try {
      // The list of plans tells the price without any of them, or that of the first one.
      const { summary, installments = [] } = await PaymentAPI.getInstallmentOptions({ bookingId, ...kind, bin: '' });
      const undiscounted = isPrice(summary) && findUndiscounted(summary, installments.flatMap(plansOf));
      if (undiscounted) return await PaymentAPI.getPriceSummary({ bookingId, installmentId: undiscounted.id, ...kind });
      if (isPrice(summary)) return summary;
    } catch (failure) {
      if (failure instanceof SessionEnded) throw failure;
    }
  }
  return PaymentAPI.getPriceSummary({ bookingId, installmentId, ...kind });
}

async function ask(own: PriceState, terms: PriceTerms) {
  const keep = expectPrice();
  const record = await request(own, terms);
  // Asked for what it no longer offers, the agency may say nothing instead of no.
  if (!isPrice(record)) throw new Failure('app', unexpectedText);
  if (isSame(terms, own.terms) && !isSamePrice(record, own.record)) own.version++;
  keep(record, terms);
}

async function learn(own: PriceState, terms: PriceTerms) {
  const { doubt } = own;
  if (doubt) {
    try {
      await ask(own, doubt.terms);
    } catch (failure) {
      if (!isRefusal(failure) || isSame(doubt.terms, wholePriceTerms)) throw failure;
      // The plan may be gone, and with it all that could tell. The next change is measured by this price.
      await ask(own, terms);
      own.doubt = undefined;
    }
  }
  if (own === ofOpenBooking() && !isPriceKnown(terms)) await ask(own, terms);
}

/** Asks for the price unless it is known, and whether the last change was made. Fails when it can't be had. */
export async function learnPrice(terms = termsNow()) {
  const own = ofOpenBooking();
  await own.question?.catch(() => {});
  if (own !== ofOpenBooking() || isPriceKnown(terms)) return;
  own.question = learn(own, terms)
    .catch((failure) => {
      // The chosen plan may be gone: the card form then lists them anew.
      if (isRefusal(failure)) own.version++;
      throw failure;
    })
    .finally(() => (own.question = undefined));
  await own.question;
}

/** Whether nobody knows yet if the last change was made. */
export const isInDoubt = () => !!ofOpenBooking().doubt;

/** Finds out whether the change was made whose answer was lost, if there is one. Fails when that can't be known yet. */
export async function learnDoubt(): Promise<boolean> {
  const { doubt } = ofOpenBooking();
  if (doubt) await learnPrice();
  return !!doubt?.isMade;
}

/** Call it as a change leaves, and one of what it returns as soon as there is an answer, or none can come. */
export function expectChange(onMade?: () => void) {
  const own = ofOpenBooking();
  const { record: before, terms } = own;
  const end = (isMadeForSure: boolean) => {
    own.isChanging = false;
    own.changedAt = ++clock;
    if (isMadeForSure) own.version++;
  };
  own.isChanging = true;
  return {
    refused: () => void (own.isChanging = false),
    /** With the price of its answer, and the terms that this is for. */
    made(record?: ReservationPriceSummary, ofTerms = wholePriceTerms) {
      end(true);
      if (own !== ofOpenBooking()) return;
      storePrice(record, ofTerms);
      onMade?.();
    },
    lost() {
      end(false);
      own.doubt = { total: before.totalAmount, terms, onMade };
    },
  };
}
