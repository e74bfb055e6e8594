/*
 * Runs the reservation and member routes in process, without HTTP, and checks prices, payments,
 * club points, guest data and contract texts. Most tests open a booking through the same calls in
 * the same order as a guest would: init, then continue with the guests, then extras or payment.
 * The routes keep bookings and confirmed phones between calls, so both modules are reset before
 * each test. Expected amounts rest on the seeded hotels, cards and members, and a change of that
 * data can break tests whose logic is still right.
 */
import type { Id } from '@/core/helpers/ids';
import type { InstallmentListResult, ReservationPaymentResponse } from '@/core/records/payment-calls';
import type { ReservationPriceSummary } from '@/core/records/reservation';
import type { ReservationInitResult } from '@/core/records/reservation-calls';
import { findHotel } from '../hotels/all-hotels';
import { usualPrice } from '../hotels/rooms';
import { dayAfter, stayFrom, today } from '../hotels/stay';
import { member } from '../member';
import { members } from '../member/data/members';
import { LostAnswer, Unauthorised } from '../route';
import { tourPage } from '../tours/tour-page';
import { listBookings, reservation } from '.';

/** Hotels: a plain one for 8,500, one with whatever can be added, and one that many points could pay a part of. */
const plain = 1142;
const rich = 1143;
const dear = 1006;
/**
 * Counted from the real day on which the tests load, so the stay lies ahead whenever they run.
 */
const checkIn = dayAfter(today(), 40);

type Body = Record<string, unknown>;

/**
 * Finds the route by its exact method and path. A mistyped path gives no route, and the call fails
 * with a TypeError instead of a refusal.
 */
const call = async <Answer = { priceSummary: ReservationPriceSummary }>(path: string, body: Body = {}) => {
  const route = [...reservation.routes, ...member.routes].find((each) => each.call === `POST ${path}`)!;
  return (await route.answer({ body, query: new URLSearchParams() })) as Answer;
};

/**
 * The id is wrapped in a list because findProduct expects one. A single id is tried as a hotel
 * price first and then as a tour price, so this serves both kinds.
 */
const start = (priceId: unknown, more: Body = {}) =>
  call<ReservationInitResult>('/reservation/init-reservation', { priceId: [priceId], ...more });

/** The first price of a hotel's page, for two adults and five nights. */
const priceFor = (hotelId: number, childAges: number[] = []) =>
  usualPrice(findHotel(hotelId)!, stayFrom(checkIn, 5, { adults: 2, childAges }))!.id!;

/** Opens a booking for two adults and gives it its guests. */
async function open(hotelId = plain, caller: Body = {}) {
  // Returns the answer of the first call, so its price summary is the one from before the guests
  // were sent. Pass a member's ids as the caller to open the booking for someone signed in.
  const opened = await start(priceFor(hotelId), caller);
  const { bookingId } = opened;
  await call('/reservation/continue-reservation', { bookingId, bookingEmail: 'ayse@example.com', customers: couple });
  return opened;
}

/**
 * One woman and one man, which the couple campaign in the guest tests depends on.
 */
const couple = [
  { customerId: 1, firstName: 'Ayşe', lastName: 'Kaya', gender: 'F', birthDate: '1990-01-01' },
  { customerId: 2, firstName: 'Can', lastName: 'Kaya', gender: 'M', birthDate: '1990-01-01' },
];

/**
 * The six digits of the bin and ten more make a number of 16. The bin decides how the simulated
 * bank behaves, and the plan id has to suit that card.
 */
const card = (bin: string, installmentId: number) => ({
  optionCode: 'creditcard',
  actionCode: 'total',
  creditCardHolder: 'Ayşe Kaya',
  creditCardNumber: `${bin}0000001111`,
  creditCardExpMonth: '12',
  creditCardExpYear: '2099',
  creditCardCvv: '123',
  installmentId,
});
/**
 * Plan 301 is a single payment at bank 3, which gives no discount for it, so the charge equals the
 * booking's total. This card is charged straight away.
 */
const atOnce = card('540061', 301);
/**
 * Plan 103 is three instalments at bank 1, within its nine free ones, so the amount stays
 * unchanged here too. This card is charged once the bank's result has come in through bankSays.
 */
