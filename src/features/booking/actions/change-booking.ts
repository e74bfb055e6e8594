import type { SummaryAnswer } from '@/core/records/payment-calls';
import type { BookingCall, PriceAnswer } from '@/core/records/reservation-calls';
import { Failure, isRefusal } from '@/core/services/failures';
import { showErrorMessage, showSuccessMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { hideLoader, selectLoader, showLoader, showLoaderWithText } from '@/core/store/loader';
import { selectBooking, selectReservationPriceSummary } from '@/core/store/reservation';
import { showDialog } from '@/platform/dialog';

import type { PriceTerms } from '../logic/payment/payment-choice';
import { newPriceText } from '../logic/price-rows';

import { expectChange, expectPrice, followBooking, learnDoubt } from './price';

type Answer = (PriceAnswer & SummaryAnswer) | undefined | void;
type Ask = (booking: BookingCall) => Promise<Answer>;

interface Words {
  /** Text on the overlay. */
  meanwhile?: string;
  /** Success message. */
  done?: string;
  /** Error message in place of the server's. */
  failed?: string;
}

interface Change extends Words {
  /** Pressed again after a lost answer, the same change is done as soon as a price tells that it was made. */
  id?: string;
  /** Runs once the change is made. If its answer is lost, that may be when the next price arrives. */
  onMade?: () => void;
  /** Terms of the price in its answer, if that isn't the whole price. */
  terms?: PriceTerms;
}

/** The last change whose answer was lost. */
let lostId: string | undefined;

const priceOf = (answer: Answer) => answer?.priceSummary ?? answer?.summary;

/** Works under the loading overlay. Resolves to whether it was done; if not, the traveller has seen why. */
async function underOverlay(work: (booking: BookingCall) => Promise<void>, { meanwhile, done, failed, id }: Change) {
  const { bookingId } = selectBooking(store.getState());
  // Something else is under way; its overlay may not have reached the screen yet.
  if (!bookingId || selectLoader(store.getState())) return false;
  const isStillOpen = followBooking();

  store.dispatch(meanwhile ? showLoaderWithText(meanwhile) : showLoader());
  try {
    // While the outcome of the last change is unknown, another one could undo or repeat it.
    const wasMade = await learnDoubt();
    if (wasMade && (!id || id !== lostId)) {
      showErrorMessage(new Failure('app', newPriceText(selectReservationPriceSummary(store.getState()))));
      return false;
    }
    if (!wasMade) await work({ bookingId });
    if (!isStillOpen()) return false;
    if (done) showSuccessMessage(done);
    return true;
  } catch (failure) {
    if (isStillOpen() && failed) showDialog('Hata', failed);
    else if (isStillOpen()) showErrorMessage(failure);
    return false;
  } finally {
    store.dispatch(hideLoader());
  }
}

/** Changes the open booking at the agency: an insurance, a discount, a flight. The new price is stored. */
export const changeBooking = (ask: Ask, { onMade, terms, ...words }: Change = {}) =>
  underOverlay(async (booking) => {
    const change = expectChange(onMade);
    try {
      const answer = await ask(booking);
      change.made(priceOf(answer), terms);
    } catch (failure) {
      if (isRefusal(failure)) change.refused();
      else {
        change.lost();
        lostId = words.id;
      }
      if (!(await learnDoubt().catch(() => false))) throw failure;
    }
  }, words);

/** Asks something about the open booking that leaves it as it is. The answer may hold a price. */
export const askAboutBooking = (ask: Ask, words: Words = {}) =>
  underOverlay(async (booking) => {
    const keepPrice = expectPrice();
    keepPrice(priceOf(await ask(booking)));
  }, words);
