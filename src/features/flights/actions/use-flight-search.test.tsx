/*
 * Tests the search hook against the real store, with mocked session and flight services. A search
 * is requested through the store, before or after the hook is mounted, and its answer stays open
 * until the test settles it. This makes it possible to check late sessions, overtaken answers,
 * failures and unmounting one by one. A payment kept in the mocked secret storage shows what
 * happens to purchases from an earlier run.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { SelectWay } from '@/core/helpers/flight-enums';
import { pause } from '@/core/helpers/pause';
import { findBody } from '@/core/payments/unheard';
import type { FlightOption, FlightSearchResult } from '@/core/records/flight';
import { AuthAPI } from '@/core/services/auth-api';
import { FlightAPI } from '@/core/services/flight-api';
import { store } from '@/core/store';
import { requestFlightSearch, selectFlights, selectSearchRequested, setDepartureFlight } from '@/core/store/flight';
import { selectFlightFilter } from '@/core/store/flight-filter';
import { selectLoader } from '@/core/store/loader';
import { resetStore } from '@/testing/render-screen';

import { startFlightSearch } from './search-form';
import { useFlightSearch } from './use-flight-search';

/** Paid before the app was closed. */
const paid = { kind: 'flight', id: 'MR1', body: { trip: 'MR1', request: {} }, memberId: 0, since: Date.now() };
/**
 * Jest moves `jest.mock` above the constants and lets its factory use outer names only if they
 * begin with `mock`. The value is read when `getItem` is called, not when the factory is set up.
 */
const mockKept = JSON.stringify([paid]);
jest.mock('@/platform/secret', () => ({ secretStore: { getItem: async () => mockKept, setItem: async () => {} } }));

const airport = (code: string) => ({ code, name: '', cityName: code, countryName: '' });
const flight = (FlightId: string, FlightPrice: number) => ({ FlightId, FlightPrice }) as FlightOption;

let createSession: jest.SpyInstance;
/**
 * One entry for each search request, in the order they were made: `answers[1]` settles the second.
 */
let answers: { succeed: (answer: FlightSearchResult) => void; fail: (failure: Error) => void }[];

/**
 * Runs pending promise callbacks inside `act`, so React has applied their updates before the next
 * expectation.
 */
const settle = () => act(() => new Promise<void>((resolve) => setImmediate(resolve)));
const search = () =>
  startFlightSearch({ departure: airport('IST'), arrival: airport('ADB'), way: SelectWay.OneWay, class: 0 });
const open = () =>
  renderHook(useFlightSearch, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });

beforeEach(() => {
  resetStore();
  answers = [];
  createSession = jest.spyOn(AuthAPI, 'createSession').mockResolvedValue({ AuthId: 'a' });
  jest.spyOn(AuthAPI, 'sessionAvailable').mockResolvedValue(true);
  // The ticket request fails as if offline, so the kept payment gets no answer in these tests.
  jest.spyOn(FlightAPI, 'issueTicket').mockRejectedValue(new Error('Network request failed'));
  jest
    .spyOn(FlightAPI, 'searchFlights')
    .mockImplementation(() => new Promise((succeed, fail) => answers.push({ succeed, fail })));
});
afterEach(() => jest.restoreAllMocks());

// Whichever test shows flights first makes it known.
beforeAll(() => expect(findBody('flight', 'MR1')).toBeUndefined());

test('whoever is shown flights can’t buy again what was paid before the app was closed', async () => {
  search();
  open();
  await settle();
  expect(findBody('flight', 'MR1')).toEqual(paid.body);
});

test('one search is asked for once, however late the session comes', async () => {
  // The placeholder is replaced by the promise's own `resolve`, so the test decides when the
  // session arrives.
  let arrive = (_: { AuthId: string }) => {};
  createSession.mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  search();
  const { result } = open();
  await settle();
  // Without a session no search request may go out, yet the screen has to show that it is loading.
  expect([answers.length, result.current.isLoading, selectLoader(store.getState())]).toEqual([0, true, true]);
  arrive({ AuthId: 'late' });
  await settle();
  expect(answers).toHaveLength(1);
  answers[0]!.succeed({ Result: [flight('dear', 900), flight('cheap', 100.5)], SearchId: 's' });
  await settle();
  expect(result.current).toMatchObject({ isFetched: true, isLoading: false });
  // The range runs from the lowest to the highest price of the answer, although the dearer flight
  // comes first in it.
  expect(selectFlightFilter(store.getState()).priceRange).toEqual({ min: 100.5, max: 900 });
  expect(selectSearchRequested(store.getState())).toBe(false);
});

test('the newest search wins, and nothing of the one before is left', async () => {
  search();
  const { result, unmount } = open();
  await settle();
  // The second search is requested while the first is still unanswered.
  act(() => void store.dispatch(requestFlightSearch()));
  await settle();
  answers[1]!.succeed({ Result: [flight('new', 1)], SearchId: 'new' });
  await settle();
  // The older answer comes last and must not replace the flights of the newer one.
  answers[0]!.succeed({ Result: [flight('old', 1)], SearchId: 'old' });
  await settle();
  expect(selectFlights(store.getState())).toEqual([flight('new', 1)]);

  act(() => void store.dispatch(requestFlightSearch()));
  await settle();
  // The list is emptied as soon as a new search is under way, not when its answer comes.
  expect(selectFlights(store.getState())).toEqual([]);
  answers[2]!.fail(new Error('API request failed'));
  await settle();
  // A failed search counts as fetched too, with an empty list.
  expect([result.current.isFetched, selectFlights(store.getState())]).toEqual([true, []]);

  act(() => void store.dispatch(requestFlightSearch()));
  await settle();
  // The search is still open here, so the hook has to switch the loader off as it goes away.
  unmount();
  expect(selectLoader(store.getState())).toBe(false);
});

test('the search after a failed one begins a new session, since the old one may have ended without a word', async () => {
  search();
  open();
  await settle();
  answers[0]!.fail(new Error('API request failed'));
  await settle();
  act(() => void store.dispatch(requestFlightSearch()));
  await settle();
  // The session check still answers true, so the second session comes from the failed search and
  // not from the check.
  expect([createSession.mock.calls.length, answers.length]).toEqual([2, 2]);
});

test.each([
  ['API request failed', 2],
  ['Network request failed', 1],
])(
  'flights that have no price in another session than the search’s (%s) are searched for %s times',
  async (text, times) => {
    jest.spyOn(FlightAPI, 'fetchFareList').mockRejectedValue(new Error(text));
    search();
    open();
    await settle();
    answers[0]!.succeed({ Result: [flight('old', 1)], SearchId: 's' });
    await settle();
    // From here on the held session counts as ended, and the next one is `b`, while the flights
    // were found in session `a`.
    jest.spyOn(AuthAPI, 'sessionAvailable').mockResolvedValue(false);
    createSession.mockResolvedValue({ AuthId: 'b' });
    act(() => void store.dispatch(setDepartureFlight(flight('old', 1))));
    await settle();
    await act(() => pause(1000));
    const { show, onPress } = store.getState().alert;
    // The failure is shown first, and nothing is searched for again until the message is pressed.
    expect([show, answers.length]).toEqual([true, 1]);
    // After a refusal by the API the press starts a second search. After a network failure the
    // flights may still be valid, so the count stays at 1.
    act(() => onPress?.());
    await settle();
    expect(answers).toHaveLength(times);
  },
);