const withBank = card('411111', 103);

const pay = (bookingId: Id, body: Body) =>
  call<ReservationPaymentResponse>('/reservation/complete', { bookingId, ...body });

/**
 * A result that the route accepts. Its md tells which payment it belongs to: '1' is the first one
 * started in a test, '2' the second.
 */
const yes = { status: 'success', hash: 'YWJjZA==', md: '1' };
/**
 * The bank's result goes to the same route as a card payment, but as JSON text in a single field
 * and without card data.
 */
const bankSays = (bookingId: Id, result: Body = yes) =>
  pay(bookingId, { postResponseWithJson: JSON.stringify(result) });

/**
 * Reads the charges from the stored bookings rather than from an answer, so a second charge shows
 * even where the answers look right.
 */
const chargesOf = (id: Id) => listBookings().find(({ bookingId }) => bookingId === id)!.charges;

// Without this, bookings left by an earlier test would show up in listBookings and still hold club
// points, and a confirmed phone would stay confirmed.
beforeEach(() => {
  reservation.reset!();
  member.reset!();
});
// Some tests set a fake clock. It is undone here so that a failed test cannot pass its time on to
// the next one.
afterEach(() => jest.useRealTimers());

/** Confirms a phone by its code, as the app does before points are spent. */
async function confirmPhone(phone: string) {
  // The second call names no phone; the token from the first one links the code to it.
  const { token } = await call<{ token: string }>('/member/send-sms-confirmation', { phone, template: 'zvClubPay' });
  await call('/member/verify-sms-confirmation', { token, code: '123456' });
}

