import { act, screen } from '@testing-library/react-native';

import type { AirportRecord } from '@/core/records/flight';
import { ReservationAPI } from '@/core/services/reservation-api';
import { store } from '@/core/store';
import { selectReservationTransport, setReservationTransport } from '@/core/store/reservation';
import { press, renderScreen, resetStore } from '@/testing/render-screen';

import { PlaneAndTransferAddScreen } from './plane-and-transfer-add-screen';

const testID = (part: string) => `plane-and-transfer-add-${part}`;
const airport = (code: string) => ({ code, name: code }) as AirportRecord;
const flight = (id: number) => ({ id, totalPrice: 1000, legs: [{}] });

const setAirport = (departureAirport: AirportRecord) =>
  act(async () => {
    const transport = selectReservationTransport(store.getState());
    store.dispatch(setReservationTransport({ ...transport, departureAirport }));
  });

const search = jest.spyOn(ReservationAPI, 'searchFlights');

beforeEach(async () => {
  resetStore();
  const transport = selectReservationTransport(store.getState());
  store.dispatch(
    setReservationTransport({ ...transport, departureAirport: airport('IST'), returnAirport: airport('IST') }),
  );
  renderScreen(PlaneAndTransferAddScreen, { transportationType: 'plane' });
});

test('flights that were searched for another airport are dropped', async () => {
  let answer = () => {};
  search.mockReturnValueOnce(
    new Promise((resolve) => (answer = () => resolve({ departureFlights: [flight(1)], returnFlights: [flight(2)] }))),
  );
  await press(testID('search-button'));
  await setAirport(airport('ESB'));
  await act(async () => answer());
  expect(screen.queryByTestId('package-outbound-flight-0')).toBeNull();
  expect(screen.getByTestId(testID('search-button'))).toBeEnabled();
});

test('flights are added once each way has been searched', async () => {
  search
    .mockResolvedValueOnce({ departureFlights: [flight(1)] })
    .mockResolvedValueOnce({ departureFlights: [flight(1)], returnFlights: [flight(2)] });
  await press(testID('radio-button-1'));
  await press(testID('search-button'));
  await press(testID('radio-button-0'));
  await press('package-outbound-flight-0');
  expect(screen.queryByTestId(testID('button'))).toBeNull();
  await press(testID('search-button'));
  await press('package-outbound-flight-0');
  expect(screen.getByTestId(testID('button'))).toBeTruthy();
});
