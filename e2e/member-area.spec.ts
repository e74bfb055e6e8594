/*
 * Takes the account tab through signing in and out, editing, joining the club and deleting the
 * account in a real browser, against local services that note the requests they get. A test opens
 * the app as a guest or as a stored member, works the screen by test ids, and then compares the
 * page with what `services.requests` returns for a path. Where a failure is wanted,
 * `services.behave` has to be told before the step that sends the request, and `times: 1` lets the
 * next attempt through. The expected texts are the app's Turkish ones, so a changed wording breaks
 * these tests, too.
 */
import type { Page } from '@playwright/test';

import { members, PASSWORD } from '../local-services/member/data/members';

import { expect, openApp, store, test } from './app';
import { choose, closeMessage, enterCode, openAccount } from './members';

const account = 'bottom-tab-accountstack';

/**
 * Stops after the address, because the next screen depends on it: a known member is asked for a
 * password, an address without an account gets the membership contract. The caller goes on from
 * there.
 */
async function signIn(page: Page, address: string) {
  await page.getByTestId('account-login-button').click();
  await page.getByTestId('signinup-email-input').fill(address);
  await page.getByTestId('signinup-continue-button').click();
}

test('a guest signs in, sees the points, and leaves nothing behind but the hotels looked at', async ({
  page,
  services,
}) => {
  // The hotel is stored before the app starts. It is the one thing that has to survive the
  // sign-out further down.
  await store(page, { account: { visitedHotels: [{ id: 1001, hotelName: 'Deniz Yıldızı Otel' }] } });
  await openApp(page);
  await page.getByTestId(account).click();
  await expect(page.getByTestId('account-contact-option')).toBeVisible();
  await expect(page.getByText('v5.3.1')).toBeVisible();
  await expect(page.getByTestId('account-logout-button')).toBeHidden();
  // A guest's account tab asks for no welcome data. This also sets the count at zero for the check
  // at the end, so both calls counted there come after the sign-in.
  expect(await services.requests('/member/welcome')).toEqual([]);

  await signIn(page, 'nazli@example.com');
  await page.getByTestId('signin-password-input').fill(PASSWORD);
  await page.getByTestId('signin-login-button').click();
  await expect(page.getByText('Hoşgeldin, Nazlı')).toBeVisible();
  await expect(page.getByTestId('account-points')).toHaveText('12345');
  await expect(page.getByTestId('account-points-bar')).toHaveAttribute('style', /width: 47\.5%/);
  await expect(page.getByTestId('account-points-plus-filled')).toHaveCount(2);

  await page.getByTestId('account-logout-button').click();
  await expect(page.getByTestId('account-login-section')).toBeVisible();
  // Joins both storages and the page's address into one text, so that a single search covers them.
  const kept = () => page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }) + location.href);
  // Polled, because the storage may be written a moment after the screen has changed. The checks
  // below read once and rely on this one having passed.
  await expect.poll(kept).not.toContain('nazli@');
  expect(await kept()).toContain('Deniz Yıldızı Otel');
  for (const secret of [PASSWORD, members.find(({ email }) => email.startsWith('nazli'))!.loginId]) {
    expect(await kept()).not.toContain(secret);
  }
  expect(await services.requests('/member/welcome')).toHaveLength(2);
});

