import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { Socket } from '@/platform/socket/types';

/** The developer watcher's live connection. */
export type WatcherSocket = Socket;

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
