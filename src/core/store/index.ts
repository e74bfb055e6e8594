import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';

import { accountSlice } from '@/core/store/account';
import { airportSlice } from '@/core/store/airport';
import { alertSlice } from '@/core/store/alert';
import { appNavigationSlice } from '@/core/store/app-navigation';
import { appWatcherSlice } from '@/core/store/app-watcher';
import { authSlice } from '@/core/store/auth';
import { barCounterSlice } from '@/core/store/bar-counter';
import { categorySlice } from '@/core/store/category';
import { configSlice } from '@/core/store/config';
import { flightSlice } from '@/core/store/flight';
import { flightFilterSlice } from '@/core/store/flight-filter';
import { flightPassengerSlice } from '@/core/store/flight-passenger';
import { holidaysSlice } from '@/core/store/holidays';
import { hotelSlice } from '@/core/store/hotel';
import { loaderSlice } from '@/core/store/loader';
import { createPersistor, restoreSlices } from '@/core/store/persistence';
import { reservationSlice } from '@/core/store/reservation';
import { tourSlice } from '@/core/store/tour';
import { versionAlertSlice } from '@/core/store/version-alert';

const slices = combineReducers({
  auth: authSlice.reducer,
  hotel: hotelSlice.reducer,
  flight: flightSlice.reducer,
  airport: airportSlice.reducer,
  flightPassenger: flightPassengerSlice.reducer,
  flightFilter: flightFilterSlice.reducer,
  tour: tourSlice.reducer,
  loader: loaderSlice.reducer,
  alert: alertSlice.reducer,
  versionAlert: versionAlertSlice.reducer,
  config: configSlice.reducer,
  appNavigation: appNavigationSlice.reducer,
  account: accountSlice.reducer,
  holidays: holidaysSlice.reducer,
  reservation: reservationSlice.reducer,
  category: categorySlice.reducer,
  appWatcher: appWatcherSlice.reducer,
  barCounter: barCounterSlice.reducer,
});

export type RootState = ReturnType<typeof slices>;

export function reducer(state: RootState | undefined, action: UnknownAction): RootState {
  return slices(state && restoreSlices.match(action) ? { ...state, ...action.payload } : state, action);
}

export const store = configureStore({
  reducer,
  devTools: false,
  // The state holds a timer, class instances, a callback and a socket, none of which these checks allow.
  middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
});

export type AppDispatch = typeof store.dispatch;

export const persistor = createPersistor(store);
