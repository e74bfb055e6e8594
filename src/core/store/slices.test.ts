/*
 * Drives the app's real store and checks several slices through their selectors. The store is
 * never reset, so what one test leaves behind is there for the next, and each test sets what it
 * depends on or reads what it finds. Service calls are imitated by thunks made on the spot: the
 * slices answer to the type string, so it must be the one the service uses. Tests that depend on
 * the day fake the clock and put the real one back at the end.
 */
import { createAsyncThunk } from '@reduxjs/toolkit';

import { PassengerType } from '@/core/helpers/flight-enums';
import { dayOf } from '@/core/helpers/stay';
import { anyPeriod } from '@/core/helpers/tour-period';
import type { TourDateTime } from '@/core/records/tour';
import { store } from '@/core/store';
import { selectVisitedHotels, setLogout, setRedirectTo, setUserFavs, setVisitedHotels } from '@/core/store/account';
import { hideAlert, selectAlert, showAlert, showErrorAlert } from '@/core/store/alert';
import { selectAuthError, selectAuthId } from '@/core/store/auth';
import {
  refreshFlightDates,
  selectFlightError,
  selectFlightLoading,
  selectOneWayDate,
  selectRoundDates,
  selectTotalFlightPrice,
  setFlightEndDate,
  setFlightOneWayDate,
  setFlightStartDate,
} from '@/core/store/flight';
import {
  getPassengerDataText,
  getPassengerList,
  selectRequestedPassengers,
  selectTotalPassengers,
  setPassengerCount,
} from '@/core/store/flight-passenger';
import { refreshStayDates } from '@/core/store/hotel';
import {
  removeTourDetailData,
  selectTour,
  setTourDateTime,
  setTourDateTimeTemp,
  setTourDetail,
  setTourListData,
} from '@/core/store/tour';
import { travelTo } from '@/testing/time-zone';

const { dispatch, getState } = store;

/** An operation as the services define them. */
const run = (type: string, work: () => unknown) => dispatch(createAsyncThunk(type, async () => work())());
/**
 * Without a message the slice has to show its own text, such as 'Failed to fetch fares'. The thunk
 * turns the error into a rejected action, so awaiting the dispatch does not throw.
 */
const fail = (message?: string) => () => {
  throw new Error(message);
};

it('follows the session of the flight platform', async () => {
  await run('auth/createSession', () => ({ AuthId: 'a1' }));
  await run('auth/sessionAvailable', () => true);
  // A check that fails to get through says nothing about the session, so the id stays. Only the
  // answer false below drops it.
  await run('auth/sessionAvailable', fail('Network request failed'));
  expect(selectAuthId(getState())).toBe('a1');
  await run('auth/sessionAvailable', () => false);
  expect(selectAuthId(getState())).toBeNull();
  await run('auth/createSession', fail());
  expect(selectAuthError(getState())).toBe('Failed to create session');
});

it('follows a fare request', async () => {
  expect(selectTotalFlightPrice(getState())).toBeNull();
  // Not awaited yet, so that the loading flag can be seen before the answer arrives.
  const request = run('flight/fetchFareList', () => ({ FareList: [{ TotalPrice: 1000.1 }, { TotalPrice: 250.2 }] }));
  expect(selectFlightLoading(getState())).toBe(true);
  await request;
  // Adds up all fares of the list, and toBe allows no floating-point remainder in the sum.
  expect(selectTotalFlightPrice(getState())).toBe(1250.3);
  await run('flight/fetchFareList', fail());
  expect([selectFlightLoading(getState()), selectFlightError(getState())]).toEqual([false, 'Failed to fetch fares']);
});

