import type { Id } from '@/core/helpers/ids';
import type { ReservationPriceSummary } from '@/core/records/reservation';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { selectBooking, selectReservationPriceSummary, setReservationPriceSummary } from '@/core/store/reservation';

import { readPriceTerms, wholePriceTerms, type PriceTerms } from '../logic/payment/payment-choice';
import { isPrice } from '../logic/price-rows';

/*
 * The price of the open booking is known or in question. It is known while the record on the screen was asked for after
 * the last change of the booking had ended, and for the way in which the traveller means to pay now.
 */

/** Change whose answer was lost. It was made if the same terms cost something else from then on. */
interface Doubt {
  total: string;
  terms: PriceTerms;
  onMade?: () => void;
  isMade?: boolean;
}

interface PriceState {
  bookingId: Id;
  /** Time at which the displayed price was requested, and its terms. */
  askedAt: number;
  terms: PriceTerms;
  /** Time at which the last change ended that was made, or may have been. */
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
  askedAt: ++clock,
  terms: wholePriceTerms,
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

const termsNow = () => readPriceTerms(store.getState());

const isSame = (one: PriceTerms, other: PriceTerms) =>
  one.actionCode === other.actionCode && String(one.installmentId) === String(other.installmentId);

const totalOf = ({ totalAmount, localTotalAmount }: ReservationPriceSummary) => [totalAmount, localTotalAmount].join();
const totalNow = () => totalOf(selectReservationPriceSummary(store.getState()));

function settleDoubt(own: PriceState, record: ReservationPriceSummary, terms: PriceTerms) {
  const { doubt } = own;
  if (!doubt || !isSame(terms, doubt.terms)) return;
  own.doubt = undefined;
  doubt.isMade = totalOf(record) !== doubt.total;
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
    Object.assign(own, { askedAt, terms });
    store.dispatch(setReservationPriceSummary(record));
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

export const isPriceKnown = (terms = termsNow()) => isPriceCurrent() && isSame(ofOpenBooking().terms, terms);

export const priceVersion = () => ofOpenBooking().version;

async function ask(own: PriceState, terms: PriceTerms) {
  const total = totalNow();
  const keep = expectPrice();
  const record = await PaymentAPI.getPriceSummary({ bookingId: own.bookingId, ...terms });
  if (!isPrice(record)) throw new Error('An answer without a price');
  if (totalOf(record) !== total) own.version++;
  keep(record, terms);
}

async function learn(own: PriceState, terms: PriceTerms) {
  if (own.doubt) await ask(own, own.doubt.terms);
  if (own === ofOpenBooking() && !isPriceKnown(terms)) await ask(own, terms);
}

/** Asks for the price unless it is known. Fails when it can't be had. */
export async function learnPrice(terms = termsNow()) {
  const own = ofOpenBooking();
  await own.question?.catch(() => {});
  if (own !== ofOpenBooking() || isPriceKnown(terms)) return;
  own.question = learn(own, terms).finally(() => (own.question = undefined));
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
  const { terms } = own;
  const total = totalNow();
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
      own.doubt = { total, terms, onMade };
    },
  };
}
