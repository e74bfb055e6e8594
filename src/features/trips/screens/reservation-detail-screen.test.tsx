import { act, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/reference';
import type { MemberBookingDetail } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { store } from '@/core/store';
import { selectUser, setLogin, setLogout } from '@/core/store/account';
import { openRoute, press, renderScreen, resetStore } from '@/testing/render-screen';

import { ReservationDetailScreen } from './reservation-detail-screen';

const getBooking = jest.spyOn(accountAPI, 'getBooking');
const answers = new Map<unknown, (detail: MemberBookingDetail | Error) => Promise<void>>();

const trip = (bookingId: string) => ({ bookingId, id: bookingId, name: `Otel ${bookingId}` });
const guestOf = (name: string) => ({ customers: [{ firstName: name, lastName: 'Y.', passport: `${name}-1` }] });
const signIn = (memberId: number) => {
  const user = { ...selectUser(store.getState()), memberId, memberLoginId: `login ${memberId}` };
  act(() => void store.dispatch(setLogin({ user, userFavs: [] })));
};
/** Opens the next booking as the tab of trips does: in the same screen. */
const openNext = (id: string) =>
  act(() => navigationRef.setParams({ reservation: trip(id), fromAccountScreen: false } as never));
const comeAgain = () => {
  act(() => navigationRef.navigate('FlightStack'));
  act(() => navigationRef.goBack());
};

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  answers.clear();
  getBooking.mockImplementation(
    ({ bookingId }) =>
      new Promise((resolve, reject) =>
        answers.set(bookingId, (detail) =>
          act(async () => (detail instanceof Error ? reject : resolve)(detail as never)),
        ),
      ),
  );
});

const open = () => renderScreen(ReservationDetailScreen, { reservation: trip('1'), fromAccountScreen: false });

test('a second booking shows nothing of the first, neither while it loads nor when that fails', async () => {
  signIn(7);
  open();
  expect(store.getState().loader.show).toBe(true);
  await answers.get('1')!(guestOf('Ada'));
  expect(screen.getByText('Ada-1')).toBeOnTheScreen();
  expect(store.getState().loader.show).toBe(false);

  openNext('2');
  expect(screen.queryByText('Ada-1')).toBeNull();
  expect(store.getState().loader.show).toBe(true);
  await answers.get('2')!(new Error('API Msg: Bulunamadı.'));
  act(() => jest.runOnlyPendingTimers());
  expect(store.getState().alert.msg).toBe('Bulunamadı.');
  expect(screen.queryByText('Ada-1')).toBeNull();
  expect(screen.queryByTestId('reservation-detail-summary')).toBeNull();

  comeAgain();
  await answers.get('2')!(guestOf('Mert'));
  expect(screen.getByText('Mert-1')).toBeOnTheScreen();
});

test('a booking that was read once stays when its page is opened again without a line', async () => {
  open();
  await answers.get('1')!(guestOf('Ada'));
  comeAgain();
  openNext('1');
  expect(screen.getByText('Ada-1')).toBeOnTheScreen();
  expect(store.getState().loader.show).toBe(false);
  await answers.get('1')!(new Error('Network request failed'));
  act(() => jest.runOnlyPendingTimers());
  expect(store.getState().alert.msg).toBe('İnternet bağlantınızı kontrol ediniz.');
  expect(screen.getByText('Ada-1')).toBeOnTheScreen();
});

test('the answer for a booking that was left behind is dropped', async () => {
  signIn(7);
  open();
  openNext('2');
  await answers.get('2')!(guestOf('Mert'));
  await answers.get('1')!(guestOf('Ada'));
  expect(screen.getByText('Mert-1')).toBeOnTheScreen();
  expect(screen.queryByText('Ada-1')).toBeNull();
});

test('a member’s booking closes with the session, and nobody else asks for it', async () => {
  signIn(7);
  open();
  await answers.get('1')!(guestOf('Ada'));
  act(() => void store.dispatch(setLogout()));
  expect(openRoute().name).toBe('Below');
  signIn(8);
  expect(getBooking.mock.calls.map(([body]) => body)).toEqual([
    { bookingId: '1', memberId: 7, memberLoginId: 'login 7' },
  ]);
});

test('a guest sees the booking, and without a voucher there is nothing to download', async () => {
  open();
  expect(getBooking.mock.calls[0]![0]).toEqual({ bookingId: '1', memberId: 0, memberLoginId: '' });
  await answers.get('1')!({ invoice: { firstName: 'Zeynep' } });
  expect(screen.getByText('Otel 1')).toBeOnTheScreen();
  expect(screen.queryByText('Fatura')).toBeNull();
  expect(screen.queryByTestId('reservation-detail-voucher-button')).toBeNull();
  await press('navigation-bar-back-button');
  expect(openRoute()).toMatchObject({ name: 'TabNavigator', params: { screen: 'Reservation' } });
});
