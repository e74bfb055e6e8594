/*
 * Runs the guest steps on plain objects: the count of children and the list of ages move together,
 * and an age of 0 counts as missing.
 */
import { addChild, lacksAge, removeChild, setChildAge, toCustomerCounts } from './guests';

const couple = { adults: 2, children: 0, childAges: [] };

test('each child has a place for its age, and the last one goes first', () => {
  const family = setChildAge(0, 7)(addChild(addChild(couple)));
  expect(family).toEqual({ adults: 2, children: 2, childAges: [7, 0] });
  expect(lacksAge(family)).toBe(true);
  expect(lacksAge(setChildAge(1, 1)(family))).toBe(false);
  expect(removeChild(family)).toEqual({ adults: 2, children: 1, childAges: [7] });
  expect(removeChild(couple)).toEqual(couple);
});

// The list [5] holds no 0, so no age is missing. Two removals empty it while the count goes 2, 1,
// 0; slicing an empty list leaves it empty.
test('a link may name fewer ages than children', () => {
  const guests = { adults: 2, children: 2, childAges: [5] };
  expect(lacksAge(guests)).toBe(false);
  expect(removeChild(removeChild(guests))).toEqual(couple);
});

test.each([
  [2, 0, '2 Yetişkin'],
  [3, 2, '3 Yetişkin + 2 Çocuk'],
])('%i adults and %i children read "%s"', (adults, children, customersText) => {
  expect(toCustomerCounts({ adults, children, childAges: [] })).toMatchObject({ adults, children, customersText });
});
