import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type {
  FareListResult,
  FlightOption,
  FlightPaymentSummary,
  FlightSearchResult,
  FlightTicket,
  PassengerDetails,
} from '@/core/records/flight';
import { phasesOf } from '@/core/store/phases';

/** Days are times in milliseconds. */
interface FlightState {
  /** What the calendars show; the two below are those of the search that was started. */
  roundDates: { firstDay: number; endDay: number };
  oneWayDate: number;
  departureDate: number | null;
  arrivalDate: number | null;
  searchRequested: boolean;
  searchId: string;
  result: FlightOption[];
  departure: FlightOption | null;
  arrival: FlightOption | null;
  fares: FareListResult | null;
  loading: boolean;
  error: string | null;
  ticketData: FlightTicket[];
  passengerData: PassengerDetails[] | null;
  paymentData: FlightPaymentSummary | null;
}

type Root = { flight: FlightState };

const FIVE_DAYS = 432_000_000;
const now = Date.now();

const noFlights = {
  result: [],
  fares: null,
  departure: null,
  arrival: null,
  departureDate: null,
  arrivalDate: null,
  paymentData: null,
  passengerData: null,
  searchId: '',
  ticketData: [],
};

const initialState: FlightState = {
  roundDates: { firstDay: now, endDay: now + FIVE_DAYS },
  oneWayDate: now,
  ...noFlights,
  loading: false,
  error: null,
  searchRequested: false,
};

const fetchFareList = phasesOf<FareListResult>('flight/fetchFareList');

export const flightSlice = createSlice({
  name: 'flight',
  initialState,
  reducers: {
    setFlights(state, { payload }: PayloadAction<FlightSearchResult>) {
      state.result = payload.Result;
      state.searchId = payload.SearchId;
    },
    setDepartureFlight(state, { payload }: PayloadAction<FlightOption | null>) {
      state.departure = payload;
    },
    setArrivalFlight(state, { payload }: PayloadAction<FlightOption | null>) {
      state.arrival = payload;
    },
    setDepartureDate(state, { payload }: PayloadAction<number>) {
      state.departureDate = payload;
    },
    setArrivalDate(state, { payload }: PayloadAction<number>) {
      state.arrivalDate = payload;
    },
    setFlightStartDate(state, { payload }: PayloadAction<number>) {
      state.roundDates.firstDay = payload;
    },
    setFlightEndDate(state, { payload }: PayloadAction<number>) {
      state.roundDates.endDay = payload;
    },
    setFlightOneWayDate(state, { payload }: PayloadAction<number>) {
      state.oneWayDate = payload;
    },
    setTicketData(state, { payload }: PayloadAction<FlightTicket[]>) {
      state.ticketData = payload;
    },
    setPassengerData(state, { payload }: PayloadAction<PassengerDetails[]>) {
      state.passengerData = payload;
    },
    setPaymentData(state, { payload }: PayloadAction<FlightPaymentSummary>) {
      state.paymentData = payload;
    },
    requestFlightSearch(state) {
      state.searchRequested = true;
    },
    resetFlightSearchRequest(state) {
      state.searchRequested = false;
    },
    clearFlightData(state) {
      Object.assign(state, noFlights);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(fetchFareList.pending, (state) => {
        state.loading = true;
        state.error = null;
      })
      .addCase(fetchFareList.fulfilled, (state, { payload }) => {
        state.fares = payload;
        state.loading = false;
      })
      .addCase(fetchFareList.rejected, (state, { error }) => {
        state.loading = false;
        state.error = error.message || 'Failed to fetch fares';
      }),
});

export const {
  setFlights,
  setDepartureFlight,
  setArrivalFlight,
  setDepartureDate,
  setArrivalDate,
  setFlightStartDate,
  setFlightEndDate,
  setFlightOneWayDate,
  setTicketData,
  setPassengerData,
  setPaymentData,
  requestFlightSearch,
  resetFlightSearchRequest,
  clearFlightData,
} = flightSlice.actions;

export const selectFlights = (state: Root) => state.flight.result;
export const selectFares = (state: Root) => state.flight.fares;
export const selectTicketData = (state: Root) => state.flight.ticketData;
export const selectPassengerData = (state: Root) => state.flight.passengerData;
export const selectPaymentData = (state: Root) => state.flight.paymentData;
export const selectFlightLoading = (state: Root) => state.flight.loading;
export const selectFlightError = (state: Root) => state.flight.error;
export const selectDepartureFlight = (state: Root) => state.flight.departure;
export const selectArrivalFlight = (state: Root) => state.flight.arrival;
export const selectDepartureDate = (state: Root) => state.flight.departureDate;
export const selectArrivalDate = (state: Root) => state.flight.arrivalDate;
export const selectRoundDates = (state: Root) => state.flight.roundDates;
export const selectOneWayDate = (state: Root) => state.flight.oneWayDate;
export const selectSearchId = (state: Root) => state.flight.searchId;

/** null while there are no fares. */
export const selectTotalFlightPrice = createSelector(
  [selectFares],
  (fares) => fares && fares.FareList.reduce((total, fare) => total + fare.TotalPrice, 0),
);
