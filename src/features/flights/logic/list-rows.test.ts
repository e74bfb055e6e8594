/*
 * Checks how a trip becomes sections, the sections become rows, and which price the footer shows.
 * The searches are variations of one round trip at home, so each case changes only the field it is
 * about.
 */
import { PreferredClass, SelectWay } from '@/core/helpers/flight-enums';
import type { FlightOption } from '@/core/records/flight';

import { getSections, getTicketPrice, isEmpty, toRows } from './list-rows';

const airport = (cityName: string, code: string) => ({ cityName, code, name: '', countryName: '' });
/**
 * A year ahead keeps the trip in the future, whenever the tests run; otherwise hasPrevious would
 * turn false.
 */
const nextYear = new Date().getFullYear() + 1;
const day = (date: number) => Date.UTC(nextYear, 6, date);
const flight = (FlightId: string, IsDomestic = true) => ({ FlightId, IsDomestic }) as FlightOption;
/**
 * Four flights, one more than a folded list shows, so folding and unfolding differ.
 */
const there = ['a', 'b', 'c', 'd'].map((id) => flight(id));
const back = [flight('e')];
const offers = { departure: there, arrival: back };

const trip = {
  criteria: {
    departure: airport('İstanbul', 'ISTALL'),
    arrival: airport('İzmir', 'ADB'),
    way: SelectWay.RoundTrip,
    class: PreferredClass.Cheapest,
    passengers: { adult: 1, children: 0, infant: 0 },
  },
  departureDate: day(1),
  arrivalDate: day(3),
  result: [...there, ...back],
  departure: null,
  arrival: null,
};
const oneWay = { ...trip, criteria: { ...trip.criteria, way: SelectWay.OneWay } };
/**
 * Only the result makes a trip go abroad: none of its flights is domestic.
 */
const abroad = { ...trip, result: [flight('x', false)] };

test.each([
  ['a round trip', trip, ['Gidiş', 'Dönüş']],
  ['one way', oneWay, ['Gidiş']],
  ['a round trip abroad', abroad, ['Gidiş-Dönüş']],
  ['one way abroad', { ...oneWay, result: abroad.result }, ['Gidiş']],
  ['no search', { ...trip, criteria: null }, []],
])('the ways of %s', (_, search, directions) => {
  expect(getSections(search).map(({ direction }) => direction)).toEqual(directions);
});

test('the days of a trip keep their order, and none lies in the past', () => {
  const steps = (search: typeof trip) => getSections(search).map((section) => section.steps);
  const free = { hasPrevious: true, hasNext: true };
  expect(steps(trip)).toEqual([free, free]);
  // The first days are moments, picked ones are midnights.
  const sameDay = { ...trip, arrivalDate: new Date(nextYear, 6, 1, 23).getTime() };
  // Both ways fall on one day, so the way there can't move later nor the way back earlier, or they
  // would swap order.
  expect(steps(sameDay)).toEqual([
    { hasPrevious: true, hasNext: false },
    { hasPrevious: false, hasNext: true },
  ]);
  // A departure today has no earlier day to offer, and without a return nothing limits the later
  // ones.
  expect(steps({ ...oneWay, departureDate: Date.now() })).toEqual([{ hasPrevious: false, hasNext: true }]);
  expect(steps(abroad)).toEqual([undefined]);
});

test('three flights show until the list is unfolded, and a chosen one takes its place', () => {
  const kinds = (search: typeof trip, ...open: 'departure'[]) =>
    toRows(getSections(search), offers, open).map(({ kind }) => kind);
  const list = ['header', 'flight', 'flight', 'flight', 'footer'];
  // The way there is cut from four flights to three; the way back has only one, but still gets its
  // header and footer.
  expect(kinds(trip)).toEqual([...list, 'header', 'flight', 'footer']);
  expect(kinds(oneWay, 'departure')).toEqual(['header', 'flight', 'flight', 'flight', 'flight', 'footer']);
  expect(kinds({ ...oneWay, departure: there[0]! } as never)).toEqual(['chosen']);
});

test('a way is empty only without flights and without a chosen one', () => {
  const chosen = { ...trip, departure: there[0]!, arrival: back[0]! };
  const areEmpty = (search: typeof trip, departure: FlightOption[]) =>
    getSections(search).map((section) => isEmpty(section, { departure, arrival: [] }));
  expect(areEmpty(chosen as never, [])).toEqual([false, false]);
  expect(areEmpty(trip, there)).toEqual([false, true]);
  // Abroad the single section looks only at the departure offers, so the empty arrival list
  // doesn't make it empty.
  expect(areEmpty(abroad, there)).toEqual([false]);
});

// The total passed in is 900 each time. It is ignored while nothing is chosen, and for both ways
// abroad, where the first fare of 700 already covers the trip and the second isn't added.
test.each([
  ['nothing chosen', trip, 0],
  ['flights at home', { ...trip, departure: there[0]! }, 900],
  ['one way abroad', { ...oneWay, departure: flight('x', false) }, 900],
  [
    'both ways abroad',
    { ...trip, departure: { ...flight('x', false), FareList: [{ TotalPrice: 700 }, { TotalPrice: 200 }] } },
    700,
  ],
])('the price of %s', (_, search, price) => expect(getTicketPrice(search, 900)).toBe(price));
