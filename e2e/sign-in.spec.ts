/*
 * Drives sign-in, sign-up, the completion of a half-finished membership and the forgotten password
 * through the browser, mostly from a favourite button pressed as a guest, and checks that the
 * interrupted action is carried out afterwards. Each small helper handles one step and leaves the
 * page wherever the app goes next, so a test chains them in the order of the screens: the heart,
 * the address, a password or codes, then the closing message. What the app sent is read back
 * through the services fixture, which can also hold an answer until the test lets it go.
 */
import type { Page } from '@playwright/test';

import { PASSWORD } from '../local-services/member/data/members';

import { expect, launchWith, openApp, openLink, scrollTo, test } from './app';
import { openHotelList } from './hotels';

const ok = 'alert-modal-ok-button';

/**
 * A locator is resolved afresh at each use, so this one works before the sign-in and again once
 * the app is back on the hotel.
 */
const heart = (page: Page) => page.getByTestId('hotel-detail-favorite-button');

/** A guest presses the heart of a hotel's page and agrees to sign in. */
async function pressHeart(page: Page) {
  await launchWith(page, 'zentravoya://hotel/detailid/1103');
  await heart(page).click();
  await page.getByTestId('warning-modal-confirm-button').click();
}

/**
 * Waits for nothing afterwards, because the address decides what follows: a known one leads to the
 * password, a new one has to accept the contract first.
 */
async function enterAddress(page: Page, address: string) {
  await page.getByTestId('signinup-email-input').fill(address);
  await page.getByTestId('signinup-continue-button').click();
}

/**
 * Without a second argument this is the password shared with the member data; the tests pass
 * another one only to be turned away.
 */
async function enterPassword(page: Page, password = PASSWORD) {
  await page.getByTestId('signin-password-input').fill(password);
  await page.getByTestId('signin-login-button').click();
}

/**
 * The dialog argument is a test id prefix, which lets the e-mail and the phone step share this:
 * emailconfirm-otp-modal gives emailconfirm-otp-modal-hidden-input and
 * emailconfirm-otp-modal-verify-button.
 */
async function enterCode(page: Page, dialog: string) {
  await page.getByTestId(`${dialog}-hidden-input`).fill('123456');
  await page.getByTestId(`${dialog}-verify-button`).click();
}

/**
 * The text is checked before the press, since the press takes the message away. The check retries
 * until the text is there, so it also waits for the request behind the message.
 */
async function closeMessage(page: Page, text: string) {
  await expect(page.getByTestId('alert-modal')).toContainText(text);
  await page.getByTestId(ok).click();
}

test("a guest's heart leads through the password back to where it was, and is filled", async ({ page, services }) => {
  await pressHeart(page);
  await enterAddress(page, '  Hakan@Example.COM ');
  // Too short a password gets a message of its own and is stopped in the app: the three tries of
  // this test make only two login requests.
  await enterPassword(page, 'short');
  await closeMessage(page, 'Lütfen geçerli bir şifre giriniz.');
  await enterPassword(page, 'Tatil2031');
  await closeMessage(page, 'E-posta adresiniz veya şifreniz hatalı.');
  await enterPassword(page);

  await closeMessage(page, 'Favorilerinize başarıyla eklendi!');
  await expect(heart(page)).toHaveAttribute('aria-pressed', 'true');
  // The whole list is compared, so a second lookup would fail the test just as an address sent as
  // typed would.
  expect((await services.requests('/member/get-by-email')).map(({ body }) => body)).toEqual([
    { email: 'hakan@example.com' },
  ]);
  expect(await services.requests('/member/login')).toHaveLength(2);
  // The sign-in itself adds the favourite, once; the heart is not pressed a second time.
  expect(await services.requests('/member/favorites-edit')).toHaveLength(1);
  // The sign-in screens may not stay in the history: one step back from the hotel has to show the
  // account tab without the address form.
  await page.goBack();
  await expect(page.getByTestId('bottom-tab-accountstack')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByTestId('signinup-email-input')).toBeHidden();
});

/**
 * Expects the question behind a heart to be on screen already, unlike pressHeart, which opens the
 * hotel itself. It returns once the success message is closed, so the caller can look at the page
 * it is back on.
 */
async function signInFromHeart(page: Page) {
  await page.getByTestId('warning-modal-confirm-button').click();
  await enterAddress(page, 'hakan@example.com');
  await enterPassword(page);
  await closeMessage(page, 'Favorilerinize başarıyla eklendi!');
}

