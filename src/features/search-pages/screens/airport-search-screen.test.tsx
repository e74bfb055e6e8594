/*
 * Drives the airport search through its input, with fake timers and a mocked API, then reads the
 * store and the open route. The timing tests cover the pause before a search and an answer that
 * comes too late. The others cover which field of the store a choice lands in and the refusal of
 * equal ends.
 */
import { act, screen } from '@testing-library/react-native';

import { AirportAPI } from '@/core/services/airport-api';
import { store } from '@/core/store';
import { setArrivalAirport, setDepartureAirport } from '@/core/store/airport';
import { openRoute, press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { AirportSearchScreen } from './airport-search-screen';

const airport = (code: string) => ({ code, name: 'Havalimanı', cityName: 'İstanbul', countryName: 'Türkiye' });
/**
 * The order matters: pick finds an airport by its place in this answer.
 */
const [saw, ist] = [airport('SAW'), airport('IST')];

let search: jest.SpyInstance;
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  resetStore();
  jest.useFakeTimers();
  search = jest.spyOn(AirportAPI, 'searchAirports').mockResolvedValue([saw, ist]);
});

const open = (direction: string, searchType: 'flight' | 'dynamicPack') =>
  renderScreen(AirportSearchScreen, { type: direction, searchType });

/**
 * Types enough letters, waits out the 300 ms pause so that the results are there, and presses one.
 */
async function pick(code: 'SAW' | 'IST') {
  await type('airport-search-input', 'ist');
  await wait(300);
  await press(`airport-item-${code === 'SAW' ? 0 : 1}`);
}

test('asks once the typing pauses, and never for a single letter', async () => {
  open('Gidiş', 'flight');
  for (const text of ['i', 'is', 'ist']) await type('airport-search-input', text);
  await wait(299);
  expect(search).not.toHaveBeenCalled();
  await wait(1);
  expect(search.mock.calls.map(([term]) => term)).toEqual(['ist']);
  expect(screen.getAllByTestId(/^airport-item-/)).toHaveLength(2);
});

test('an answer that comes after the text was deleted is not shown', async () => {
  // The 500 ms run from here, where the promise is made, not from the search. By the waits alone,
  // the search starts at 300, the text shrinks at 400 and the answer comes at 500.
  search.mockReturnValue(new Promise((resolve) => setTimeout(resolve, 500, [saw])));
  open('Gidiş', 'flight');
  await type('airport-search-input', 'ist');
  await wait(400);
  await type('airport-search-input', 'i');
  await wait(500);
  expect(screen.queryByTestId('airport-item-0')).toBeNull();
});

test.each([
  ['Gidiş', 'flight', 'Kalkış Havalimanı', [ist, saw, undefined]],
  ['Dönüş', 'flight', 'Varış Havalimanı', [saw, ist, undefined]],
  ['departure', 'dynamicPack', 'Kalkış Havalimanı', [saw, saw, ist]],
] as const)('%s of a %s', async (direction, searchType, placeholder, expected) => {
  // Both ends begin as SAW, so the expected triple shows which single field turned into IST.
  store.dispatch(setDepartureAirport(saw));
  store.dispatch(setArrivalAirport(saw));
  open(direction, searchType);
  expect(screen.getByPlaceholderText(placeholder)).toBeOnTheScreen();
  await pick('IST');
  const { airport: ends, hotel } = store.getState();
  expect([ends.departure, ends.arrival, hotel.searchTerm.departureAirport]).toEqual(expected);
  expect(openRoute().name).toBe('Below');
});

test('a flight doesn’t end where it begins', async () => {
  store.dispatch(setDepartureAirport(saw));
  open('Dönüş', 'flight');
  await pick('SAW');
  // The choice is refused, so the arrival keeps its empty start; the screen closes all the same.
  expect(store.getState().airport.arrival).toBeNull();
  expect(store.getState().alert).toMatchObject({ type: 'error', msg: 'Kalkış ve Varış Havalimanı aynı olamaz!' });
  expect(openRoute().name).toBe('Below');
});
