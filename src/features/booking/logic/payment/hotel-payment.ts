import type { Id } from '@/core/helpers/ids';
import type { Reservation } from '@/core/payments/payment-answer';
import { followTable, type PaymentTable, type Step } from '@/core/payments/table';
import type { ReservationPaymentCompletion, ReservationPaymentRequest } from '@/core/records/payment-calls';
import { Failure } from '@/core/services/failures';

export const stillUnheard =
  'Önceki ödemenizin sonucu hâlâ öğrenilemedi. Devam ederseniz bu rezervasyon için ayrıca ödeme alınır.';

export type PaymentPhase =
  | 'idle'
  /** The outcome of an earlier payment is being requested. */
  | 'asking'
  /** The forms are being asked for card and plan. */
  | 'collecting'
  /** The price is being requested, since it may have changed. */
  | 'pricing'
  | 'sending'
  | 'at the bank'
  | 'done';

/** The payment of one booking. */
export interface HotelPayment {
  phase: PaymentPhase;
  bookingId: Id;
  roomId: string | number;
  /** Approval of the bank, until the agency has answered it: it can be sent again without paying anew. */
  approval?: ReservationPaymentCompletion;
  /** Whether the answer to a payment was lost. No refusal settles that: the first attempt may have been booked. */
  isChargeUnheard?: boolean;
  /** Whether the outcome of the earlier payment was requested in vain: the traveller has seen that and may pay. */
  hasAsked?: boolean;
  /** Whether a new price was told since the last payment: an agency's may move a little with each question. */
  hasPriced?: boolean;
}

export interface Press {
  isNewsletterMember: boolean;
  /** Message about what the traveller still has to choose. */
  missing?: string;
  /** Whether there is an earlier payment to ask about. */
  hasQuestion: boolean;
}

export type PaymentEvent =
  | { type: 'pressed'; press: Press }
  | { type: 'earlierHeard'; isUnheard: boolean }
  | { type: 'collected'; request: ReservationPaymentRequest; isPriceKnown: boolean }
  | { type: 'formRefused' }
  /** `newPrice` is a message for travellers who saw another price at the press. */
  | { type: 'priced'; request: ReservationPaymentRequest; newPrice?: string }
  | { type: 'bankAsked'; address: string }
  /** `isOpen` unless the traveller has begun another booking meanwhile, or the app has no window. */
  | { type: 'booked'; reservation: Reservation; isOpen: boolean }
  | { type: 'refused'; failure: unknown }
  | { type: 'lost'; failure: unknown }
  | { type: 'bankAgreed'; result: string }
  | { type: 'bankLeft' };

export type PaymentTask =
  | { type: 'askForEarlier'; bookingId: Id }
  | { type: 'collect'; press: Press; roomId: HotelPayment['roomId'] }
  | { type: 'askPrice'; request: ReservationPaymentRequest }
  | { type: 'send'; request: ReservationPaymentRequest | ReservationPaymentCompletion }
  | { type: 'visitBank'; address: string }
  | { type: 'confirm'; reservation: Reservation; roomId: HotelPayment['roomId'] }
  | { type: 'reportBooked'; reservation: Reservation; bookingId: Id }
  | { type: 'showError'; failure: unknown };

type PaymentStep = Step<HotelPayment, PaymentTask>;

/** Ready for the next press. */
const rest = (payment: HotelPayment, ...tasks: PaymentTask[]): PaymentStep => ({
  payment: { ...payment, phase: 'idle' },
  tasks,
});

const refuse = (payment: HotelPayment, text: string) =>
  rest(payment, { type: 'showError', failure: new Failure('app', text) });

const send = (
  payment: HotelPayment,
  request: ReservationPaymentRequest | ReservationPaymentCompletion,
): PaymentStep => ({
  payment: { ...payment, phase: 'sending', hasPriced: false },
  tasks: [{ type: 'send', request }],
});

const table: PaymentTable<HotelPayment, PaymentEvent, PaymentTask> = {
  idle: {
    pressed(payment, { press }) {
      const { approval, hasAsked, bookingId, roomId } = payment;
      if (approval) return send(payment, approval);
      if (press.hasQuestion && !hasAsked) {
        return { payment: { ...payment, phase: 'asking' }, tasks: [{ type: 'askForEarlier', bookingId }] };
      }
      if (press.missing) return refuse(payment, press.missing);
      return { payment: { ...payment, phase: 'collecting' }, tasks: [{ type: 'collect', press, roomId }] };
    },
  },
  asking: {
    // A message about its outcome follows by itself.
    earlierHeard: (payment, { isUnheard }) =>
      isUnheard ? refuse({ ...payment, hasAsked: true }, stillUnheard) : rest(payment),
  },
  collecting: {
    collected: (payment, { request, isPriceKnown }) =>
      isPriceKnown
        ? send(payment, request)
        : { payment: { ...payment, phase: 'pricing' }, tasks: [{ type: 'askPrice', request }] },
    formRefused: (payment) => rest(payment),
  },
  pricing: {
    priced: (payment, { request, newPrice }) =>
      newPrice ? refuse({ ...payment, hasPriced: true }, newPrice) : send(payment, request),
    refused: (payment, { failure }) => rest(payment, { type: 'showError', failure }),
  },
  sending: {
    bankAsked: (payment, { address }) => ({
      payment: { ...payment, phase: 'at the bank', approval: undefined },
      tasks: [{ type: 'visitBank', address }],
    }),
    booked(payment, { reservation, isOpen }) {
      const { bookingId, roomId } = payment;
      return {
        payment: { phase: 'done', bookingId, roomId },
        tasks: [isOpen ? { type: 'confirm', reservation, roomId } : { type: 'reportBooked', reservation, bookingId }],
      };
    },
    refused: (payment, { failure }) => rest({ ...payment, approval: undefined }, { type: 'showError', failure }),
    lost: (payment, { failure }) => rest({ ...payment, isChargeUnheard: true }, { type: 'showError', failure }),
  },
  'at the bank': {
    bankAgreed(payment, { result }) {
      const approval = { bookingId: payment.bookingId, postResponseWithJson: result };
      return send({ ...payment, approval }, approval);
    },
    refused: (payment, { failure }) => rest(payment, { type: 'showError', failure }),
    bankLeft: (payment) => rest(payment),
  },
  done: {},
};

export const next = followTable(table);

/** Whether the hold is paused, since money may be on its way or gone. */
export const pausesHold = ({ phase, isChargeUnheard }: HotelPayment) =>
  !!isChargeUnheard || (phase !== 'idle' && phase !== 'collecting');
