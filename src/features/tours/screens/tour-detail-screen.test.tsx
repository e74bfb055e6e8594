import { act, screen, waitFor } from '@testing-library/react-native';

import { readAnswer } from '@/core/helpers/read-answer';
import { anyPeriod } from '@/core/helpers/tour-period';
import { navigationRef } from '@/core/navigation/reference';
import type { TourDetail, TourFacility } from '@/core/records/tour';
import { Failure } from '@/core/services/failures';
import { TourAPI } from '@/core/services/tour-api';
import { store } from '@/core/store';
import { hideAlert } from '@/core/store/alert';
import {
  setTourCustomersTemp,
  setTourDateTimeTemp,
  setTourDetail,
  setTourListData,
  setTourSearchValuesFromTemp,
} from '@/core/store/tour';
import { openRoute, press, renderScreen, resetStore } from '@/testing/render-screen';

import { TourDetailScreen } from './tour-detail-screen';

const row = (id: string, beginDate: string, endDate: string) => ({ id, beginDate, endDate, season: 'Temmuz 2030' });
const hotel = (facilityId: number, ...rows: ReturnType<typeof row>[]): TourFacility => ({
  facilityId,
  facilityName: `Otel ${facilityId}`,
  facilityPrice: { discountedPrice: 1000 },
  seasonPrices: [{ season: 'Temmuz 2030', seasonNumber: 203007, seasons: rows }],
});
const early = (id: string) => row(id, '2030-07-05', '2030-07-08');
const late = (id: string) => row(id, '2030-07-12', '2030-07-15');
const tour: TourDetail = {
  headerId: 7,
  name: 'Likya Turu',
  dateBegin: '2030-07-05T00:00:00',
  dateEnd: '2030-07-08T00:00:00',
  discountedPrice: 2000,
  accommodations: [{ facilities: [hotel(1, early('e1'), late('l1')), hotel(2, late('l2'))] }, {}],
};
const lateTour = { ...tour, dateBegin: '2030-07-12T00:00:00', dateEnd: '2030-07-15T00:00:00' };
const params = { id: 7, tourName: 'Likya', url: 'likya' };

const tourDetail = jest.spyOn(TourAPI, 'tourDetail');
const state = () => store.getState().tour;

async function open(given = params) {
  renderScreen(TourDetailScreen, given, { neighbours: ['TourImageScreen'] });
  await act(async () => {});
}

beforeEach(() => {
  resetStore();
  tourDetail.mockReset().mockResolvedValue(tour);
});

test.each([
  ['this tour', 7, 0],
  ['another one', 8, 1],
])('a page opened while the store holds %s', async (_, headerId, requests) => {
  store.dispatch(setTourDetail({ ...tour, headerId }));
  await open();
  expect(tourDetail).toHaveBeenCalledTimes(requests);
  expect(state().tourDetail.headerId).toBe(7);
});

test.each([
  ['an answer', (settle: { give(late: TourDetail): void }) => settle.give(tour)],
  ['a failure', (settle: { refuse(reason: unknown): void }) => settle.refuse(new Failure('api', 'x'))],
])('%s changes nothing once the page is left', async (_, settle) => {
  let ends = { give(_tour: TourDetail) {}, refuse(_reason: unknown) {} };
  tourDetail.mockReturnValue(new Promise((give, refuse) => (ends = { give, refuse })));
  await open();
  await press('tour-detail-header-back-button');
  await act(async () => navigationRef.navigate('FlightStack' as never));
  await act(async () => settle(ends));
  expect(state().tourDetail).toEqual({});
  expect(store.getState().alert.show).toBe(false);
  expect(openRoute().name).toBe('FlightStack');
});

test.each([
  ['a refusal', () => Promise.reject(new Failure('api', 'Tur bulunamadı.'))],
  ['an empty answer', () => Promise.resolve(undefined as unknown as TourDetail)],
])('%s is told in the words of the page, and closes it', async (_, answer) => {
  tourDetail.mockImplementation(answer);
  await open();
  await waitFor(() => expect(store.getState().alert.msg).toMatch(/^Tur bilgilerine ulaşılamadı\./));
  expect(openRoute().name).toBe('Below');
});

test('a price keeps its hotel and loads the page for its departure, and the list searches again', async () => {
  store.dispatch(setTourListData({ data: [], currentPage: 3, searchTrigger: false }));
  await open();
  expect(state()).toMatchObject({ selectedHotels: [1, null], selectedPrices: ['e1', null] });

  tourDetail.mockResolvedValue(lateTour);
  await press('tour-detail-other-options-button', 1);
  await press('tour-season-0-singlePrice');
  expect(tourDetail).toHaveBeenCalledTimes(2);
  expect(tourDetail.mock.lastCall?.[0]).toMatchObject({ adultCount: 1, period: '2030-07', startDate: '2030-07-12' });
  expect(state()).toMatchObject({ selectedHotels: [2, null], selectedPrices: ['l2', null] });
  expect(state().tourListData).toMatchObject({ currentPage: 1, searchTrigger: true });

  await press('tour-detail-make-reservation');
  expect(openRoute().params).toMatchObject({ screen: 'CheckoutCustomer', params: { type: 'tour' } });
});

