import type { PackageFlight, PackageTransfer } from '@/core/records/package-transport';
import { Failure } from '@/core/services/failures';
import { PaymentAPI } from '@/core/services/payment-api';
import { ReservationAPI } from '@/core/services/reservation-api';
import { store } from '@/core/store';
import { hideLoader } from '@/core/store/loader';
import { setBookingReservationCustomers, setReservationTransport } from '@/core/store/reservation';
import * as dialog from '@/platform/dialog';
import { resetStore } from '@/testing/render-screen';

import { addTransport, removeTransport } from './booked-transport';
import { changeBooking } from './change-booking';

const { dispatch, getState } = store;
const refused = new Failure('api', 'Olmaz.');
const leg = { airway: 'TK', flightCode: 'TK1', flightTime: '1:10' };
const departureFlight: PackageFlight = { id: 'f1', totalPrice: 1, legs: [leg, { flightCode: 'TK2' }] };
const returnLeg = { airway: 'PC', flightCode: 'PC9', flightTime: '1:25' };
const returnFlight: PackageFlight = { id: 'f2', totalPrice: 1, legs: [returnLeg] };
const departureTransfer: PackageTransfer = { id: 't1', totalPrice: 1 };
const returnTransfer: PackageTransfer = { id: 't2', totalPrice: 1 };
const airport = { code: 'IST', name: 'İstanbul', cityName: '', countryName: '' };

const addFlight = jest.spyOn(ReservationAPI, 'addFlight');
const addTransfer = jest.spyOn(ReservationAPI, 'addTransfer');
const removeFlight = jest.spyOn(ReservationAPI, 'removeFlight');
const removeTransfer = jest.spyOn(ReservationAPI, 'removeTransfer');
const lostLine = new Error('Network request failed');
/** The next price is lost, too; the one after it tells that something was added. */
const losePrice = () =>
  jest
    .spyOn(PaymentAPI, 'getInstallmentOptions')
    .mockReset()
    .mockRejectedValueOnce(lostLine)
    .mockResolvedValue({ summary: { ...getState().reservation.priceSummary, totalAmount: 1 } });
const showDialog = jest.spyOn(dialog, 'showDialog').mockImplementation(() => {});
const held = () => {
  const { departureAirport, ...legs } = getState().reservation.transport;
  return [departureAirport?.code, ...Object.values(legs).flatMap((each) => (each && 'id' in each ? each.id : []))];
};

const openBooking = (bookingId: string) => {
  const { reservation } = getState();
  dispatch(setBookingReservationCustomers({ ...reservation, booking: { ...reservation.booking, bookingId } }));
};

let bookings = 0;
beforeEach(() => {
  for (const call of [addFlight, addTransfer, removeFlight, removeTransfer]) call.mockReset().mockResolvedValue({});
  resetStore();
  openBooking(`B${++bookings}`);
  dispatch(setReservationTransport({ ...getState().reservation.transport, departureAirport: airport }));
});

test('each driver is told of the flight', async () => {
  expect(await addTransport({ departureFlight, returnFlight, departureTransfer, returnTransfer })).toBe(true);
  expect(addFlight.mock.calls).toEqual([
    [{ bookingId: `B${bookings}`, departureFlightId: 'f1', returnFlightId: 'f2' }],
  ]);
  expect(addTransfer.mock.calls[0]![0]).toMatchObject({
    ...{ departureTransferId: 't1', departureAirway: 'TK', departureFlightCode: 'TK1', departureFlightTime: '1:10' },
    ...{ returnTransferId: 't2', returnAirway: 'PC', returnFlightCode: 'PC9', returnFlightTime: '1:25' },
  });
  expect(held()).toEqual(['IST', 'f1', 'f2', 't1', 't2']);
});

test('what the agency refuses is not held, and its driver hears of no such flight', async () => {
  addFlight.mockRejectedValue(refused);
  expect(await addTransport({ departureFlight, departureTransfer })).toBe(true);
  expect(held()).toEqual(['IST', 't1']);
  expect(addTransfer.mock.calls[0]![0]).toMatchObject({ departureFlightCode: undefined });
  expect(showDialog.mock.calls).toEqual([['Hata', 'Uçuş ekleme işlemi sırasında bir hata oluştu.']]);

  addTransfer.mockRejectedValue(refused);
  expect(await addTransport({ departureTransfer })).toBe(false);
});

test('flights whose answer was lost are held when the price tells of them, and their transfer is added then', async () => {
  addFlight.mockRejectedValue(lostLine);
  losePrice();
  expect(await addTransport({ departureFlight, departureTransfer })).toBe(false);
  expect(held()).toEqual(['IST']);
  expect(await addTransport({ departureFlight, departureTransfer })).toBe(true);
  expect(held()).toEqual(['IST', 'f1', 't1']);
  expect([addFlight, addTransfer].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test.each([
  // what was lost, what the booking holds then, whether the page closes
  ['other flights', () => addTransport({ departureFlight }), ['IST', 'f1'], true],
  ['an insurance', () => changeBooking(() => Promise.reject(lostLine), { id: 'insurance' }), ['IST'], false],
])('a press that learns of %s whose answer was lost adds nothing', async (_, lose, booked, isClosed) => {
  addFlight.mockRejectedValueOnce(lostLine);
  losePrice();
  expect(await lose()).toBe(false);
  addFlight.mockClear();
  expect(await addTransport({ departureFlight: { ...departureFlight, id: 'f3' }, departureTransfer })).toBe(isClosed);
  expect([held(), addFlight.mock.calls, addTransfer.mock.calls]).toEqual([booked, [], []]);
});

test('no transfers reach a booking that was begun while the flights of another one were being added', async () => {
  addFlight.mockImplementationOnce(async () => {
    // A link leads away, and its overlay takes this one along.
    dispatch(hideLoader());
    openBooking('next');
    return {};
  });
  await addTransport({ departureFlight, departureTransfer });
  expect([held(), addTransfer.mock.calls]).toEqual([['IST'], []]);
});

test('only what the agency takes back goes, and the airports with the last of it', async () => {
  await addTransport({ departureFlight, returnFlight, departureTransfer });
  removeFlight.mockRejectedValueOnce(refused);
  await removeTransport();
  expect(held()).toEqual(['IST', 'f1', 'f2']);
  await removeTransport();
  expect(held()).toEqual([undefined]);
  expect(removeTransfer).toHaveBeenCalledTimes(1);
});
