import { act, screen } from '@testing-library/react-native';

import { anyPeriod } from '@/core/helpers/tour-period';
import { navigationRef } from '@/core/navigation/reference';
import type { TourSearchResult, TourSearchTerm } from '@/core/records/tour';
import { Failure } from '@/core/services/failures';
import { TourAPI } from '@/core/services/tour-api';
import { store } from '@/core/store';
import {
  openTourSearchTrigger,
  setTourDateTimeTemp,
  setTourDetail,
  setTourListCurrentPage,
  setTourListData,
  setTourSearchTerm,
  setTourSearchTermTemp,
} from '@/core/store/tour';
import { openRoute, press, renderScreen, resetStore } from '@/testing/render-screen';

import { TourListScreen } from './tour-list-screen';

const category: TourSearchTerm = { id: 1, caption: '', label: 'Balkanlar', type: 'TourCategory', url: 'balkan' };
const single: TourSearchTerm = { id: 7, caption: '', label: 'Üsküp', type: 'Tour', url: 'uskup' };
const answer = (name: string): TourSearchResult => ({
  resultList: {
    totalCount: 41,
    pageIndex: 2,
    items: [{ headerId: 5, name, url: 'mostar', transportTypeName: 'Uçak' }],
  },
});

const search = jest.spyOn(TourAPI, 'tourSearch');
const list = () => store.getState().tour.tourListData;
const pages = () => search.mock.calls.map(([query]) => new URLSearchParams(query).get('pageIndex'));

async function open(term = category) {
  store.dispatch(setTourSearchTerm(term));
  renderScreen(TourListScreen, undefined, { neighbours: ['TourDetail'] });
  await act(async () => {});
}

beforeEach(() => {
  resetStore();
  search.mockReset().mockResolvedValue(answer('Mostar'));
});

test('opening searches once, also over what is left of an earlier list', async () => {
  store.dispatch(setTourListData({ currentPage: 3, searchTrigger: true, selectedFlags: [{ id: 1, name: 'Vizesiz' }] }));
  await open();
  expect(search).toHaveBeenCalledTimes(1);
  expect(search.mock.lastCall?.[0]).toContain('url=balkan');
  expect(search.mock.lastCall?.[0]).toContain('flags=&pageIndex=1');
  expect(screen.getByTestId('tour-list-card-title')).toHaveTextContent('Mostar');
  expect(screen.getByTestId('tour-list-card-transport-type')).toHaveTextContent('Uçak');

  await press('tour-list-card-0');
  expect(openRoute()).toMatchObject({
    name: 'HotelStack',
    params: { screen: 'TourDetail', params: { id: 5, tourName: 'Mostar', url: 'mostar' } },
  });
});

test('a list for a single tour gives way to its page', async () => {
  await open(single);
  expect(search).not.toHaveBeenCalled();
  expect(openRoute()).toMatchObject({ name: 'TourDetail', params: { id: 7, tourName: 'Üsküp', url: 'uskup' } });
});

test.each([
  ['keeps its rows', false, ['1']],
  ['searches again where the period has changed', true, ['1', '1']],
])('a tour picked above the list opens, and the list %s', async (_, hasNewPeriod, expected) => {
  await open();
  await press('tour-list-search-display-mode');
  act(() => void store.dispatch(setTourSearchTermTemp(single)));
  if (hasNewPeriod) act(() => void store.dispatch(setTourDateTimeTemp({ ...anyPeriod, id: 3, name: 'Mart 2030' })));
  expect(screen.getByTestId('tour-list-search-changes-notice')).toBeOnTheScreen();
  await press('tour-list-search-search-button');
  expect(openRoute()).toMatchObject({ params: { params: { id: 7 } } });
  expect(store.getState().tour).toMatchObject({ searchTerm: category, searchTermTemp: null });
  expect(list()?.data).toHaveLength(1);
  expect(list()?.searchTrigger).toBe(hasNewPeriod);

  await act(async () => navigationRef.goBack());
  expect(pages()).toEqual(expected);
});

test('a search forgets the stored page of a tour, which has other prices; opening the list does not', async () => {
  store.dispatch(setTourDetail({ headerId: 7 }));
  await open();
  expect(store.getState().tour.tourDetail).toEqual({ headerId: 7 });
  await press('tour-list-search-display-mode');
  await press('tour-list-search-search-button');
  expect(store.getState().tour.tourDetail).toEqual({});
});

test('a slow answer changes nothing once a newer search has started', async () => {
  await open();
  let give: (late: TourSearchResult) => void = () => {};
  search.mockReturnValueOnce(new Promise((resolve) => (give = resolve)));
  await act(async () => void store.dispatch(setTourListCurrentPage(3)));
  await act(async () => void store.dispatch(openTourSearchTrigger()));
  await act(async () => give(answer('Eski')));
  expect(list()?.data).toEqual([expect.objectContaining({ name: 'Mostar' })]);
});

test('a failure is told and leads back', async () => {
  search.mockRejectedValue(new Failure('api', 'x'));
  jest.useFakeTimers();
  await open();
  act(() => jest.runAllTimers());
  jest.useRealTimers();
  expect(openRoute().name).toBe('Below');
  expect(list()).toBeNull();
  expect(store.getState().alert.msg).toBe('Tur arama işlemi sırasında bir hata oluştu.');
});