test('a price takes the place of the period and guests that were picked, but not applied', async () => {
  await open();
  const guests = { adults: 3, children: 0, childAges: [], customersText: '3 Yetişkin' };
  await act(async () => {
    store.dispatch(setTourCustomersTemp(guests));
    store.dispatch(setTourDateTimeTemp({ ...anyPeriod, id: 3, name: 'Nisan 2030' }));
  });
  tourDetail.mockResolvedValue(lateTour);
  await press('tour-detail-other-options-button', 1);
  await press('tour-season-0-singlePrice');
  expect(screen.queryByTestId('tour-detail-warning-message')).toBeNull();
  await press('tour-detail-make-reservation');
  expect(openRoute().params).toMatchObject({ screen: 'CheckoutCustomer' });
});

test('a departure that has left while another page was in front is not sold', async () => {
  jest.useFakeTimers({ now: new Date(2030, 6, 5), advanceTimers: true });
  await open();
  expect(tourDetail).toHaveBeenCalledTimes(1);
  act(() => navigationRef.navigate('TourImageScreen' as never));
  jest.setSystemTime(new Date(2030, 6, 6));
  tourDetail.mockResolvedValue(lateTour);
  await act(async () => navigationRef.goBack());
  expect(tourDetail).toHaveBeenCalledTimes(2);
  expect(state().tourDetail.dateBegin).toBe(lateTour.dateBegin);
  jest.useRealTimers();
});

test('nothing is booked that the page does not show', async () => {
  await open();
  const tryToBook = async () => {
    await press('tour-detail-make-reservation');
    expect(openRoute().name).toBe('Screen');
    const { msg } = store.getState().alert;
    await act(async () => void store.dispatch(hideAlert()));
    return msg;
  };
  await press('tour-detail-select-button');
  expect(await tryToBook()).toBe('Lütfen bir tarih seçiniz.');
  await press('tour-detail-select-button');
  const guests = { adults: 3, children: 0, childAges: [], customersText: '3 Yetişkin' };
  await act(async () => void store.dispatch(setTourCustomersTemp(guests)));
  expect(await tryToBook()).toContain('"Güncelle" butonuna basarak');

  await press('tour-detail-update-button');
  expect(tourDetail.mock.lastCall?.[0]).toMatchObject({ adultCount: 3 });
  await press('tour-detail-update-button');
  expect(tourDetail).toHaveBeenCalledTimes(3);
  await press('tour-detail-make-reservation');
  expect(openRoute().name).toBe('HotelStack');
});

test('a month without departures books the one that the page shows instead', async () => {
  const [gone, shown] = [row('x', '2030-06-05', '2030-06-08'), row('l1', '2030-07-12', '2030-07-15')];
  const accommodations = [{ facilities: [hotel(1, gone, shown)] }];
  tourDetail.mockResolvedValue({ ...lateTour, accommodations });
  store.dispatch(setTourDateTimeTemp({ ...anyPeriod, id: 3, name: 'Haziran 2030', firstDayYearMonth: '2030-06' }));
  store.dispatch(setTourSearchValuesFromTemp({ forList: false }));
  await open();
  expect(state().selectedPrices).toEqual(['x']);
  await press('tour-detail-make-reservation');
  expect([openRoute().name, state().selectedPrices]).toEqual(['HotelStack', ['l1']]);
});

test('a tour that is sold by telephone has no price, and asks whom to call', async () => {
  tourDetail.mockResolvedValue({ ...tour, isDeadline: true });
  await open();
  expect(screen.queryByTestId('tour-detail-price')).toBeNull();
  await press('tour-detail-call-me');
  expect(openRoute().params).toEqual({ screen: 'CallMeModalScreen', params: {} });
});

test('a tour of which little is known can be looked at', async () => {
  const noLists = { flags: '', visaTypes: {}, images: 'x', departureProgram: { transportPoints: '' } } as object;
  const known = { headerId: 7, programs: [{}], accommodations: [{ routeProgram: '<p>Kaş</p>' }] };
  tourDetail.mockResolvedValue(readAnswer('/tour/detail', { ...known, ...noLists }));
  await open();
  await press('tour-detail-departure-show-more');
  expect(screen.getAllByTestId(/^tour-detail-tab-\d/)).toHaveLength(3);
  expect(state().dateTime).toBe(anyPeriod);
  tourDetail.mockResolvedValue({ name: 'Likya' });
  await press('tour-detail-update-button');
  expect(screen.getByText(/^Tur bilgilerine ulaşılamadı\./)).toBeOnTheScreen();
});
