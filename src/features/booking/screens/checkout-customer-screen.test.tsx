/*
 * Drives the guest step of the checkout through its rendered screen, with the real store and
 * navigation and with spied API calls. The beforeEach block resets the store and gives default
 * answers for opening the booking and for handing over the guests; a test replaces these before it
 * calls open(). Time is faked, so delays pass only through wait(). Outcomes are read from the
 * store, the alert, the open route and the recorded calls: route 'Screen' means the step is still
 * open, 'Below' that it has closed, and 'HotelStack' that the payment step was reached.
 */
import { act, screen } from '@testing-library/react-native';

import { buildStay } from '@/core/helpers/stay';
import { navigationRef } from '@/core/navigation/reference';
import type { CheckoutStartParams } from '@/core/records/hotel-page';
import type { ExpectedGuest, ReservationInitResult } from '@/core/records/reservation-calls';
import { Failure } from '@/core/services/failures';
import { PaymentAPI } from '@/core/services/payment-api';
import { ReservationAPI } from '@/core/services/reservation-api';
import { store } from '@/core/store';
import { hideAlert } from '@/core/store/alert';
import {
  removeSelectedTransport,
  setHotelAccommodationDate,
  setHotelDetailData,
  setSelectedTransport,
} from '@/core/store/hotel';
import { hideLoader, showLoader } from '@/core/store/loader';
import { ReservationPayWithWorldState } from '@/core/store/payment-methods';
import {
  clearReservationState,
  setReservationCustomerInfo,
  setReservationSelectedActions,
  setReservationZvPoint,
  setSelectedPaymentOption,
} from '@/core/store/reservation';
import { openRoute, press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { completePayment } from '../actions/payment/payment';
import { followPoints } from '../actions/release-points';

import { CheckoutCustomerScreen } from './checkout-customer-screen';

const { dispatch, getState } = store;
const chosen: CheckoutStartParams = { type: 'hotel', hotelId: 1, roomId: '3', priceId: '31' };
/**
 * Advances the faked clock inside act, so state updates are applied before the next line. The
 * async variant lets promises settle too, which is why wait() with 0 ms is enough for an answer
 * that is already resolved.
 */
const wait = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const goOn = () => press('checkout-continue-button');

const honeymoon = { id: 7, name: 'Balayı', rule: 'honeymoon' };
/**
 * Months count from 0 in Date, so 4 is May; the guest handover below therefore expects
 * '1990-05-07'. `man` shares this birth date.
 */
const woman = { gender: { id: 'F', name: 'Kadın' }, name: 'Ada', surname: 'Deniz', birthDate: new Date(1990, 4, 7) };
const man = { ...woman, gender: { id: 'M', name: 'Erkek' }, name: 'Can' };

/**
 * Builds the answer that opens a booking. Each argument becomes one guest whose id is its
 * position: answer('adult', 'adult') gives the ids 0 and 1. The other price fields come from the
 * store at the time of the call, so it has to run after resetStore().
 */
const answer = (...types: ExpectedGuest['type'][]) =>
  ({
    bookingId: 'B1',
    priceSummary: { ...getState().reservation.priceSummary, totalAmount: 7000 },
    customerDetail: { actions: [honeymoon], rooms: [{ customers: types.map((each, id) => ({ id, type: each })) }] },
  }) as ReservationInitResult;

let init: jest.SpyInstance;
let proceed: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  init = jest.spyOn(ReservationAPI, 'initReservation').mockResolvedValue(answer('adult'));
  // mockReset forgets the calls and the one-time answers of earlier tests; without it the checks
  // on `proceed.mock.calls` could count those as well.
  proceed = jest.spyOn(ReservationAPI, 'continueToPayment').mockReset().mockResolvedValue({});
});

/**
 * Renders the step and lets the opening request answer. If a test has delayed that answer, the
 * page is still loading when this returns.
 */
async function open() {
  renderScreen(CheckoutCustomerScreen, chosen);
  await wait();
}

/**
 * Fills in the first guest only; a second one is put into the store by the tests. The spaces in
 * the identity number and before the email are deliberate, as the values sent are expected without
 * them.
 */
async function fill() {
  await press('customers-info-radio-button-female');
  await type('customers-info-name', 'Ada');
  await type('customers-info-surname', 'Deniz');
  await type('customers-info-identity-input', '100 000 001 46');
  await type('customers-info-phone-input', '5321234567');
  await type('customers-info-email-input', ' ada@example.com');
}

