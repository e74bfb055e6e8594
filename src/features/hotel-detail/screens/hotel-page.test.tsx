/*
 * Drives the standard and the premium hotel screen through a test navigator, with the hotel
 * request replaced by a mock. A test sets up store and answer, opens the page, presses buttons by
 * test ID and then looks at the last request, the store, the open route or the text on screen.
 * Whatever is dispatched before opening counts as the state that the page finds; later dispatches
 * stand for changes made while it is open. Store and mock are shared by the tests and reset before
 * each one.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { buildStay, getTripTime, localDay } from '@/core/helpers/stay';
import { navigationRef } from '@/core/navigation/reference';
import type { HotelDetailData } from '@/core/records/hotel-page';
import { Failure } from '@/core/services/failures';
import { HotelAPI } from '@/core/services/hotel-api';
import { showWarning } from '@/core/services/messages';
import { store } from '@/core/store';
import { hideAlert } from '@/core/store/alert';
import {
  removeHotelDetail,
  selectHotelDetail,
  selectHotelListData,
  selectSelectedTransport,
  setHotelAccommodationDate,
  setHotelAirport,
  setHotelCustomers,
  setHotelCustomersTemp,
  setHotelDetailData,
  setHotelListData,
  setSearchTerm,
  setSelectedTransport,
} from '@/core/store/hotel';
import { openRoute, press, renderScreen, resetStore } from '@/testing/render-screen';

import { HotelDetailScreen, PremiumHotelDetail } from './hotel-detail-screen';

/**
 * The way out costs 1500 and the way back, derived from it below, costs 0, so a package adds
 * exactly 1500 to a room price.
 */
const flight = { id: 'f1', totalPrice: 1500, legs: [] };
/**
 * The first price, 7000, is the one expected as starting price, although the second is lower at
 * 6000. The second has another action, which leads to a call instead of a checkout.
 */
const page: HotelDetailData = {
  hotel: { id: 7, name: 'Deniz Otel', hotelType: 1 },
  calculateHotelPrice: {
    departureFlight: flight,
    returnFlight: { ...flight, id: 'f2', totalPrice: 0 },
    rooms: [
      {
        id: 501,
        name: 'Aile Odası',
        prices: [
          { id: 9001, price: 7000, showPrice: true, action: 'reservation' },
          { id: 9002, price: 6000, action: 'askandsell' },
        ],
      },
    ],
  },
};
/**
 * The name is shorter than the loaded 'Deniz Otel' on purpose of comparison: a check can tell the
 * name given at opening from the one in the answer.
 */
const params = { id: 7, hotelName: 'Deniz', fromList: true };

const getHotelDetail = jest.spyOn(HotelAPI, 'getHotelDetail');
/**
 * Undefined as long as nothing was requested, and toMatchObject then fails instead of passing by
 * accident.
 */
const lastRequest = () => getHotelDetail.mock.lastCall?.[0];
/**
 * Reads the store at the moment of the call; a value taken from it earlier does not follow later
 * dispatches.
 */
const hotel = () => store.getState().hotel;

// Resetting the mock also clears its call count, which many tests check, and any answer set by the
// test before. The default answer has to be set after that.
beforeEach(() => {
  resetStore();
  getHotelDetail.mockReset().mockResolvedValue(page);
});

type Screen = (props: { route: { params: typeof params } }) => ReactNode;

/**
 * The empty act lets the already resolved answer arrive and render before the test goes on. The
 * neighbouring map screen gives tests a place to go to and come back from.
 */
async function open(Screen: Screen = HotelDetailScreen, given = params) {
  renderScreen(Screen, given, { neighbours: ['HotelDetailMapScreen'] });
  await act(async () => {});
}

