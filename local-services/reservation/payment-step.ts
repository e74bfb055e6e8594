/*
 * Answers the calls of the payment step, from the list of methods and plans to the payment itself.
 * Calls that only read find the booking in any state, while those that change its extras ask for
 * an open one. The chosen part and plan come with each call and aren't stored by these handlers,
 * so each summary is made from the terms in its own call. A discount code is kept in the extras
 * instead, where later calls find it.
 */
import type {
  HtmlAnswer,
  InstallmentListResult,
  PaymentOptionRecord,
  SummaryAnswer,
} from '@/core/records/payment-calls';
import type { ReservationPriceSummary } from '@/core/records/reservation';
import type { PriceAnswer } from '@/core/records/reservation-calls';
import { text } from '../member/state';
import { Refusal, type Call, type Route } from '../route';
import { wait } from '../wait';
import { findBooking, openBookingOf } from './booking';
import { writeContract, writePreInformation } from './contracts';
import { cardKind } from './data/cards';
import { codes } from './data/extras';
import { optionsOf, termsOf } from './methods';
import { complete } from './pay';
import { plansByBank, plansOf } from './plans';
import { spendPoints } from './points';
import { summarize } from './price';

type Body = Call['body'];

async function listPlans(body: Body): Promise<InstallmentListResult> {
  const booking = findBooking(body);
  // Digits that aren't listed fall back to the usual card: bank 4 with 1, 2 or 3 installments.
  const kind = cardKind(text(body.bin));
  // The wait comes before the summary, so the prices are those at the time of the answer.
  await wait(kind.plansAfter ?? 0);
  // The plan is blanked out: one chosen for an earlier card must neither change the amount to be
  // split nor cause a refusal. The choice of paying a part still counts.
  const summary = summarize(booking, termsOf({ ...body, installmentId: '' }));
  // The bank charges in lira, whatever the stay is priced in.
  const installments = plansByBank(summary.localTransactionAmount!, 'TL', plansOf(kind), !kind.isTrusted);
  return { installments, summary };
}

function applyCode(body: Body): SummaryAnswer {
  const booking = openBookingOf(body);
  // Codes are listed in capitals, so "yaz10" is found as YAZ10 and takes 10 per cent off.
  const code = text(body.code).toUpperCase();
  const off = codes[code];
  // Undefined is an unknown code and null one that has run out, so the two need strict comparisons
  // to get their own messages.
  if (off === undefined) throw new Refusal('Girdiğiniz indirim kodu geçerli değil.');
  if (off === null) throw new Refusal('Girdiğiniz indirim kodunun süresi dolmuş.');
  // There is room for one code: a new one replaces the one before.
  booking.extras = { ...booking.extras, code };
  return { summary: summarize(booking, termsOf(body)) };
}

function removeDiscount(body: Body): SummaryAnswer {
  const booking = openBookingOf(body);
  // The id of a discount is its code as stored, in capitals. With no code applied, nothing matches
  // and the call is refused.
  if (text(body.id) !== booking.extras.code) throw new Refusal('Bu indirim kaldırılamaz.');
  booking.extras = { ...booking.extras, code: undefined };
  return { summary: summarize(booking, termsOf(body)) };
}

export const paymentStep: Route[] = [
  {
    call: 'POST /reservation/payment',
    answer: ({ body }): { options: PaymentOptionRecord[] } => ({ options: optionsOf(findBooking(body)) }),
  },
  { call: 'POST /reservation/installment-list', answer: ({ body }) => listPlans(body) },
  {
    call: 'POST /reservation/payment-options',
    answer({ body }) {
      // An open booking costs what has been added and taken off since its price was named.
      const booking = body.type === 'basket' ? findBooking({ ...body, bookingId: body.id }) : undefined;
      // For a basket the price in the call is ignored; for other types it is taken from there.
      const price = booking ? summarize(booking).localTotalAmount : Number(body.price);
      // Written this way round to refuse NaN too, which a missing price gives.
      if (!(price > 0)) throw new Refusal('Taksit seçenekleri bulunamadı.');
      // The total of a booking is already in lira, so the currency in the call counts only without
      // one.
      return { installments: plansByBank(price, (!booking && text(body.currency)) || 'TL') };
    },
  },
  {
    call: 'POST /reservation/price-summary',
    answer: ({ body }): ReservationPriceSummary => summarize(findBooking(body), termsOf(body)),
  },
  { call: 'POST /reservation/apply-campaign', answer: ({ body }) => applyCode(body) },
  { call: 'POST /reservation/remove-campaign', answer: ({ body }) => removeDiscount(body) },
  {
    call: 'POST /reservation/contract',
    answer: ({ body }): HtmlAnswer => ({ html: writeContract(findBooking(body), termsOf(body)) }),
  },
  {
    call: 'POST /reservation/pre-information',
    answer: ({ body }): HtmlAnswer => ({ html: writePreInformation(findBooking(body), termsOf(body)) }),
  },
  { call: 'POST /reservation/complete', answer: ({ body }) => complete(body) },
  { call: 'POST /payment/loyalty-create-provision', answer: ({ body }) => spendPoints(body) },
  {
    call: 'POST /payment/loyalty-cancel-provision',
    answer({ body }): PriceAnswer {
      const booking = openBookingOf(body);
      // Only the points are cleared; the other extras, such as a code, stay.
      booking.extras = { ...booking.extras, points: undefined };
      return { priceSummary: summarize(booking) };
    },
  },
];
