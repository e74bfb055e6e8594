import type { Reservation } from '@/core/payments/payment-answer';
import { followTable, type PaymentTable, type Step } from '@/core/payments/table';
import type { ReservationPaymentCompletion, ReservationPaymentRequest } from '@/core/records/payment-calls';
import { Failure } from '@/core/services/failures';

export const stillUnheard =
  'Önceki ödemenizin sonucu hâlâ öğrenilemedi. Devam ederseniz bu rezervasyon için ayrıca ödeme alınır.';

export type PaymentPhase =
  | 'idle'
  /** An earlier payment is asked for, of which nobody has heard. */
  | 'asking'
  /** Card and plan are still to come from their forms. */
  | 'collecting'
  /** The price is asked for, since it was in question. */
  | 'pricing'
  | 'sending'
  | 'at the bank'
  /** An answer was lost: the booking may be made. */
  | 'unheard'
  | 'done';

/** The payment of one booking. */
export interface HotelPayment {
  phase: PaymentPhase;
  bookingId: string;
  roomId: string | number;
  /** What the bank has agreed to, until the agency has answered it: it can be sent again without paying anew. */
  approval?: ReservationPaymentCompletion;
  /** A card may have been charged at once. */
  isChargeUnheard?: boolean;
  /** The earlier payment was asked for in vain: whoever has been told so may pay. */
  hasAsked?: boolean;
}

export interface Press {
  isNewsletterMember: boolean;
  /** What the traveller has still to choose, in the words of the message. */
  missing?: string;
  /** An earlier payment can be asked for. */
  hasQuestion: boolean;
}

export type PaymentEvent =
  | { type: 'pressed'; press: Press }
  | { type: 'earlierHeard'; outcome: 'booked' | 'refused' | 'unheard'; press: Press }
  | { type: 'collected'; request: ReservationPaymentRequest; isPriceKnown: boolean }
  | { type: 'formRefused' }
  /** `newPrice`: the message for whoever has read another one at the press. */
  | { type: 'priced'; request: ReservationPaymentRequest; newPrice?: string }
  | { type: 'bankAsked'; address: string }
  /** `isOpen` unless the traveller has begun another booking meanwhile. */
  | { type: 'booked'; reservation: Reservation; isOpen: boolean }
  | { type: 'refused'; failure: unknown }
  | { type: 'lost'; failure: unknown }
  | { type: 'bankAgreed'; result: string }
  | { type: 'bankLeft' };

export type PaymentTask =
  | { type: 'askForEarlier'; press: Press }
  | { type: 'collect'; press: Press; roomId: HotelPayment['roomId'] }
  | { type: 'askPrice'; request: ReservationPaymentRequest }
  | { type: 'send'; request: ReservationPaymentRequest | ReservationPaymentCompletion }
  | { type: 'visitBank'; address: string }
  | { type: 'confirm'; reservation: Reservation; roomId: HotelPayment['roomId'] }
  | { type: 'reportBooked'; reservation: Reservation; bookingId: string }
  | { type: 'showError'; failure: unknown };

type PaymentStep = Step<HotelPayment, PaymentTask>;

/** Ready for the next press. */
function rest(payment: HotelPayment, ...tasks: PaymentTask[]): PaymentStep {
  const isUnheard = payment.approval || payment.isChargeUnheard;
  return { payment: { ...payment, phase: isUnheard ? 'unheard' : 'idle' }, tasks };
}

const refuse = (payment: HotelPayment, text: string) =>
  rest(payment, { type: 'showError', failure: new Failure('app', text) });

function begin(payment: HotelPayment, press: Press): PaymentStep {
  if (press.hasQuestion && !payment.hasAsked) {
    return { payment: { ...payment, phase: 'asking' }, tasks: [{ type: 'askForEarlier', press }] };
  }
  if (press.missing) return refuse(payment, press.missing);
  return { payment: { ...payment, phase: 'collecting' }, tasks: [{ type: 'collect', press, roomId: payment.roomId }] };
}

const send = (
  payment: HotelPayment,
  request: ReservationPaymentRequest | ReservationPaymentCompletion,
): PaymentStep => ({
  payment: { ...payment, phase: 'sending' },
  tasks: [{ type: 'send', request }],
});

const table: PaymentTable<HotelPayment, PaymentEvent, PaymentTask> = {
  idle: {
    pressed: (payment, { press }) => begin(payment, press),
  },
  unheard: {
    pressed: (payment, { press }) => (payment.approval ? send(payment, payment.approval) : begin(payment, press)),
  },
  asking: {
    earlierHeard(payment, { outcome, press }) {
      // What was booked is told by itself.
      if (outcome === 'booked') return rest(payment);
      if (outcome === 'refused') return begin(payment, { ...press, hasQuestion: false });
      return refuse({ ...payment, hasAsked: true }, stillUnheard);
    },
  },
  collecting: {
    collected: (payment, { request, isPriceKnown }) =>
      isPriceKnown
        ? send(payment, request)
        : { payment: { ...payment, phase: 'pricing' }, tasks: [{ type: 'askPrice', request }] },
    formRefused: (payment) => rest(payment),
  },
  pricing: {
    priced: (payment, { request, newPrice }) => (newPrice ? refuse(payment, newPrice) : send(payment, request)),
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
    lost: (payment, { failure }) =>
      rest(payment.approval ? payment : { ...payment, isChargeUnheard: true }, { type: 'showError', failure }),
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

/** While money may be on its way, or gone, the hold must not end. */
export const pausesHold = ({ phase, isChargeUnheard }: HotelPayment) =>
  !!isChargeUnheard || (phase !== 'idle' && phase !== 'collecting');