describe('the price', () => {
  it('follows each change by what it costs, and back', async () => {
    const { bookingId, priceSummary: opened, customerDetail } = await open(rich);
    // This hotel's new booking already holds 2 × 75 = 150 on top of the room price, before the
    // test adds anything.
    expect(opened.totalAmount).toBe(opened.accommodationAmount + 2 * 75);
    // The type never can be assigned to anything, so each use states the type of its answer at the
    // variable.
    const ask = (path: string, body: Body) => call<never>(`/reservation/${path}`, { bookingId, ...body });
    const airports = { departureAirport: 'SAW', returnAirport: 'SAW' };
    const { departureFlights, returnFlights }: Record<string, { id: string; totalPrice: number }[]> = await ask(
      'search-flight',
      airports,
    );
    const [there, back] = [departureFlights![0]!, returnFlights![0]!];
    const flights = { departureFlightId: there.id, returnFlightId: back.id };
    const early = { customerId: 1, serviceId: 11 };
    const insurance = customerDetail!.insurance!.price!;

    // Each step names the change it should make, and the total is carried along. The costs add up
    // to 0, so the last summary has to be back at the opening total, which shows that every
    // removal undoes its addition in full.
    let total = opened.totalAmount;
    for (const [path, body, costs] of [
      ['add-additional-service', { list: [early] }, 450],
      // Pressed again because the answer was lost.
      ['add-additional-service', { list: [early] }, 0],
      ['add-insurance', {}, insurance],
      ['add-flight', flights, there.totalPrice + back.totalPrice],
      ['remove-additional-service', early, -450],
      ['remove-insurance', {}, -insurance],
      ['remove-flight', flights, -there.totalPrice - back.totalPrice],
    ] as const) {
      const { priceSummary }: { priceSummary: ReservationPriceSummary } = await ask(path, body);
      total += costs;
      // The path is compared as well so that a failure names its step. Both amounts are equal
      // because neither a plan nor a partial payment is chosen.
      expect([path, priceSummary.totalAmount, priceSummary.transactionAmount]).toEqual([path, total, total]);
    }
  });

  // Plans 103 and 106 have a factor of 1 and leave the price alone, while 201 has 0.95. In a
  // partial payment the 5 per cent applies to the half paid now, so the total falls by 2.5 per
  // cent.
  it.each([
    ['total', '411111', 103],
    ['total', '424242', 201],
    ['partial', '411111', 106],
    ['partial', '424242', 201],
  ])('of a %s payment is what the plan of card %s says', async (actionCode, bin, installmentId) => {
    // The last part of a price id picks another price of the same room, here one in euros. This
    // keeps amounts in the booking's currency apart from those in lira, which would be equal
    // otherwise.
    const inEuros = String(priceFor(plain)).replace('1142-1-1', '1142-1-2');
    const { bookingId, priceSummary } = await start(inEuros);
    const choice = { bookingId, optionCode: 'creditcard', actionCode };
    const { installments } = await call<InstallmentListResult>('/reservation/installment-list', { ...choice, bin });
    const plan = installments![0]!.options!.find(({ id }) => id === installmentId)!;
    const summary = await call<ReservationPriceSummary>('/reservation/price-summary', { ...choice, installmentId });
    const { partialPaymentInfo: parts, localTotalAmount, localTransactionAmount, discounts } = summary;

    // Plans are quoted in lira, so they are compared with the local amount.
    expect(plan.price).toBe(localTransactionAmount);
    const off = discounts.reduce((sum, { amount }) => sum + amount, 0);
    // The card's discount has a line of its own among the discounts, and without it this sum would
    // not come out. The comparison is close rather than exact because it adds up fractions.
    expect(summary.accommodationAmount - off).toBeCloseTo(summary.totalAmount);
    // The app is told to ask for a new price exactly when the plan changes the total.
    expect(plan.trigger !== undefined).toBe(localTotalAmount !== priceSummary.localTotalAmount);
    if (actionCode === 'total') expect([parts, localTotalAmount]).toEqual([undefined, plan.price]);
    else expect(parts!.localAmount + parts!.localRemainingAmount).toBe(localTotalAmount);
  });

  it('is the one that the plans of all banks are for', async () => {
    const { bookingId } = await open();
    await call('/reservation/apply-campaign', { bookingId, campaignId: 0, code: 'YAZ10' });
    // The request still names 8500, but the code takes 10 per cent off the booking. The expected
    // 7650 shows that the plans follow the booking and not the price sent along.
    const table = { id: bookingId, type: 'basket', currency: 'TL', price: 8500 };
    const { installments } = await call<InstallmentListResult>('/reservation/payment-options', table);
    expect(installments![0]!.options![0]!.price).toBe(7650);
  });

  it('takes a right code once, and gives it back', async () => {
    const { bookingId } = await open();
    // A code that has run out and one that does not exist are refused with different messages.
    // Applying the right one twice must leave a single discount of 850, not 1700.
    const apply = (code: string) =>
      call<{ summary: ReservationPriceSummary }>('/reservation/apply-campaign', { bookingId, campaignId: 0, code });
    await expect(apply('ESKI1')).rejects.toThrow('süresi');
    await expect(apply('YAZ11')).rejects.toThrow('geçerli değil');
    await apply('YAZ10');
    const { summary } = await apply('YAZ10');
    expect(summary).toMatchObject({ totalAmount: 7650, discounts: [{ amount: 850, canRemove: true }] });
    const removed = await call('/reservation/remove-campaign', { bookingId, id: summary.discounts[0]!.id });
    expect(removed).toMatchObject({ summary: { totalAmount: 8500, discounts: [] } });
  });
});