test("a tour's heart leads back to the hotels that were chosen", async ({ page, services }) => {
  await launchWith(page, 'zentravoya://firattan-dicleye-gap-turu');
  await page.getByTestId('tour-detail-select-button').last().click();
  const total = page.getByTestId('tour-detail-chosen-total');
  // Pinned before the sign-in, so that the same total afterwards shows that the choice has
  // survived.
  await expect(total).toContainText('46.800,00 TL');
  await page.getByTestId('tour-detail-favorite-button').click();
  await signInFromHeart(page);
  await expect(page.getByTestId('tour-detail-favorite-button')).toHaveAttribute('aria-pressed', 'true');
  await expect(total).toContainText('46.800,00 TL');
  // One detail request for the whole journey: the way back has to show the page as it was, not
  // load it anew.
  expect(await services.requests('/tour/detail')).toHaveLength(1);
});

test('a heart in a long list, or on a package, leads back to what was there', async ({ page }) => {
  // Triples the time limit, as two complete sign-ins follow each other here.
  test.slow();
  const signIn = () => signInFromHeart(page);
  await openHotelList(page, 'antalya-otelleri');
  // Card ids count from zero, so 10 is the eleventh. It has to be scrolled to, and finding it in
  // the viewport after the sign-in shows that the list came back at the same place.
  const eleventh = page.getByTestId('hotel-card-10-favorite-button');
  await scrollTo(page, 'hotel-card-10-favorite-button');
  await eleventh.click();
  await signIn();
  await expect(eleventh).toBeInViewport();
  await expect(eleventh).toHaveAttribute('aria-pressed', 'true');

  // Removes the stored member, so that the second half starts as a guest again and the heart asks
  // for a sign-in.
  await page.evaluate(() => localStorage.clear());
  await openHotelList(page, 'kibris-otelleri');
  await page.getByTestId('hotel-card-0').click({ position: { x: 20, y: 20 } });
  await page.getByTestId('hotel-detail-switch-1').click();
  await page.getByTestId('package-outbound-flight-3').getByText('Uçuşu Seç').click();
  const price = page.getByTestId('hotel-detail-starting-price');
  await expect(price).toContainText('25.000 TL');
  await heart(page).click();
  await signIn();
  await expect(page.getByTestId('hotel-detail-switch-1')).toBeChecked();
  await expect(price).toContainText('25.000 TL');
});

test('a list that a heart leads back to is that of the destination chosen meanwhile', async ({ page }) => {
  await openHotelList(page, 'antalya-otelleri');
  await page.getByTestId('hotel-card-0-favorite-button').click();
  // The sign-in is begun and then left open while another destination is chosen on the home tab.
  await page.getByTestId('warning-modal-confirm-button').click();
  await page.getByTestId('bottom-tab-home').click();
  await page.getByTestId('hotel-search-location-input').click();
  await page.getByTestId('hotel-search-modal-input').fill('muğla');
  await page.getByTestId('hotel-search-suggestion-hotelAreas-0').click();
  await page.getByTestId('bottom-tab-accountstack').click();
  // The sign-in is taken up from the account screen, yet it still has to end at the list the heart
  // belongs to, which by now shows Muğla instead of Antalya.
  await page.getByTestId('account-login-button').click();
  await enterAddress(page, 'hakan@example.com');
  await enterPassword(page);
  await expect(page.getByTestId('hotel-list-header-title')).toContainText('Muğla (');
  // A new title could stand above old results, so the first card is checked too.
  await expect(page.getByTestId('hotel-card-0')).toContainText('Muğla');
});

