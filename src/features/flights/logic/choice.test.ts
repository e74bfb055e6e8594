import { SelectWay } from '@/core/helpers/flight-enums';
import { DAY_MS } from '@/core/helpers/stay';
import type { FlightCriteria, FlightOption } from '@/core/records/flight';
import type { FlightState } from '@/core/store/flight';

import { getChosenTrip } from './choice';

const flight = (FlightId: string, FlightNo?: string, Arrival = 'ADB') =>
  ({ FlightId, FlightList: [{ CarrierCode: 'MR', FlightNo, Arrival, DepartureDate: '/Date(1)/' }] }) as FlightOption;
const choice = (way: SelectWay, departure: FlightOption, arrival: FlightOption | null = null, arrivalDate = 5) =>
  ({ criteria: { way } as FlightCriteria, departure, arrival, arrivalDate }) as FlightState;

test.each<[string, boolean, FlightState, FlightState]>([
  [
    'another search',
    true,
    choice(SelectWay.RoundTrip, flight('a', '12'), flight('b', '13')),
    choice(SelectWay.RoundTrip, flight('x', '12'), flight('y', '13')),
  ],
  [
    'no way back',
    false,
    choice(SelectWay.RoundTrip, flight('a', '12'), flight('b', '13')),
    choice(SelectWay.OneWay, flight('a', '12'), flight('b', '13')),
  ],
  [
    'another end of the same flight',
    false,
    choice(SelectWay.OneWay, flight('a', '12')),
    choice(SelectWay.OneWay, flight('a', '12', 'BER')),
  ],
  [
    'abroad another way back',
    false,
    choice(SelectWay.RoundTrip, flight('a+b', '12')),
    choice(SelectWay.RoundTrip, flight('a+c', '12')),
  ],
  [
    'abroad another day of the way back',
    false,
    choice(SelectWay.RoundTrip, flight('a', '12')),
    choice(SelectWay.RoundTrip, flight('a', '12'), null, 5 + DAY_MS),
  ],
  ['no flight numbers', false, choice(SelectWay.OneWay, flight('a')), choice(SelectWay.OneWay, flight('b'))],
])('flights keep their name only while they are the same: %s', (_, isSame, one, other) => {
  expect(getChosenTrip(one)!.name === getChosenTrip(other)!.name).toBe(isSame);
});

test('the day of the return is told by its own flight, or apart', () => {
  const [there, back] = [flight('a'), flight('b')];
  expect(getChosenTrip(choice(SelectWay.RoundTrip, there, back))).toMatchObject({ arrival: back, returnDay: null });
  expect(getChosenTrip(choice(SelectWay.RoundTrip, there))).toMatchObject({ arrival: null, returnDay: 5 });
  expect(getChosenTrip(choice(SelectWay.OneWay, there, back))).toMatchObject({ arrival: null, returnDay: null });
});