// The stay of July 2020 lies in the past, so the request must start today. The list goes from page
// 3 with no search due to page 1 with a search due.
test('a night that has passed is not offered: page and list below load again for today', async () => {
  store.dispatch(setHotelListData({ searchTrigger: false, currentPage: 3 }));
  store.dispatch(setHotelAccommodationDate(buildStay('2020-07-01', '2020-07-06', 'link')));
  await open();
  expect(lastRequest()).toMatchObject({ checkInDate: localDay(getTripTime()) });
  expect(selectHotelListData(store.getState())).toMatchObject({ searchTrigger: true, currentPage: 1 });
});

// The visited hotel is stored under the name given at opening and with the starting price of 7000.
test('a page asks for the stay, the guests and the member of the moment, and is remembered', async () => {
  await open();
  expect(lastRequest()).toMatchObject({
    hotelId: 7,
    checkInDate: hotel().accommodationDate.firstDay,
    adultCount: 2,
    childAges: [],
    isPackage: false,
    departureAirport: 'ISTALL',
    memberId: 0,
  });
  expect(selectHotelDetail(store.getState())).toBe(page);
  expect(store.getState().account.visitedHotels).toMatchObject([{ id: 7, hotelName: 'Deniz', price: 7000 }]);
  expect(screen.getByTestId('hotel-detail-starting-price')).toHaveTextContent(/7\.000 TL/);
  // Opening must cost a single request, although several hooks act when the page mounts.
  expect(getHotelDetail).toHaveBeenCalledTimes(1);
});

test('a page that was left leaves nothing behind', async () => {
  // Holds the promise's resolve function, so the test decides when the answer comes. The promise
  // runs its callback at once, so the empty function is replaced before the page opens.
  let answer: (late: HotelDetailData) => void = () => {};
  getHotelDetail.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await open();
  await press('hotel-detail-header-back-button');
  // The answer comes after the page was left: it must neither fill the stored detail nor count as
  // a visit.
  await act(async () => answer(page));
  expect(selectHotelDetail(store.getState())).toEqual({});
  expect(store.getState().account.visitedHotels).toEqual([]);
});

// Both ways to fail end alike: a rejected request shows the text of its failure, an answer without
// a hotel the general text.
test.each([
  ['a refusal', () => Promise.reject(new Failure('api', 'Otel bulunamadı.')), 'Otel bulunamadı.'],
  ['an answer without a hotel', () => Promise.resolve({}), 'Beklenmedik bir hata oluştu.'],
])('%s is told once and closes the page', async (_, answer, text) => {
  // A function makes the promise when the page asks for it. A rejection created in the table would
  // lie there unhandled until then.
  getHotelDetail.mockImplementation(answer);
  await open();
  await waitFor(() => expect(store.getState().alert).toMatchObject({ msg: text }));
  expect(openRoute().name).toBe('Below');
  // One call shows that a failed load is not tried again.
  expect(getHotelDetail).toHaveBeenCalledTimes(1);
});

// The panel writes to temporary guests first. Until the button is pressed, the title still speaks
// of 2 guests and no second request goes out; after it, the request has 3 adults and the list is
// marked for a new search.
test('changed guests wait for the button, and the list then has to search again', async () => {
  store.dispatch(setHotelListData({ data: [], searchTrigger: false }));
  await open();
  const guests = { adults: 3, children: 0, childAges: [], customersText: '3 Yetişkin' };
  await act(async () => void store.dispatch(setHotelCustomersTemp(guests)));
  expect(screen.getByTestId('hotel-detail-warning-message')).toBeOnTheScreen();
  expect(screen.getByTestId('hotel-detail-preferences-title')).toHaveTextContent('2 Misafir için Tercihleriniz');
  expect(getHotelDetail).toHaveBeenCalledTimes(1);

  await press('hotel-detail-update-button');
  expect(getHotelDetail).toHaveBeenCalledTimes(2);
  expect(lastRequest()).toMatchObject({ adultCount: 3 });
  expect(screen.queryByTestId('hotel-detail-warning-message')).toBeNull();
  expect(selectHotelListData(store.getState())?.searchTrigger).toBe(true);
});

