/*
 * Tests the favourites screen with fake timers, because the list appears only two seconds after it
 * was asked for, however fast the answer. Both requests are spies, while the store is real, so the
 * tests can compare what is on the screen with the ids kept for the hearts elsewhere. The screen
 * is already rendered, and its first request made, before each test begins.
 */
import { act, screen } from '@testing-library/react-native';

import type { FavouriteRecord } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { store } from '@/core/store';
import { selectUser, selectUserFavs, setLogin, setLogout } from '@/core/store/account';
import { openRoute, press, renderScreen, resetStore } from '@/testing/render-screen';

import { FavoritesScreen } from './favorites-screen';

const load = jest.spyOn(accountAPI, 'getFavorites');
const edit = jest.spyOn(accountAPI, 'editFavorite');

/**
 * Covers the shapes an answer can have: a type in capitals, a tour with a headerId and a tour
 * without one.
 */
const favourites: FavouriteRecord[] = [
  { productType: 'HOTEL', data: { id: 5, hotelName: 'Deniz Otel' } },
  { productType: 'tour', data: { id: 82101, headerId: 821, title: 'Karadeniz Turu', photoUrl: 'tur.jpg' } },
  { productType: 'tour', data: { id: 9, title: 'Ege Turu' } },
];
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const kept = () => selectUserFavs(store.getState()).map(({ id }) => id);

/**
 * Removes whatever stands first under the tab that is shown, so the tab decides which favourite is
 * meant. The wait lets the request and what follows it finish.
 */
async function removeFirst() {
  await press('favorites-item-0-favorite-button');
  await press('warning-modal-confirm-button');
  await wait(1200);
}

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  load.mockResolvedValue(favourites);
  edit.mockResolvedValue(undefined);
  const user = { ...selectUser(store.getState()), memberId: 7, memberLoginId: 'login' };
  store.dispatch(setLogin({ user, userFavs: [] }));
  renderScreen(FavoritesScreen);
});

test('the hearts of the lists learn every favourite by the id that they know', async () => {
  // The mocked answer is ready at once, yet at 1999 ms nothing may be shown; the last millisecond
  // completes the 2000.
  await wait(1999);
  expect(screen.queryByText('Deniz Otel')).toBeNull();
  await wait(1);
  // Ids become text. A tour is known by its headerId, 821 rather than 82101, and by its id, 9,
  // where it has none.
  expect(selectUserFavs(store.getState())).toEqual([
    { id: '5', productName: 'Deniz Otel', photoUrl: '' },
    { id: '821', productName: 'Karadeniz Turu', photoUrl: 'tur.jpg' },
    { id: '9', productName: 'Ege Turu', photoUrl: '' },
  ]);
  // The second item is a tour and has no page to open, so the route stays the same. The hotel then
  // opens with its numeric id.
  await press('favorites-item-1');
  expect(openRoute().name).toBe('Screen');
  await press('favorites-item-0');
  expect(openRoute()).toMatchObject({
    name: 'HotelStack',
    params: { screen: 'HotelDetailScreen', params: { id: 5, hotelName: 'Deniz Otel' } },
  });
});

test('a favourite removed while the list loads again stays gone', async () => {
  await wait(2000);
  await press('tab-tour');
  // Time for the list to change to the tours, so that the first item is 821 and no longer the
  // hotel.
  await wait(400);
  await removeFirst();
  expect(edit.mock.calls[0]![0]).toMatchObject({ methodType: 'Remove', productId: '821', productType: 'tour' });
  // The second load still answers with all three favourites, 821 among them, and must not bring it
  // back.
  await wait(3000);
  expect(load).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('Karadeniz Turu')).toBeNull();
  expect(screen.getByText('Ege Turu')).toBeOnTheScreen();
  expect(kept()).toEqual(['5', '9']);
  expect(store.getState().alert.msg).toBe('Favorilerden kaldırıldı');
});

test('a refused removal keeps the favourite', async () => {
  edit.mockRejectedValue(new Error('API Msg: Olmadı.'));
  await wait(2000);
  await removeFirst();
  // The prefix 'API Msg: ' is cut off and the rest shown as it came.
  expect(store.getState().alert.msg).toBe('Olmadı.');
  expect(kept()).toHaveLength(3);
  expect(screen.getByText('Deniz Otel')).toBeOnTheScreen();
});

test('whoever has no favourites is told so, but not when they can’t be loaded', async () => {
  const none = 'Henüz Favoriniz Bulunmamaktadır.';
  // The request of beforeEach has been made already, so the single failure falls to the screen
  // rendered next, and later loads find an empty list.
  load.mockRejectedValueOnce(new Error('API Msg: Meşgulüz.')).mockResolvedValue([]);
  screen.unmount();
  renderScreen(FavoritesScreen);
  await wait(3000);
  expect(store.getState().alert.msg).toBe('Meşgulüz.');
  expect(screen.queryByText(none)).toBeNull();
  await press('tab-hotel');
  await wait(3000);
  expect(screen.getByText(none)).toBeOnTheScreen();
});

test('a list that comes after the sign-out is nobody’s', async () => {
  await wait(1000);
  // The sign-out falls halfway through the two seconds, with the list still to come.
  act(() => void store.dispatch(setLogout()));
  await wait(3000);
  expect(kept()).toEqual([]);
});
