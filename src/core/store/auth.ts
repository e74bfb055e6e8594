import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { phasesOf } from '@/core/store/phases';

interface AuthState {
  /** Session of the flight platform; the member's sign-in is in `account`. */
  authId: string | null;
  loading: boolean;
  error: string | null;
}

type Root = { auth: AuthState };

const initialState: AuthState = { authId: null, loading: false, error: null };

const createSession = phasesOf<{ AuthId?: string } | null>('auth/createSession');
const sessionAvailable = phasesOf<unknown>('auth/sessionAvailable');
const killSession = phasesOf<unknown>('auth/killSession');

export const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    /** The next request begins a new session. */
    forgetSession(state, { payload }: PayloadAction<string>) {
      if (state.authId === payload) state.authId = null;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(createSession.pending, (state) => {
        state.loading = true;
        state.error = null;
      })
      .addCase(createSession.fulfilled, (state, { payload }) => {
        state.authId = payload?.AuthId ?? null;
        state.loading = false;
      })
      .addCase(createSession.rejected, (state, { error }) => {
        state.loading = false;
        state.error = error.message || 'Failed to create session';
      })
      .addCase(sessionAvailable.fulfilled, (state, { payload }) => {
        if (!payload) state.authId = null;
      })
      .addCase(killSession.fulfilled, (state) => {
        state.authId = null;
      }),
});

export const { forgetSession } = authSlice.actions;

export const selectAuthId = (state: Root) => state.auth.authId;
export const selectAuthLoading = (state: Root) => state.auth.loading;
export const selectAuthError = (state: Root) => state.auth.error;
