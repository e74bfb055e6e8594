/*
 * Runs the hook in a tiny page that shows one word while the invitation is visible. Fake timers
 * drive the wait, while the store and the navigation supply the reasons to hold the invitation
 * back.
 */
import { act, screen } from '@testing-library/react-native';

import { Text } from '@/components/text';
import { navigationRef } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { selectUser, setLogin } from '@/core/store/account';
import { showErrorAlert } from '@/core/store/alert';
import { setWebViewLink } from '@/core/store/app-navigation';
import { hideLoader, showLoader } from '@/core/store/loader';
import { renderScreen, resetStore } from '@/testing/render-screen';

import { useSignUpInvitation } from './use-sign-up-invitation';

/**
 * Keeps the user that the store already holds, since only the login state matters here.
 */
const signIn = () => store.dispatch(setLogin({ user: selectUser(store.getState()), userFavs: [] }));
/**
 * The async form lets promises settle between timers, and `act` applies the state changes before
 * the next check.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isInvited = () => screen.queryByText('invited') !== null;

function Page({ route }: { route: { params: { hasData: boolean } } }) {
  const { isVisible, close } = useSignUpInvitation(route.params.hasData);
  return isVisible && <Text onPress={close}>invited</Text>;
}

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
});

test('a guest is invited once a run, when the page has stood free for a moment', async () => {
  // The loader blocks the wait itself: 2000 ms pass without effect, and the 1100 ms count only
  // from `hideLoader`, so 1099 is still too early.
  store.dispatch(showLoader());
  renderScreen(Page, { hasData: true });
  await wait(2000);
  expect(isInvited()).toBe(false);
  act(() => void store.dispatch(hideLoader()));
  await wait(1099);
  expect(isInvited()).toBe(false);
  await wait(1);
  expect(isInvited()).toBe(true);

  act(() => screen.getByText('invited').props.onPress());
  // A new mount starts with fresh local state, so only the mark that `close` left in the store can
  // hold back the second invitation.
  screen.unmount();
  renderScreen(Page, { hasData: true });
  await wait(2000);
  expect(isInvited()).toBe(false);
});

test.each([
  ['signs in', signIn],
  ['has an alert to read', () => store.dispatch(showErrorAlert('Olmadı.'))],
  [
    'reads a page that a link opened',
    () => store.dispatch(setWebViewLink({ url: 'https://site.example/user/reset/x' })),
  ],
  ['opens another page', () => navigationRef.navigate('HotelStack', { screen: 'HotelListScreen' })],
])('who %s meanwhile is not invited', async (_, go) => {
  renderScreen(Page, { hasData: true });
  // At 1000 ms the timer is still 100 ms short. Each case then makes the page unfree or unfocused,
  // which must cancel it.
  await wait(1000);
  act(() => void go());
  await wait(2000);
  expect(isInvited()).toBe(false);
});

test('without its data the page invites nobody', async () => {
  renderScreen(Page, { hasData: false });
  await wait(2000);
  expect(isInvited()).toBe(false);
});
