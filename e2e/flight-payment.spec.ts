/*
 * Buys flights from the search to the ticket and checks that payment and ticket stay in step when
 * something goes wrong in between. The usual path is search, choice, travellers, card, consent,
 * pay button and the bank's page, and `fillCheckout` takes it up to the consent. The outcome is
 * judged by three records of the local services: payments started, tickets asked for and bookings
 * with their charges. Which card is typed decides how that run goes, for example whether the
 * bank's page has to be answered or the ticket's answer gets lost.
 */
import type { Page } from '@playwright/test';

import { expect, test, type Services } from './app';
import { answerBank, bookings, expectMessage, fill, pick, press } from './booking';
import { flightChoices, searchFlights } from './flights';

// Each test leads from a search to a ticket.
test.describe.configure({ timeout: 90_000 });

const pnr = 'flight-success-pnr';
const ticketLost = 'Biletleme sırasında beklenmedik bir hata oluştu.';
const card = '4111 1111 1111 1234';

const tickets = (services: Services) => services.requests('/flight/TicketIssue');
/**
 * Counts payments that were started, including those that the bank refused or that were left
 * without an answer.
 */
const bankPages = async (services: Services) => (await services.requests('/Payment/StartPayment')).length;
/**
 * Goes back from inside the page, so the test doesn't wait for a navigation that the app may hold
 * up.
 */
const goBack = (page: Page) => page.evaluate(() => history.back());

/** Ends the flight platform's session in which the price was requested. */
async function endSession(services: Services) {
  // Takes the session from the first price request, so a flight has to have been chosen before
  // this is called.
  const { AuthId } = (await services.requests('/flight/FareList'))[0]!.body!;
  await fetch(`${services.address}/gtc/Auth/KillSession`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ AuthId }),
  });
}

/** Chooses the flight at this index of the list, and goes on to buy it. */
async function buyFlight(page: Page, index = 0) {
  await flightChoices(page).nth(index).click();
  await press(page, 'flight-buy-button');
  await expect(page.getByTestId('flight-payment-total')).toBeVisible();
}

async function fillPassenger(page: Page, position: number, isAdult = true) {
  const id = `flight-passenger-form-${position}`;
  await press(page, `${id}-gender-radio-button-female`);
  await fill(page, `${id}-firstName`, 'Ayşe');
  await fill(page, `${id}-lastName`, 'Kaya');
  if (isAdult) {
    await fill(page, `${id}-phoneNumber`, '5321234567');
    await fill(page, `${id}-email`, 'ayse@example.com');
    await fill(page, `${id}-idNumber`, '10000000146');
  }
  // Takes the date that the picker offers, without choosing another.
  await press(page, `${id}-birthDate`);
  await press(page, `${id}-birthDate-confirm-button`);
}

async function fillCard(page: Page, number: string) {
  await fill(page, 'card-payment-name-input', 'Ayşe Kaya');
  await fill(page, 'card-payment-number-input', number);
  // The plans belong to the card number, so the first one has to be there before the rest is
  // filled in.
  await expect(page.getByTestId('flight-payment-plan-1')).toBeVisible();
  await pick(page, 'card-payment-month-input', '12');
  await pick(page, 'card-payment-year-input', String(new Date().getFullYear() + 3));
  await fill(page, 'card-payment-cvv-input', '7371');
}

/** Searches for a flight there, chooses it and fills in the whole checkout. */
async function fillCheckout(page: Page, number = card) {
  await searchFlights(page, { isOneWay: true });
  await buyFlight(page);
  await fillPassenger(page, 0);
  await fillCard(page, number);
  await press(page, 'flight-consent');
}

const pay = (page: Page) => press(page, 'flight-pay-button');

test('each traveller has a form, and none may be left out', async ({ page, services }) => {
  // One adult is there from the start, so these three make four travellers. The titles count each
  // kind from 1.
  await searchFlights(page, { isOneWay: true, others: { adult: 1, children: 1, baby: 1 } });
  await buyFlight(page);
  for (const title of ['1. Yetişkin', '2. Yetişkin', '1. Çocuk', '1. Bebek']) {
    await expect(page.getByText(title, { exact: true })).toBeVisible();
  }
  await pay(page);
  await expectMessage(page, 'Lütfen tüm alanları doldurun.');
  // The page must also move up to the first form that is incomplete, since the pay button was
  // pressed further down.
  await expect(page.getByTestId('flight-passenger-form-0-firstName')).toBeInViewport();
  expect(await bankPages(services)).toBe(0);
});

