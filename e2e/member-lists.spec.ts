/*
 * Checks the lists a member or guest can reach: trips, a looked-up reservation, favourites,
 * reviews, hotels seen before and the club's questions. The tests start from a stored member or a
 * plain guest, act on one list and then look at its neighbours, since a change in one place has to
 * show in another. Requests noted by the local services settle what the page alone can't show,
 * such as who was named as the sender. Screens left behind can stay in the page, so some look-ups
 * are narrowed to one screen.
 */
import type { Page } from '@playwright/test';

import { expect, openApp, openLink, test } from './app';
import { bookings, openPaymentStep, pay, typeCard } from './booking';
import { choose, closeMessage, enterCode, openAccount, openAs, storeMember } from './members';

const trips = 'bottom-tab-reservation';
const green = 'rgb(40, 148, 99)';
const amber = 'rgb(225, 179, 123)';

/**
 * Expects the look-up form to be open. A guest must fill in the e-mail address before calling
 * this, while a member goes without it. The code is asked for in a dialog of its own, hence the
 * second argument to `enterCode`.
 */
async function lookUp(page: Page, number: string) {
  await page.getByTestId('reservation-number-input').fill(number);
  await page.getByTestId('reservation-search-button').click();
  await enterCode(page, 'reservation-otp-modal');
  await closeMessage(page, 'Rezervasyon bulundu');
}

test('a member sees the trips of each kind, and what became of them', async ({ page, services }) => {
  await openAs(page, 'elif');
  // The list takes 1.5 seconds the first time, so the hotel tab is pressed while it may still be
  // loading. The choice of tab has to hold once the trips arrive.
  await services.behave({ path: '/member/list-bookings', kind: 'slow', ms: 1500, times: 1 });
  await page.getByTestId(trips).click();
  await page.getByTestId('tab-HOTEL').click();
  await expect(page.getByTestId('reservation-item-0')).toBeVisible();
  // Comes after a hotel trip is visible; on a list still empty it would pass without showing
  // anything.
  await expect(page.getByText('Büyük Karadeniz Turu')).toBeHidden();
  await page.getByTestId('tab-TOUR').click();
  await expect(page.getByText('Büyük Karadeniz Turu')).toBeVisible();
  await expect(page.getByTestId('reservation-item-1')).toBeHidden();
  await page.getByTestId('tab-all').click();
  // The last status begins like the first but is a cancelled trip and must not be green. `exact`
  // keeps the two apart, and `first` allows for several trips with the same status.
  for (const [status, color] of [
    ['Kesin Rezervasyon', green],
    ['Sözleşme Onaylandı', green],
    ['Onay Bekliyor', amber],
    ['Kesin - İPTAL', amber],
  ] as const) {
    await expect(page.getByText(status, { exact: true }).first()).toHaveCSS('color', color);
  }
});

test('a guest finds a reservation, and both ways back lead to the look-up', async ({ page, services }) => {
  await openApp(page);
  await page.getByTestId(trips).click();
  await page.getByTestId('reservation-email-input').fill('zeynep@example.com');
  await lookUp(page, '4100600');
  // The browser's own way back and the button on the screen. The second round opens the same item
  // again, so the first return must not have lost what was found.
  const ways = [
    () => page.evaluate(() => history.back()),
    () => page.getByTestId('reservation-detail-screen').getByTestId('navigation-bar-back-button').click(),
  ];
  for (const goBack of ways) {
    await page.getByTestId('reservation-found-item-detail-button').click();
    await expect(page.getByTestId('reservation-detail-number')).toHaveText('4100600');
    await goBack();
    await expect(page.getByTestId('reservation-number-input')).toBeVisible();
  }
  // A guest is sent here as member 0, unlike in a hotel search, where the id is null.
  expect((await services.requests('/member/get-booking'))[0]?.body).toMatchObject({ memberId: 0, memberLoginId: '' });
});

