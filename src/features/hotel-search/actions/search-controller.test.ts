/*
 * Tests the search controller with the real store, while navigation, HTTP and the hotel search
 * request are replaced. Most tests prepare a list record, run `searchHotels` with a fake screen,
 * and then read the list, the alert or the recorded tracking calls. The store and `hotelResults`
 * are shared by all tests, so `beforeEach` puts back the destination, the list and the alert.
 */
import type { ResultScreen } from '@/components/results/result-search';
import { navigate } from '@/core/navigation/reference';
import type { HotelFilterNode, HotelListData, HotelListItem, HotelSearchResult } from '@/core/records/hotel-search';
import { Failure } from '@/core/services/failures';
import { HotelAPI } from '@/core/services/hotel-api';
import { store } from '@/core/store';
import { hideAlert } from '@/core/store/alert';
import {
  removeHotelListData,
  selectHotelListData,
  setAnalyticsListId,
  setHotelListData,
  setSearchTerm,
  setSearchTermTemp,
} from '@/core/store/hotel';
import { sendRequest } from '@/platform/http';

import { applyChoice, noChoice } from '../logic/filter-choice';
import { newList } from '../logic/list-data';

import { commitHotelSearch, hotelResults, searchHotels } from './search-controller';

type AdjustCall = { callbackParams: object };

// The mocked `navigate` records which page would open, so no navigation container is needed.
jest.mock('@/core/navigation/reference', () => ({ navigate: jest.fn() }));
jest.mock('@/platform/http', () => ({ sendRequest: jest.fn() }));

const hotelSearch = jest.spyOn(HotelAPI, 'hotelSearch');
/**
 * Reads the store anew on each call, so it shows the list as it is after the latest dispatch.
 */
const list = () => selectHotelListData(store.getState());
/**
 * Adjust events end up in this global log of platform calls, which `beforeEach` empties, so counts
 * start at zero in each test.
 */
const events = () => (globalThis.platformCalls ?? []).filter(({ call }) => call === 'trackEvent');

/** Requests wait until the test answers them. */
function holdAnswers() {
  // Entries are in the order of the requests: `waiting[0]` settles the first search, whatever has
  // been asked since.
  const waiting: { give: (answer: HotelSearchResult) => void; fail: (error: Error) => void }[] = [];
  hotelSearch.mockImplementation(() => new Promise((give, fail) => waiting.push({ give, fail })));
  return waiting;
}

/**
 * A fake screen whose loading state is the last value it was given, or false if it never got one.
 * Every call makes a separate screen, which matters where one screen must not affect another's
 * search.
 */
function openScreen() {
  const setLoading = jest.fn((_isLoading: boolean) => {});
  const screen = { isFocused: jest.fn(() => true), goBack: jest.fn(), setLoading } satisfies ResultScreen;
  return { ...screen, isLoading: () => setLoading.mock.lastCall?.[0] ?? false };
}

const hotel = (id: number) => ({ id, hotelName: `Otel ${id}` }) as HotelListItem;

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.platformCalls = [];
  store.dispatch(hideAlert());
  store.dispatch(setSearchTerm({ name: 'Antalya', type: 'HotelArea', url: '/antalya-otelleri' }));
  store.dispatch(setHotelListData(newList));
});

// The answer names no price range, so the stored one becomes null, whereas page 3 and the package
// kind, which belong to the request, survive.
test('stores what the server applied, and keeps page and kind', async () => {
  const before: HotelListData = {
    ...newList,
    searchType: 'package',
    currentPage: 3,
    selectedPrice: { min: 0, max: 9 },
  };
  store.dispatch(setHotelListData(before));
  // The middle item carries no hotel and must not leave a gap among the rows.
  const items = [{ hotel: hotel(1) }, {}, { hotel: hotel(2) }];
  hotelSearch.mockResolvedValue({ items, totalRows: 42, bankCampaigns: [] });
  await searchHotels(openScreen());
  expect(hotelSearch.mock.lastCall?.[0]).toMatchObject({ isPackage: true, pageNumber: 3, url: '/antalya-otelleri' });
  expect(list()).toEqual<HotelListData>({
    ...before,
    searchTrigger: false,
    data: [hotel(1), hotel(2)],
    totalRows: 42,
    selectedPrice: null,
  });
});

