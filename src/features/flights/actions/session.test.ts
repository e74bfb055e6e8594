/*
 * Tests how a session is shared, checked and replaced, and how the fares of the chosen flights
 * depend on it. The session and fare services are mocked while the store is real, so results are
 * read through its selectors. In the fares tests a request stays open until the test answers it by
 * flight id, which lets answers arrive in any order.
 */
import { PreferredClass, SelectWay } from '@/core/helpers/flight-enums';
import { pause } from '@/core/helpers/pause';
import type { FlightOption } from '@/core/records/flight';
import { AuthAPI } from '@/core/services/auth-api';
import { FlightAPI } from '@/core/services/flight-api';
import { getSession } from '@/core/services/flight-session';
import { store } from '@/core/store';
import {
  selectFares,
  selectTotalFlightPrice,
  setDepartureFlight,
  setFlightCriteria,
  setFlights,
} from '@/core/store/flight';
import { resetStore } from '@/testing/render-screen';

import { isSearchOver, loadFares } from './fares';

let create: jest.SpyInstance;
let check: jest.SpyInstance;
/**
 * The counter isn't reset between tests, so no two created sessions share an id.
 */
let count = 0;

beforeEach(() => {
  resetStore();
  create = jest.spyOn(AuthAPI, 'createSession').mockImplementation(async () => ({ AuthId: `s${++count}` }));
  check = jest.spyOn(AuthAPI, 'sessionAvailable').mockResolvedValue(true);
});
afterEach(() => jest.restoreAllMocks());

test('a new session needs no check, a held one does, and all who ask share it', async () => {
  // Both calls start before a session exists, so they must end up with one creation and no check.
  const [one, other] = await Promise.all([getSession(), getSession()]);
  expect([one === other, create.mock.calls.length, check.mock.calls.length]).toEqual([true, 1, 0]);
  expect(await getSession()).toBe(one);
  expect(check).toHaveBeenCalledTimes(1);
  // A check that fails on the network says nothing about the session, which is therefore kept. The
  // `null` answer below does end it.
  check.mockRejectedValue(new Error('Network request failed'));
  expect(await getSession()).toBe(one);
  check.mockResolvedValue(null);
  expect(await getSession()).not.toBe(one);
  expect(create).toHaveBeenCalledTimes(2);
});

test('a session that could not be had is asked for again', async () => {
  // The first attempt fails and the second answers without an `AuthId`, which must be rejected
  // too. The third falls back to the mock of `beforeEach`, whose ids begin with `s`.
  create.mockRejectedValueOnce(new Error('Network request failed')).mockResolvedValueOnce({});
  await expect(getSession()).rejects.toMatchObject({ message: 'Network request failed' });
  await expect(getSession()).rejects.toThrow();
  expect(await getSession()).toMatch(/^s/);
});

describe('fares', () => {
  const flight = (FlightId: string) => ({ FlightId, IsDomestic: true }) as FlightOption;
  const airport = { code: 'IST', name: '', cityName: '', countryName: '' };
  // Holds the function that answers the latest request for a flight, by its id.
  const answers: Record<string, (total: number) => void> = {};
  let ask: jest.SpyInstance;

  beforeEach(() => {
    const passengers = { adult: 1, children: 0, infant: 0 };
    const trip = { departure: airport, arrival: airport, way: SelectWay.OneWay, class: PreferredClass.Cheapest };
    store.dispatch(setFlightCriteria({ ...trip, passengers }));
    store.dispatch(setFlights({ Result: [], SearchId: 'search' }));
    // The flight id comes back as `ProcessId`, so a test can tell whose fares it got.
    ask = jest.spyOn(FlightAPI, 'fetchFareList').mockImplementation(({ FlightIdList: [id] }) => {
      return new Promise((resolve) => {
        answers[id!] = (TotalPrice) => resolve({ FareList: [{ TotalPrice }], ProcessId: id!, IsCIP: false });
      });
    });
  });

  const choose = async (id: string) => {
    store.dispatch(setDepartureFlight(flight(id)));
    const loading = loadFares();
    // Lets pending promise callbacks run, so that the fare request is normally out before a test
    // answers it.
    await new Promise(setImmediate);
    return loading;
  };

  test('a late price is never another flight’s', async () => {
    const first = choose('dear');
    await new Promise(setImmediate);
    const second = choose('cheap');
    await new Promise(setImmediate);
    // The second request is answered first, and 900 for the first flight arrives afterwards. The
    // total must stay at 100.1.
    answers.cheap!(100.1);
    expect(await second).toMatchObject({ ProcessId: 'cheap' });
    answers.dear!(900);
    await first;
    expect(selectTotalFlightPrice(store.getState())).toBe(100.1);
    // Choosing another flight hides the held fares at once, before a new price is asked for.
    store.dispatch(setDepartureFlight(flight('other')));
    expect(selectFares(store.getState())).toBeNull();
  });

  test('a failure is only told to whoever asked last', async () => {
    // The first request fails only after 50 ms, when the second one for the same flight has taken
    // over. The first caller then gets `null` instead of an error.
    ask.mockImplementationOnce(() => pause(50).then(() => Promise.reject(new Error('Network request failed'))));
    const first = choose('a');
    await new Promise(setImmediate);
    const second = choose('a');
    expect(await first).toBeNull();
    answers.a!(100);
    expect(await second).toMatchObject({ ProcessId: 'a' });
    ask.mockRejectedValueOnce(new Error('Network request failed'));
    store.dispatch(setDepartureFlight(flight('b')));
    await expect(loadFares()).rejects.toMatchObject({ message: 'Network request failed' });
  });

  test('a search is over where a new session refuses the price that it has never had', async () => {
    // The search belongs to a session that `create` never hands out, so the price is fetched in a
    // different one from the start.
    store.dispatch(setFlights({ Result: [], SearchId: 'search', AuthId: 'ended' }));
    const first = choose('a');
    await new Promise(setImmediate);
    answers.a!(100);
    await first;
    ask.mockRejectedValue(new Error('API request failed'));
    // No price is young enough for a negative age, which forces a new request. Its refusal doesn't
    // end the search, as this session has already given a price.
    await expect(loadFares(-1)).rejects.toBeDefined();
    expect(isSearchOver()).toBe(false);
    // The held session is now reported as ended, so the next request runs in a new one that never
    // had a price.
    check.mockResolvedValueOnce(false);
    await expect(loadFares()).rejects.toBeDefined();
    expect(isSearchOver()).toBe(true);
  });

  test('a price is asked for once, and again in a new session or when it is too old to be paid', async () => {
    const load = async (maxAge?: number) => {
      const loading = loadFares(maxAge);
      await new Promise(setImmediate);
      // When the held price is used there is no new request; calling an already settled answer
      // again has no effect.
      answers.a?.(100);
      return loading;
    };
    store.dispatch(setDepartureFlight(flight('a')));
    await load();
    await load();
    expect(ask).toHaveBeenCalledTimes(1);
    check.mockResolvedValueOnce(false);
    await load();
    expect(ask).toHaveBeenCalledTimes(2);
    // The price was loaded a moment ago, so it is within the limit of 60 seconds and the count
    // stays at 2.
    await load(60_000);
    expect(ask).toHaveBeenCalledTimes(2);
    // The inner `Date.now()` still gives the real time, as the spy calls through until its value
    // is set. At 61 seconds the price is past the limit and is requested a third time.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
    await load(60_000);
    expect(ask).toHaveBeenCalledTimes(3);
  });
});