// Tries to book after each of four changes in a row. A child of 5 blocks booking, the former
// guests allow it, another airport blocks it, and setting the former search term allows it again:
// false, true, false, true.
test('a room is booked only for what the panel shows', async () => {
  await open();
  await press('hotel-detail-switch-1');
  // Taken before the changes, so these are the values that the page was loaded with. Spreading
  // customers below makes a new object with equal contents, which must not count as a change.
  const { customers, searchTerm } = hotel();
  const izmir = { code: 'ADB', name: 'Adnan Menderes', cityName: 'İzmir', countryName: '' };
  const changes = [
    setHotelCustomersTemp({ ...customers, children: 1, childAges: [5] }),
    // The same guests once more are no change.
    setHotelCustomersTemp({ ...customers }),
    setHotelAirport(izmir),
    setSearchTerm(searchTerm),
  ];
  const booked: boolean[] = [];
  // The rounds have to run one after the other, since each works on the store that the one before
  // it left.
  for (const change of changes) {
    await act(async () => void store.dispatch(change));
    await press('room-card-0-reserve');
    const isWarned = store.getState().alert.msg?.includes('"Güncelle" butonuna basarak') ?? false;
    const isBooked = openRoute().name === 'HotelStack';
    // Exactly one of the two must happen: a warning without a booking, or a booking without a
    // warning.
    expect(isWarned).toBe(!isBooked);
    booked.push(isBooked);
    // Clears the way for the next round. A message left in the store would be taken for a new
    // warning, and an open checkout would cover the page's buttons.
    await act(async () => {
      store.dispatch(hideAlert());
      if (isBooked) navigationRef.goBack();
    });
  }
  expect(booked).toEqual([false, true, false, true]);
});

// The page itself asks for a package in both cases. The list follows to 'package' if its search
// term has packages and otherwise stays at 'hotel'.
test.each([
  ['follows', true, 'package'],
  ['of a destination without packages stays as it is', undefined, 'hotel'],
])('a page that turns to packages: the list below it %s', async (_, hasDynamicPack, searchType) => {
  store.dispatch(setSearchTerm({ name: 'Liste', hasDynamicPack }));
  store.dispatch(setHotelListData({ searchType: 'hotel', searchTrigger: false }));
  await open();
  await press('hotel-detail-switch-1');
  expect(lastRequest()).toMatchObject({ isPackage: true });
  expect(selectHotelListData(store.getState())?.searchType).toBe(searchType);
});

// Switch 1 is the package, switch 0 the room alone. The starting price goes from 7000 to 7000 +
// 1500 + 0 = 8500 and back to 7000.
test('a package adds its transport to every price; the room alone drops it', async () => {
  await open();
  await press('hotel-detail-switch-1');
  expect(lastRequest()).toMatchObject({ isPackage: true });
  expect(screen.getByTestId('hotel-detail-starting-price')).toHaveTextContent(/8\.500 TL/);
  expect(screen.getByTestId('room-card-0-total')).toHaveTextContent(/8\.500 TL/);
  await press('room-card-0-reserve');
  expect(openRoute().params).toMatchObject({ screen: 'CheckoutCustomer', params: { type: 'package' } });
  // The transport must still be in the store once the checkout is open.
  expect(selectSelectedTransport(store.getState()).totalPrice).toBe(1500);

  await act(async () => navigationRef.goBack());
  await press('hotel-detail-switch-0');
  expect(lastRequest()).toMatchObject({ isPackage: false });
  expect(screen.getByTestId('hotel-detail-starting-price')).toHaveTextContent(/7\.000 TL/);
  // One request for opening and one for each of the two switches.
  expect(getHotelDetail).toHaveBeenCalledTimes(3);
});

