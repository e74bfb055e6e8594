/*
 * Checks that an open edit sheet of the account page doesn't survive a visit to another page.
 */
import { act, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/reference';
import { accountAPI } from '@/core/services/account-api';
import { store } from '@/core/store';
import { selectUser, setLogin } from '@/core/store/account';
import { press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { AccountSettingsScreen } from './account-settings-screen';

const edit = 'account-personal-edit-button';
const name = 'account-personal-name-input';

test('a page that opens over a sheet closes it', async () => {
  jest.useFakeTimers();
  resetStore();
  const user = { ...selectUser(store.getState()), memberId: 7 };
  store.dispatch(setLogin({ user, userFavs: [] }));
  // An empty user is enough. With none at all readInfo would throw, and the page would have no
  // edit button to press.
  jest.spyOn(accountAPI, 'getDataForAccountInfo').mockResolvedValue({ user: {} });
  renderScreen(AccountSettingsScreen);
  await screen.findByTestId(edit);
  await press(edit);
  await type(name, 'Eda');
  // Losing the focus runs the cleanup of the page's focus effect, which clears the open sheet.
  await act(async () => navigate('HotelStack'));
  await act(async () => navigationRef.goBack());
  // It would hold the old name, ready to be saved.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByTestId(name)).toBeNull();
  // The page is still there, so the missing input means a closed sheet.
  expect(screen.getByTestId(edit)).toBeTruthy();
});
