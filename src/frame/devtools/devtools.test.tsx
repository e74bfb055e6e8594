import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store';
import { setLogin, setLogout } from '@/core/store/account';
import { selectEnvironment } from '@/core/store/config';
import { openSocket } from '@/platform/socket';
import type { Socket } from '@/platform/socket/types';

import { DevTools } from './';

jest.mock('@/platform/socket', () => ({ openSocket: jest.fn() }));

/** A connection whose other end is the test. */
class FakeSocket implements Socket {
  id = 'kVx81';
  connected = false;
  emit = jest.fn();
  private listeners = new Map<string, (data: unknown) => void>();

  on(event: string, listener: (data: unknown) => void) {
    this.listeners.set(event, listener);
  }
  private notify(event: string) {
    this.connected = event !== 'disconnect';
    this.listeners.get(event)?.(undefined);
  }
  receive = (event: string) => act(() => this.notify(event));
  disconnect() {
    if (this.connected) this.notify('disconnect');
  }
}

const opened: FakeSocket[] = [];
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const advance = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const openWatcher = () => {
  press('dev-tools-handle');
  press('dev-tools-watcher-button');
  advance(200);
  return opened.at(-1)!;
};
const connectWith = (code: string) => {
  fireEvent.changeText(screen.getByTestId('app-watcher-modal-code-input'), code);
  press('app-watcher-modal-connect-button');
};
const strip = () => screen.queryByTestId('app-watcher-strip');

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(openSocket).mockImplementation(() => {
    const socket = new FakeSocket();
    opened.push(socket);
    return socket;
  });
  render(
    <Provider store={store}>
      <DevTools />
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

test('the app is linked by the code that the watcher shows, until the watcher goes', () => {
  const socket = openWatcher();
  expect(screen.getByText("App Watcher'a bağlanılamadı.")).toBeTruthy();
  socket.receive('connect');

  connectWith('12345');
  expect(screen.getByText('Lütfen 6 haneli bir kod giriniz.')).toBeTruthy();
  expect(socket.emit).not.toHaveBeenCalled();
  connectWith('abcdef');
  expect(socket.emit).toHaveBeenLastCalledWith('registerApp', 'abcdef');
  socket.receive('registerAppError');
  expect(screen.getByText('App Watcher bulunamadı.')).toBeTruthy();
  connectWith('123456');
  socket.receive('appRegistered');
  expect(store.getState().appWatcher).toEqual({ socket, registeredApp: true });

  press('app-watcher-modal-close-button');
  expect(strip()).toBeTruthy();
  expect(openWatcher()).toBe(socket);
  expect(screen.getByText("App Watcher'a başarıyla bağlanıldı: kVx81")).toBeTruthy();
  press('app-watcher-modal-disconnect-button');
  expect(socket.emit).toHaveBeenLastCalledWith('unRegisterApp', { code: '123456' });

  socket.receive('appWatcherDisconnected');
  expect(strip()).toBeNull();
  expect(store.getState().appWatcher.socket).toBeNull();
  expect(screen.getByTestId('app-watcher-modal-code-input')).toBeTruthy();
});

test('a connection without a link ends with the dialog, and a lost one ends the link', () => {
  const first = openWatcher();
  first.receive('connect');
  press('app-watcher-modal-cancel-button');
  expect(first.connected).toBe(false);

  const second = openWatcher();
  expect(second).not.toBe(first);
  second.receive('connect');
  connectWith('123456');
  second.receive('appRegistered');
  second.receive('disconnect');
  expect(strip()).toBeNull();
  expect(screen.getByText("App Watcher'a bağlanılamadı.")).toBeTruthy();
});

test('only a guest may change the environment, and then has to restart', () => {
  act(() => void store.dispatch(setLogin({ user: store.getState().account.user, userFavs: [] })));
  expect(screen.queryByTestId('dev-tools-environment-button')).toBeNull();
  act(() => void store.dispatch(setLogout()));

  press('dev-tools-handle');
  press('dev-tools-environment-button');
  advance(200);
  expect(screen.getByText('Development ortamına geçmek istediğine emin misin?')).toBeTruthy();
  press('env-modal-change-button');
  expect(selectEnvironment(store.getState())).toBe('development');
  advance(1000);
  expect(screen.getByText('Ortam değiştirildi. Lütfen uygulamayı yeniden başlatın.')).toBeTruthy();
  expect(screen.queryByTestId('env-modal-close-button')).toBeNull();
});
