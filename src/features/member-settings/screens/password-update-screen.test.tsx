/*
 * Drives the password page through its test ids, with accountAPI.updatePassword mocked so that
 * nothing reaches a server. Before each test a member is logged in and the page rendered. The
 * tests follow a change from the field errors through the question to the request and the closing
 * of the page.
 */
import { StackActions } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/reference';
import { accountAPI } from '@/core/services/account-api';
import { store } from '@/core/store';
import { selectUser, setLogin } from '@/core/store/account';
import { openRoute, press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { PasswordUpdateScreen } from './password-update-screen';

/**
 * One spy serves the whole file. A test that sends a password ahead of the one that counts the
 * calls would spoil that count, unless the mock is cleared in between.
 */
const update = jest.spyOn(accountAPI, 'updatePassword').mockResolvedValue(undefined);
const save = 'password-update-save-button';
const field = (name: string) => `password-update-${name}-input`;

/**
 * repeated falls back to next for undefined too, which the first two rows of the table below rely
 * on.
 */
async function fill(current: string, next: string, repeated = next) {
  await type(field('current'), current);
  await type(field('new'), next);
  await type(field('confirm'), repeated);
}

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  store.dispatch(setLogin({ user: { ...selectUser(store.getState()), memberId: 7 }, userFavs: [] }));
  renderScreen(PasswordUpdateScreen);
});

test('what is missing is shown from the first letter on', async () => {
  expect(screen.queryByText('Bu alan zorunludur')).toBeNull();
  await type(field('current'), 'a');
  // Two, because the new password and its repetition are still empty.
  expect(screen.getAllByText('Bu alan zorunludur')).toHaveLength(2);
});

// The rows lie just outside the rules: 7 characters, 31 characters, and a repetition that differs
// in its last digit.
test.each([
  ['1234567', undefined, 'En az 8 karakter olmalı'],
  ['x'.repeat(31), undefined, 'En fazla 30 karakter olmalı'],
  ['12345678', '12345679', 'Şifreler eşleşmiyor'],
])('the new password %s, repeated as %s, is refused', async (next, repeated, message) => {
  await fill('old', next, repeated);
  await press(save);
  expect(screen.getByText(message)).toBeOnTheScreen();
  // The errors have to stop the form before the question is asked.
  expect(screen.queryByTestId('warning-modal')).toBeNull();
});

test('a password is sent as typed, once the member says yes', async () => {
  await fill(' old ', ' new pass ');
  await press(save);
  await press('warning-modal-cancel-button');
  expect(update).not.toHaveBeenCalled();
  await press(save);
  await press('warning-modal-confirm-button');
  await act(() => jest.advanceTimersByTimeAsync(200));
  // The outer list holds the calls and the inner one their arguments, so this also proves that the
  // cancelled attempt sent nothing. Further keys in the argument are allowed.
  expect(update.mock.calls).toMatchObject([[{ memberId: 7, oldPassword: ' old ', newPassword: ' new pass ' }]]);
  expect(openRoute().name).toBe('Below');
});

test('the form is gone although another page was opened over it meanwhile', async () => {
  await fill('old password', 'new password');
  await press(save);
  await press('warning-modal-confirm-button');
  // The other page is pushed before the clock moves on, so the form has to close while it isn't on
  // top.
  act(() => navigationRef.dispatch(StackActions.push('HotelStack')));
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(openRoute().name).toBe('HotelStack');
  // Just the form's route may go; the page above it has to stay.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name as string)).toEqual(['Below', 'HotelStack']);
});
