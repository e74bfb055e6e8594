/*
 * Puts the app into a member's hands and works the dialogs that many flows share. The member is
 * written to the storage before the app opens, so a test starts signed in without using the form.
 * The dialog helpers wait for their elements and leave the page ready for the next step.
 */
import type { Page } from '@playwright/test';

import { members } from '../local-services/member/data/members';

import { expect, openApp, store } from './app';

/** Makes the app start with a member who signed in earlier. */
export async function storeMember(page: Page, name: string, visitedHotels: object[] = []) {
  // Takes the first member whose address begins with `name`; with no match, the destructuring
  // throws.
  const { id: memberId, loginId: memberLoginId, ...member } = members.find(({ email }) => email.startsWith(name))!;
  // The app's stored user has other names than the service's data: `firstName` becomes `name` and
  // `lastName` becomes `surname`.
  const { firstName, lastName: surname, email, phoneNumber, isLoyaltyMember, loyaltyMemberId, gender } = member;
  const nameSurname = `${firstName} ${surname}`;
  const ids = { memberId, memberLoginId, loyaltyMemberId };
  const user = { ...ids, name: firstName, surname, nameSurname, email, phoneNumber, isLoyaltyMember, gender };
  await store(page, { account: { isLogin: true, user, visitedHotels } });
}

export async function openAs(page: Page, name: string, visitedHotels?: object[]) {
  await storeMember(page, name, visitedHotels);
  await openApp(page);
}

/** Opens the account home of a member who signed in earlier. */
export async function openAccount(page: Page, name: string) {
  await openAs(page, name);
  await page.getByTestId('bottom-tab-accountstack').click();
}

/**
 * `text` may be part of the message. The dialog has to be closed before the page beneath can be
 * used.
 */
export async function closeMessage(page: Page, text: string) {
  await expect(page.getByTestId('alert-modal')).toContainText(text);
  await page.getByTestId('alert-modal-ok-button').click();
}

export async function enterCode(page: Page, dialog = 'otp-verify-modal') {
  await page.getByTestId(`${dialog}-hidden-input`).fill('123456');
  await page.getByTestId(`${dialog}-verify-button`).click();
}

/**
 * With `make-comment-holiday-picker` and 2, this presses
 * `make-comment-holiday-picker_modal-item-2` and then the done button that closes the choice.
 */
export async function choose(page: Page, picker: string, value: string) {
  await page.getByTestId(picker).click();
  await page.getByTestId(`${picker}_modal-item-${value}`).click();
  await page.getByTestId(`${picker}_modal-done-button`).click();
}