// The hotel detail is filled beforehand so that its emptying can be seen: the page below has to
// find nothing stored and load anew.
test('a booking that is refused leads back to a page that loads again, and says why', async () => {
  dispatch(setHotelDetailData({ hotel: { id: 1 } }));
  init.mockRejectedValue(new Failure('api', 'Bu oda az önce satıldı.'));
  await open();
  expect([openRoute().name, getState().alert.msg]).toEqual(['Below', 'Bu oda az önce satıldı.']);
  expect(getState().hotel.hotelDetail).toEqual({});
});

// The room costs 7000 and the chosen flight 900, and the rows vary only the price in the answer. A
// total of 7000 is the room alone, so the step closes. With discounts the sum before them counts:
// 6900 + 1000 = 7900 lies above the room's price and passes, while 6900 + 100 = 7000 is again the
// room alone. A total in EUR can't be compared with the TRY price and passes.
test.each([
  ['the room alone is no package', { totalAmount: 7000 }, 'Below'],
  ['an agency may leave the transport unnamed', { totalAmount: 7900 }, 'Screen'],
  ['or tell it in another currency', { totalAmount: 200, currencyCode: 'EUR' }, 'Screen'],
  ['or give a discount', { totalAmount: 6900, transportInfo: { personCount: 2 } }, 'Screen'],
  ['or both', { totalAmount: 6900, discounts: [{ amount: 1000 }] }, 'Screen'],
  ['a discount on the room alone', { totalAmount: 6900, discounts: [{ amount: 100 }] }, 'Below'],
])('flights that cost something: %s', async (_, price, route) => {
  const rooms = [{ id: 3, name: 'Standart', prices: [{ id: 31, price: 7000, currencyCode: 'TRY' }] }];
  dispatch(setHotelDetailData({ calculateHotelPrice: { rooms } }));
  dispatch(setSelectedTransport({ type: 'departureFlight', transport: { id: 5, price: 900 } }));
  const opened = answer('adult');
  init.mockResolvedValue({ ...opened, priceSummary: { ...opened.priceSummary, ...price } });
  await open();
  expect(openRoute().name).toBe(route);
});

// The answer takes 2000 ms and the traveller goes back before that. Waiting 3000 ms lets it
// arrive, and the store must still hold no booking id.
test('an answer that comes after the traveller has left opens nothing', async () => {
  init.mockReturnValue(new Promise((resolve) => setTimeout(resolve, 2000, answer('adult'))));
  await open();
  await press('checkout-header-back-button');
  await wait(3000);
  expect(getState().reservation.booking.bookingId).toBe('');
});

// The search dates change after the booking was opened, yet the subtitle keeps the first stay. The
// nights of 27 and 28 February and of 1, 2 and 3 March make the 5 that are expected.
test('a stay keeps its dates, whatever is searched for before it is paid', async () => {
  dispatch(setHotelAccommodationDate(buildStay('2030-02-27', '2030-03-04', 'link')));
  await open();
  act(() => void dispatch(setHotelAccommodationDate(buildStay('2030-07-10', '2030-07-20', 'link'))));
  expect(screen.getByTestId('hotel-checkout-dates-subtitle')).toHaveTextContent(/5 Gece, 27 Şubat - 04 Mart 2030$/);
});

// The second press comes before any waiting for the payment route, and still one call is recorded.
// The expected values also pin the conversions: phone with +90, identity number without spaces,
// genders as ids, and an empty string for a transport point that was not chosen.
test('two quick presses hand the guests over once', async () => {
  init.mockResolvedValue(answer('adult', 'adult'));
  await open();
  await fill();
  // The second guest goes straight into the store, where the guest list keeps everyone but the
  // first.
  act(() => void dispatch(setReservationCustomerInfo({ index: 1, ...man })));
  await goOn();
  await goOn();
  await wait(1000);
  expect(proceed.mock.calls).toEqual([
    [
      expect.objectContaining({
        bookingId: 'B1',
        bookingEmail: 'ada@example.com',
        bookingPhone: '+905321234567',
        customers: [
          expect.objectContaining({ gender: 'F', identityCardNumber: '10000000146', transportPointId: '' }),
          expect.objectContaining({ gender: 'M', birthDate: '1990-05-07' }),
        ],
      }),
    ],
  ]);
  // The params name the nested screen to open and hand on only the room. The countdown in the
  // store has to move to 'payment' as well.
  expect(openRoute().params).toEqual({ screen: 'CheckoutPayment', params: { roomId: '3' } });
  expect(getState().reservation.reservationCountdown.screen).toBe('payment');
});

