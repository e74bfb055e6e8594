import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { PreferredClass, SelectWay } from '@/core/helpers/flight-enums';
import type { AirportRecord } from '@/core/records/flight';

export interface AirportState {
  departure: AirportRecord | null;
  arrival: AirportRecord | null;
  class: PreferredClass;
  way: SelectWay;
}

type Root = { airport: AirportState };

const initialState: AirportState = {
  departure: null,
  arrival: null,
  class: PreferredClass.Cheapest,
  way: SelectWay.RoundTrip,
};

export const airportSlice = createSlice({
  name: 'airport',
  initialState,
  reducers: {
    setDepartureAirport(state, { payload }: PayloadAction<AirportRecord>) {
      state.departure = payload;
    },
    setArrivalAirport(state, { payload }: PayloadAction<AirportRecord>) {
      state.arrival = payload;
    },
    setPreferredClass(state, { payload }: PayloadAction<PreferredClass>) {
      state.class = payload;
    },
    setSelectedWay(state, { payload }: PayloadAction<SelectWay>) {
      state.way = payload;
    },
  },
});

export const { setDepartureAirport, setArrivalAirport, setPreferredClass, setSelectedWay } = airportSlice.actions;

/** Values of the flight form, apart from days and passengers. */
export const selectFlightForm = (state: Root) => state.airport;
export const selectDepartureAirport = (state: Root) => state.airport.departure;
export const selectArrivalAirport = (state: Root) => state.airport.arrival;
export const selectPreferredClass = (state: Root) => state.airport.class;
export const selectWay = (state: Root) => state.airport.way;
