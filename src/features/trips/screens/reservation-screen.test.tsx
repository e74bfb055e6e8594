import { act, screen } from '@testing-library/react-native';

import type { MemberBooking } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { Failure } from '@/core/services/failures';
import { store } from '@/core/store';
import { selectUser, setLogin, setLogout } from '@/core/store/account';
import { hideAlert } from '@/core/store/alert';
import { press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { ReservationScreen } from './reservation-screen';

const mockShowField = jest.fn();
jest.mock('@/components/form-scroll', () => ({
  ...jest.requireActual('@/components/form-scroll'),
  useShowField: () => mockShowField,
}));

const list = jest.spyOn(accountAPI, 'getBookings');
const find = jest.spyOn(accountAPI, 'findMemberBooking');
const add = jest.spyOn(accountAPI, 'addReservationMember');
const sendCode = jest.spyOn(accountAPI, 'sendEmailVerificationCode').mockResolvedValue({ token: 't' });
jest.spyOn(accountAPI, 'verifyEmailCode').mockResolvedValue({ verified: true });

const hotel: MemberBooking = { id: 1, name: 'Deniz Otel', productType: 'HOTEL' };
const tour: MemberBooking = { id: '2', name: 'Karadeniz Turu', productType: 'TOUR' };
const lost: MemberBooking = { id: '3', name: 'Kayıp Otel', productType: 'HOTEL' };
const card = 'reservation-found-item';

let answer: (bookings: MemberBooking[]) => Promise<void>;
const wait = (ms = 1000) => act(() => jest.advanceTimersByTimeAsync(ms));
const open = () => renderScreen(ReservationScreen, undefined);
function signIn(memberId = 7) {
  const user = { ...selectUser(store.getState()), memberId, memberLoginId: 'login', email: 'ada@example.com' };
  act(() => void store.dispatch(setLogin({ user, userFavs: [] })));
}
const signOut = () => act(() => void store.dispatch(setLogout()));
function readAlert() {
  const { show, msg } = store.getState().alert;
  act(() => void store.dispatch(hideAlert()));
  return show && msg;
}
async function lookUp(number: string) {
  await type('reservation-number-input', number);
  await press('reservation-search-button');
  if (!screen.queryByTestId('reservation-otp-modal-hidden-input')) return;
  await type('reservation-otp-modal-hidden-input', '123456');
  await press('reservation-otp-modal-verify-button');
  await wait();
}

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  list.mockImplementation(() => new Promise((resolve) => (answer = (bookings) => act(async () => resolve(bookings)))));
  find.mockImplementation(async () => ({ ...lost }));
  add.mockResolvedValue(undefined);
});

test('a tab pressed while the trips load holds for them', async () => {
  signIn();
  open();
  await press('tab-HOTEL');
  await answer([hotel, tour]);
  expect(screen.getByText('Deniz Otel')).toBeOnTheScreen();
  expect(screen.queryByText('Karadeniz Turu')).toBeNull();
  await press('tab-TOUR');
  await wait();
  expect(screen.getByText('Karadeniz Turu')).toBeOnTheScreen();
  expect(screen.queryByText('Deniz Otel')).toBeNull();
});

test('one member’s trips never reach the next, and a late answer neither', async () => {
  signIn(7);
  open();
  await answer([hotel]);
  signOut();
  expect(screen.queryByText('Deniz Otel')).toBeNull();
  signIn(8);
  expect(screen.queryByText('Deniz Otel')).toBeNull();
  const late = answer;
  signOut();
  signIn(9);
  await late([tour]);
  await answer([]);
  expect(screen.queryByText('Karadeniz Turu')).toBeNull();
  expect(screen.getByText('Aktif Rezervasyonunuz Bulunmamaktadır.')).toBeOnTheScreen();
});

test('a member whose trips can’t be loaded is not told that there are none', async () => {
  list.mockRejectedValueOnce(new Error('Network request failed'));
  signIn();
  open();
  await wait();
  expect(readAlert()).toBe('İnternet bağlantınızı kontrol ediniz.');
  expect(screen.getByTestId('reservation-search-button')).toBeOnTheScreen();
  expect(screen.queryByText('Aktif Rezervasyonunuz Bulunmamaktadır.')).toBeNull();
});

test('what a guest finds stays for the sign-in, and goes with the sign-out', async () => {
  open();
  await type('reservation-email-input', 'ada@example.com');
  await lookUp(' 3 ');
  expect(sendCode).toHaveBeenCalledWith({ email: 'ada@example.com', template: 'reservation', expiresInMinutes: 5 });
  expect(find.mock.calls[0]![0]).toEqual({ bkgNumber: ' 3 ', memberLoginId: '', email: 'ada@example.com' });
  expect(readAlert()).toBe('Rezervasyon bulundu');
  expect(screen.getByTestId(`${card}-detail-button`)).toBeOnTheScreen();
  await wait();
  expect(mockShowField).toHaveBeenCalledTimes(1);

  signIn();
  await answer([]);
  expect(screen.getByTestId(`${card}-add-button`)).toBeOnTheScreen();
  await wait();
  // The page scrolls to it only when it was found, not after each load.
  expect(mockShowField).toHaveBeenCalledTimes(1);
  signOut();
  expect(screen.queryByTestId(card)).toBeNull();
  expect(screen.getByTestId('reservation-number-input')).toHaveProp('value', '');
});

test('a number that is missing or in the list already asks for no code', async () => {
  signIn();
  open();
  await answer([hotel]);
  await press('tab-TOUR');
  await wait();
  await lookUp('  ');
  expect(readAlert()).toBe('Lütfen rezervasyon numarası giriniz.');
  await lookUp('1');
  expect(readAlert()).toBe('Rezervasyon zaten hesabınızda bulunmaktadır.');
  expect(sendCode).not.toHaveBeenCalled();
});

describe('adding', () => {
  const mismatch = 'Rezervasyon numarası ile üyelik bilgileriniz uyuşmamaktadır';

  async function press3() {
    signIn();
    open();
    await answer([hotel]);
    await lookUp('3');
    readAlert();
    await press(`${card}-add-button`);
  }

  test.each([
    ['a refusal', new Failure('api', 'Olmaz.'), mismatch],
    ['a lost line', new Error('Network request failed'), 'İnternet bağlantınızı kontrol ediniz.'],
  ])('%s is told as what it is, and leaves the card', async (_, failure, text) => {
    add.mockRejectedValue(failure);
    await press3();
    await wait();
    expect(readAlert()).toBe(text);
    expect(screen.getByTestId(card)).toBeOnTheScreen();
  });

  test('the trips are loaded again, and the card has gone', async () => {
    await press3();
    expect(screen.queryByTestId(card)).toBeNull();
    await answer([lost, hotel]);
    await wait();
    expect(readAlert()).toBe('Rezervasyon başarıyla eklendi');
    expect(screen.getByText('Kayıp Otel')).toBeOnTheScreen();
  });

  test('a reload that fails does not bring the card back', async () => {
    list.mockResolvedValueOnce([hotel]).mockRejectedValueOnce(new Failure('api', 'Meşgulüz.'));
    signIn();
    open();
    await wait();
    await lookUp('3');
    readAlert();
    await press(`${card}-add-button`);
    await wait();
    expect(readAlert()).toBe('Meşgulüz.');
    expect(screen.queryByTestId(card)).toBeNull();
  });
});
