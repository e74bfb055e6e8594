/*
 * Takes payment for a booking in one request or two. The first checks the method and the card,
 * then either books at once or puts the payment into `atBank` and answers with the bank's page.
 * The second brings the bank's result, finds that payment by its number and books it. A payment
 * carries its own extras and summary, so what is booked is what was priced, even if the booking
 * has changed in between.
 */
import type { ReservationPaymentResponse, ThreeDSecureResult } from '@/core/records/payment-calls';
import { today } from '../hotels/stay';
import { state, text } from '../member/state';
import { LostAnswer, Refusal, type Call } from '../route';
import { wait } from '../wait';
import { allBookings, findBooking, openBookingOf, refuseIfMade, type Booking, type Payment } from './booking';
import { cardKind, type CardKind } from './data/cards';
import { optionsOf, termsOf } from './methods';
import { plansOf } from './plans';
import { summarize, type Terms } from './price';
import { toTrip } from './trip';

type Body = Call['body'];

/** Signature by which the agency recognises the bank's answer. */
export const SIGNATURE = 'YWJjZA==';

const FIRST_NUMBER = 4_200_001;
const LATE_MS = 70_000;

/**
 * Built from the payment alone, so that a repeated result gets the same answer as the first.
 * Without a charge the list of payments is empty.
 */
const bookedAnswer = ({ summary, charge, extras }: Payment, number: string): ReservationPaymentResponse => {
  const { departureFlight, returnFlight, departureTransfer, returnTransfer } = extras.transport;
  return {
    status: 'success',
    reservation: {
      number,
      summary,
      detail: {
        payments: charge ? [charge] : [],
        extraServices: extras.services,
        flights: [departureFlight, returnFlight].filter(Boolean),
        transfers: [departureTransfer, returnTransfer].filter(Boolean),
        busses: [],
      },
    },
  };
};

/** Makes the booking as it was paid for, whatever has been changed since. */
function book(booking: Booking, payment: Payment): ReservationPaymentResponse {
  // Counts the bookings made so far, so it must run before `made` is set: the first gets 4200001,
  // the third 4200003.
  const number = String(FIRST_NUMBER + allBookings().filter(({ made }) => made).length);
  const { charge, extras } = payment;
  // Puts back the extras that were paid for, dropping later changes.
  Object.assign(booking, { made: { number, payment }, extras });
  if (charge) booking.charges.push(charge.amount);
  // Without points in the extras no member is found, and nothing is taken off. The balance stops
  // at 0: 100 points less 150 leave 0.
  const member = state.members.find(({ id }) => id === extras.points?.memberId);
  if (member) member.points = Math.max(0, Number(member.points) - extras.points!.amount);
  state.bookings.unshift(toTrip(booking, number, payment));
  return bookedAnswer(payment, number);
}

function askBank(booking: Booking, payment: Payment): ReservationPaymentResponse {
  // The number in the address is the position counted from 1, hence the push comes first: the
  // first payment gets 1, and `finish` reads it at index 0. Taking payments out of `atBank` would
  // shift the numbers.
  booking.atBank.push(payment);
  return { status: 'popupverify', popupUrl: `/bank/3d-secure?md=${booking.atBank.length}` };
}

/** Reads the number of a card, and refuses one that can't be charged. */
function readCard(body: Body): string {
  const [number, month, year, code] = ['Number', 'ExpMonth', 'ExpYear', 'Cvv'].map((key) =>
    text(body[`creditCard${key}`]),
  );
  // Year and month compare as text, and a card stays valid through its last month: "2025-06" has
  // not ended in June 2025. Badly written values are left to the check of the form.
  const hasEnded = `${year}-${month}` < today().slice(0, 7);
  const isWhole = /^\d{16}$/.test(number!) && /^(0[1-9]|1[0-2])$/.test(month!) && /^\d{4}$/.test(year!);
  if (!isWhole || hasEnded || !/^\d{3}$/.test(code!) || !text(body.creditCardHolder))
    throw new Refusal('Lütfen kart bilgilerinizi kontrol ediniz.');
  return number!;
}

/**
 * 1234567890123456 becomes "1234 56** **** 3456".
 */
