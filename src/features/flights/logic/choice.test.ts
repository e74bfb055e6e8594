import { SelectWay } from '@/core/helpers/flight-enums';
import type { FlightCriteria, FlightOption } from '@/core/records/flight';
import type { FlightState } from '@/core/store/flight';

import { getChosenTrip, nameTrip } from './choice';

const flight = (FlightId: string, FlightNo?: string) =>
  ({ FlightId, FlightList: [{ CarrierCode: 'MR', FlightNo, DepartureDate: '/Date(1)/' }] }) as FlightOption;
const choice = (way: SelectWay, departure: FlightOption, arrival: FlightOption | null = null) =>
  ({ criteria: { way } as FlightCriteria, departure, arrival, arrivalDate: 5 }) as FlightState;

test('the same flights have the same name in every search', () => {
  const first = choice(SelectWay.RoundTrip, flight('a', '12'), flight('b', '13'));
  expect(nameTrip(choice(SelectWay.RoundTrip, flight('x', '12'), flight('y', '13')))).toBe(nameTrip(first));
  expect(nameTrip(choice(SelectWay.OneWay, flight('a', '12'), flight('b', '13')))).not.toBe(nameTrip(first));
  expect(nameTrip(choice(SelectWay.OneWay, flight('a')))).toBe('a');
});

test('the day of the return is told by its own flight, or apart', () => {
  const [there, back] = [flight('a'), flight('b')];
  expect(getChosenTrip(choice(SelectWay.RoundTrip, there, back))).toMatchObject({ arrival: back, returnDay: null });
  expect(getChosenTrip(choice(SelectWay.RoundTrip, there))).toMatchObject({ arrival: null, returnDay: 5 });
  expect(getChosenTrip(choice(SelectWay.OneWay, there, back))).toMatchObject({ arrival: null, returnDay: null });
});