test('a member adds a reservation; a refusal leaves it where it is', async ({ page, services }) => {
  await openAs(page, 'elif');
  await page.getByTestId(trips).click();
  await lookUp(page, '4100590');
  const found = page.getByTestId('reservation-found-item');
  // The service's own message is not the one shown: the app puts its text about membership details
  // that do not match in its place.
  await services.behave({ path: '/member/add-reservation-member', kind: 'refuse', message: 'Olmaz.', times: 1 });
  await page.getByTestId('reservation-found-item-add-button').click();
  await closeMessage(page, 'Rezervasyon numarası ile üyelik bilgileriniz uyuşmamaktadır');
  // After the refusal the item must still be there, since the next press uses it again. It goes
  // once the reservation has been added, and then appears among the trips.
  await expect(found).toBeVisible();
  await page.getByTestId('reservation-found-item-add-button').click();
  await closeMessage(page, 'Rezervasyon başarıyla eklendi');
  await expect(found).toBeHidden();
  await expect(page.getByText('Rezervasyon No 4100590')).toBeVisible();
});

test('a voucher is shown and saved', async ({ page }) => {
  const asked: Record<string, string>[] = [];
  // Attached before the app opens, so that the first request for the document is noted along with
  // its headers.
  page.on('request', (request) => request.url().endsWith('.pdf') && asked.push(request.headers()));
  await openAs(page, 'elif');
  await page.getByTestId(trips).click();
  await page.getByTestId('reservation-item-0-detail-button').click();
  await page.getByTestId('reservation-detail-voucher-button').click();
  await expect(page.getByTestId('pdf-modal-document').locator('iframe')).toBeVisible();
  // The wait begins before the press; a download that starts at once could otherwise be missed.
  const download = page.waitForEvent('download');
  await page.getByTestId('pdf-modal-download-button').click();
  expect((await download).suggestedFilename()).toMatch(/^rezervasyon-belgesi-\d+\.pdf$/);
  await expect(page.getByTestId('dialog')).toContainText('Dosya başarıyla indirildi.');
  // The first request for the document carries the app's headers, while the last one does not. The
  // two checks can't both hold for a single request, so at least two must have been made.
  expect(asked[0]).toMatchObject({ 'x-app-id': 'zentravoya-mobile', 'x-app-version': '1.1.2' });
  expect(asked[0]).not.toHaveProperty('x-device-os');
  expect(asked.at(-1)).not.toHaveProperty('x-app-id');
});

test('a favourite that was removed is gone from the account, too', async ({ page, services }) => {
  await openAccount(page, 'elif');
  const account = page.getByTestId('account-favorite-section');
  await expect(account).toContainText('Zeytin Gölgesi Resort');
  await account.click();
  // The account home names the same hotel and may still be in the page behind the list, so the
  // look-ups below are tied to this screen.
  const list = page.getByTestId('favorites-screen');
  await list.getByTestId('favorites-item-0-favorite-button').click();
  // The second press must not open the hotel that lies behind the question.
  await page.getByTestId('warning-modal-confirm-button').dblclick();
  await closeMessage(page, 'Favorilerden kaldırıldı');
  await expect(list.getByText('Zeytin Gölgesi Resort')).toBeHidden();
  await list.getByTestId('navigation-bar-back-button').click();
  // The last entries are asked for anew.
  await expect.poll(async () => (await services.requests('/member/welcome')).length).toBe(2);
  await expect(account).toContainText('Ay Işığı Körfez Otel');
  await expect(account).not.toContainText('Zeytin Gölgesi Resort');
});