test('a new address signs up, with a slip at every step', async ({ page, services }) => {
  test.slow(); // the most steps of all
  const lines: string[] = [];
  // Has to be attached before the first step, because it only hears lines written from then on.
  // They are searched for secrets at the end.
  page.on('console', (line) => lines.push(line.text()));
  await pressHeart(page);
  await enterAddress(page, 'Yeni@Example.com');
  // enterAddress has pressed this button once; the second press, with the contract still not
  // accepted, is answered with the message.
  await page.getByTestId('signinup-continue-button').click();
  await closeMessage(page, 'Üyelik sözleşmesini kabul etmelisiniz.');
  await page.getByTestId('signinup-membership-contract-checkbox').click();
  await page.getByTestId('signinup-continue-button').click();

  // The first code is given up, the second one counts.
  await page.getByTestId('emailconfirm-send-code-button').click();
  await page.getByTestId('emailconfirm-otp-modal-close-button').click();
  await expect(page.getByTestId('emailconfirm-error-message')).toHaveText(
    'Devam etmek için e-posta adresinizi doğrulamanız gerekmektedir.',
  );
  await page.getByTestId('emailconfirm-send-code-button').click();
  await enterCode(page, 'emailconfirm-otp-modal');

  const phone = page.getByTestId('phoneconfirm-phone-input');
  const send = page.getByTestId('phoneconfirm-send-code-button');
  // Without the leading 0 this leaves nine digits, one fewer than the number that passes below, so
  // it is refused next to the field and not in a dialog.
  await phone.fill('0532123456');
  await send.click();
  await expect(page.getByText('Lütfen geçerli bir telefon numarası giriniz.')).toBeVisible();
  await phone.fill('5550000571');
  await send.click();
  await closeMessage(page, 'Bu telefon numarası ile kayıtlı bir hesap bulunmaktadır.');
  // This number raises the question whether a new account is wanted. The question belongs to the
  // number, so typing another one has to take it away.
  await phone.fill('5550000573');
  await send.click();
  await expect(page.getByText('Evet, yeni bir hesap açmak istiyorum.')).toBeVisible();
  // The leading 0 gives way to the country code: 05321234567 is registered as +905321234567.
  await phone.fill('05321234567');
  await expect(page.getByText('Evet, yeni bir hesap açmak istiyorum.')).toBeHidden();
  await send.click();
  await enterCode(page, 'phoneconfirm-otp-modal');

  const part = (name: string) => page.getByTestId(`signinup-complete-${name}`);
  await part('register-button').click();
  // The form was sent empty from its lower end, so the message has to be scrolled into view, not
  // merely exist. Without exact, getByText would also accept a longer text that contains these
  // words.
  await expect(page.getByText('Ad alanı zorunludur.', { exact: true })).toBeInViewport();
  await part('name-input').fill('Ada');
  await part('surname-input').fill('Deniz');
  await part('citizen-input').fill('12345678950');
  await part('birthdate-picker').click();
  await part('birthdate-picker-wheel-year-1990').click();
  await part('birthdate-picker-confirm-button').click();
  await part('password-input').fill('Abcdefg1');
  await part('repassword-input').fill('Abcdefg1');
  await part('kvkk-checkbox').click();
  await part('register-button').click();

  await closeMessage(page, 'Favorilerinize başarıyla eklendi!');
  await expect(heart(page)).toHaveAttribute('aria-pressed', 'true');
  const [registration] = await services.requests('/member/register');
  expect(registration?.body).toMatchObject({ email: 'yeni@example.com', phoneNumber: '+905321234567' });

  // The store may be written a little after the screen changes. Without this wait the search for
  // secrets could pass on a store that is still empty.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toContain('yeni@example.com');
  const stored = await page.evaluate(() => ({ ...localStorage, ...sessionStorage }));
  const reports = await services.requests('/push/hardal');
  // Besides checking the event, this makes sure that there are reports to search.
  expect(reports.map(({ body }) => body?.payload)).toContainEqual(expect.objectContaining({ name: 'sign_up' }));
  const traces = JSON.stringify([stored, reports, lines, page.url()]);
  // The phone number +905321234567 has the code's digits in its middle, so the code is searched
  // with an opening quote, which finds only values that begin with it. The citizen number typed
  // above begins the same way and may not turn up either.
  for (const secret of ['Abcdefg1', '"123456']) expect(traces).not.toContain(secret);
});

