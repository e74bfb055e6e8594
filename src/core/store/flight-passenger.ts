import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { PassengerType } from '@/core/helpers/flight-enums';
import type { PassengerCounts, RequestedPassenger } from '@/core/records/flight';

type Root = { flightPassenger: PassengerCounts };

const initialState: PassengerCounts = { adult: 1, children: 0, infant: 0 };

export const flightPassengerSlice = createSlice({
  name: 'person',
  initialState,
  reducers: {
    setPassengerCount(state, { payload }: PayloadAction<{ type: PassengerType; count: number }>) {
      state[payload.type] = payload.count;
    },
    resetCounts: () => initialState,
  },
});

export const { setPassengerCount, resetCounts } = flightPassengerSlice.actions;

export const selectPassengers = (state: Root) => state.flightPassenger;

export const selectTotalPassengers = createSelector(
  [selectPassengers],
  ({ adult, children, infant }) => adult + children + infant,
);

/** "2 Yetişkin", "1 Bebek" */
export function writePassengers({ adult, children, infant }: PassengerCounts) {
  const groups: [number, string][] = [
    [adult, 'Yetişkin'],
    [children, 'Çocuk'],
    [infant, 'Bebek'],
  ];
  return groups.filter(([count]) => count > 0).map(([count, name]) => `${count} ${name}`);
}

export function toRequestedPassengers({ adult, children, infant }: PassengerCounts) {
  const groups: RequestedPassenger[] = [
    { PassengerType: 1, Count: adult },
    { PassengerType: 2, Count: children },
    { PassengerType: 3, Count: infant },
  ];
  return groups.filter(({ Count }) => Count > 0);
}

export const getPassengerList = createSelector([selectPassengers], writePassengers);

export const getPassengerDataText = createSelector([getPassengerList], (list) => list.join(' - '));

export const selectRequestedPassengers = createSelector([selectPassengers], toRequestedPassengers);