it('offers no flight day that has passed, in Turkey either, and leaves the picked ones', () => {
  travelTo('America/New_York');
  jest.useFakeTimers({ now: new Date('2030-01-09T12:00-05:00') });
  // Picked days are timestamps of midnight UTC, not of midnight in the traveller's zone.
  const [yesterday, today] = [8, 9].map((day) => Date.UTC(2030, 0, day));
  const offeredDays = () => {
    dispatch(refreshFlightDates());
    const { firstDay, endDay } = selectRoundDates(getState());
    return [firstDay, endDay].map(dayOf);
  };
  dispatch(setFlightStartDate(yesterday!));
  dispatch(setFlightEndDate(today!));
  dispatch(setFlightOneWayDate(today!));
  // At noon in New York it is 20:00 on the 9th in Turkey. The start of the 8th has passed and
  // moves to the 9th; a return on the 9th is then no later than the start and becomes the 14th,
  // five days on.
  expect(offeredDays()).toEqual(['2030-01-09', '2030-01-14']);
  jest.setSystemTime(new Date('2030-01-09T21:30-05:00'));
  // Now it is 05:30 on the 10th in Turkey, though still the 9th in New York. The return of the
  // 14th was filled in and not picked, so it moves along to the 15th.
  expect(offeredDays()).toEqual(['2030-01-10', '2030-01-15']);
  // A flight from New York may leave tonight.
  expect(selectOneWayDate(getState())).toBe(today);
  // A later return that was picked stays when its first day has passed.
  dispatch(setFlightStartDate(yesterday!));
  dispatch(setFlightEndDate(Date.UTC(2030, 0, 12)));
  expect(offeredDays()).toEqual(['2030-01-10', '2030-01-12']);
  // Late on Turkey's evening, days before New York changes its clocks.
  jest.setSystemTime(new Date('2030-03-08T15:30-05:00'));
  // It is 23:30 on the 8th in Turkey. The five days to the 13th span the night in which New York
  // loses an hour, and that must not shift the date.
  expect(offeredDays()).toEqual(['2030-03-08', '2030-03-13']);
  jest.useRealTimers();
});

it('counts flight passengers', () => {
  // Dispatch returns the action, which shows that its type begins with 'person'.
  expect(dispatch(setPassengerCount({ type: PassengerType.Adult, count: 2 })).type).toBe('person/setPassengerCount');
  dispatch(setPassengerCount({ type: PassengerType.Infant, count: 1 }));
  expect(getPassengerDataText(getState())).toBe('2 Yetişkin - 1 Bebek');
  expect(selectTotalPassengers(getState())).toBe(3);
  // Only types with a count are sent; there is no entry for children.
  expect(selectRequestedPassengers(getState())).toEqual([
    { PassengerType: 1, Count: 2 },
    { PassengerType: 3, Count: 1 },
  ]);

  dispatch(setPassengerCount({ type: PassengerType.Adult, count: 0 }));
  dispatch(setPassengerCount({ type: PassengerType.Infant, count: 0 }));
  expect([getPassengerDataText(getState()), getPassengerList(getState())]).toEqual(['', []]);
});

it('remembers the ten hotels seen last, of guests too', () => {
  const see = (id: number | string, hotelName = '') =>
    dispatch(setVisitedHotels({ id, hotelName, photoUrl: '', isPremium: false }));
  // Eleven hotels for ten places: number 1, seen first, falls out.
  for (let id = 1; id <= 11; id++) see(id);
  // Seen again, 5 moves to the front with its new name and is not listed twice.
  see(5, 'Yeni');
  dispatch(setUserFavs([{ id: 1, photoUrl: 'a', productName: 'A' }]));
  dispatch(setRedirectTo('Favorites'));
  // Signing out empties the favourites and their count, but the visited hotels and the redirect
  // stay.
  dispatch(setLogout());
  expect(selectVisitedHotels(getState()).map(({ id }) => id)).toEqual([5, 11, 10, 9, 8, 7, 6, 4, 3, 2]);
  expect(selectVisitedHotels(getState())[0]?.hotelName).toBe('Yeni');
  expect(getState().account).toMatchObject({ userFavs: [], redirectTo: 'Favorites', user: { favoriteCount: 0 } });
});

