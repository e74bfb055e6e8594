import { devLog } from '@/core/helpers/dev-log';
import { settings } from '@/core/settings';
import { store } from '@/core/store';
import { removeAppWatcher, selectAppWatcher, setAppWatcher } from '@/core/store/app-watcher';
import { openSocket } from '@/platform/socket';
import type { Socket } from '@/platform/socket/types';

/**
 * Link to the developer watcher: a connection, then the registration under the code that the watcher shows. The store
 * holds the connection only while the app is registered; what is copied to the watcher goes by that.
 */
interface WatcherLink {
  isConnected: boolean;
  id?: string;
  /** Whether the watcher's answer is awaited. */
  isBusy: boolean;
  error: string;
}

/** Whether the app is registered after each event of the connection. */
const events = {
  connect: undefined,
  connect_error: false,
  disconnect: false,
  appRegistered: true,
  unRegisteredApp: false,
  appWatcherDisconnected: false,
  registerAppError: false,
};

const listeners = new Set<() => void>();
let link: WatcherLink = { isConnected: false, isBusy: false, error: '' };
let socket: Socket | undefined;
let registeredCode = '';

function change(next: Partial<WatcherLink>) {
  link = { ...link, ...next };
  listeners.forEach((listener) => listener());
}

function follow(opened: Socket) {
  for (const [event, isRegistered] of Object.entries(events)) {
    opened.on(event, () => {
      devLog('[App Watcher]', event);
      if (isRegistered) store.dispatch(setAppWatcher({ socket: opened, registeredApp: true }));
      if (isRegistered === false) store.dispatch(removeAppWatcher());
      const error = event === 'registerAppError' ? 'App Watcher bulunamadı.' : '';
      change({ isConnected: opened.connected, id: opened.id, isBusy: false, error });
    });
  }
}

const isRegistered = () => selectAppWatcher(store.getState()).registeredApp;

export const watcherLink = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  get: () => link,

  open() {
    if (isRegistered()) return;
    socket?.disconnect();
    socket = openSocket(settings.APP_WATCHER_URL, { 'X-App-Id': 'zentravoya-mobile', 'X-App-Version': '1.1.2' });
    follow(socket);
  },
  /** A registered app stays linked. */
  close() {
    if (!isRegistered()) socket?.disconnect();
  },
  register(code: string) {
    if (code.length !== 6) return change({ error: 'Lütfen 6 haneli bir kod giriniz.' });
    registeredCode = code;
    change({ isBusy: true, error: '' });
    socket?.emit('registerApp', code);
  },
  unregister() {
    change({ isBusy: true });
    socket?.emit('unRegisterApp', { code: registeredCode });
  },
  clearError: () => change({ error: '' }),
};
