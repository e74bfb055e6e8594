/*
 * Tests the review form from the first press to the request and the store. Dialog and request are
 * mocked; the checks, the messages and the navigation are real. The form is filled by the same
 * presses a member makes, and the route tells whether it is still open: 'Screen' while it is,
 * 'Below' once it has closed.
 */
import { act, screen } from '@testing-library/react-native';

import { accountAPI } from '@/core/services/account-api';
import { store } from '@/core/store';
import { selectUser, setLogin } from '@/core/store/account';
import { showDialog } from '@/platform/dialog';
import { openRoute, press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { MakeCommentScreen } from './make-comment-screen';

// Jest lifts this call above the imports, so the form already receives the mocked dialog when it
// loads.
jest.mock('@/platform/dialog', () => ({ showDialog: jest.fn() }));

const add = jest.spyOn(accountAPI, 'addComment');
/**
 * The order matters to rate, which takes the first so many: with 5, service is left without a
 * rating.
 */
const fields = ['cleaning', 'food', 'room', 'price', 'location', 'service'];
const send = 'make-comment-send-button';
const picker = 'make-comment-holiday-picker';
const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));

const stay = { productName: 'Deniz Otel', photoUrl: 'deniz.jpg' };
const otel = { bkNumber: '4098310', productId: 5, bookings: { Booking: { Basket: [stay] } } };

async function rate(count: number) {
  for (const field of fields.slice(0, count)) await press(`make-comment-${field}-4`);
}

async function choose(value: string) {
  await press(picker);
  await press(`${picker}_modal-item-${value}`);
  await press(`${picker}_modal-done-button`);
}

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  const user = {
    ...selectUser(store.getState()),
    memberId: 7,
    memberLoginId: 'login',
    email: 'a@b.co',
    nameSurname: 'Ada Y.',
  };
  // One earlier review is in the store, to show where a new one is put.
  store.dispatch(setLogin({ user: { ...user, commentsLastTwo: [{ productName: 'Eski' }] }, userFavs: [] }));
  renderScreen(MakeCommentScreen, { otel });
});

test('what is missing is told, the ratings first', async () => {
  await choose('2');
  // Ratings and comment are both missing something now, and only the ratings may be named.
  await rate(5);
  await press(send);
  expect(showDialog).toHaveBeenLastCalledWith('Hata', 'Lütfen tüm değerlendirme alanlarını doldurun.');
  await rate(6);
  // Each emoji counts as two UTF-16 units, so this is 34 × 2 + 1 = 69, one short of 70.
  await type('make-comment-text-input', '😀'.repeat(34) + ' ');
  await press(send);
  expect(showDialog).toHaveBeenLastCalledWith('Hata', 'Yorum en az 70 karakter olmalıdır.');
  expect(add).not.toHaveBeenCalled();
});

test('a review that did not arrive stays in its form, and goes out once', async () => {
  // The spaces count: 1 + 68 + 1 = 70 is just enough, and the text must be sent with them.
  const comment = ` ${'a'.repeat(68)} `;
  add.mockRejectedValueOnce(new Error('Network request failed')).mockResolvedValue(undefined);
  await rate(6);
  await choose('2');
  await type('make-comment-text-input', comment);
  await press(send);
  await wait();
  expect(store.getState().alert.msg).toBe('İnternet bağlantınızı kontrol ediniz.');
  expect(openRoute().name).toBe('Screen');
  // After the failure the form is still open with its text, so the next press can send it without
  // any typing.
  expect(screen.getByTestId('make-comment-text-input')).toHaveProp('value', comment);

  await press(send);
  await wait();
  expect(openRoute().name).toBe('Below');
  expect(store.getState().alert.msg).toBe('Yorum başarıyla gönderildi!');
  expect(add).toHaveBeenCalledTimes(2);
  // The picker's '2' arrives as a number, and the name is taken from the first stay in the
  // booking's basket.
  expect(add.mock.calls[1]![0]).toEqual({
    memberId: 7,
    memberLoginId: 'login',
    memberEmail: 'a@b.co',
    memberFullName: 'Ada Y.',
    bkNumber: '4098310',
    productId: 5,
    productType: 'HOTEL',
    productSubType: 0,
    productName: 'Deniz Otel',
    comment,
    describe_holiday: 2,
    ...Object.fromEntries(fields.map((field) => [field, 4])),
  });
  // The new review goes in front of the earlier one, with 0 points although every rating was 4.
  expect(selectUser(store.getState()).commentsLastTwo).toEqual([{ ...stay, point: 0 }, { productName: 'Eski' }]);
});

test('the form is not left to the next member', async () => {
  const user = { ...selectUser(store.getState()), memberId: 8 };
  await act(async () => void store.dispatch(setLogin({ user, userFavs: [] })));
  expect(openRoute().name).toBe('Below');
});