// Two searches from the result list are overtaken by one from the map.
test('a slow answer changes nothing once a newer search has started, on whichever screen', async () => {
  const answers = holdAnswers();
  const [resultList, map] = [openScreen(), openScreen()];
  const slow = searchHotels(resultList);
  const failing = searchHotels(resultList);
  const newest = searchHotels(map);
  // The newer search also ends the loading state of the screen it took over from.
  expect([resultList.isLoading(), map.isLoading()]).toEqual([false, true]);

  // Answered newest first, so that the late failure and the late rows both arrive when hotel 3 is
  // already stored. The indexes work because all three requests are waiting by now.
  answers[2]?.give({ items: [hotel(3)] });
  answers[1]?.fail(new Failure('api', 'Çok geç.'));
  answers[0]?.give({ items: [hotel(1)] });
  await Promise.all([slow, failing, newest]);
  // Lets anything still scheduled happen, so that a delayed alert or step back would be caught
  // below.
  jest.runAllTimers();
  expect(list()?.data).toEqual([hotel(3)]);
  expect(map.isLoading()).toBe(false);
  expect([resultList.goBack, map.goBack].flatMap(({ mock }) => mock.calls)).toEqual([]);
  expect(store.getState().alert.show).toBe(false);
});

// No list lies below this fake screen, so the whole record is removed rather than just its rows.
test('a failure drops the list, is told once, and goes one step back', async () => {
  hotelSearch.mockRejectedValue(new Failure('api', 'Arama yapılamıyor.'));
  const screen = openScreen();
  await searchHotels(screen);
  jest.runAllTimers();
  expect(list()).toBeNull();
  expect(store.getState().alert).toMatchObject({ show: true, msg: 'Arama yapılamıyor.' });
  expect(screen.goBack).toHaveBeenCalledTimes(1);
  expect(screen.isLoading()).toBe(false);

  // A screen that was opened over the list stays open.
  screen.isFocused.mockReturnValue(false);
  await searchHotels(screen);
  expect(screen.goBack).toHaveBeenCalledTimes(1);
});

// Leaving matters only for the screen that owns the running search: another screen's `leave` keeps
// the trigger down, the owner's raises it again.
test('a closed screen gives its search up, and a list that is left asks for it again', async () => {
  const answers = holdAnswers();
  const screen = openScreen();
  const search = searchHotels(screen);
  expect(list()?.searchTrigger).toBe(false);
  hotelResults.leave(openScreen());
  expect(list()?.searchTrigger).toBe(false);
  hotelResults.leave(screen);
  expect(list()?.searchTrigger).toBe(true);

  // With the record removed, a late answer that was still accepted would show up as a new list.
  store.dispatch(removeHotelListData());
  answers[0]?.give({ items: [hotel(1)] });
  await search;
  expect(list()).toBeNull();
});

const single = { type: 'Hotel', webId: 51001, name: 'Deniz Yıldızı Otel' };

test('a single hotel is opened, not searched for', async () => {
  store.dispatch(setSearchTerm(single));
  await searchHotels(openScreen());
  expect(navigate).toHaveBeenLastCalledWith('HotelStack', {
    screen: 'HotelDetailScreen',
    params: { id: 51001, hotelName: 'Deniz Yıldızı Otel' },
  });
  // Opening the hotel serves the trigger too; left raised, it would ask for the same page again.
  expect(list()?.searchTrigger).toBe(false);
  expect(hotelSearch).not.toHaveBeenCalled();
});

