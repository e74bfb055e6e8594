import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The developer watcher's live connection. It must be a class instance: the store freezes plain records. */
export interface WatcherSocket {
  id?: string;
  connected: boolean;
  emit(event: string, data?: unknown): unknown;
  on(event: string, listener: (data: unknown) => void): unknown;
  off(event: string, listener?: (data: unknown) => void): unknown;
  disconnect(): unknown;
}

interface AppWatcherState {
  socket: WatcherSocket | null;
  registeredApp: boolean;
}

type Root = { appWatcher: AppWatcherState };

const initialState: AppWatcherState = { socket: null, registeredApp: false };

export const appWatcherSlice = createSlice({
  name: 'appWatcher',
  initialState,
  reducers: {
    setAppWatcher: (_, { payload }: PayloadAction<AppWatcherState>) => payload,
    removeAppWatcher: () => initialState,
  },
});

export const { setAppWatcher, removeAppWatcher } = appWatcherSlice.actions;

export const selectAppWatcher = (state: Root) => state.appWatcher;
