/*
 * Checks what makes two choices the same purchase, where the return day comes from, and when a way
 * back leaves too early. The helpers build only the fields that the logic reads and cast the rest
 * away.
 */
import { PreferredClass, SelectWay } from '@/core/helpers/flight-enums';
import { DAY_MS } from '@/core/helpers/stay';
import type { FlightCriteria, FlightOption } from '@/core/records/flight';
import type { FlightState } from '@/core/store/flight';

import { getChosenTrip, returnsTooEarly } from './choice';

/**
 * The leg needs its departure date: without a date or a FlightNo on each leg, the name falls back
 * to FlightId.
 */
const flight = (FlightId: string, FlightNo?: string, Arrival = 'ADB') =>
  ({ FlightId, FlightList: [{ CarrierCode: 'MR', FlightNo, Arrival, DepartureDate: '/Date(1)/' }] }) as FlightOption;
type Choice = [
  way: SelectWay,
  departure: FlightOption,
  arrival?: FlightOption | null,
  arrivalDate?: number,
  adult?: number,
  cabin?: PreferredClass,
];
/**
 * Both sides of a comparison share these defaults, so a row in the table spells out only what
 * differs.
 */
const choice = (...[way, departure, arrival = null, arrivalDate = 5, adult = 1, cabin]: Choice) => {
  const criteria = { way, class: cabin, passengers: { adult, children: 0, infant: 0 } } as FlightCriteria;
  return { criteria, departure, arrival, arrivalDate } as FlightState;
};

const { OneWay, RoundTrip } = SelectWay;

// A flight chosen for both ways has no arrival of its own, so its id joins the name: "a+b" and
// "a+c" differ despite the same flight number. Where both ways are chosen singly and numbered, new
// ids change nothing.
test.each<[string, boolean, Choice, Choice]>([
  ['new ids', true, [RoundTrip, flight('a', '1'), flight('b', '2')], [RoundTrip, flight('x', '1'), flight('y', '2')]],
  ['no way back', false, [RoundTrip, flight('a', '1'), flight('b', '2')], [OneWay, flight('a', '1'), flight('b', '2')]],
  ['another destination', false, [OneWay, flight('a', '1')], [OneWay, flight('a', '1', 'BER')]],
  ['abroad another way back', false, [RoundTrip, flight('a+b', '1')], [RoundTrip, flight('a+c', '1')]],
  ['or another day', false, [RoundTrip, flight('a', '1')], [RoundTrip, flight('a', '1'), null, 5 + DAY_MS]],
  ['another traveller', false, [OneWay, flight('a', '1')], [OneWay, flight('a', '1'), null, 5, 2]],
  ['another class', false, [OneWay, flight('a', '1')], [OneWay, flight('a', '1'), null, 5, 1, PreferredClass.Business]],
  ['no flight numbers', false, [OneWay, flight('a')], [OneWay, flight('b')]],
])('%s: the same purchase? %s', (_, isSame, one, other) => {
  expect(getChosenTrip(choice(...one))!.name === getChosenTrip(choice(...other))!.name).toBe(isSame);
});

test('the day of the return is told by its own flight, or apart', () => {
  const [there, back] = [flight('a'), flight('b')];
  expect(getChosenTrip(choice(RoundTrip, there, back))).toMatchObject({ arrival: back, returnDay: null });
  expect(getChosenTrip(choice(RoundTrip, there))).toMatchObject({ arrival: null, returnDay: 5 });
  // A one-way trip drops an arrival that the state still holds, and has no return day either.
  expect(getChosenTrip(choice(OneWay, there, back))).toMatchObject({ arrival: null, returnDay: null });
});

test('the way back leaves once the way there has landed', () => {
  const leaving = (hour: number) =>
    ({ FlightDateTime: `/Date(${hour * 3_600_000})/`, FlightList: [{ FlightTime: '1:30' }] }) as FlightOption;
  // Leaving at 10:00 and flying 1:30, the first flight lands at 11:30: a return at 11:00 is too
  // early, one at 12:00 isn't.
  const isTooEarly = (hour: number) => returnsTooEarly({ departure: leaving(10), arrival: leaving(hour) });
  expect([11, 12].map(isTooEarly)).toEqual([true, false]);
});
