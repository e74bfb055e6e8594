import { createAction, isPlainObject, type Store } from '@reduxjs/toolkit';
import { AppState } from 'react-native';

import { type AccountState, accountSlice, noProcess, setLogout } from '@/core/store/account';
import type { ConfigState } from '@/core/store/config';
import { secretStore } from '@/platform/secret';
import { storage } from '@/platform/storage';
import type { Storage } from '@/platform/storage/types';

interface Persisted {
  account: AccountState;
  config: ConfigState;
}

const KEY = 'root';
const WRITE_DELAY = 250;

/** Replaces each slice that was stored, whole. */
export const restoreSlices = createAction<Partial<Persisted>>('persistence/restoreSlices');

function parse<Content extends object>(text?: string | null): Partial<Content> {
  try {
    return JSON.parse(text ?? '') ?? {};
  } catch {
    return {};
  }
}

/** A sign-in that was under way when the app ended begins anew, without the page that had led to it. */
const noSignIn = { registerProcess: noProcess, redirectTo: null };

/** Credential of the member; a phone stores it apart from the rest. */
interface Credentials {
  user?: string;
}

const withCredential = (account: AccountState, memberLoginId = ''): AccountState => ({
  ...account,
  user: { ...account.user, memberLoginId },
});

async function read(): Promise<Partial<Persisted>> {
  const [text, secret] = await Promise.all([
    storage.getItem(KEY).catch(() => null),
    secretStore?.getItem(KEY).catch(() => null),
  ]);
  const { account, config } = parse<Persisted>(text);
  const restored: Partial<Persisted> = {};
  if (config && isPlainObject(config)) restored.config = config;
  if (account && isPlainObject(account)) {
    // The services read the member without asking whether there is one.
    const whole = { ...account, user: { ...account.user } };
    restored.account = secretStore ? withCredential(whole, parse<Credentials>(secret).user) : whole;
    // A backup brings the record to a new phone, but not the credential.
    const isLost = secretStore && account.isLogin && !restored.account.user.memberLoginId;
    if (isLost) restored.account = accountSlice.reducer(restored.account, setLogout());
  }
  return restored;
}

let keptSecret = '';

async function keepCredential(store: Storage, { user }: AccountState) {
  const secret = JSON.stringify({ user: user?.memberLoginId } satisfies Credentials);
  if (secret === keptSecret) return;
  await store.setItem(KEY, secret);
  keptSecret = secret;
}

async function write({ account, config }: Persisted) {
  if (secretStore) await keepCredential(secretStore, account).catch(() => undefined);
  const open = secretStore ? withCredential(account) : account;
  await storage.setItem(KEY, JSON.stringify({ account: { ...open, ...noSignIn }, config }));
}

/** Brings `account` and `config` back at start, and stores them after each change. */
export function createPersistor(store: Store<Persisted>) {
  let isRestored = false;
  let saved: Persisted;
  let writing = Promise.resolve();
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** The two slices alone: the rest of an old state may be large. */
  const current = () => {
    const { account, config } = store.getState();
    return { account, config };
  };
  const hasChanged = () => {
    const { account, config } = store.getState();
    return account !== saved.account || config !== saved.config;
  };

  function save() {
    clearTimeout(timer);
    timer = undefined;
    if (!hasChanged()) return;
    const state = (saved = current());
    // One after the other, so that an older record never lands on a newer one. The next change tries again.
    writing = writing.then(() => write(state)).catch(() => undefined);
  }

  /** Follows a sign-in or sign-out in another tab of the browser. */
  async function followOtherTab() {
    const { account: other } = await read();
    const { account } = store.getState();
    const isChanging = account.user?.memberLoginId !== saved.account.user?.memberLoginId;
    if (!other || isChanging) return;
    const { registerProcess, redirectTo } = account;
    store.dispatch(restoreSlices({ account: { ...other, registerProcess, redirectTo } }));
    // Writing the account back would start the same in the other tab, and so on.
    saved = { ...saved, account: store.getState().account };
  }

  const restored = read().then((slices) => {
    store.dispatch(restoreSlices(slices));
    saved = current();
    store.subscribe(() => {
      if (!timer && hasChanged()) timer = setTimeout(save, WRITE_DELAY);
    });
    AppState.addEventListener('change', (state) => {
      if (state !== 'active') save();
    });
    storage.onOtherTab?.(KEY, () => void followOtherTab());
    isRestored = true;
  });

  return {
    restored,
    isRestored: () => isRestored,
    /** Called once, when the restore has finished. */
    subscribe(listener: () => void) {
      let isListening = true;
      void restored.then(() => isListening && listener());
      return () => {
        isListening = false;
      };
    },
  };
}