// Follows a pick through four sets of offers, a to d. Without a pick the first flight is taken; a
// picked 17:30 flight is found again in the next set, and if it is gone, the first one takes its
// place and the traveller is told.
test('a picked flight stays when the page loads again, and who loses it is told', async () => {
  // The id is made of set and time, such as 'b17:30', so it changes with every set. A pick can be
  // found again by its departure time but not by its id.
  const offers = (day: string) =>
    ['08:45', '17:30'].map((departureTime) => ({ ...flight, id: day + departureTime, legs: [{ departureTime }] }));
  // Prepares the reply to the requests that follow. The first offer doubles as the preselected
  // departure flight.
  const answer = (day: string, availableDepartureFlights = offers(day)) => {
    const [departureFlight] = availableDepartureFlights;
    const calculateHotelPrice = { ...page.calculateHotelPrice, departureFlight, availableDepartureFlights };
    getHotelDetail.mockResolvedValue({ ...page, calculateHotelPrice });
  };
  const chosen = () => selectSelectedTransport(store.getState()).departureFlight?.id;
  // Another number of adults is what gives the button something to update, so each call below uses
  // a new one.
  async function update(adults: number) {
    await act(async () => void store.dispatch(setHotelCustomersTemp({ ...hotel().customers, adults })));
    await press('hotel-detail-update-button');
  }
  answer('a');
  await open();
  await press('hotel-detail-switch-1');
  answer('b');
  await update(3);
  // Nothing was picked by hand yet, so the first flight of the new set is chosen.
  expect(chosen()).toBe('b08:45');
  // Index 1 is the 17:30 flight of set b.
  await press('package-outbound-flight-1');
  answer('c');
  await update(4);
  expect(chosen()).toBe('c17:30');
  // The pick was kept, so there is nothing to tell.
  expect(store.getState().alert.show).toBe(false);
  // Leaves just the 08:45 flight, so the picked 17:30 has no counterpart.
  answer('d', offers('d').slice(0, 1));
  // A message is already open when the pick gets lost. It must stay as it is, and the news of the
  // lost flight follows once it is closed.
  await act(async () => showWarning('Fiyatın süresi doldu.'));
  await update(5);
  expect(chosen()).toBe('d08:45');
  expect(store.getState().alert.msg).toBe('Fiyatın süresi doldu.');
  await act(async () => void store.dispatch(hideAlert()));
  await waitFor(() => expect(store.getState().alert.msg).toContain('gidiş uçuşu'));
});

// The room has a price and a departure flight, yet reserving must end in a message about the
// return flight and not open the checkout.
test('a package without its way back is not sold', async () => {
  getHotelDetail.mockResolvedValue({
    ...page,
    calculateHotelPrice: { ...page.calculateHotelPrice, returnFlight: undefined },
  });
  await open();
  await press('hotel-detail-switch-1');
  await press('room-card-0-reserve');
  expect(store.getState().alert.msg).toContain('dönüş uçuşu');
  expect(openRoute().name).not.toBe('HotelStack');
});

// The list was searching for packages in all three cases. A standard page takes that over if
// opened from it; a premium page asks for a room alone but still books as 'package'.
test.each([
  ['from a package search', HotelDetailScreen, true, true, 'package'],
  ['from elsewhere, whatever was searched for', HotelDetailScreen, false, false, 'hotel'],
  ['of a premium hotel, which has no packages of its own', PremiumHotelDetail, true, false, 'package'],
] as const)('a page opened %s', async (_, Screen, fromList, isPackage, type) => {
  store.dispatch(setHotelListData({ searchType: 'package' }));
  await open(Screen, { ...params, fromList });
  expect(lastRequest()).toMatchObject({ isPackage });
  await press('room-card-0-reserve');
  // The numeric ids 501 and 9001 of the answer arrive as strings in the route parameters.
  const checkout = { type, hotelId: 7, roomId: '501', priceId: '9001' };
  expect(openRoute()).toMatchObject({ name: 'HotelStack', params: { screen: 'CheckoutCustomer', params: checkout } });
});

// Here the list has no package search, so the booking type is 'premium-hotel'. The member is null,
// where the standard page sends 0.
test('a premium page leaves the member to the client, and its bookings are premium', async () => {
  await open(PremiumHotelDetail);
  expect(lastRequest()?.memberId).toBeNull();
  expect(screen.queryByTestId('hotel-detail-switch-0')).toBeNull();
  await press('room-card-0-reserve');
  expect(openRoute().params).toMatchObject({ params: { type: 'premium-hotel' } });
});