describe('a booking is paid', () => {
  it('once, and then left alone', async () => {
    const { bookingId } = await open();
    const { reservation: made } = await pay(bookingId, atOnce);
    expect(made).toMatchObject({
      summary: { totalAmount: 8500 },
      detail: { payments: [{ methodName: 'CREDITCARD', mask: '5400 61** **** 1111', installment: 1, amount: 8500 }] },
    });
    // Neither the same card, another card nor another method may pay again. Each refusal names the
    // reservation's number, so the guest learns that the booking is already made.
    for (const other of [atOnce, withBank, { optionCode: 'worldpay' }])
      await expect(pay(bookingId, other)).rejects.toThrow(made!.number);
    const again = { bookingId, bookingEmail: 'ayse@example.com', customers: couple };
    // Sending the same guests again has to pass after payment, as a repeated request changes
    // nothing. The list below shows that a real change, such as another e-mail address, is
    // refused.
    await call('/reservation/continue-reservation', again);
    for (const [path, body] of [
      ['add-insurance', { bookingId }],
      ['continue-reservation', { ...again, bookingEmail: 'can@example.com' }],
    ] as const)
      await expect(call(`/reservation/${path}`, body)).rejects.toThrow(made!.number);
    expect(chargesOf(bookingId)).toEqual([8500]);
  });

  it('once, though the answer was lost and the bank’s result comes again', async () => {
    const { bookingId } = await open();
    expect(await pay(bookingId, card('400004', 401))).toMatchObject({ status: 'popupverify' });
    // With this card the first result ends in a lost answer. The two repeats must both succeed
    // with the same reservation, and the charge must still be a single one.
    await expect(bankSays(bookingId)).rejects.toThrow(LostAnswer);
    const [first, second] = [await bankSays(bookingId), await bankSays(bookingId)];
    expect(first.reservation!.number).toBe(listBookings()[0]!.number);
    expect(second).toEqual(first);
    expect(chargesOf(bookingId)).toEqual([8500]);
  });

  it('once, though the bank agreed to two payments', async () => {
    const { bookingId } = await open();
    await pay(bookingId, withBank);
    await pay(bookingId, withBank);
    // The later payment is settled first. The result of the earlier one is valid too, but comes to
    // a booking that is already paid and must not add a charge.
    await bankSays(bookingId, { ...yes, md: '2' });
    await expect(bankSays(bookingId)).rejects.toThrow('ödemesi alındı');
    expect(chargesOf(bookingId)).toHaveLength(1);
  });

  it('for what the bank was asked about, whatever has been added since', async () => {
    const { bookingId } = await open();
    await pay(bookingId, withBank);
    // The service is added between the request to the bank and its result. The charge has to stay
    // at the 8500 that the bank was asked about.
    await call('/reservation/add-additional-service', { bookingId, list: [{ customerId: 1, serviceId: 11 }] });
    expect(await bankSays(bookingId)).toMatchObject({ reservation: { summary: { totalAmount: 8500 } } });
    expect(chargesOf(bookingId)).toEqual([8500]);
  });

  it('by the bank’s result, though the member’s session has ended', async () => {
    const { bookingId } = await open();
    await pay(bookingId, withBank);
    // A real member with a login that is no longer valid. It stops a new payment, but the bank's
    // result must still count, since that payment was started before.
    const ended = { memberId: members[0]!.id, memberLoginId: 'ended' };
    await expect(pay(bookingId, { ...withBank, ...ended })).rejects.toThrow(Unauthorised);
    expect(await pay(bookingId, { postResponseWithJson: JSON.stringify(yes), ...ended })).toHaveProperty('reservation');
  });

  it('late by the bank, but by nobody else after the hold', async () => {
    // The first booking has a payment under way when the hold ends, and the second has none. That
    // difference decides which of them can still be paid.
    const [{ bookingId }, other] = [await open(), await open()];
    await pay(bookingId, withBank);
    // Set after the payment has started, so that the clock jumps past the hold while the bank's
    // result is outstanding.
    jest.useFakeTimers({ now: Date.now() + 15 * 60_000 });
    await expect(pay(other.bookingId, atOnce)).rejects.toThrow('süre doldu');
    await expect(call('/reservation/add-insurance', { bookingId })).rejects.toThrow('süre doldu');
    expect(await bankSays(bookingId)).toMatchObject({ status: 'success' });
    expect(listBookings().map(({ charges }) => charges)).toEqual([[8500], []]);
  });

  it.each([
    ['cut hash', { ...yes, hash: 'YWJjZA' }],
    ['refusal', { ...yes, status: 'fail' }],
    ['result of no payment', { ...yes, md: '2' }],
    ['result of another kind', {}],
  ])('by no %s', async (_, result) => {
    // Each case spoils one thing about a result that would otherwise pass, except the last, which
    // is valid JSON without any of the fields. All must end without a charge.
    const { bookingId } = await open();
    await pay(bookingId, withBank);
    await expect(bankSays(bookingId, result)).rejects.toThrow('doğrulanamadı');
    expect(chargesOf(bookingId)).toEqual([]);
  });

  // Plan 306 exists, as six instalments of bank 3, so the second case shows that a known plan id
  // is not enough. The others are a card that is declined, one that has expired, and payment
  // without a card at a hotel that does not offer it.
  it.each([
    [card('400000', 401), 'reddedildi'],
    [card('540061', 306), 'taksit'],
    [{ ...atOnce, creditCardExpYear: '2020' }, 'kart bilgilerinizi'],
    [{ optionCode: 'nocreditcard' }, 'sunulmuyor'],
  ])('not when it is refused', async (body, message) => {
    const { bookingId } = await open();
    await expect(pay(bookingId, body)).rejects.toThrow(message);
    // This card fails with a status in the answer instead of an error. After both failures the
    // booking must still be open, which the last payment proves.
    expect(await pay(bookingId, card('400001', 401))).toEqual({ status: 'error' });
    expect(chargesOf(bookingId)).toEqual([]);
    expect(await pay(bookingId, atOnce)).toMatchObject({ status: 'success' });
  });

  it('and is among the trips of whoever is signed in, at night for the same day', async () => {
    // In a time zone ahead of UTC by more than 40 minutes, it is still the day before in UTC at
    // 00:40. A date worked out through UTC would then be a day early, which the check of startDate
    // would catch.
    jest.useFakeTimers({ now: new Date().setHours(0, 40) });
    const [{ id: memberId, loginId: memberLoginId }] = members as [(typeof members)[0]];
    const { bookingId } = await open(plain, { memberId, memberLoginId });
    const { reservation: made } = await pay(bookingId, atOnce);
    const trips = await call<{ id: string }[]>('/member/list-bookings', { memberId, memberLoginId });
    expect(trips[0]).toMatchObject({ id: made!.number, totalPrice: 8500, name: 'İki Çeşme Cunda' });
    expect(await call('/member/get-booking', { bookingId })).toMatchObject({
      startDate: `${checkIn}T14:00:00`,
      customers: [{ firstName: 'Ayşe' }, { firstName: 'Can' }],
      payments: [{ mask: '5400 61** **** 1111', amount: 8500 }],
    });
  });
});

