import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { BarCounter } from '@/core/records/start-up';

/** Would take the place of the configuration's countdown bars; nothing writes it yet. */
interface BarCounterState {
  override: BarCounter | null;
  overrides: BarCounter[];
}

const initialState: BarCounterState = { override: null, overrides: [] };

export const barCounterSlice = createSlice({
  name: 'barCounter',
  initialState,
  reducers: {
    setBarCounter: (state, { payload }: PayloadAction<BarCounter>) => ({ ...state, override: payload }),
    clearBarCounter: (state) => ({ ...state, override: null }),
    setBarCounters: (_, { payload }: PayloadAction<BarCounter[]>) => ({
      override: payload[0] ?? null,
      overrides: payload,
    }),
    clearBarCounters: () => initialState,
  },
});

export const { setBarCounter, clearBarCounter, setBarCounters, clearBarCounters } = barCounterSlice.actions;