test('a member who never finished has to know the password, and proves only what is missing', async ({
  page,
  services,
}) => {
  await pressHeart(page);
  await enterAddress(page, 'aylin@example.com');
  // Going back too early would leave the address form itself, so the password screen is waited
  // for. The address is then still in its field, and continuing has to ask for the password again.
  await page.getByTestId('signin-password-input').waitFor();
  await page.goBack();
  await page.getByTestId('signinup-continue-button').click();
  await enterPassword(page);

  // The phone step follows the password directly, without an e-mail code. The field shows the
  // number without its country code: 15550000576 is sent as +4915550000576.
  await expect(page.getByTestId('phoneconfirm-phone-input')).toHaveValue('15550000576');
  await page.getByTestId('phoneconfirm-send-code-button').click();
  await enterCode(page, 'phoneconfirm-otp-modal');
  // The citizen field also takes a passport number, and this one has to go out as passportNumber.
  await expect(page.getByTestId('signinup-complete-citizen-input')).toHaveValue('C01X00T47');
  await page.getByTestId('signinup-complete-kvkk-checkbox').click();
  await page.getByTestId('signinup-complete-register-button').click();
  await closeMessage(page, 'Üyelik bilgileri başarıyla güncellenmiştir.');

  const [code] = await services.requests('/member/send-sms-confirmation');
  expect(code?.body).toMatchObject({ phone: '+4915550000576' });
  const [completion] = await services.requests('/member/complete');
  expect(completion?.body).toMatchObject({ birthDate: '1985-12-02', passportNumber: 'C01X00T47', idCardNumber: '' });
  // The member already has a password and proved it at the sign-in, so the completion may not send
  // one.
  expect(completion?.body).not.toHaveProperty('password');
});

test('a forgotten password, then another address', async ({ page, services }) => {
  await pressHeart(page);
  await enterAddress(page, 'deniz@example.com');
  await page.getByTestId('signin-forget-password-link').click();
  await page.getByTestId('forget-password-send-button').click();
  await expect(page.getByTestId('email-check-email-address')).toHaveText('deniz@example.com');

  await page.getByTestId('email-check-did-not-receive-button').click();
  // Malformed, unknown and known address in turn; each message is closed before the next round,
  // which needs the field again.
  for (const [address, answer] of [
    ['nobody', 'Lütfen geçerli bir e-posta adresi giriniz.'],
    ['nobody@example.com', 'Bu e-posta adresiyle kayıtlı bir üyelik bulunamadı.'],
    ['elif@example.com', 'Şifre sıfırlama e-postası gönderildi.'],
  ] as const) {
    await page.getByTestId('email-check-new-email-input').fill(address);
    await page.getByTestId('email-check-send-button').click();
    await closeMessage(page, answer);
  }
  await expect(page.getByTestId('email-check-email-address')).toHaveText('elif@example.com');
  // One request for deniz from the first screen and two from the loop: "nobody" is no address and
  // is stopped in the app.
  expect(await services.requests('/member/forgot-password')).toHaveLength(3);
  // However many addresses were tried, a single step back leads to the screen before.
  await page.goBack();
  await expect(page.getByTestId('forget-password-title')).toBeVisible();
});

test('a late word on a forgotten password leaves the page that was opened since', async ({ page, services }) => {
  await openApp(page);
  await page.getByTestId('bottom-tab-accountstack').click();
  await page.getByTestId('account-login-button').click();
  await enterAddress(page, 'deniz@example.com');
  await page.getByTestId('signin-forget-password-link').click();
  // Held before the button is pressed, so that the answer comes exactly when the hotel is on
  // screen; a fixed delay could not promise that order.
  await services.behave({ path: '/member/forgot-password', kind: 'slow', isHeld: true });
  await page.getByTestId('forget-password-send-button').click();
  await openLink(page, 'zentravoya://hotel/detailid/1103');
  await heart(page).waitFor();
  await services.letGo('/member/forgot-password');
  // Attached, not visible: the late answer may open its screen underneath, but the hotel has to
  // stay in front. Waiting for it also ensures that the answer has been handled before the hotel
  // is checked.
  await expect(page.getByTestId('email-check-title')).toBeAttached();
  await expect(heart(page)).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('email-check-title')).toBeVisible();
});

test('a sign-in that is answered late calls nobody back from another tab', async ({ page, services }) => {
  await pressHeart(page);
  await enterAddress(page, 'hakan@example.com');
  await services.behave({ path: '/member/login', kind: 'slow', isHeld: true });
  await enterPassword(page);
  // The member leaves for another tab while the login is still unanswered.
  await page.getByTestId('bottom-tab-category').click();
  await services.letGo('/member/login');
  await closeMessage(page, 'Favorilerinize başarıyla eklendi!');
  // The favourite is added and announced all the same, but the tab chosen meanwhile stays the
  // selected one.
  await expect(page.getByTestId('bottom-tab-category')).toHaveAttribute('aria-selected', 'true');
  await page.getByTestId('bottom-tab-accountstack').click();
  await expect(page.getByTestId('signin-password-input')).toBeHidden();
});