describe('club points', () => {
  const [elif] = members as [(typeof members)[0]];
  // Without a memberLoginId this is a guest who names the member by id alone; pass one through
  // more to spend as the member.
  const spend = (bookingId: Id, amount: number, more = {}) =>
    call<{ message: string }>('/payment/loyalty-create-provision', { bookingId, memberId: elif.id, amount, ...more });

  it('pay a part once the phone is confirmed, never more than there are', async () => {
    // Two open bookings draw on the same balance, so points held by one must be missing in the
    // other. Both are dear enough for the balance of 1250 to be the limit rather than the share of
    // the price.
    const [{ bookingId }, other] = [await open(dear), await open(dear)];
    await expect(spend(bookingId, 100)).rejects.toThrow('doğrulayınız');
    await confirmPhone(elif.phoneNumber);
    const { member: found } = await call<{ member: { availablePoints: number } }>('/member/get-by-gsm', {
      gsm: elif.phoneNumber,
      bookingId,
    });
    expect(found).toMatchObject({ id: elif.id, isLoyaltyMember: true, availablePoints: 1250 });
    expect(await spend(bookingId, 1251)).toEqual({ message: 'INSUFFICIENT' });
    expect(await spend(bookingId, 1200)).toMatchObject({
      message: 'OK',
      priceSummary: { discounts: [{ amount: 1200 }] },
    });
    // 1200 of the 1250 points are held by the first booking, so 50 are left and 100 are too many.
    expect(await spend(other.bookingId, 100)).toEqual({ message: 'INSUFFICIENT' });

    // Cancelling frees the 1200 points. The other booking then uses 1000 and is paid, and these
    // stay spent: 250 can still be used, 251 cannot.
    await call('/payment/loyalty-cancel-provision', { bookingId });
    await spend(other.bookingId, 1000);
    await pay(other.bookingId, atOnce);
    expect(await spend(bookingId, 251)).toEqual({ message: 'INSUFFICIENT' });
    expect(await spend(bookingId, 250)).toMatchObject({ message: 'OK' });
  });

  it('want a new code from a member each time', async () => {
    const { bookingId } = await open(dear);
    await confirmPhone(elif.phoneNumber);
    const signedIn = { memberLoginId: elif.loginId };
    // Spending as a signed-in member uses up the confirmation, so the same request fails right
    // after. In the test above, a guest spends several times on one confirmation.
    await spend(bookingId, 100, signedIn);
    await expect(spend(bookingId, 100, signedIn)).rejects.toThrow('doğrulayınız');
  });
});

