/*
 * Carries a hotel payment from the press of the button to its booking. `completePayment` hands the
 * press to a runner, `next` decides on phases and tasks, and the handlers here do the tasks and
 * report each outcome as an event. The card form answers through the store, the server and the
 * bank through promises. A failed lookup or request becomes an event too, with a clear no kept
 * apart from an unknown outcome. A payment belongs to one booking id, and whoever asks about
 * another booking gets an idle payment.
 */
import type { Id } from '@/core/helpers/ids';
import { navigationRef } from '@/core/navigation/reference';
import { paymentFailed, readPaymentAnswer } from '@/core/payments/payment-answer';
import { createPaymentRunner } from '@/core/payments/runner';
import {
  askForOthers,
  findUnheard,
  forgetPayment,
  requestPayment,
  reportBooked,
  useUnheard,
} from '@/core/payments/unheard';
import type { ReservationPaymentCompletion, ReservationPaymentRequest } from '@/core/records/payment-calls';
import { isRefusal } from '@/core/services/failures';
import { showErrorMessage } from '@/core/services/messages';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import {
  removeReservationBankCard,
  selectBooking,
  selectReservationCouponCode,
  selectReservationInstallmentId,
  selectReservationPaymentTrigger,
  selectReservationPriceSummary,
  selectReservationSelectedPaymentOption,
  selectReservationZvPoint,
  setReservationCountdownStatus,
  setReservationInstallmentId,
  setReservationPaymentTrigger,
} from '@/core/store/reservation';

import {
  next,
  pausesHold,
  type HotelPayment,
  type PaymentEvent,
  type PaymentTask,
} from '../../logic/payment/hotel-payment';
import { findMissing } from '../../logic/payment/payment-checks';
import { readPriceTerms } from '../../logic/payment/payment-choice';
import { buildPaymentRequest } from '../../logic/payment/payment-request';
import { findNotice } from '../../logic/payment/unheard-notice';
import { dueInLira, newPriceText } from '../../logic/price-rows';
import { isPriceKnown, learnDoubt, learnPrice, questionPrice } from '../price';

import { askBank } from './ask-bank';
import { finishBooking } from './finish-booking';
import { reportPaymentInfo } from './report-payment';

const { dispatch, getState } = store;

const openBookingId = () => selectBooking(getState()).bookingId;

/** Raises the trigger, which the card form and the installment chooser answer through the store. */
function collect(isNewsletterMember: boolean, report: (event: PaymentEvent) => void) {
  const installmentId = selectReservationInstallmentId(getState());
  dispatch(setReservationInstallmentId(null));
  // Subscribed before the trigger goes up, so that an answer given during that dispatch isn't
  // missed. The chosen plan was emptied first and comes back only if the form refuses.
  const stop = store.subscribe(() => {
    const request = buildPaymentRequest(getState(), isNewsletterMember);
    // Without a request a raised trigger means that the form is still at work, and a lowered one
    // that it has refused.
    if (!request && selectReservationPaymentTrigger(getState())) return;
    // Stops before the dispatches below, which would otherwise call this listener again and report
    // twice.
    stop();
    dispatch(setReservationPaymentTrigger(false));
    // The request already holds the card, so the store needn't keep it any longer.
    dispatch(removeReservationBankCard());
    if (request) return report({ type: 'collected', request, isPriceKnown: isPriceKnown() });
    dispatch(setReservationInstallmentId(installmentId));
    report({ type: 'formRefused' });
  });
  dispatch(setReservationPaymentTrigger(true));
}

async function askPrice(request: ReservationPaymentRequest): Promise<PaymentEvent> {
  const readPrice = () => selectReservationPriceSummary(getState());
  // Price and terms are read before the first wait, because the store may change while the answers
  // are on their way.
  const before = readPrice();
  const terms = readPriceTerms(getState());
  try {
    // The screen shows only now what a change has brought whose answer was lost.
    const wasChanged = await learnDoubt();
    await learnPrice(terms);
    // If another booking was opened meanwhile, the store's price may be that one's and must not be
    // compared.
    if (request.bookingId !== openBookingId()) throw new Error('The booking was left');
    const [price, text] = [readPrice(), newPriceText(readPrice())];
    // After a told price, a difference below 1 lira is let through: 4500.02 passes after 4500.01,
    // while 5000 after 4500 doesn't. Otherwise a price that moves a little with each lookup would
    // be told forever.
    const isNear = getPayment().hasPriced && Math.abs(dueInLira(price) - dueInLira(before)) < 1;
    // A change that turns out to have been made is told even when the sums are equal.
    const isSame = !wasChanged && isPriceKnown(terms) && (isNear || text === newPriceText(before));
    return { type: 'priced', request, newPrice: isSame ? undefined : text };
  } catch (failure) {
    return { type: 'refused', failure };
  }
}