const mask = (number: string) => `${number.slice(0, 4)} ${number.slice(4, 6)}** **** ${number.slice(-4)}`;

function paymentOf(booking: Booking, methodName: string, terms: Terms = {}): Payment {
  const summary = summarize(booking, terms);
  // The charge is in lira whatever the currency of the stay, and covers just the part due now.
  // Without a plan it counts as one installment.
  const amount = summary.localTransactionAmount!;
  const installment = terms.plan?.installment ?? 1;
  return { extras: booking.extras, summary, charge: { methodName, installment, amount, currencyCode: 'TL' } };
}

async function payByCard(booking: Booking, body: Body): Promise<ReservationPaymentResponse> {
  const number = readCard(body);
  const { fault, isTrusted, ...kind }: CardKind = cardKind(number);
  const terms = termsOf(body);
  // `termsOf` has only made sure that the plan exists; here it must also be one for this card.
  if (!plansOf(kind).some(({ id }) => id === terms.plan?.id))
    throw new Refusal('Seçtiğiniz taksit seçeneği kartınız için geçerli değil.');
  if (fault === 'refused')
    throw new Refusal('Kartınız bankanız tarafından reddedildi. Lütfen başka bir kart ile deneyiniz.');
  // Up to here nothing has been recorded, so the traveller can try again.
  if (fault === 'no booking') return { status: 'error' };

  const payment = paymentOf(booking, 'CREDITCARD', terms);
  payment.charge!.mask = mask(number);
  // Kept with the payment, because this fault shows only when the bank's result comes in.
  payment.isAnswerLost = fault === 'lost answer';
  if (!isTrusted) return askBank(booking, payment);
  // Booked before the wait: the booking exists even if the caller has given up by the time of the
  // answer.
  const answer = book(booking, payment);
  if (fault === 'late answer') await wait(LATE_MS);
  return answer;
}

function pay(booking: Booking, body: Body) {
  const method = optionsOf(booking).find(({ code }) => code === body.optionCode);
  if (!method) throw new Refusal('Bu ödeme yöntemi rezervasyonunuz için sunulmuyor.');
  // The address is stored together with the guests' forms, so its absence shows that they haven't
  // been accepted yet.
  if (!booking.email) throw new Refusal('Lütfen önce misafir bilgilerini tamamlayınız.');
  if (method.code === 'creditcard') return payByCard(booking, body);
  const payment = paymentOf(booking, method.code.toUpperCase());
  // Without a card the charge is dropped, so nothing is added to the booking's charges. The other
  // methods go through the bank's page like a card.
  return method.code === 'nocreditcard' ? book(booking, { ...payment, charge: undefined }) : askBank(booking, payment);
}

/**
 * Unreadable JSON and `null` both become an empty result, which `finish` refuses as not confirmed.
 */
function readResult(result: unknown): ThreeDSecureResult {
  try {
    return JSON.parse(text(result)) ?? {};
  } catch {
    return {};
  }
}

/** Books what the bank has agreed to, even after the hold, and only once however often its result comes. */
function finish(booking: Booking, result: ThreeDSecureResult): ReservationPaymentResponse {
  // A missing or unknown number finds no payment and is refused below.
  const payment = booking.atBank[Number(result.md) - 1];
  if (!payment || result.hash !== SIGNATURE || result.status?.toLowerCase() !== 'success')
    throw new Refusal('Bankanızın onayı doğrulanamadı. Kartınızdan ödeme alınmadı.');
  const { made } = booking;
  // The same payment again gets its first answer. This comes before `refuseIfMade`, which is left
  // to deal with a different payment for a booking already made.
  if (made?.payment === payment) return bookedAnswer(payment, made.number);
  refuseIfMade(booking);
  const answer = book(booking, payment);
  // Thrown after booking, so the booking stands, and sending the result again brings the answer.
  if (payment.isAnswerLost) throw new LostAnswer();
  return answer;
}

/**
 * Answers the first request of a payment, or the second with the bank's result. The latter needs no session: it may
 * have ended while the bank was asking.
 */
export const complete = ({ postResponseWithJson, ...body }: Body) =>
  postResponseWithJson === undefined
    ? pay(openBookingOf(body), body)
    : finish(findBooking({ bookingId: body.bookingId }), readResult(postResponseWithJson));