// Only the first handover is refused; the next one gets the default answer. The email in the store
// is empty after the refusal, so the second press depends on the form still holding what was
// typed. Comparing both recorded calls shows that nothing got lost in between.
test('after a refusal the same press sends the same again', async () => {
  proceed.mockRejectedValueOnce(new Failure('api', 'Doğum tarihi uymuyor.'));
  await open();
  await fill();
  await goOn();
  await wait(1000);
  expect([openRoute().name, getState().alert.msg]).toEqual(['Screen', 'Doğum tarihi uymuyor.']);
  expect(getState().reservation.booking.email).toBe('');
  await goOn();
  await wait(1000);
  expect(proceed.mock.calls[1]).toEqual(proceed.mock.calls[0]);
  expect(openRoute().name).toBe('HotelStack');
});

// The traveller leaves while the handover is still under way. Its late success must neither open
// the payment route nor switch the countdown away from 'customer'.
test('the payment step stays away from whoever has left meanwhile', async () => {
  proceed.mockReturnValue(new Promise((resolve) => setTimeout(resolve, 2000, {})));
  await open();
  await fill();
  await goOn();
  act(() => navigationRef.goBack());
  await wait(3000);
  expect(openRoute().name).toBe('Below');
  expect(getState().reservation.reservationCountdown.screen).toBe('customer');
});

// Points set while another route lies on top are not released until the traveller is back on this
// step.
test('club points are given back to whoever returns, again if it failed', async () => {
  const release = jest.spyOn(PaymentAPI, 'removeZvClubPoint').mockResolvedValue({});
  release.mockRejectedValueOnce(new Failure('api', 'Puanlar çözülemedi.'));
  await open();
  act(() => navigationRef.navigate('HotelStack'));
  act(() => void dispatch(setReservationZvPoint(850)));
  await wait(1000);
  expect(release).not.toHaveBeenCalled();
  // One round per return. The first release fails and leaves 850 points in the store; the second
  // succeeds and sets them to 0. The alert about the failure is closed and the step left again
  // before the next return, which makes two calls in all.
  for (const pointsLeft of [850, 0]) {
    act(() => navigationRef.goBack());
    await wait(1000);
    expect(getState().reservation.zvPoint).toBe(pointsLeft);
    act(() => void dispatch(hideAlert()));
    act(() => navigationRef.navigate('HotelStack'));
  }
  expect(release).toHaveBeenCalledTimes(2);
});

// Here the step keeps the focus but the loader covers it, and the release waits until that is
// hidden. The refusal then leaves the points as they are, and 3000 ms without a new return must
// not lead to a second call.
test('club points that come behind another overlay are given back after it, and a refusal is no reason to ask again', async () => {
  const release = jest.spyOn(PaymentAPI, 'removeZvClubPoint').mockReset();
  release.mockRejectedValue(new Failure('api', 'Puanlar çözülemedi.'));
  await open();
  act(() => void dispatch(showLoader()));
  act(() => void dispatch(setReservationZvPoint(850)));
  await wait(1000);
  expect(release).not.toHaveBeenCalled();
  act(() => void dispatch(hideLoader()));
  await wait(3000);
  expect(release).toHaveBeenCalledTimes(1);
});

test('a booking that is left gives club points back, but not before the answer to the request for them', async () => {
  const release = jest.spyOn(PaymentAPI, 'removeZvClubPoint').mockReset().mockResolvedValue({});
  await open();
  // The promise runs its executor at once, so `lose` already holds the real rejection when it is
  // called below. The empty catch keeps this planned failure from counting as an unhandled
  // rejection.
  let lose = () => {};
  const request = new Promise((_, reject) => (lose = () => reject(new Error('Network request failed'))));
  followPoints('B1', request).catch(() => {});
  // Leaves the booking while the points request is still open. Nothing may be released in the 5000
  // ms that follow; the release comes once the request has ended, even though it ended in a
  // failure.
  act(() => void dispatch(clearReservationState()));
  screen.unmount();
  await wait(5000);
  expect(release).not.toHaveBeenCalled();
  lose();
  await wait();
  expect(release.mock.calls).toEqual([[{ bookingId: 'B1' }]]);
});