test('a stay is reviewed once', async ({ page }) => {
  await openAccount(page, 'elif');
  await page.getByTestId('account-comment-section').click();
  await page.getByTestId('review-item-0-review-button').click();
  const send = page.getByTestId('make-comment-send-button');
  const refused = async (text: string) => {
    await send.click();
    await expect(page.getByTestId('dialog')).toContainText(text);
    await page.getByTestId('dialog-button-0').click();
  };
  const comment = page.getByTestId('make-comment-text-input');
  // Leaves out the rating for service on purpose: the first refusal is about that gap.
  for (const field of ['cleaning', 'food', 'room', 'price', 'location']) {
    await page.getByTestId(`make-comment-${field}-5`).click();
  }
  await choose(page, 'make-comment-holiday-picker', '2');
  // One character short of the 70 needed. Both faults are there at once, and the missing rating is
  // reported first; the length comes up once the rating is given.
  await comment.fill('a'.repeat(69));
  await refused('Lütfen tüm değerlendirme alanlarını doldurun.');
  await page.getByTestId('make-comment-service-4').click();
  await refused('Yorum en az 70 karakter olmalıdır.');
  // The sentence has 29 characters with its closing blank, so three of them make 87 and clear the
  // limit of 70.
  await comment.fill('Balonları odamızdan izledik. '.repeat(3));
  await send.click();
  await closeMessage(page, 'Yorum başarıyla gönderildi!');
  // The stay has left the list of those waiting for a review, which is now empty, and the text
  // turns up under the past ones.
  await expect(page.getByText('Henüz Rezervasyonunuz Bulunmamaktadır.')).toBeVisible();
  await page.getByTestId('tab-pastComments').click();
  await expect(page.getByText('Balonları odamızdan izledik.')).toBeVisible();
});

test('a guest reads about the club, one answer at a time', async ({ page, services }) => {
  await openApp(page);
  await openLink(page, `${services.address}/zv-club`);
  await expect(page.getByRole('heading', { name: 'VA Rude Nedir?' })).toBeVisible();
  await expect(page.getByTestId('club-info-join-button')).toBeHidden();
  await page.getByTestId('club-question-20').click();
  // Opening the second question has to close the first one.
  await page.getByTestId('club-question-21').click();
  await expect(page.getByTestId('club-answer-20')).toBeHidden();
  // Looks for an amount with a thousands dot, such as 1.000 TL, without fixing the figure.
  await expect(page.getByTestId('club-answer-21')).toContainText(/\d\.\d{3} TL/);
});

test('a hotel looked at before opens from below the trips, and is reported from there', async ({ page, services }) => {
  await openAs(page, 'deniz', [{ id: 1001, hotelName: 'Deniz Yıldızı Otel', photoUrl: '', isPremium: false }]);
  await page.getByTestId(trips).click();
  // The hotels seen before have to be reachable below the tours as well.
  await page.getByTestId('tab-TOUR').click();
  await page.getByTestId('account-last-viewed-hotel-0').click();
  // Polled, because the press returns before the hotel's request has been noted; until then there
  // is no body to compare.
  await expect
    .poll(async () => (await services.requests('/hotel/hotel-page'))[0]?.body)
    .toMatchObject({ hotelId: 1001 });
  // Turns the reported events into one text, so the pattern needs the list's location somewhere
  // after the event's name.
  const events = async () => JSON.stringify((await services.requests('/push/hardal')).map(({ body }) => body));
  await expect.poll(events).toMatch(/"select_item".*"cd_item_list_location":"account"/);
});

test('a hotel booked in the app stands first among the trips', async ({ page, services }) => {
  // A whole booking comes before the part that is tested, so the test gets 90 seconds.
  test.setTimeout(90_000);
  // Just stores the member; the app is opened on the way to the payment step and must find the
  // member there.
  await storeMember(page, 'deniz');
  await openPaymentStep(page);
  await page.getByTestId('payment-options-method-row-card').click();
  // This card is booked without a question from the bank, so the confirmation follows `pay`
  // directly.
  await typeCard(page, '5400611111111111');
  await page.getByTestId('checkout-payment-checkbox-payment-forms').click();
  await pay(page);
  await page.getByTestId('reservation-confirm-home-button').click();
  await page.getByTestId(trips).click();
  // The number comes from the service's own record, so the trip on the screen is compared with the
  // booking really made.
  const [booking] = await bookings(services);
  await expect(page.getByTestId('reservation-item-0')).toContainText(`Rezervasyon No ${booking!.number}`);
  await page.getByTestId('reservation-item-0-detail-button').click();
  await expect(page.getByTestId('reservation-detail-guests')).toContainText('Can Kaya');
});