test('a price that is sold by telephone asks where to ring back', async () => {
  await open();
  // The 1 selects the second reserve button of the card, which belongs to the price with the
  // action 'askandsell'.
  await press('room-card-0-reserve', 1);
  expect(openRoute().params).toMatchObject({
    screen: 'CallMeModalScreen',
    params: { context: { hotelName: 'Deniz Otel', modalTitle: 'Bu otel için sizi arayalım' } },
  });
});

// Going to the map and back alone costs no request, since the stored detail is still that of this
// hotel.
test('back in front, a page loads again only if another one took its place', async () => {
  await open();
  await press('hotel-detail-map-button');
  await act(async () => navigationRef.goBack());
  expect(getHotelDetail).toHaveBeenCalledTimes(1);

  await press('hotel-detail-map-button');
  // Stands for another hotel's page that was opened in between and left its own detail in the
  // store.
  await act(async () => {
    store.dispatch(removeHotelDetail());
    store.dispatch(setHotelDetailData({ hotel: { id: 8 } }));
  });
  // While the page is covered it must not react to the foreign detail; the second request waits
  // until it is in front again.
  expect(getHotelDetail).toHaveBeenCalledTimes(1);
  await act(async () => navigationRef.goBack());
  expect(getHotelDetail).toHaveBeenCalledTimes(2);
  expect(screen.getByTestId('hotel-detail-hotel-name')).toHaveTextContent('Deniz Otel');
});

// The new guests reach the request on return. The foreign flight of 4000 must not be added, so the
// price stays at 7000.
test('back in front, a page loads again if other guests were chosen meanwhile, and without flights of another one', async () => {
  await open();
  await press('hotel-detail-map-button');
  await act(async () => {
    store.dispatch(setHotelCustomers({ adults: 3, children: 0, childAges: [], customersText: '3 Yetişkin' }));
    store.dispatch(setSelectedTransport({ type: 'departureFlight', transport: { id: 'f9', price: 4000 } }));
  });
  await act(async () => navigationRef.goBack());
  expect(lastRequest()).toMatchObject({ adultCount: 3 });
  expect(getHotelDetail).toHaveBeenCalledTimes(2);
  expect(screen.getByTestId('hotel-detail-starting-price')).toHaveTextContent(/7\.000 TL/);
});

// The search term has packages in both cases and only fromList differs. From elsewhere the offer
// of packages rests on isInCyprus alone, and the switch is then missing for this hotel.
test.each([
  ['from the results offers their packages', true, 1],
  ['from elsewhere knows nothing of them', false, 0],
])('a page opened %s', async (_, fromList, count) => {
  getHotelDetail.mockResolvedValue({ hotel: { id: 7, name: 'Deniz Otel', hotelType: 8 } });
  store.dispatch(setSearchTerm({ ...hotel().searchTerm, hasDynamicPack: true }));
  await open(HotelDetailScreen, { ...params, fromList });
  expect(screen.queryAllByTestId('hotel-detail-switch-1')).toHaveLength(count);
});

// With no prices, photos or sections in the answer, two tabs and the text about missing rooms
// remain, while slider, favourite button and rooms button are left out.
test('a page of which only the name is known has a place for everything', async () => {
  getHotelDetail.mockResolvedValue({ hotel: { id: 1003, name: 'Yeni Otel' } });
  await open();
  expect(screen.getAllByTestId(/^hotel-detail-tabs-tab-/)).toHaveLength(2);
  expect(screen.getByTestId('hotel-detail-no-rooms')).toHaveTextContent(
    /^Aradığınız kriterlere uygun oda bulunamadı\./,
  );
  expect(screen.queryByTestId('hotel-detail-photo-slider')).toBeNull();
  expect(screen.queryByTestId('hotel-detail-favorite-button')).toBeNull();
  expect(screen.queryByTestId('overview-show-rooms-button')).toBeNull();
});
