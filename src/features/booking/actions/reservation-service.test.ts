import type { ReservationInitResult } from '@/core/records/reservation-calls';
import { ReservationAPI } from '@/core/services/reservation-api';
import { store } from '@/core/store';
import { setHotelDetailData } from '@/core/store/hotel';
import { resetStore } from '@/testing/render-screen';

import { ReservationService } from './reservation-service';

const answer = {
  bookingId: 'B1',
  priceSummary: { totalAmount: 4500 },
  customerDetail: { rooms: [{ customers: [{ id: 1, type: 'adult' }] }] },
} as ReservationInitResult;
const init = jest.spyOn(ReservationAPI, 'initReservation').mockResolvedValue(answer);

const noGuests = { childAges: [] };
const leg = (id: string) => ({ id, price: 1 });

/** What is left of the last request once it is written as JSON. */
const sent = () => JSON.parse(JSON.stringify(init.mock.lastCall![0])) as Record<string, unknown>;

beforeEach(() => {
  resetStore();
  // A hotel whose guests may leave out their identity numbers.
  store.dispatch(setHotelDetailData({ hotel: { contractType: 5 } }));
});

test('a package is opened with the flights and transfers that were chosen', async () => {
  const legs = { departureFlight: leg('f1'), returnFlight: null, departureTransfer: null, returnTransfer: leg('t2') };
  const transport = { ...legs, totalPrice: 2 };
  const { booking } = await ReservationService.initHotelReservationBookingAndCustomers('31', noGuests, transport, 0);
  const { os, osVersion, version: appVersion, device, sessionId, ipAddress: ip } = store.getState().config;
  const phone = { os, osVersion, appVersion, device, sessionId, ip };
  expect(sent()).toEqual({ priceId: ['31'], departureFlightId: 'f1', returnTransferId: 't2', ...phone });
  expect(booking.canSkipIdentityNumber).toBe(true);
});

test('a tour is opened by the price of each of its legs, and always asks who travels', async () => {
  const { booking } = await ReservationService.initTourReservationBookingAndCustomers([null, 11, 31], noGuests, 7);
  expect(sent()).toMatchObject({ priceId: [null, 11, 31], memberId: 7 });
  expect(booking.canSkipIdentityNumber).toBe(false);
});
