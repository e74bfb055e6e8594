import type { SummaryAnswer } from '@/core/records/payment-calls';
import type { BookingCall, PriceAnswer } from '@/core/records/reservation-calls';
import { showErrorMessage, showSuccessMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { hideLoader, selectLoader, showLoader, showLoaderWithText } from '@/core/store/loader';
import { selectBooking } from '@/core/store/reservation';
import { showDialog } from '@/platform/dialog';

import { expectPrice } from './expect-price';

type ChangeAnswer = (PriceAnswer & SummaryAnswer) | undefined | void;

interface Words {
  /** Under the wheel, while it lasts. */
  meanwhile?: string;
  /** In a message, once it is done. */
  done?: string;
  /** In place of the reason why it failed. */
  failed?: string;
}

/**
 * Changes the open booking at the agency: an insurance, a discount, a flight. Nothing can be pressed meanwhile, and the
 * new price is stored. Resolves to whether it was done; if not, the traveller has been told why, and whoever has drawn
 * the change already takes it back:
 *
 *     setIsInsured(true);
 *     if (!(await changeBooking(ReservationAPI.addCancellationInsurance))) setIsInsured(false);
 */
export async function changeBooking(
  ask: (booking: BookingCall) => Promise<ChangeAnswer>,
  { meanwhile, done, failed }: Words = {},
): Promise<boolean> {
  const { bookingId } = selectBooking(store.getState());
  // Something else is under way; its overlay may not have reached the screen yet, and no overlay stops a keyboard.
  if (!bookingId || selectLoader(store.getState())) return false;
  const isStillOpen = () => selectBooking(store.getState()).bookingId === bookingId;

  store.dispatch(meanwhile ? showLoaderWithText(meanwhile) : showLoader());
  const keepPrice = expectPrice();
  try {
    const answer = await ask({ bookingId });
    keepPrice(answer?.priceSummary ?? answer?.summary);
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
