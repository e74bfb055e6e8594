import { createAsyncThunk } from '@reduxjs/toolkit';

import type { FareListRequest, SessionRequest } from '@/core/records/flight';

import { AuthAPI } from './auth-api';
import { FlightAPI } from './flight-api';

/** Dispatched by the flight screens; the slices `auth` and `flight` follow their phases by these types. */
export const createSession = createAsyncThunk('auth/createSession', (request: SessionRequest) =>
  AuthAPI.createSession(request),
);

export const sessionAvailable = createAsyncThunk('auth/sessionAvailable', (authId: string) =>
  AuthAPI.sessionAvailable(authId),
);

export const killSession = createAsyncThunk('auth/killSession', (authId: string) => AuthAPI.killSession(authId));

export const fetchFareList = createAsyncThunk('flight/fetchFareList', (request: FareListRequest, { signal }) =>
  FlightAPI.fetchFareList(request, signal),
);
