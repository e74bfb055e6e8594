/*
 * Tests the account screen against the real store, with only the welcome request replaced by a
 * spy. Each test signs in through the store, renders the screen and then decides when, or whether,
 * the request is answered. That control over timing is what lets them look at the page while it
 * waits, and deliver an answer after its member has gone.
 */
import { act, screen } from '@testing-library/react-native';

import type { WelcomeResult } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { store } from '@/core/store';
import { selectUser, setLogin, updateAccountUser } from '@/core/store/account';
import { getLoginUserState } from '@/features/member-sign-in/logic/member-record';
import { openRoute, press, renderScreen, resetStore } from '@/testing/render-screen';

import { AccountScreen } from './account-screen';

const welcome = jest.spyOn(accountAPI, 'account');
const member = { ...selectUser(store.getState()), memberId: 7, memberLoginId: 'credential', name: 'Ada' };
/**
 * The placeholder stands in the address twice because only the first one is to be filled in: the
 * expected result further down has 960x475 in the folder and still {Resolution} in the file name.
 */
const photo = 'https://photos.example/{Resolution}/a-{Resolution}.jpg';

const open = (fromLoginProcess = false) =>
  renderScreen(AccountScreen, { fromLoginProcess }, { neighbours: ['SignInUp', 'WhatIsZvClub'] });
const signIn = (memberId: number) =>
  act(() => void store.dispatch(setLogin({ user: { ...member, memberId }, userFavs: [] })));

/**
 * Resolves the latest request. Each new call of the spy overwrites it, so a test that needs an
 * earlier request must copy it first.
 */
let answer: (result: WelcomeResult) => Promise<void>;

beforeEach(() => {
  resetStore();
  // The promise stays open until a test calls answer. Resolving inside act lets the store and the
  // screen settle before the next expectation.
  welcome.mockImplementation(() => new Promise((resolve) => (answer = (result) => act(async () => resolve(result)))));
});

test('a guest is invited to sign in, and nothing is asked', async () => {
  open();
  expect(screen.getByText('v5.3.1')).toBeOnTheScreen();
  expect(screen.queryByTestId('account-logout-button')).toBeNull();
  expect(welcome).not.toHaveBeenCalled();
  await press('account-login-button');
  expect(openRoute().name).toBe('SignInUp');
});

test('after a sign-in the page waits for its counters, and asks once more', async () => {
  signIn(7);
  open(true);
  expect(screen.queryByTestId('account-profile-section')).toBeNull();
  expect(store.getState().loader.show).toBe(true);

  // One answer is enough to end the wait. The empty comment shows that a missing photo becomes an
  // empty string rather than undefined.
  await answer({ reservationCount: 4, favoriteList: [{ photoUrl: photo, productName: 'Otel' }], commentList: [{}] });
  expect(screen.getByTestId('account-reservationCount')).toHaveTextContent('4');
  expect(store.getState().loader.show).toBe(false);
  expect(selectUser(store.getState())).toMatchObject({
    favoritesLastTwo: [{ photoUrl: 'https://photos.example/960x475/a-{Resolution}.jpg', productName: 'Otel' }],
    commentsLastTwo: [{ photoUrl: '' }],
  });
  // Both requests carry the same body, and the member's number goes out as text: 7 in the store,
  // '7' here.
  expect(welcome.mock.calls.map(([body]) => body)).toEqual(
    Array.from({ length: 2 }, () => ({ memberId: '7', memberLoginId: 'credential' })),
  );
});

test('a failure after a sign-in leaves the page with what it knew: no years, no favourites', async () => {
  // Replaces the pending promise of beforeEach, so the repeated request fails as well as the
  // first.
  welcome.mockRejectedValue(new Error('API Msg: Olmadı.'));
  const user = getLoginUserState({ id: 7, firstName: 'Ada' }, 'credential');
  act(() => void store.dispatch(setLogin({ user, userFavs: [] })));
  open(true);
  expect(await screen.findByTestId('account-profile-section')).toHaveTextContent('AHoşgeldin, Ada');
  expect(screen.getByTestId('account-favorite-section')).toHaveTextContent('Favoriler');
  expect(store.getState().loader.show).toBe(false);
});

test("one member's answer never reaches the next", async () => {
  signIn(7);
  open();
  // Keeps the resolver of member 7's request, since a request for member 8 would overwrite answer.
  const late = answer;
  await press('account-logout-button');
  expect(screen.getByTestId('account-login-section')).toBeOnTheScreen();
  signIn(8);
  await late({ reservationCount: 4 });
  // The 4 belonged to member 7, so member 8 must still have 0.
  expect(selectUser(store.getState())).toMatchObject({ memberId: 8, reservationCount: 0 });
});

test('the row of the club unfolds its pages for its members, and leads others to the first of them', async () => {
  signIn(7);
  open();
  act(() => void store.dispatch(updateAccountUser({ isLoyaltyMember: true })));
  await press('account-zv-club-option');
  expect(screen.getByTestId('account-club-history-option')).toBeOnTheScreen();
  // Membership changes while the row is unfolded: its pages must vanish at once, and the same
  // press must now navigate instead of unfolding.
  act(() => void store.dispatch(updateAccountUser({ isLoyaltyMember: false })));
  expect(screen.queryByTestId('account-club-history-option')).toBeNull();
  await press('account-zv-club-option');
  expect(openRoute().name).toBe('WhatIsZvClub');
});
