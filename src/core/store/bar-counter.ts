import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { normalizeAllBarCounters } from '@/core/helpers/bar-counters';
import type { BarCounter } from '@/core/records/start-up';
import { selectBarCounters } from '@/core/store/config';

/** Bars shown instead of the configuration's. Nothing sets them yet. */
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

type Root = Parameters<typeof selectBarCounters>[0] & { barCounter: BarCounterState };

export const selectBarCounterOverride = (state: Root) => state.barCounter.override;
export const selectBarCounterOverrides = (state: Root) => state.barCounter.overrides;

/** Computed once a start: a bar that ends meanwhile stays. */
export const selectDefaultBarCounters = createSelector([selectBarCounters], normalizeAllBarCounters);
export const selectDefaultBarCounter = (state: Root) => selectDefaultBarCounters(state)[0] ?? null;

export function selectCurrentBarCounters(state: Root) {
  const overrides = selectBarCounterOverrides(state);
  return overrides.length ? overrides : selectDefaultBarCounters(state);
}
export const selectCurrentBarCounter = (state: Root) =>
  selectBarCounterOverride(state) ?? selectDefaultBarCounter(state);
