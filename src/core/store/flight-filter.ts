import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface Bounds {
  min: number;
  max: number;
}

export interface FlightFilterState {
  /** Price range; -1 leaves a side open. */
  priceRange: Bounds;
  /** Chosen airlines; without any all flights pass. */
  airlines: string[];
  connectionTypes: number[];
  /** Range of departure times in hours of the day, in steps of half an hour. */
  departureTimeRange: Bounds;
  arrivalTimeRange: Bounds;
}

const initialState: FlightFilterState = {
  priceRange: { min: -1, max: -1 },
  airlines: [],
  connectionTypes: [],
  departureTimeRange: { min: 0, max: 24 },
  arrivalTimeRange: { min: 0, max: 24 },
};

export const flightFilterSlice = createSlice({
  name: 'flightFilter',
  initialState,
  reducers: {
    setPriceRange(state, { payload }: PayloadAction<Bounds>) {
      state.priceRange = payload;
    },
    setAirlines(state, { payload }: PayloadAction<string[]>) {
      state.airlines = payload;
    },
    setConnectionTypes(state, { payload }: PayloadAction<number[]>) {
      state.connectionTypes = payload;
    },
    setDepartureTimeRange(state, { payload }: PayloadAction<Bounds>) {
      state.departureTimeRange = payload;
    },
    setArrivalTimeRange(state, { payload }: PayloadAction<Bounds>) {
      state.arrivalTimeRange = payload;
    },
    clearFilters: () => initialState,
  },
});

export const {
  setPriceRange,
  setAirlines,
  setConnectionTypes,
  setDepartureTimeRange,
  setArrivalTimeRange,
  clearFilters,
} = flightFilterSlice.actions;

export const selectFlightFilter = (state: { flightFilter: FlightFilterState }) => state.flightFilter;
