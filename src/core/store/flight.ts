import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { DAY_MS, dayOf, getTripTime, hasPassed } from '@/core/helpers/stay';
import type {
  FareListResult,
  FlightCriteria,
  FlightOption,
  FlightPaymentSummary,
  FlightSearchResult,
  FlightTicket,
  PassengerDetails,
} from '@/core/records/flight';
import { phasesOf } from '@/core/store/phases';

/** Days are times in milliseconds. */
export interface FlightState {
  /** Days shown in the calendars; the two below are those of the search that was started. */
  roundDates: { firstDay: number; endDay: number };
  oneWayDate: number;
  departureDate: number | null;
  arrivalDate: number | null;
  /** Criteria of the shown flights. The form may hold others by now; a purchase always uses these. */
  criteria: FlightCriteria | null;
  searchRequested: boolean;
  searchId: string;
  /** The platform's session in which the flights were found: it may know the search nowhere else. */
  searchSession: string;
  result: FlightOption[];
  /** Chosen flights. */
  departure: FlightOption | null;
  arrival: FlightOption | null;
  /** Price of the chosen flights; null while it is being loaded, and when that has failed. */
  fares: FareListResult | null;
  /** The newest request for fares. Answers of older ones don't count. */
  fareRequest: string | null;
  loading: boolean;
  error: string | null;
  ticketData: FlightTicket[];
  passengerData: PassengerDetails[] | null;
  paymentData: FlightPaymentSummary | null;
}

type Root = { flight: FlightState };

/** Today, and five days later by the calendar: around a clock change that isn't five times 24 hours. */
function defaultDates() {
  const now = getTripTime();
  const end = new Date(now);
  return { roundDates: { firstDay: now, endDay: end.setDate(end.getDate() + 5) }, oneWayDate: now };
}

const noFares = { fares: null, fareRequest: null, loading: false, error: null };
const noResult = { ...noFares, result: [], searchId: '', searchSession: '', departure: null, arrival: null };

const noFlights = {
  ...noResult,
  criteria: null,
  departureDate: null,
  arrivalDate: null,
  paymentData: null,
  passengerData: null,
  ticketData: [],
};

const initialState: FlightState = {
  ...defaultDates(),
  ...noFlights,
  searchRequested: false,
};

const fetchFareList = phasesOf<FareListResult>('flight/fetchFareList');

export const flightSlice = createSlice({
  name: 'flight',
  initialState,
  reducers: {
    setFlightCriteria(state, { payload }: PayloadAction<FlightCriteria>) {
      state.criteria = payload;
    },
    setFlights(state, { payload }: PayloadAction<FlightSearchResult & { AuthId?: string }>) {
      state.result = payload.Result;
      state.searchId = payload.SearchId;
      state.searchSession = payload.AuthId ?? '';
    },
    /** Drops flights, choice and price before the next search, which may find dearer ones, or none. */
    clearFlightResult(state) {
      Object.assign(state, noResult);
    },
    setDepartureFlight(state, { payload }: PayloadAction<FlightOption | null>) {
      Object.assign(state, noFares, { departure: payload });
    },
    setArrivalFlight(state, { payload }: PayloadAction<FlightOption | null>) {
      Object.assign(state, noFares, { arrival: payload });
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
    /**
     * Replaces days that have passed, since the app may have been running for days. A later return that was picked stays.
     */
    refreshFlightDates(state) {
      const { roundDates, oneWayDate } = defaultDates();
      const { firstDay, endDay } = state.roundDates;
      const isPicked = endDay % DAY_MS === 0 && dayOf(endDay) > dayOf(roundDates.firstDay);
      if (hasPassed(firstDay)) state.roundDates = isPicked ? { ...roundDates, endDay } : roundDates;
      if (hasPassed(state.oneWayDate)) state.oneWayDate = oneWayDate;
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
    /** Restores the fares of the ticket: others may have been loaded since it was paid. */
    setPaidFares(state, { payload }: PayloadAction<FareListResult>) {
      Object.assign(state, noFares, { fares: payload });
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
      .addCase(fetchFareList.pending, (state, { meta }) => {
        Object.assign(state, noFares, { fareRequest: meta.requestId, loading: true });
      })
      .addCase(fetchFareList.fulfilled, (state, { payload, meta }) => {
        if (state.fareRequest !== meta.requestId) return;
        state.fares = payload;
        state.loading = false;
      })
      .addCase(fetchFareList.rejected, (state, { error, meta }) => {
        if (state.fareRequest !== meta.requestId) return;
        state.loading = false;
        state.error = error.message || 'Failed to fetch fares';
      }),
});

export const {
  setFlightCriteria,
  setFlights,
  clearFlightResult,
  setDepartureFlight,
  setArrivalFlight,
  setDepartureDate,
  setArrivalDate,
  setFlightStartDate,
  setFlightEndDate,
  setFlightOneWayDate,
  refreshFlightDates,
  setTicketData,
  setPassengerData,
  setPaymentData,
  setPaidFares,
  requestFlightSearch,
  resetFlightSearchRequest,
  clearFlightData,
} = flightSlice.actions;

export const selectFlightState = (state: Root) => state.flight;
export const selectFlightCriteria = (state: Root) => state.flight.criteria;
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
export const selectSearchRequested = (state: Root) => state.flight.searchRequested;
export const selectSearchId = (state: Root) => state.flight.searchId;

/** Total price; null while there are no fares. */
export const selectTotalFlightPrice = createSelector(
  [selectFares],
  (fares) => fares && Math.round(fares.FareList.reduce((sum, { TotalPrice = 0 }) => sum + TotalPrice, 0) * 100) / 100,
);