test('a round trip is paid and ticketed, and its card kept nowhere', async ({ page, services }) => {
  const written: string[] = [];
  // Listens before the search, so that nothing written to the console on the way is missed.
  page.on('console', (message) => written.push(message.text()));
  await searchFlights(page);
  // The first choice is the flight there. Its cancel button shows that it was taken, and
  // `buyFlight` then chooses from the flights back.
  await flightChoices(page).first().click();
  await expect(page.getByTestId('flight-cancel-departure')).toBeVisible();
  await buyFlight(page);
  await fillPassenger(page, 0);
  await fillCard(page, card);
  await press(page, 'flight-consent');
  const total = await page.getByTestId('flight-payment-total').innerText();
  await pay(page);
  await expect(page.getByTestId('bank-page').locator('iframe').contentFrame().getByText('Reddet')).toBeVisible();
  // The session ends while the traveller is at the bank, yet the paid ticket still has to be
  // issued after the approval.
  await endSession(services);
  await answerBank(page, 'Onayla');
  await expect(page.getByText('Tebrikler, Rezervasyonunuz Onaylandı!')).toBeVisible();

  const [booking, ...others] = await bookings(services);
  const [ticket, ...more] = await tickets(services);
  // Exactly one booking and one ticket request; the rest of both lists has to be empty.
  expect([others, more]).toEqual([[], []]);
  await expect(page.getByTestId(pnr)).toHaveText(booking!.number);
  await expect(page.getByTestId('flight-success-card')).toHaveText('**** **** **** 1234');
  // Brings the charge into the form on the screen: 1999.5 becomes `1.999,50 TL`.
  expect(total).toBe(`${booking!.charges[0]!.toLocaleString('tr-TR', { minimumFractionDigits: 2 })} TL`);
  expect(ticket!.body).toMatchObject({
    IsCIP: null,
    FlightIdList: booking!.priceId,
    BankProcessId: expect.stringMatching(/.{8}/),
  });

  // Gathers the places where a page can leave something behind: address, history state, cookies
  // and both storages.
  const kept = await page.evaluate(() =>
    JSON.stringify([location.href, history.state, document.cookie, localStorage, sessionStorage]),
  );
  const calls = await page.evaluate(() => JSON.stringify((globalThis as { platformCalls?: unknown }).platformCalls));
  const logged = await (await fetch(`${services.address}/__requests`)).text();
  // Finds the card number with or without one character between its groups of four, and the
  // security code as a word of its own.
  for (const text of [kept, calls, logged, written.join('\n')]) expect(text).not.toMatch(/4111.?1111|\b7371\b/);
  // The services' log is left out here, because it records the StartPayment call that `bankPages`
  // counts.
  for (const text of [kept, calls, written.join('\n')]) expect(text).not.toMatch(/StartPayment|10000000146/);

  await press(page, 'flight-success-close-button');
  await expect(page.getByTestId('search-tab-flight')).toBeVisible();
  await expect(page.getByTestId('flight-pay-button')).toHaveCount(0);
});

test('what the bank says is told, and all stays filled in for the next try', async ({ page, services }) => {
  await fillCheckout(page);
  await pay(page);
  await answerBank(page, 'Reddet');
  await expectMessage(page, 'Bankanız ödemeyi onaylamadı.');
  await expect(page.getByTestId('flight-passenger-form-0-firstName')).toHaveValue('Ayşe');
  await expect(page.getByTestId('card-payment-number-input')).toHaveValue(card);
  await pay(page);
  await press(page, 'close-button');
  // Closing the bank's page leaves open whether money was taken. The traveller is told so, and may
  // still try again.
  await expect(page.getByTestId('flight-payment-unanswered')).toContainText('ödeme alınmış olabilir');
  await pay(page);
  await answerBank(page, 'Onayla');
  await expect(page.getByTestId(pnr)).toBeVisible();
  // Refused, closed and approved make three payments started, and only the approved one led to a
  // booking.
  expect([await bankPages(services), (await bookings(services)).length]).toEqual([3, 1]);
});

test('a refused ticket is told, and the next press pays anew', async ({ page, services }) => {
  // With this card the bank approves, but the ticket is refused. The card typed afterwards goes
  // through without the bank's page.
  await fillCheckout(page, '4000 0311 1111 1111');
  await pay(page);
  await answerBank(page, 'Onayla');
  await expectMessage(page, 'Biletiniz düzenlenemedi.');
  await fillCard(page, '5400 6111 1111 1111');
  await pay(page);
  await expect(page.getByTestId(pnr)).toBeVisible();
  // The refused booking comes first and holds no charge; the second holds the one that was paid.
  expect((await bookings(services)).map(({ charges }) => charges.length)).toEqual([0, 1]);
});

