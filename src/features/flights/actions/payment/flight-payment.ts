import { pause } from '@/core/helpers/pause';
import { navigate } from '@/core/navigation/reference';
import { createPaymentRunner } from '@/core/payments/runner';
import { issueTicket } from '@/core/payments/ticket';
import {
  askForOthers,
  findBody,
  findUnheard,
  forgetPayment,
  reportBooked,
  requestPayment,
  useUnheard,
} from '@/core/payments/unheard';
import type { TicketOrder } from '@/core/records/flight';
import { Failure, isRefusal } from '@/core/services/failures';
import { showErrorMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { showAlert } from '@/core/store/alert';
import { crashReporter } from '@/platform/crash-reporter';

import {
  next,
  type FlightPayment,
  type FlightPaymentEvent,
  type FlightPaymentTask,
  type Press,
} from '../../logic/payment/flight-payment';
import { findNotice } from '../../logic/payment/unheard-notice';

import { finishTicket, isCheckoutInFront, isInCheckout } from './finish-ticket';

/** Resolves to the bank's id of the payment. A closed page is no refusal. */
const askBank = (paymentUrl: string) =>
  new Promise<string>((resolve, reject) =>
    navigate('FlightModal', {
      screen: 'Payment3dScreen',
      params: {
        paymentUrl,
        onPaymentSuccess(bankProcessId) {
          crashReporter.log('Payment done: call /flight/TicketIssue api');
          resolve(bankProcessId);
        },
        onPaymentError(message) {
          crashReporter.log('Payment error');
          crashReporter.recordError(new Error(message));
          reject(new Failure('app', message));
        },
        onClose: () => reject(new Error('The page was closed')),
      },
    }),
  );

/** Names, birth dates and identity numbers are on the way here: nothing of the order is ever logged. */
async function issue(order: TicketOrder): Promise<FlightPaymentEvent> {
  crashReporter.log('API call started: /flight/TicketIssue');
  try {
    const tickets = await requestPayment({ kind: 'flight', id: order.trip, body: order }, () => issueTicket(order));
    return { type: 'issued', tickets, isOpen: isInCheckout(order) };
  } catch (failure) {
    crashReporter.log(`API call ${isRefusal(failure) ? 'fail response' : 'exception'}: /flight/TicketIssue`);
    crashReporter.recordError(failure);
    return isRefusal(failure) ? { type: 'refused', failure } : { type: 'lost' };
  }
}

const runner = createPaymentRunner<FlightPayment, FlightPaymentEvent, FlightPaymentTask>(
  {
    next,
    waits: ['asking', 'preparing', 'issuing'],
    handlers: {
      askForEarlier: async ({ trip }, report) =>
        report({ type: 'earlierHeard', isUnheard: await askForOthers('flight', trip) }),
      showMissing({ press }) {
        press.showMissing();
        const msg = 'Lütfen tüm alanları doldurun.';
        // A browser returns to the button as the message closes.
        store.dispatch(showAlert({ type: 'error', msg, onPress: () => void pause(0).then(press.showMissing) }));
      },
      prepare: ({ press }, report) =>
        void press.prepare().then(
          (prepared) => report({ type: 'prepared', prepared, seenPrice: press.price, isInFront: isCheckoutInFront() }),
          (failure: unknown) => report({ type: 'refused', failure }),
        ),
      visitBank: ({ address, trip }, report) =>
        void requestPayment({ kind: 'flight', id: trip }, async () => {
          const bankProcessId = await askBank(address);
          // Keeps the ticket's order at once, before this payment is dropped.
          report({ type: 'bankAgreed', bankProcessId });
        }).catch((failure: unknown) =>
          report(isRefusal(failure) ? { type: 'refused', failure } : { type: 'bankLeft' }),
        ),
      issue: async ({ order }, report) => report(await issue(order)),
      confirm({ order, tickets }) {
        forgetPayment('flight', order.trip);
        finishTicket(order, tickets);
      },
      reportBooked: ({ order, tickets }) => reportBooked({ kind: 'flight', id: order.trip }, tickets[0]?.PnrNumber),
      showError: ({ failure }) => showErrorMessage(failure),
    },
  },
  { phase: 'idle', trip: '' },
);

/** Whether a payment is under way: nothing may be changed, and nobody may leave. */
export const isPaying = runner.isUnderWay;

/** Whether the next press asks for the ticket again. Once a message has told a refusal, it pays anew. */
export const isUnheard = () => runner.read().phase === 'unheard' && findUnheard('flight') !== 'unknown';

/** Whether a press asks about an earlier payment instead of paying. */
export function asksFirst() {
  const { trip, hasAsked } = runner.read();
  return isUnheard() || (!hasAsked && findUnheard('flight', trip) === 'question');
}

/** Called as the checkout opens. These flights may have been paid before, without a word of their ticket. */
export function beginPayment(trip: string) {
  if (runner.isUnderWay() && runner.read().trip === trip) return;
  const order = findBody('flight', trip);
  runner.begin({ phase: order ? 'unheard' : 'idle', trip, order });
  void askForOthers('flight', trip);
}

/** A press of "Ödeme Yap". */
export function pressPayment(press: Omit<Press, 'hasQuestion'>) {
  const { phase, trip } = runner.read();
  if (phase === 'unheard' && !isUnheard()) runner.begin({ phase: 'idle', trip });
  runner.press({ type: 'pressed', press: { ...press, hasQuestion: findUnheard('flight', trip) === 'question' } });
}

/** Notice of the checkout about payments whose outcome isn't known. */
export const useUnheardNotice = () => findNotice(runner.usePayment(), useUnheard('flight'));
