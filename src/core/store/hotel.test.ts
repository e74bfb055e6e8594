import { buildStay } from '@/core/helpers/stay';
import type { TransportChoice, TransportLegs } from '@/core/records/hotel-page';
import * as hotel from '@/core/store/hotel';
import { travelTo } from '@/testing/time-zone';

const { reducer } = hotel.hotelSlice;
type State = ReturnType<typeof reducer>;
type Action = Parameters<typeof reducer>[1];

const after = (...actions: Action[]) => actions.reduce<State | undefined>(reducer, undefined)!;

const stay = buildStay('2030-07-01', '2030-07-06', 'picker');
const guests = { adults: 1, children: 0, childAges: [], customersText: '1 Yetişkin' };
const edits = [
  hotel.setSearchTerm({ name: 'Antalya' }),
  hotel.setSearchTermTemp({ name: 'Bodrum' }),
  hotel.setHotelAccommodationDateTemp(stay),
  hotel.setHotelCustomersTemp(guests),
];

it('commits an edited search in one step, the destination only for a list', () => {
  const committed = { accommodationDate: stay, accommodationDateTemp: null, customers: guests, customersTemp: null };
  expect(after(...edits, hotel.setSearchValuesFromTemp({ forList: true }))).toMatchObject({
    ...committed,
    searchTerm: { name: 'Bodrum' },
    searchTermTemp: null,
  });
  expect(after(...edits, hotel.setSearchValuesFromTemp({ forList: false }))).toMatchObject({
    ...committed,
    searchTerm: { name: 'Antalya' },
    searchTermTemp: { name: 'Bodrum' },
  });
  expect(after(edits[0]!, hotel.setSearchValuesFromTemp({ forList: true })).searchTerm).toEqual({ name: 'Antalya' });
});

it('makes the list stale by what is committed, and drops the filters of another destination', () => {
  const filtered = { currentPage: 2, searchTrigger: false, selectedPrice: { min: 0, max: 20_000 } };
  const listAfter = (edit: Action[], forList: boolean) =>
    after(hotel.setHotelListData(filtered), ...edit, hotel.setSearchValuesFromTemp({ forList })).hotelListData;
  const stale = { currentPage: 1, searchTrigger: true };
  expect(listAfter([], true)).toEqual(filtered);
  expect(listAfter([hotel.setHotelCustomersTemp(guests)], false)).toEqual({ ...filtered, ...stale });
  // As a link does, while a guest signs in who comes back to the list.
  expect(listAfter([hotel.setHotelCustomers(guests)], false)).toEqual({ ...filtered, ...stale });
  const elsewhere = [hotel.setSearchTermTemp({ name: 'Bodrum' })];
  expect(listAfter(elsewhere, false)).toEqual(filtered);
  expect(listAfter(elsewhere, true)).toMatchObject({ ...stale, selectedFilters: [], selectedPrice: null });
});

it('drops the edits when a list comes or goes', () => {
  const dropped = { searchTermTemp: null, accommodationDateTemp: null, customersTemp: null };
  expect(after(...edits, hotel.setHotelListData({ currentPage: 1 }))).toMatchObject(dropped);
  expect(after(...edits, hotel.removeHotelListData())).toMatchObject(dropped);
});

it('asks for a new search when page, kind or order change, but only with a list', () => {
  const changes = [
    hotel.setHotelListCurrentPage(3),
    hotel.setSelectedSorting({ sortColumn: 'price', sortOrder: 'asc' }),
    hotel.openSearchTrigger(),
    hotel.closeSearchTrigger(),
  ];
  expect(after(...changes).hotelListData).toBeNull();
  expect(after(hotel.setHotelListSearchType('package')).hotelListData).toEqual({ searchType: 'package' });

  const list = hotel.setHotelListData({ currentPage: 2, searchTrigger: false });
  expect(after(list, changes[0]!).hotelListData).toEqual({ currentPage: 3, searchTrigger: true });
  expect(after(list, changes[1]!).hotelListData).toMatchObject({ currentPage: 1, searchTrigger: true });
});

it('adds up the chosen flights and transfers', () => {
  const choice = (price: number): TransportChoice => ({ id: price, price });
  const flight = hotel.setSelectedTransport({ type: 'departureFlight', transport: choice(1200) });
  const transfer = hotel.setSelectedTransport({ type: 'departureTransfer', transport: choice(300) });
  expect(after(flight, transfer).selectedTransport.totalPrice).toBe(1500);
  expect(after(flight, flight, transfer, hotel.removeHotelDetail()).selectedTransport.totalPrice).toBe(0);

  const legs: TransportLegs = {
    departureFlight: choice(1),
    returnFlight: choice(2),
    departureTransfer: null,
    returnTransfer: choice(4),
  };
  expect(after(flight, hotel.setAllSelectedTransport(legs)).selectedTransport).toEqual({ ...legs, totalPrice: 7 });
});

it('offers five nights from today, and moves a stay that has passed', () => {
  travelTo('Europe/Istanbul');
  jest.useFakeTimers({ now: new Date(2025, 11, 29, 23) });
  const past = hotel.setHotelAccommodationDate(buildStay('2025-12-28', '2026-01-02', 'picker'));
  expect(after(past, hotel.refreshStayDates()).accommodationDate).toMatchObject({
    firstDay: '2025-12-29',
    endDay: '2026-01-03',
    dateText: '29 Aralık - 03 Ocak 2026',
    nightsText: '5 Gece',
  });

  const today = hotel.setHotelAccommodationDate(buildStay('2025-12-29', '2025-12-31', 'picker'));
  expect(after(today, hotel.refreshStayDates()).accommodationDate.nights).toBe(2);
  // Last night can be booked for some hours yet.
  jest.setSystemTime(new Date(2025, 11, 30, 0, 30));
  expect(after(today, hotel.refreshStayDates()).accommodationDate.firstDay).toBe('2025-12-29');
  jest.setSystemTime(new Date(2025, 11, 30, 3));
  expect(after(today, hotel.refreshStayDates()).accommodationDate).toMatchObject({ firstDay: '2025-12-30', nights: 2 });

  // On an evening in New York, too, the day has passed at the hotels.
  travelTo('America/New_York');
  jest.setSystemTime(new Date('2025-12-29T21:30-05:00'));
  expect(after(today, hotel.refreshStayDates()).accommodationDate.firstDay).toBe('2025-12-30');

  // Days that were picked, but not searched for yet, pass by themselves.
  const picked = hotel.setHotelAccommodationDateTemp(buildStay('2025-12-29', '2025-12-30', 'picker'));
  expect(after(hotel.setHotelAccommodationDate(stay), picked, hotel.refreshStayDates())).toMatchObject({
    accommodationDate: stay,
    accommodationDateTemp: { firstDay: '2025-12-30', endDay: '2025-12-31' },
  });
  jest.useRealTimers();
});