it('lets an error take over what follows a box still open', () => {
  const onPress = () => undefined;
  dispatch(showAlert({ type: 'warning', bold: 'Dikkat', msg: 'a', goBackCount: 2, onPress }));
  // The error replaces type and text, the bold part included, while goBackCount and onPress of the
  // open box are kept, so closing it still leads where the first one would have.
  dispatch(showErrorAlert('b'));
  expect(selectAlert(getState())).toMatchObject({
    show: true,
    type: 'error',
    bold: '',
    msg: 'b',
    goBackCount: 2,
    onPress,
  });
  dispatch(hideAlert());
  // The box was closed first, so nothing is left to take over.
  dispatch(showErrorAlert('c'));
  expect(selectAlert(getState())).toMatchObject({ msg: 'c', goBackCount: null, onPress: null });
});

it('lets months and departures of tours pass', () => {
  jest.useFakeTimers({ now: new Date(2030, 6, 2, 12) });
  // A month as the filter knows it; with a fourth argument, also one departure day picked within
  // it.
  const period = (name: string, firstDay: string, endDay: string, departure?: string) => ({
    ...anyPeriod,
    name,
    firstDay,
    endDay,
    selectedTourDetailPeriod: departure ? { name: departure, firstDay: departure, endDay: departure } : null,
  });
  const [june, july] = [period('Haziran', '2030-06-01', '2030-06-30'), period('Temmuz', '2030-07-01', '2030-07-31')];
  const list = { currentPage: 3, searchTrigger: false };
  const refreshed = (dateTime: TourDateTime, dateBegin: string) => {
    dispatch(setTourDateTime(dateTime));
    dispatch(setTourListData(list));
    dispatch(setTourDetail({ headerId: 1, dateBegin }));
    // The action comes from the hotel module, yet the tour slice answers to it as well.
    dispatch(refreshStayDates());
    return selectTour(getState());
  };
  // On 2 July all of June has passed, so the filter falls back to any period and the list is asked
  // for again from page 1. The detail that began on 1 July is dropped too.
  expect(refreshed(june, '2030-07-01T00:00:00')).toMatchObject({
    dateTime: anyPeriod,
    tourListData: { currentPage: 1, searchTrigger: true },
  });
  expect(selectTour(getState()).tourDetail).toEqual({});
  const tourDetail = { headerId: 1, dateBegin: '2030-07-02T00:00:00' };
  const leavesToday = period('Temmuz', '2030-07-01', '2030-07-31', '2030-07-02');
  // None of these has passed: no period at all, a month that still runs, and a departure today.
  // Filter, detail and list must come through unchanged.
  for (const dateTime of [anyPeriod, july, leavesToday]) {
    expect(refreshed(dateTime, tourDetail.dateBegin)).toMatchObject({ dateTime, tourDetail, tourListData: list });
  }
  const hasLeft = period('Temmuz', '2030-07-01', '2030-07-31', '2030-07-01');
  // Only the departure of 1 July has passed. It is taken off, while the month stays because it
  // runs to the 31st.
  expect(refreshed(hasLeft, tourDetail.dateBegin)).toMatchObject({ dateTime: july, tourDetail });
  jest.useRealTimers();
});

it('keeps an edited period when a tour list comes, and drops it with the page', () => {
  // Starts from the period that earlier tests left in the store.
  const { dateTime } = selectTour(getState());
  const selectedTourDetailPeriod = { name: 'Temmuz', firstDay: '2030-07-01', endDay: '2030-07-05' };
  dispatch(setTourDateTime({ ...dateTime, name: 'Temmuz', selectedTourDetailPeriod }));
  dispatch(setTourDateTimeTemp({ ...dateTime, name: 'Ağustos' }));
  dispatch(setTourListData({ currentPage: 1 }));
  expect(selectTour(getState()).dateTimeTemp?.name).toBe('Ağustos');
  // Leaving the page discards the edit and the picked departure, but not the month itself.
  dispatch(removeTourDetailData());
  expect(selectTour(getState())).toMatchObject({
    dateTime: { name: 'Temmuz', selectedTourDetailPeriod: null },
    dateTimeTemp: null,
  });
});
