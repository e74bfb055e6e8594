/*
 * Books hotels up to the payment and past it, with cards that make the local services agree,
 * refuse or lose an answer. The card number chosen decides the course of a test: some lead to the
 * bank's page, others settle at once. The page shows what the traveller learns, while the noted
 * bookings and calls show whether money was taken once. Several tests depend on the order: a held
 * answer, a listener or a false clock must be in place before the step it concerns.
 */
import type { Page } from '@playwright/test';

import { members } from '../local-services/member/data/members';

import { expect, openLink, store, test, type Services } from './app';
import { answerBank, bookings, cvv, expectMessage, fillGuests, openPaymentStep, pay, press, typeCard } from './booking';

// Each test is a whole booking.
test.describe.configure({ timeout: 60_000 });

const title = 'checkout-header-title';
const confirmed = 'reservation-confirm-success-title';
const number = 'reservation-confirm-number';

/** Opens the card form with a card in it, and agrees to the contracts. */
async function chooseCard(page: Page, cardNumber: string) {
  await openPaymentStep(page);
  await page.getByTestId('payment-options-method-row-card').click();
  await typeCard(page, cardNumber);
  await page.getByTestId('checkout-payment-checkbox-payment-forms').click();
}

/**
 * A card that goes by the bank takes two of these calls, one before and one after its page; a card
 * without that step takes one.
 */
const completeCalls = async (services: Services) => (await services.requests('/reservation/complete')).length;
const goBack = (page: Page) => page.evaluate(() => history.back());

test('a card books once the bank agrees, and is kept nowhere', async ({ page, services }) => {
  const written: string[] = [];
  // Listens before the app is opened, so that early console output is searched as well.
  page.on('console', (message) => written.push(message.text()));
  await chooseCard(page, '4111111111111111');
  await pay(page);
  await answerBank(page, 'Onayla');
  await expect(page.getByTestId(confirmed)).toBeVisible();

  const [booking, ...others] = await bookings(services);
  // One booking, charged once with 7000, no second booking, and the two calls of a payment that
  // goes by the bank.
  expect([booking?.charges, others, await completeCalls(services)]).toEqual([[7000], [], 2]);
  await expect(page.getByTestId(number)).toHaveText(booking!.number);

  const kept = await page.evaluate(() =>
    JSON.stringify([location.href, document.cookie, localStorage, sessionStorage]),
  );
  const tracked = JSON.stringify(await services.requests('/push/hardal'));
  // The calls the page has gathered for the platform are searched too, as they could carry card
  // data out of the app.
  const calls = await page.evaluate(() => JSON.stringify((globalThis as { platformCalls?: unknown }).platformCalls));
  for (const text of [kept, tracked, calls, written.join('\n')]) {
    // The optional character in the pattern also finds the card number written in groups, such as
    // 4111 1111.
    expect(text).not.toMatch(/4111.?1111|YWJjZA|3d-secure/);
    // The quotes limit the search to a value of its own; the same digits within a longer number do
    // not count.
    expect(text).not.toContain(`"${cvv}"`);
  }
  // Makes sure that calls were gathered, as an empty list would pass the searches above.
  expect(calls).toContain('purchase');

  // The call-back form knows the booking's number.
  await page.getByTestId('reservation-confirm-call-back-button').click();
  await page.getByTestId('call-me-topic-picker').click();
  await page.getByTestId('call-me-topic-picker_modal-item-İptal Talebi').click();
  await page.getByTestId('call-me-topic-picker_modal-done-button').click();
  await expect(page.getByTestId('call-me-reservation-input')).toHaveValue(booking!.number);
  await page.getByTestId('modal-header-close-button').click();

  await page.getByTestId('reservation-confirm-home-button').click();
  await expect(page.getByTestId('bottom-tab-home')).toBeVisible();
});

test('a refused card and a no at the bank leave the step ready, and the hold runs on', async ({ page, services }) => {
  await chooseCard(page, '4000001111111111');
  // Lets the hold run for two seconds, so it stands at 09:58 or less when the refusal comes.
  await page.waitForTimeout(2000);
  await pay(page);
  await expectMessage(page, 'reddedildi');
  // `last` takes the latest countdown in the page, as an earlier step may still hold one.
  await expect(page.getByTestId('countdown-timer-time').last()).toHaveText(/^09:[0-5]\d$/);

  await typeCard(page, '4111111111111111');
  await pay(page);
  await answerBank(page, 'Reddet');
  await expectMessage(page, 'Ödeme sırasında hata oluştu');
  await pay(page);
  // Leaving the bank's page without an answer is a third way to fail, and the payment step has to
  // come back from it as well.
  await page.getByTestId('close-button').click();
  await expect(page.getByTestId(title).last()).toHaveText('Ödeme Bilgileri');
  await expect(page.getByTestId('countdown-timer-time').last()).toHaveText(/^09:/);

  await pay(page);
  await answerBank(page, 'Onayla');
  await expect(page.getByTestId(confirmed)).toBeVisible();
  // Three attempts failed before this one, yet there is one booking with one charge.
  expect(await bookings(services)).toMatchObject([{ charges: [7000] }]);
});

test('when the answer after the bank is lost, the same payment is asked for again', async ({ page, services }) => {
  // With this card the booking is made, but the answer to the call after the bank gets lost.
  await chooseCard(page, '4000041111111111');
  await pay(page);
  await answerBank(page, 'Onayla');
  await expectMessage(page, 'İnternet bağlantınızı kontrol ediniz.');

  // Back to the guests and on again: the money is still the same.
  await page.getByTestId('checkout-header-back-button').last().click();
  await expect(page.getByTestId('checkout-continue-button')).toBeVisible();
  await expect(page.getByTestId('checkout-continue-button-info')).toHaveCount(0);
  await page.getByTestId('checkout-continue-button').click();
  await expect(page.getByTestId('checkout-payment-unanswered')).toBeVisible();
  // No visit to the bank follows: this press asks for the payment already begun and goes straight
  // to the confirmation.
  await pay(page);
  await expect(page.getByTestId(confirmed)).toBeVisible();
  expect(await bookings(services)).toMatchObject([{ charges: [7000] }]);
  // One call before the bank, one after it whose answer was lost, and one that asked again. The
  // charge stays single.
  expect(await completeCalls(services)).toBe(3);
});