// The card payment ends in a network error, so it is unknown whether it went through. The points
// must then stay with the booking, both when they show up in the store and after the step is
// unmounted.
test('a booking that may be paid keeps its club points', async () => {
  const release = jest.spyOn(PaymentAPI, 'removeZvClubPoint').mockReset();
  jest.spyOn(PaymentAPI, 'payWithCard').mockRejectedValue(new Error('Network request failed'));
  init.mockResolvedValue({ ...answer('adult'), bookingId: 'B2' });
  await open();
  followPoints('B2', Promise.resolve());
  act(() => {
    dispatch(setSelectedPaymentOption(new ReservationPayWithWorldState()));
    completePayment({ roomId: '3', hasAcceptedTerms: true, isNewsletterMember: false });
  });
  await wait(1000);
  act(() => {
    dispatch(hideAlert());
    dispatch(setReservationZvPoint(850));
  });
  await wait(1000);
  screen.unmount();
  await wait(5000);
  expect(release).not.toHaveBeenCalled();
});

// The honeymoon offer depends on the genders of both guests: the first comes from the form, the
// second from the store. It can't be added before a gender is chosen, can be with a woman and a
// man, and is taken out again after the man is replaced by a woman.
test('the offer for couples goes when the two are none', async () => {
  const remove = jest.spyOn(PaymentAPI, 'removeAction').mockResolvedValue({});
  init.mockResolvedValue(answer('adult', 'adult'));
  await open();
  const offer = () => getState().reservation.booking.actions?.[0];
  expect(offer()?.canBeAdded).toBe(false);
  await press('customers-info-radio-button-female');
  act(() => void dispatch(setReservationCustomerInfo({ index: 1, ...man })));
  expect(offer()?.canBeAdded).toBe(true);
  act(() => void dispatch(setReservationSelectedActions([offer()!])));

  // After saving a guest the traveller is still on that guest's page.
  act(() => navigationRef.navigate('HotelModal'));
  act(() => void dispatch(setReservationCustomerInfo({ index: 1, ...woman })));
  act(() => navigationRef.goBack());
  // Checks both sides of the delay: no call after 999 ms back on the step, and the removal of
  // action 7 at 1000 ms. The store must then list no selected action, and the offer may no longer
  // be added.
  await wait(999);
  expect(remove).not.toHaveBeenCalled();
  await wait(1);
  expect(remove.mock.calls).toEqual([[{ bookingId: 'B1', actionId: 7 }]]);
  expect(getState().reservation.booking).toMatchObject({ selectedActions: [], actions: [{ canBeAdded: false }] });
});

// The chosen flight has the id '5' as text and the hotel's list has it as the number 5, and they
// still have to match, so that the full record with its logo is stored. The transfer is not in
// that list and is kept with its price as `totalPrice`.
test('flights chosen on the hotel’s page count as they stood when the booking was opened', async () => {
  const flight = { id: 5, totalPrice: 900, airwayLogo: 'logo' };
  dispatch(setHotelDetailData({ calculateHotelPrice: { availableDepartureFlights: [flight] } }));
  dispatch(setSelectedTransport({ type: 'departureFlight', transport: { id: '5', price: 900 } }));
  dispatch(setSelectedTransport({ type: 'returnTransfer', transport: { id: 6, price: 100 } }));
  init.mockResolvedValue(answer('adult', 'adult'));
  await open();
  // Drops the choice on the hotel's side after the booking has been opened; the reservation must
  // keep its own copy.
  dispatch(removeSelectedTransport());
  expect(getState().reservation.transport).toMatchObject({
    ...{ departureFlight: flight, returnTransfer: { id: 6, totalPrice: 100 }, returnFlight: null },
  });
  expect(screen.queryByTestId('additional-options-transport')).toBeNull();

  // Flights need an identity number.
  await fill();
  // `man` has no identity number. Without flights he passes in the tests above; with a flight the
  // press is stopped with a message naming the second person.
  act(() => void dispatch(setReservationCustomerInfo({ index: 1, ...man })));
  await goOn();
  expect(getState().alert.msg).toBe("2. Kişi için T.C. Kimlik No'yu eksiksiz giriniz.");
});

// The faults come up one at a time and in order: first the missing gender in the form, then, once
// the first guest is complete, the details of the second.
test('a message says what is missing, and nothing is sent', async () => {
  init.mockResolvedValue(answer('adult', 'adult'));
  await open();
  await goOn();
  expect(getState().alert.msg).toBe('Lütfen cinsiyet seçiniz.');
  await fill();
  await goOn();
  expect(getState().alert.msg).toBe('2. Kişi için tüm bilgileri doldurunuz.');
  expect(screen.getByTestId('customers-info-guest-1')).toBeOnTheScreen();
  expect(proceed).not.toHaveBeenCalled();
});
