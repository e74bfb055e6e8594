/*
 * Checks that a step keeps each count within its row's limits and that infants don't outnumber
 * adults afterwards.
 */
import { PassengerType } from '@/core/helpers/flight-enums';

import { changePassengers, passengerRows } from './passengers';

const { Adult, Children, Infant } = PassengerType;

// Going from 2 adults to 1 also takes the infants from 2 to 1, while a step past a limit returns
// equal counts.
test('there is a lap for each infant, and every count keeps its limits', () => {
  const family = { adult: 2, children: 6, infant: 2 };
  expect(changePassengers(Adult, -1)(family)).toEqual({ adult: 1, children: 6, infant: 1 });
  expect(changePassengers(Infant, 1)(family)).toEqual(family);
  expect(changePassengers(Children, 1)(family)).toEqual(family);
  const alone = { adult: 1, children: 0, infant: 0 };
  expect(changePassengers(Adult, -1)(alone)).toEqual(alone);
  expect(passengerRows(family).map(({ min, max }) => [min, max])).toEqual([
    [1, 6],
    [0, 6],
    [0, 2],
  ]);
});