// First a search runs while the picked hotel is still pending, and it must use the committed
// Antalya. Then the commit opens the hotel, drops the pending term and leaves the list record
// untouched, including page 3 and its lowered trigger.
test('a hotel picked above the list waits for the search button, and the list keeps its destination', async () => {
  const answered = { ...newList, currentPage: 3, searchTrigger: false };
  const pick = () => store.dispatch(setSearchTermTemp({ ...single, isPremium: true }));
  hotelSearch.mockResolvedValue({});
  pick();
  await searchHotels(openScreen());
  expect(navigate).not.toHaveBeenCalled();
  expect(hotelSearch.mock.lastCall?.[0]).toMatchObject({ url: '/antalya-otelleri' });

  store.dispatch(setHotelListData(answered));
  pick();
  commitHotelSearch();
  expect(navigate).toHaveBeenLastCalledWith('HotelStack', {
    screen: 'PremiumHotelDetailScreen',
    params: { id: 51001, hotelName: 'Deniz Yıldızı Otel' },
  });
  expect(store.getState().hotel).toMatchObject({ searchTerm: { name: 'Antalya' }, searchTermTemp: null });
  expect(list()).toEqual(answered);
});

// The stored price range equals the one in the answer, so the report comes from the last applied
// filter type and value.
test('tells the outside services of searches, and of a filter once', async () => {
  const price = { min: 500, max: 900 };
  hotelSearch.mockResolvedValue({ selectedPrice: price, totalRows: 4 });
  const posts = jest.mocked(sendRequest).mockResolvedValue({ ok: true, status: 200, text: '{}' });
  store.dispatch(
    setHotelListData({
      ...newList,
      selectedPrice: price,
      lastAppliedFilterType: 'fiyat_araligi',
      lastAppliedFilterValue: '500-900',
    }),
  );
  // The first search sends two events: the search itself and the filter. Adjust gets the filter
  // type as 'Price', while the payload checked below keeps 'fiyat_araligi'.
  await searchHotels(openScreen());
  const params = events().map(({ details }) => (details as AdjustCall).callbackParams);
  expect(params).toEqual([
    expect.objectContaining({ search_term: 'Antalya', destination_type: 'region', adults: '2', children: '0' }),
    { filter_type: 'Price', filter_value: '500-900', category: 'Hotel', sorting_type: 'price_asc' },
  ]);
  expect(JSON.parse(String(posts.mock.lastCall?.[1].body)).payload).toMatchObject({
    name: 'filter_apply',
    title: 'Filtre Uygula',
    data: {
      search_type: 'hotel',
      destination: 'Antalya',
      results_before: 0,
      results_after: 4,
      applied_filters: { price_range: '500-900', fiyat_araligi: '500-900' },
    },
  });

  // The second search adds only its own event, making three, as the filter has been reported.
  // Under 'category_list' the search event is left out as well, so the count stays at three.
  await searchHotels(openScreen());
  expect(events()).toHaveLength(3);
  store.dispatch(setAnalyticsListId('category_list'));
  await searchHotels(openScreen());
  expect(events()).toHaveLength(3);
  // `beforeEach` doesn't restore this id, so it is put back for the tests that follow.
  store.dispatch(setAnalyticsListId('search_list'));
});

test('reports filters that were taken away, or several at once, without a name, and once', async () => {
  const [pool, beach] = ['Havuz', 'Plaj'].map((name) => ({ id: name, name })) as [HotelFilterNode, HotelFilterNode];
  // Each search sends an event of its own, so filter reports are told apart by their `filter_type`
  // key.
  const reports = () => events().filter(({ details }) => 'filter_type' in (details as AdjustCall).callbackParams);
  // The first round applies two filters at once, the second takes Plaj away from the list the
  // first one left. Each round searches twice but may add one report, so the totals are 1 and then
  // 2.
  for (const [index, applied] of [[pool, beach], [pool]].entries()) {
    store.dispatch(setHotelListData(applyChoice(list(), { ...noChoice, applied }, []).next));
    hotelSearch.mockResolvedValue({ selectedFilters: applied });
    await searchHotels(openScreen());
    // The next page, say.
    await searchHotels(openScreen());
    expect(reports()).toHaveLength(index + 1);
  }
});
