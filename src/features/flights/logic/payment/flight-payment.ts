import { formatPriceWithDecimal } from '@/core/helpers/price';
import { followTable, type PaymentTable, type Step } from '@/core/payments/table';
import type { FlightTicket, TicketOrder } from '@/core/records/flight';
import { Failure } from '@/core/services/failures';

export type FlightPaymentPhase =
  | 'idle'
  /** The outcome of an earlier payment is being requested. */
  | 'asking'
  /** Session, price and the card's bank are being checked before the bank's page opens. */
  | 'preparing'
  | 'at the bank'
  /** The bank has agreed, and the ticket is being requested. */
  | 'issuing'
  /** The answer was lost: the ticket may have been issued. */
  | 'unheard'
  | 'done';

/** The payment of the flights in the checkout. */
export interface FlightPayment {
  phase: FlightPaymentPhase;
  trip: string;
  /** Order from the bank's page on. It doesn't change, whatever is typed, chosen or requested since. */
  order?: TicketOrder;
  /** Whether the outcome of the earlier payment was requested in vain: the traveller has seen that and may pay. */
  hasAsked?: boolean;
}

/** Order and address with which the bank's page is opened. */
export interface Prepared {
  order: TicketOrder;
  /** Holds the card: it must not be stored anywhere. */
  address: string;
  price: number;
}

export interface Press {
  isFilledIn: boolean;
  /** Scrolls to what is missing. */
  showMissing: () => void;
  /** Whether there is an earlier payment to ask about. */
  hasQuestion: boolean;
  /** Price shown on the screen. */
  price?: number;
  prepare: () => Promise<Prepared>;
}

export type FlightPaymentEvent =
  | { type: 'pressed'; press: Press }
  | { type: 'earlierHeard'; isUnheard: boolean }
  /** `isInFront` unless a link has led elsewhere: the bank's page must not open there. */
  | { type: 'prepared'; prepared: Prepared; seenPrice?: number; isInFront: boolean }
  | { type: 'bankAgreed'; bankProcessId: string }
  /** Its page was closed before its answer: the card may have been charged. */
  | { type: 'bankLeft' }
  /** `isOpen` while the flights are still those of the open checkout. */
  | { type: 'issued'; tickets: FlightTicket[]; isOpen: boolean }
  | { type: 'refused'; failure: unknown }
  | { type: 'lost' };

export type FlightPaymentTask =
  | { type: 'askForEarlier'; trip: string }
  | { type: 'showMissing'; press: Press }
  | { type: 'prepare'; press: Press }
  | { type: 'visitBank'; address: string; trip: string }
  | { type: 'issue'; order: TicketOrder }
  | { type: 'confirm'; order: TicketOrder; tickets: FlightTicket[] }
  | { type: 'reportBooked'; order: TicketOrder; tickets: FlightTicket[] }
  | { type: 'showError'; failure: unknown };

type FlightPaymentStep = Step<FlightPayment, FlightPaymentTask>;

export const stillUnheard =
  'Önceki uçuş ödemenizin sonucu hâlâ öğrenilemedi. Devam ederseniz bu uçuşlar için ayrıca ödeme alınır.';

const ticketLost = 'Biletleme sırasında beklenmedik bir hata oluştu.';
const newPrice = (price: number) =>
  `Uçuşunuzun güncel fiyatı ${formatPriceWithDecimal(price)}. Devam etmek için lütfen tekrar basın.`;

const showError = (text: string): FlightPaymentTask => ({ type: 'showError', failure: new Failure('app', text) });

const rest = (payment: FlightPayment, ...tasks: FlightPaymentTask[]): FlightPaymentStep => ({
  payment: { ...payment, phase: 'idle', order: undefined },
  tasks,
});

const issue = (payment: FlightPayment, order: TicketOrder): FlightPaymentStep => ({
  payment: { ...payment, phase: 'issuing', order },
  tasks: [{ type: 'issue', order }],
});

const table: PaymentTable<FlightPayment, FlightPaymentEvent, FlightPaymentTask> = {
  idle: {
    pressed(payment, { press }) {
      if (press.hasQuestion && !payment.hasAsked) {
        return { payment: { ...payment, phase: 'asking' }, tasks: [{ type: 'askForEarlier', trip: payment.trip }] };
      }
      if (!press.isFilledIn) return rest(payment, { type: 'showMissing', press });
      return { payment: { ...payment, phase: 'preparing' }, tasks: [{ type: 'prepare', press }] };
    },
  },
  asking: {
    earlierHeard(payment, { isUnheard }) {
      // A message about its outcome follows by itself.
      if (!isUnheard) return rest(payment);
      return rest({ ...payment, hasAsked: true }, showError(stillUnheard));
    },
  },
  preparing: {
    prepared(payment, { prepared: { order, address, price }, seenPrice, isInFront }) {
      if (!isInFront) return rest(payment);
      if (price !== seenPrice) return rest(payment, showError(newPrice(price)));
      const { trip } = payment;
      return { payment: { ...payment, phase: 'at the bank', order }, tasks: [{ type: 'visitBank', address, trip }] };
    },
    refused: (payment, { failure }) => rest(payment, { type: 'showError', failure }),
  },
  'at the bank': {
    bankAgreed(payment, { bankProcessId }) {
      const { request, ...order } = payment.order!;
      return issue(payment, { ...order, request: { ...request, BankProcessId: bankProcessId } });
    },
    refused: (payment, { failure }) => rest(payment, { type: 'showError', failure }),
    bankLeft: (payment) => rest(payment),
  },
  issuing: {
    issued(payment, { tickets, isOpen }) {
      const type = isOpen ? 'confirm' : 'reportBooked';
      return { payment: { phase: 'done', trip: payment.trip }, tasks: [{ type, order: payment.order!, tickets }] };
    },
    refused: (payment, { failure }) => rest(payment, { type: 'showError', failure }),
    lost: (payment) => ({ payment: { ...payment, phase: 'unheard' }, tasks: [showError(ticketLost)] }),
  },
  unheard: {
    pressed: (payment) => issue(payment, payment.order!),
  },
  done: {},
};

export const next = followTable(table);
