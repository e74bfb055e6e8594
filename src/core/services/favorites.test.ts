import { store } from '@/core/store';
import { selectUser, selectUserFavs, setLogin, setLogout } from '@/core/store/account';

import { accountAPI } from './account-api';
import { getRedirectTarget, isFavorite, toggleFavorite } from './favorites';
import { showErrorMessage, showSuccessMessage } from './messages';

jest.mock('./account-api', () => ({ accountAPI: { editFavorite: jest.fn() } }));
jest.mock('./messages', () => ({ showErrorMessage: jest.fn(), showSuccessMessage: jest.fn() }));

const edit = jest.mocked(accountAPI.editFavorite);
const favorites = () => selectUserFavs(store.getState()).map(({ id }) => id);
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  edit.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 400)));
  const user = { ...selectUser(store.getState()), memberId: 7, memberLoginId: 'login' };
  store.dispatch(setLogin({ user, userFavs: [{ id: '5', photoUrl: '', productName: 'Old' }] }));
});

test('two hearts pressed within half a second both last', async () => {
  void toggleFavorite({ id: 1, photoUrl: 'one.jpg', productName: 'One' });
  await pass(300);
  void toggleFavorite({ id: 2, tour: true });
  await pass(1000);
  expect(favorites()).toEqual([2, 1, '5']);
  expect(edit.mock.calls.map(([body]) => body)).toEqual([
    { methodType: 'Add', memberId: 7, productId: '1', productType: 'hotel', memberLoginId: 'login' },
    { methodType: 'Add', memberId: 7, productId: '2', productType: 'tour', memberLoginId: 'login' },
  ]);
  expect(showSuccessMessage).toHaveBeenCalledWith('Favori listenize başarıyla eklendi.', undefined);
});

test('a heart pressed twice changes once, until it has', async () => {
  void toggleFavorite({ id: 1 });
  void toggleFavorite({ id: 1 });
  await pass(1000);
  expect(favorites()).toEqual([1, '5']);
  void toggleFavorite({ id: 1 });
  await pass(1000);
  expect(favorites()).toEqual(['5']);
});

test('an id is the same as a number and as a text', async () => {
  expect(isFavorite(selectUserFavs(store.getState()), 5)).toBe(true);
  const setLoading = jest.fn();
  void toggleFavorite({ id: 5 }, setLoading);
  await pass(1000);
  expect(favorites()).toEqual([]);
  expect(showSuccessMessage).toHaveBeenCalledWith('Favori listenizden başarıyla kaldırıldı.', setLoading);
  expect(setLoading.mock.calls).toEqual([[true], [false]]);
});

test.each([
  ['keeps the list', 'Olmadı', ['5']],
  ['of what is a favourite already fills its heart', 'Bu ürünü tekrar favorilerinize ekleyemezsiniz.', [1, '5']],
])('a refusal %s', async (_, text, held) => {
  const failure = new Error(`API Msg: ${text}`);
  edit.mockRejectedValue(failure);
  void toggleFavorite({ id: 1 });
  await pass(1000);
  expect(favorites()).toEqual(held);
  expect(showErrorMessage).toHaveBeenCalledWith(failure, undefined);
});

test('an answer after signing out leaves the guest without favourites', async () => {
  void toggleFavorite({ id: 1 });
  await pass(300);
  store.dispatch(setLogout());
  await pass(1000);
  expect(favorites()).toEqual([]);
});

test('the way back after signing in', () => {
  expect(getRedirectTarget('TourDetail', { id: 3, name: 'Kapadokya' })).toEqual({
    screen: 'HotelStack',
    params: { screen: 'TourDetail', params: { id: 3, tourName: 'Kapadokya' } },
  });
  expect(getRedirectTarget('HotelListScreen', { id: 3, name: 'Otel' })).toEqual({
    screen: 'HotelStack',
    params: { screen: 'HotelListScreen', params: { type: 'hotel', favoriteId: 3, favoriteType: 'hotel' } },
  });
  expect(getRedirectTarget('HotelDetailScreen', { id: 3, name: 'Otel' }, { fromList: true })).toEqual({
    screen: 'HotelStack',
    params: { screen: 'HotelDetailScreen', params: { id: 3, hotelName: 'Otel', fromList: true } },
  });
  expect(getRedirectTarget('TourList', { id: 3 })).toBeNull();
});
