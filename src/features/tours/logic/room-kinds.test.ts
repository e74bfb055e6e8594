/*
 * Checks how a price row turns into search input: the guests it is meant for, and the period it
 * belongs to.
 */
import { guestsOf, periodOf } from './room-kinds';

/**
 * Only "extraBed" starts from these guests: 2 adults become 3 and the child stays. The other kinds
 * replace them.
 */
const family = { adults: 2, children: 1, childAges: [5], customersText: '' };

test.each([
  ['perPerson', { adults: 2, children: 0, childAges: [], customersText: '2 Yetişkin' }],
  ['singlePrice', { adults: 1, children: 0, childAges: [], customersText: '1 Yetişkin' }],
  ['extraBed', { adults: 3, children: 1, childAges: [5], customersText: '3 Yetişkin + 1 Çocuk' }],
] as const)('the guests of the price "%s"', (kind, guests) => expect(guestsOf(kind, family)).toEqual(guests));

test('the departure of a price comes with its whole month', () => {
  // 2028 is a leap year, so the month ends on the 29th.
  const row = { season: 'Şubat 2028', period: '12 - 16 Şubat', beginDate: '2028-02-12', endDate: '2028-02-16' };
  expect(periodOf(row)).toEqual({
    id: 101,
    name: 'Şubat 2028',
    firstDay: '2028-02-01',
    endDay: '2028-02-29',
    firstDayYearMonth: '2028-02',
    endDayYearMonth: '2028-02',
    selectedTourDetailPeriod: { name: '12 - 16 Şubat', firstDay: '2028-02-12', endDay: '2028-02-16' },
  });
  // Without a begin date there is no departure, just the season's name.
  expect(periodOf({ season: 'Şubat 2028' })).toMatchObject({ name: 'Şubat 2028', selectedTourDetailPeriod: null });
});