test('a ticket whose answer is lost is asked for again, and not paid twice', async ({ page, services }) => {
  await fillCheckout(page, '4000 0411 1111 1111');
  await pay(page);
  await answerBank(page, 'Onayla');
  await expectMessage(page, ticketLost);
  await expect(page.getByTestId('flight-payment-unanswered')).toBeVisible();
  // With the name gone the form is incomplete. The next press must still fetch the ticket, because
  // it asks for the one already paid and doesn't begin a purchase from the form.
  await fill(page, 'flight-passenger-form-0-firstName', '');
  await pay(page);
  const [booking, ...others] = await bookings(services);
  await expect(page.getByTestId(pnr)).toHaveText(booking!.number);
  // One charge, no second booking and a single payment started, although the pay button was
  // pressed twice.
  expect([booking!.charges.length, others, await bankPages(services)]).toEqual([1, [], 1]);
});

test('after a reload a lost ticket is still told of, and no traveller is named in the browser', async ({ page }) => {
  await fillCheckout(page, '4000 0411 1111 1111');
  await pay(page);
  await answerBank(page, 'Onayla');
  await expectMessage(page, ticketLost);
  await searchFlights(page, { isOneWay: true });
  await buyFlight(page);
  await expect(page.getByTestId('flight-payment-unanswered')).toContainText('ödeme alınmış olabilir');
  // Something has to outlast the first checkout for the notice to appear, but it may hold neither
  // the traveller's name nor the identity number typed there.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/Ayşe|10000000146/);
});

test('whoever chooses other flights hears of the lost ticket before paying', async ({ page, services }) => {
  await fillCheckout(page, '4000 0411 1111 1111');
  await pay(page);
  await answerBank(page, 'Onayla');
  await expectMessage(page, ticketLost);
  await press(page, 'flight-payment-back-button');
  await press(page, 'flight-cancel-departure');
  // Takes another flight than before. Opening its checkout is enough to look up the lost ticket:
  // the message gives the number of the first booking, and the notice then disappears.
  await buyFlight(page, 1);
  const [booking] = await bookings(services);
  await expectMessage(page, booking!.number);
  await expect(page.getByTestId('flight-payment-unanswered')).toHaveCount(0);
  expect(await bankPages(services)).toBe(1);
});

test('while the ticket is on its way neither a second press nor the way back counts', async ({ page, services }) => {
  await fillCheckout(page, '5400 6111 1111 1111');
  // Holds the ticket's answer back, so that the second press and the way back fall into the time
  // of waiting.
  await services.behave({ path: '/flight/TicketIssue', kind: 'slow', isHeld: true, times: 1 });
  await pay(page);
  // The request must have arrived before the next steps, or they would come too early to test
  // anything.
  await expect.poll(async () => (await tickets(services)).length).toBe(1);
  // Clicks through the DOM, because Playwright's own click would wait for a button that is covered
  // or disabled.
  await page.getByTestId('flight-pay-button').evaluate((button: HTMLElement) => button.click());
  await goBack(page);
  await services.letGo('/flight/TicketIssue');
  await expect(page.getByTestId(pnr)).toBeVisible();
  expect([(await tickets(services)).length, (await bookings(services)).length]).toEqual([1, 1]);
});

test('another price than the one that was seen is told before it is paid', async ({ page, services }) => {
  await fillCheckout(page);
  // Without its session the checkout has to ask for the price again when paying. The changed
  // answer is set after `fillCheckout`, whose own price request would otherwise use it up.
  await endSession(services);
  const FareList = [{ PassengerType: 'Adult', PassengerCount: 1, BasePrice: 1000, TotalPrice: 1999.5 }];
  const fares = { FareList, ProcessId: 'another', IsCIP: false };
  await services.behave({ path: '/flight/FareList', kind: 'answer', data: fares, times: 1 });
  await pay(page);
  await expectMessage(page, '1.999,50 TL');
  // The total takes on the new price, and no payment is started until the traveller presses again.
  await expect(page.getByTestId('flight-payment-total')).toHaveText('1.999,50 TL');
  expect(await bankPages(services)).toBe(0);
});

test('time that runs out at the bank is told afterwards, and takes the choice with it', async ({ page }) => {
  await page.clock.install();
  await fillCheckout(page);
  await pay(page);
  await expect(page.getByTestId('bank-page')).toBeVisible();
  // One second past the ten minutes. The message has to wait while the bank's page is open, as a
  // payment may be under way there.
  await page.clock.fastForward('10:01');
  await expect(page.getByTestId('alert-modal')).toHaveCount(0);
  await press(page, 'close-button');
  await page.clock.runFor(3000);
  await expectMessage(page, 'Sizin için ayrılan süre dolmuştur.');
  await expect(flightChoices(page).first()).toBeVisible();
  // The list is back without a flight chosen, so an expired choice can't be bought.
  await expect(page.getByTestId('flight-buy-button')).toHaveCount(0);
});