test('a new name needs no code, a new number does', async ({ page, services }) => {
  await openAccount(page, 'deniz');
  // Starts from the account home. It is used twice, so a successful save has to lead back there.
  const edit = async () => {
    await page.getByTestId('account-info-option').click();
    await page.getByTestId('account-personal-edit-button').click();
  };
  const save = page.getByTestId('account-personal-save-button');
  await edit();
  await page.getByTestId('account-personal-name-input').fill('Derya');
  await save.click();
  await closeMessage(page, 'Hesap bilgileri başarıyla güncellendi.');
  await expect(page.getByText('Hoşgeldin, Derya')).toBeVisible();
  // Checked before the phone number is touched; later on, one request for a code is expected.
  expect(await services.requests('/member/send-sms-confirmation')).toEqual([]);

  await edit();
  const phone = page.getByTestId('account-personal-phone-input');
  // One digit short: ten instead of eleven. The form must refuse it in a dialog and stay open, as
  // the same field is filled again below.
  await phone.fill('0532 123 45 6');
  await save.click();
  await expect(page.getByTestId('dialog')).toContainText('Geçerli bir telefon numarası girin.');
  await page.getByTestId('dialog-button-0').click();
  await phone.fill('0532 123 45 67');
  await save.click();
  await enterCode(page);
  await closeMessage(page, 'Hesap bilgileri başarıyla güncellendi.');

  const [code] = await services.requests('/member/send-sms-confirmation');
  // The leading 0 and the blanks go and +90 comes in front: 0532 123 45 67 is sent as
  // +905321234567.
  expect(code?.body).toMatchObject({ phone: '+905321234567' });
  const updates = (await services.requests('/member/update')).map(({ body }) => body);
  // Matching against an array also fixes its length, so the number that was too short was not
  // sent. The first update still carries the old phone number, and fields that were not edited,
  // such as the birth date, go along with both.
  expect(updates).toMatchObject([
    { firstName: 'Derya', phoneNumber: '+905550000572', passportNumber: 'U12345678', birthDate: '1994-11-03' },
    { firstName: 'Derya', phoneNumber: '+905321234567', os: 'androidapp', address: 'İskele Caddesi No: 21' },
  ]);
});

test('an address follows its country and city, and its save leaves all else alone', async ({ page, services }) => {
  await openAccount(page, 'tolga');
  await page.getByTestId('account-info-option').click();
  await page.getByTestId('account-address-edit-button').click();
  // The same id is the stem of the ids inside the picker's dialog, which `choose` builds from it.
  const picker = (name: string) => `account-address-${name}-picker`;
  // Choosing a country is what loads its cities, so the refusal has to be in place before that
  // choice.
  await services.behave({ path: '/member/cities', kind: 'refuse', message: 'Şehirler yüklenemedi.', times: 1 });
  await choose(page, picker('country'), '2');
  await closeMessage(page, 'Şehirler yüklenemedi.');
  // The country stays chosen although its cities did not arrive. The city picker must still be
  // able to offer 35 afterwards.
  await expect(page.getByTestId(picker('country'))).toContainText('Türkiye');

  await choose(page, picker('city'), '35');
  await choose(page, picker('district'), '3503');
  await page.getByTestId('account-address-input').fill('Gül Sokak 1');
  await page.getByTestId('account-address-save-button').click();
  await closeMessage(page, 'Hesap bilgileri başarıyla güncellendi.');
  const [update] = await services.requests('/member/update');
  // An update carries more than the address form shows. The identity numbers have to go back as
  // they were, and a phone number that is missing has to stay empty.
  expect(update?.body).toMatchObject({
    city: '35',
    district: '3503',
    address: 'Gül Sokak 1',
    phoneNumber: '',
    idCardNumber: '19090909018',
    passportNumber: 'U00000579',
  });
});

test('account data that fail to load can only be read', async ({ page, services }) => {
  await openAccount(page, 'deniz');
  // Set after the account home is open and before the details are asked for, so that it hits the
  // request of the details screen.
  await services.behave({ path: '/member/account-info', kind: 'refuse', message: 'Bilgiler alınamadı.', times: 1 });
  await page.getByTestId('account-info-option').click();
  await closeMessage(page, 'Bilgiler alınamadı.');
  // Waiting for the title first gives the next check its meaning: `toBeHidden` also passes while
  // there is no such element yet.
  await expect(page.getByText('Kişisel Bilgilerim')).toBeVisible();
  await expect(page.getByText('Düzenle')).toBeHidden();
});

