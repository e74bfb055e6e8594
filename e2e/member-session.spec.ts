/*
 * Follows a member's session through restarts, expiry and several tabs of one browser. The hook
 * below stores a signed-in member, so the tests skip the sign-in form and begin with opening the
 * app. Tabs of one browser context share `localStorage`, where the app keeps its state under
 * `root`; the last two tests change it in one tab and watch the other.
 */
import type { Page } from '@playwright/test';

import { members } from '../local-services/member/data/members';

import { expect, openApp, store, test } from './app';
import { hotelSearches } from './hotels';

const alertBox = 'alert-modal';
const ok = 'alert-modal-ok-button';
/**
 * The services' member data use shorter names than the app's stored user, so the two ids are
 * renamed here.
 */
const { id: memberId, loginId: memberLoginId } = members[0]!;

test.beforeEach(({ page }) => store(page, { account: { isLogin: true, user: { memberId, memberLoginId } } }));

test('every post carries the member, also after a restart', async ({ page, services }) => {
  // Opens the app, then reloads it, with one search after each start. That makes the two searches
  // compared below.
  for (const start of [() => openApp(page), () => page.reload()]) {
    await start();
    await page.getByTestId('hotel-search-button').click();
    await expect(page.getByTestId('hotel-card-0')).toBeVisible();
  }
  const member = { memberId, memberLoginId };
  expect(await hotelSearches(services)).toMatchObject([member, member]);
  for (const { query } of await services.requests('/home/index')) expect(query).toBe('');
});

test('a session that ends during a search leads to the account tab', async ({ page, services }) => {
  await openApp(page);
  // The text in the service's answer is what the dialog shows.
  const errors = { session: ['Oturumunuz sona erdi.'] };
  await services.behave({ path: '/hotel/search', kind: 'unauthorised', errors, times: 1 });
  await page.getByTestId('hotel-search-button').click();
  await expect(page.getByTestId(alertBox)).toContainText('Oturumunuz sona erdi.');
  await page.getByTestId(ok).click();
  await expect(page.getByTestId('bottom-tab-accountstack')).toHaveAttribute('aria-selected', 'true');

  // A guest goes on searching.
  await page.getByTestId('bottom-tab-home').click();
  await page.getByTestId('hotel-search-button').click();
  await expect(page.getByTestId('hotel-card-0')).toBeVisible();
  // The latest search is the guest's. The id is sent as null, and the login id has to be absent
  // altogether.
  const last = (await hotelSearches(services)).at(-1);
  expect(last).toMatchObject({ memberId: null });
  expect(last).not.toHaveProperty('memberLoginId');
});

/** Opens a second tab at the member's data. */
async function openOtherTab(page: Page) {
  await openApp(page);
  // A page of the same context, not a new context: with storage of its own it would hear nothing
  // from the first tab.
  const other = await page.context().newPage();
  await openApp(other);
  await other.getByTestId('bottom-tab-accountstack').click();
  await other.getByTestId('account-info-option').click();
  // Waits until the member's details are on the screen, so the callers can tell that they close.
  await expect(other.getByTestId('account-personal-line-5')).toHaveValue('12.04.1988');
  // Tabs store what they have learnt a moment later, over what another one stores just then.
  await other.waitForFunction(() => localStorage.getItem('root')?.includes('sinceYear'));
  return other;
}

test('signing out in one tab of the browser does so in the others', async ({ page }) => {
  const other = await openOtherTab(page);
  await page.getByTestId('bottom-tab-accountstack').click();
  await page.getByTestId('account-logout-button').click();
  // Nothing is pressed in the other tab; it has to follow by itself.
  await expect(other.getByTestId('account-login-button')).toBeVisible();
  await expect(other.getByTestId('account-personal')).toHaveCount(0);
});

test("a member's data close in a tab that hears only of the next member", async ({ page }) => {
  const other = await openOtherTab(page);
  const { id, loginId, email } = members[1]!;
  const account = { isLogin: true, user: { memberId: id, memberLoginId: loginId, email } };
  // Puts the next member straight into the storage, without a sign-out between. The browser
  // reports such a write to the other tabs and not to the one that made it, so `other` is the tab
  // that has to react.
  await page.evaluate((text) => localStorage.setItem('root', text), JSON.stringify({ account }));
  await expect(other.getByTestId('account-personal')).toHaveCount(0);
  // Opened again, the details must be those of the new member.
  await other.getByTestId('account-info-option').click();
  await expect(other.getByTestId('account-personal-line-2')).toHaveValue(email);
});
