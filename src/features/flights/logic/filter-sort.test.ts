/*
 * Checks filtering, sorting and the price range on one small set of flights. The filters run in
 * several time zones with the same expected ids, since the device's own clock must not decide
 * which flights show.
 */
import { PriceSortingOption } from '@/core/helpers/flight-enums';
import type { FlightOption } from '@/core/records/flight';
import { store } from '@/core/store';
import { selectFlightFilter, type FlightFilterState } from '@/core/store/flight-filter';
import { travelTo } from '@/testing/time-zone';

import { filterFlights, getPriceRange, sortFlights } from './filter-sort';

/** At this hour in Turkey. */
const at = (hours: number, minutes = 0) => `/Date(${Date.UTC(2030, 6, 1, hours - 3, minutes)})/`;

/**
 * Each flight sits on or near a bound that some filter tests. The prefix "back" marks the return
 * flights, and "untimed" is the cheapest, so a filter that let it through would show.
 */
const flights = (
  [
    ['midnight', 900, at(0), 'Martı', 1],
    ['ten', 500, at(10), 'Turkuaz', 1],
    ['ten, three legs', 700.5, at(10), 'Martı', 3],
    ['half past ten', 500, at(10, 30), 'Martı', 2],
    ['untimed', 100, undefined, 'Martı', 1],
    ['back at ten', 650, at(10), 'Turkuaz', 1],
    ['back late', 800, at(23, 59), 'Martı', 1],
  ] as const
).map(([FlightId, FlightPrice, FlightDateTime, AirWay, SegmentCount]): FlightOption => ({
  ...{ FlightId, FlightPrice, FlightDateTime, AirWay, SegmentCount },
  IsReturnFlight: FlightId.startsWith('back'),
}));
/**
 * Even with no filter set, the flight without a time is left out, because its hour can't be
 * compared.
 */
const timed = ['midnight', 'ten', 'ten, three legs', 'half past ten', 'back at ten', 'back late'];

/**
 * The hours of one way leave the other alone: with 10 to 10 for the way there, "half past ten"
 * drops out at 630 minutes, while "back late" stays. A price bound of -1 is open.
 */
const filters: [string, Partial<FlightFilterState>, string[]][] = [
  ['no filter', {}, timed],
  ['an open lowest price', { priceRange: { min: -1, max: 650 } }, ['ten', 'half past ten', 'back at ten']],
  ['prices at the bounds', { priceRange: { min: 700.5, max: 800 } }, ['ten, three legs', 'back late']],
  ['an airline', { airlines: ['Turkuaz'] }, ['ten', 'back at ten']],
  ['connections', { connectionTypes: [2, 3] }, ['ten, three legs', 'half past ten']],
  [
    'an hour of the way there',
    { departureTimeRange: { min: 10, max: 10 } },
    ['ten', 'ten, three legs', 'back at ten', 'back late'],
  ],
  ['hours of the way back', { arrivalTimeRange: { min: 18, max: 24 } }, [...timed.slice(0, 4), 'back late']],
];

describe.each(['Europe/Istanbul', 'Europe/Berlin', 'America/New_York', 'Asia/Tokyo'])('in %s', (zone) => {
  beforeAll(() => travelTo(zone));

  test.each(filters)('%s', (_, filter, ids) => {
    // The store's initial filter fills in whatever the row leaves out.
    const shown = filterFlights(flights, { ...selectFlightFilter(store.getState()), ...filter });
    expect(shown.map(({ FlightId }) => FlightId)).toEqual(ids);
  });
});

test('flights of one price keep their order, dearest first or last', () => {
  const order = (option: PriceSortingOption) => sortFlights(flights, option).map(({ FlightId }) => FlightId);
  const rising = order(PriceSortingOption.AscendingPrice);
  expect(rising.slice(0, 3)).toEqual(['untimed', 'ten', 'half past ten']);
  expect(order(PriceSortingOption.Default)).toEqual(rising);
  // Falling order negates the comparison and doesn't reverse the list, so "ten" still precedes
  // "half past ten" at the same price of 500.
  expect(order(PriceSortingOption.DescendingPrice).slice(-3)).toEqual(['ten', 'half past ten', 'untimed']);
});

test('a flight without a price is never offered, and doesn’t spoil the range', () => {
  // It has an id and a time, so only the missing price can keep it out.
  const free = { FlightId: 'free', FlightDateTime: at(10) } as FlightOption;
  expect(getPriceRange([...flights, free])).toEqual({ min: 100, max: 900 });
  expect(filterFlights([free], selectFlightFilter(store.getState()))).toEqual([]);
});