test('whoever books anew after a lost answer hears of the first booking before paying', async ({ page, services }) => {
  await chooseCard(page, '4000041111111111');
  await pay(page);
  await answerBank(page, 'Onayla');
  await expectMessage(page, 'İnternet bağlantınızı kontrol ediniz.');

  await openLink(page, 'search?type=otel&url=deniz-yildizi-otel');
  // The booking exists at the service although the traveller has heard nothing of it, so its
  // number can be expected in the message.
  const [booking] = await bookings(services);
  await expectMessage(page, booking!.number);
  await page.getByTestId('room-card-0-reserve').last().click();
  await fillGuests(page);
  await press(page, 'checkout-continue-button');
  await expect(page.getByTestId('payment-options-header')).toBeVisible();
  // The first payment is settled by now and must not cling to the new booking.
  await expect(page.getByTestId('checkout-payment-unanswered')).toHaveCount(0);
  // The third call is the one that fetched the lost answer. Reaching the new payment step adds
  // none.
  expect(await completeCalls(services)).toBe(3);
});

test('while a payment is on its way neither a second press nor the way back counts', async ({ page, services }) => {
  await chooseCard(page, '5400611111111111');
  // The answer is held until `letGo`, which keeps the payment on its way for as long as the checks
  // need.
  await services.behave({ path: '/reservation/complete', kind: 'slow', isHeld: true, times: 1 });
  // Both clicks happen in one go inside the page, before the loader can cover the button. Two
  // presses by Playwright would wait for the button to be free and so miss this case.
  await page.getByTestId('checkout-payment-complete-button').evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await goBack(page);
  // Gives a wrong step back time to happen; the title alone would pass at once, before the page
  // had moved.
  await page.waitForTimeout(300);
  await expect(page.getByTestId(title).last()).toHaveText('Ödeme Bilgileri');
  await expect(page.getByTestId('loader-overlay')).toBeVisible();
  await services.letGo('/reservation/complete');
  await expect(page.getByTestId(confirmed)).toBeVisible();
  // This card needs no bank, so one call is right and a second would come from the double press.
  expect(await completeCalls(services)).toBe(1);

  // Neither step is returned to.
  await goBack(page);
  await expect(page.getByTestId('hotel-detail-hotel-name')).toBeVisible();
});

test('a code and club points lower the price, and the points come back with the traveller', async ({
  page,
  services,
}) => {
  const { id: memberId, loginId: memberLoginId, phoneNumber } = members[0]!;
  const user = { memberId, memberLoginId, phoneNumber, isLoyaltyMember: true, loyaltyPoint: 1250 };
  await store(page, { account: { isLogin: true, user } });
  await openPaymentStep(page, 'iki-cesme-cunda');
  const due = page.getByTestId('price-summary-due').last();
  const usable = page.getByTestId('zv-club-points-usable');
  await expect(due).toHaveText('8.500,00 TL');
  // The member has 1250 points, but just a tenth of the price can be paid with them: 850 of 8.500
  // TL.
  await expect(usable).toHaveText('850 ZV Puan');

  await page.getByTestId('price-summary-coupon-input').fill('ESKI1');
  await page.getByTestId('price-summary-coupon-apply-button').click();
  await expectMessage(page, 'süresi dolmuş');
  await page.getByTestId('price-summary-coupon-input').fill('YAZ10');
  await page.getByTestId('price-summary-coupon-apply-button').click();
  await expectMessage(page, 'İndirim kodu başarıyla uygulandı.');
  // The code takes off 850 TL, which leaves 7.650, and the usable points shrink with it to 765.
  await expect(usable).toHaveText('765 ZV Puan');

  await page.getByTestId('zv-club-points-switch').click();
  await page.getByTestId('zv-club-points-apply-button').click();
  await page.getByTestId('otp-verify-modal-hidden-input').fill('123456');
  await page.getByTestId('otp-verify-modal-verify-button').click();
  await expectMessage(page, 'VA Rude puanınız başarıyla kullanıldı.');
  await expect(page.getByTestId('zv-club-points-applied')).toBeVisible();
  // A point is worth one lira: 7.650 less 765 gives 6.885.
  await expect(due).toHaveText('6.885,00 TL');

  await goBack(page);
  // Going back returns the points but keeps the code, so the price is 7.650 again. The service
  // must hear of it exactly once.
  await expect(due).toHaveText('7.650,00 TL');
  expect(await services.requests('/payment/loyalty-cancel-provision')).toHaveLength(1);
});

test('time that runs out leads back to the hotel', async ({ page }) => {
  // The clock is replaced before the app opens, so that the countdown runs on it and can be moved
  // forward.
  await page.clock.install();
  await openPaymentStep(page);
  // One second past the ten minutes of the hold.
  await page.clock.fastForward('10:01');
  await expect(page.getByTestId('alert-modal')).toContainText('Süre Doldu!');
  await page.getByTestId('alert-modal-ok-button').click();
  await expect(page.getByTestId('hotel-detail-hotel-name')).toBeVisible();
  // The whole checkout has to be gone, not merely covered by the hotel's page.
  await expect(page.getByTestId(title)).toHaveCount(0);
});