test('an account is deleted for good', async ({ page, services }) => {
  await openAccount(page, 'deniz');
  await page.getByTestId('account-info-option').click();
  await page.getByTestId('account-delete-link').click();
  // Declining closes the question and keeps the account, so the link can be pressed again. The
  // single delete request below shows that this first round sent nothing.
  await page.getByTestId('warning-modal-cancel-button').click();
  await page.getByTestId('account-delete-link').click();
  await page.getByTestId('warning-modal-confirm-button').click();
  await enterCode(page);
  await closeMessage(page, 'Hesabınız başarıyla silindi.');
  expect(await services.requests('/member/delete')).toHaveLength(1);
  await signIn(page, 'deniz@example.com');
  // The address is unknown again: `signIn` now ends at the contract of a new membership and not at
  // the password.
  await expect(page.getByTestId('signinup-membership-contract-checkbox')).toBeVisible();
});

test('a member joins the club and leaves it again', async ({ page, services }) => {
  await openAccount(page, 'deniz');
  await page.getByTestId('account-zv-club-join-button').click();
  await page.getByTestId('zv-club-member-modal-send-button').click();
  // Without the consent the form stays open with a hint, and no code is sent for.
  await expect(page.getByText(/onaylamalısınız/)).toBeVisible();
  expect(await services.requests('/member/send-sms-confirmation')).toEqual([]);
  await page.getByTestId('zv-club-member-modal-consent-checkbox').click();
  await page.getByTestId('zv-club-member-modal-send-button').click();
  await enterCode(page);
  await closeMessage(page, 'VA Rude üyeliğiniz başarıyla aktif edildi.');
  // A member who has just joined starts with no points, but the points are shown.
  await expect(page.getByTestId('account-points')).toHaveText('0');

  await page.getByTestId('account-info-option').click();
  await page.getByTestId('account-leave-club-link').click();
  await page.getByTestId('warning-modal-confirm-button').click();
  await enterCode(page);
  await closeMessage(page, 'VA Rude üyeliğiniz başarıyla sonlandırıldı.');
  await expect(page.getByTestId('account-zv-club-join-button')).toBeVisible();
});

test('a permission that is refused goes back, and a new password replaces the old one', async ({ page, services }) => {
  await openAccount(page, 'deniz');
  await page.getByTestId('account-reviews-option').click();
  const sms = page.getByTestId('permissions-sms-switch').getByRole('switch');
  // Refuses just the first change. The switch starts off, jumps back to off after the refusal, and
  // the second press turns it on.
  await services.behave({ path: '/member/permission-update', kind: 'refuse', message: 'Şu anda olmuyor.', times: 1 });
  await sms.click();
  await closeMessage(page, 'Şu anda olmuyor.');
  await expect(sms).not.toBeChecked();
  await sms.click();
  await closeMessage(page, 'İzinleriniz başarıyla güncellendi.');
  await expect(sms).toBeChecked();
  await page.goBack();

  await page.getByTestId('account-password-option').click();
  const field = (name: string) => page.getByTestId(`password-update-${name}-input`);
  // Saving asks for confirmation first, so both buttons belong to one save.
  const save = async () => {
    await page.getByTestId('password-update-save-button').click();
    await page.getByTestId('warning-modal-confirm-button').click();
  };
  // A wrong current password, with two new entries that agree, so that the service's refusal is
  // what shows. Afterwards just this field is filled again: the form has to keep the other two.
  await field('current').fill('Tatil2031');
  await field('new').fill('Deniz2031');
  await field('confirm').fill('Deniz2031');
  await save();
  await closeMessage(page, 'Mevcut şifreniz hatalı.');
  await field('current').fill(PASSWORD);
  await save();
  await closeMessage(page, 'Şifreniz başarıyla güncellendi.');
  // Signing in again with the new password shows that the service took it over, beyond the message
  // on the screen.
  await page.getByTestId('account-logout-button').click();
  await signIn(page, 'deniz@example.com');
  await page.getByTestId('signin-password-input').fill('Deniz2031');
  await page.getByTestId('signin-login-button').click();
  await expect(page.getByText('Hoşgeldin, Deniz')).toBeVisible();
});