describe('the guests', () => {
  const go = (bookingId: Id, customers: Body[]) =>
    call('/reservation/continue-reservation', { bookingId, bookingEmail: 'a@example.com', customers });

  it('of five years are taken with a birth date of that age only', async () => {
    const { bookingId, customerDetail } = await start(priceFor(plain, [5]));
    // The two adults come first, so the child is the third customer.
    const [, , child] = customerDetail!.rooms![0]!.customers!;
    const { startBirthDate, endBirthDate } = child!;
    expect(child).toMatchObject({ type: 'child', extraServices: [{ options: [{ name: 'Çocuk Kulübü' }] }] });
    // The allowed dates come from the server's own answer. One day before the first and one day
    // after the last must both be refused, which pins down the two ends of the range.
    const goWith = (birthDate: string) => go(bookingId, [...couple, { ...couple[0]!, customerId: 3, birthDate }]);
    await expect(goWith(dayAfter(startBirthDate!, -1))).rejects.toThrow('doğum tarihi');
    await expect(goWith(dayAfter(endBirthDate!))).rejects.toThrow('doğum tarihi');
    // Birth date that the app fills in by itself.
    await goWith(`${Number(today().slice(0, 4)) - 5}${today().slice(4)}`);
  });

  it.each([
    ['without a name', [couple[0]!], 'adı ve soyadı'],
    ['as a couple of two women', [couple[0]!, { ...couple[1]!, gender: 'F' }], '1 erkek 1 kadın'],
  ])('do not go on %s', async (_, customers, message) => {
    const { bookingId } = await open(rich);
    // Campaign 31 asks for one man and one woman. It is added after the guests were accepted, so
    // the rule has to be checked when they are sent again.
    await call('/reservation/add-action', { bookingId, actionId: 31 });
    await expect(go(bookingId, customers)).rejects.toThrow(message);
    // The same booking goes on with the right guests, so a refusal does not block it.
    await go(bookingId, couple);
  });

  it('of a tour name their stop and a document', async () => {
    const { accommodations, discountedPrice } = tourPage({ id: 821, adults: 1, childAges: [] });
    // The price id is taken from the tour's page, as the app would do, because ids are not fixed
    // in the test.
    const priceId = String(accommodations?.[0]?.facilities?.[0]?.seasonPrices?.[0]?.seasons?.[0]?.id);
    const { bookingId, priceSummary, customerDetail } = await start(priceId);
    expect(priceSummary).toMatchObject({ accommodationAmount: 0, tourAmount: discountedPrice });
    const transportPointId = customerDetail!.rooms![0]!.customers![0]!.transportPoints![0]!.id;
    // Each of the first two attempts lacks one thing: the stop, then the document. The last one
    // shows that a passport number can stand in for an identity number.
    await expect(go(bookingId, [{ ...couple[0]!, identityCardNumber: '10000000146' }])).rejects.toThrow('biniş');
    await expect(go(bookingId, [{ ...couple[0]!, transportPointId }])).rejects.toThrow('kimlik');
    await go(bookingId, [{ ...couple[0]!, transportPointId, passportNumber: 'U1234567' }]);
  });
});

it('shows what guests typed as text in the contracts', async () => {
  const { bookingId } = await open();
  // The name is markup that would run a script if it were put into the page as it is.
  const customers = [{ ...couple[0]!, firstName: '<img src=x onerror=alert(1)>' }, couple[1]!];
  await call('/reservation/continue-reservation', { bookingId, bookingEmail: 'a@b.c', customers });
  for (const path of ['contract', 'pre-information']) {
    const { html } = await call<{ html: string }>(`/reservation/${path}`, { bookingId });
    // The escaped form must be present as well. Checking for the missing tag alone would also pass
    // if the name had been left out.
    expect(html).toContain('&#60;img src=x');
    expect(html).not.toContain('<img');
  }
});