async function send(request: ReservationPaymentRequest | ReservationPaymentCompletion): Promise<PaymentEvent> {
  const { bookingId } = request;
  // Only the completion carries the bank's result. A first payment passes no body on.
  const body = 'postResponseWithJson' in request ? request : undefined;
  try {
    const answer = await requestPayment({ kind: 'hotel', id: bookingId, body }, async () =>
      readPaymentAnswer(await PaymentAPI.payWithCard(request)),
    );
    if ('bankPage' in answer) return { type: 'bankAsked', address: answer.bankPage };
    // `isOpen` is read after the answer, since the traveller may have gone to another booking, or
    // the app may have lost its window, while it was due.
    return {
      type: 'booked',
      reservation: answer.reservation,
      isOpen: bookingId === openBookingId() && navigationRef.isReady(),
    };
  } catch (failure) {
    // A refusal is a clear no. Anything else, such as a lost line, leaves open whether the card
    // was charged, and must not be treated as a no.
    return { type: isRefusal(failure) ? 'refused' : 'lost', failure };
  }
}

async function visitBank(address: string): Promise<PaymentEvent> {
  const answer = await askBank(address);
  if (answer === 'failed') return { type: 'refused', failure: paymentFailed() };
  // Closing the page has its own event, without a failure, so no error message follows.
  return answer === 'closed' ? { type: 'bankLeft' } : { type: 'bankAgreed', result: answer.result };
}

const hasDiscount = () => selectReservationZvPoint(getState()) > 0 || !!selectReservationCouponCode(getState());

const noPayment: HotelPayment = { phase: 'idle', bookingId: '', roomId: '' };

const runner = createPaymentRunner<HotelPayment, PaymentEvent, PaymentTask>(
  {
    next,
    waits: ['asking', 'pricing', 'sending'],
    handlers: {
      askForEarlier: async ({ bookingId }, report) =>
        report({ type: 'earlierHeard', isUnheard: await askForOthers('hotel', bookingId) }),
      // The price is questioned before the form is asked, because `isPriceKnown` is read when the
      // form answers.
      collect({ press, roomId }, report) {
        // After a lost answer points may also come back late.
        if (getPayment().isChargeUnheard && hasDiscount()) questionPrice();
        reportPaymentInfo(roomId);
        collect(press.isNewsletterMember, report);
      },
      askPrice: async ({ request }, report) => report(await askPrice(request)),
      send: async ({ request }, report) => report(await send(request)),
      visitBank: async ({ address }, report) => report(await visitBank(address)),
      // Forgets the payment by the id of the open booking, so this may run only while the paid
      // booking is the open one.
      confirm({ reservation, roomId }) {
        forgetPayment('hotel', openBookingId());
        finishBooking(reservation, roomId);
      },
      // Here the id is that of the paid booking, which may no longer be open.
      reportBooked: ({ reservation, bookingId }) => reportBooked({ kind: 'hotel', id: bookingId }, reservation.number),
      showError: ({ failure }) => showErrorMessage(failure),
    },
    onChange(payment, before) {
      // A payment of an earlier booking must not pause or restart the hold of the open one.
      if (payment.bookingId !== openBookingId()) return;
      // After a payment that failed or was lost, points and code may be back with their owner.
      if (hasDiscount() && payment.phase === 'idle' && ['sending', 'at the bank'].includes(before.phase))
        questionPrice();
      const isPaused = pausesHold(payment);
      // The countdown is touched only when a pause begins or ends, so a step from one pausing
      // phase to another leaves it alone.
      if (isPaused === pausesHold(before)) return;
      dispatch(setReservationCountdownStatus(isPaused ? 'pending' : 'active'));
    },
  },
  noPayment,
);

/** The payment of the open booking, which the last one to be begun may not be. */
const ofBooking = (payment: HotelPayment, bookingId: Id) =>
  payment.bookingId === bookingId ? payment : { ...noPayment, bookingId };

/**
 * If the last payment was for B1 and B2 is open, this gives an idle payment for B2.
 */
export const getPayment = (bookingId = openBookingId()) => ofBooking(runner.read(), bookingId);

/** Whether a payment is under way: nothing may be changed, and nobody may leave. */
export const isPaying = (bookingId = openBookingId()) => runner.isUnderWay() && runner.read().bookingId === bookingId;

/** Notice of the payment step about payments whose outcome isn't known. */
export function useUnheardNotice() {
  const { bookingId } = useAppSelector(selectBooking);
  return findNotice(ofBooking(runner.usePayment(), bookingId), useUnheard('hotel', bookingId));
}

interface Press {
  roomId: string | number;
  hasAcceptedTerms: boolean;
  isNewsletterMember: boolean;
}

/** A press of "Rezervasyonu Tamamla". */
export function completePayment({ roomId, hasAcceptedTerms, isNewsletterMember }: Press) {
  const bookingId = openBookingId();
  // `roomId` is taken over only here, so later presses for the same booking keep the first one.
  if (runner.read().bookingId !== bookingId) runner.begin({ phase: 'idle', bookingId, roomId });
  const missing = findMissing(selectReservationSelectedPaymentOption(getState()), hasAcceptedTerms);
  // An open question about this very booking is passed on beside what is missing, since such a
  // press may count without a chosen method or accepted terms.
  const hasQuestion = findUnheard('hotel', bookingId) === 'question';
  runner.press({ type: 'pressed', press: { isNewsletterMember, missing, hasQuestion } });
}
