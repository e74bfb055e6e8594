/*
 * Checks which hotels and prices are chosen for a tour, and whether that choice fits the days on
 * its page. The sample tour has three legs, the middle one without hotels, and each price id joins
 * hotel and departure, so an expected "a-july" tells where it came from. A day tour, with a price
 * list in place of hotels, covers the other branch. Both samples are shared, so tests that need
 * other data copy them.
 */
import { readAnswer } from '@/core/helpers/read-answer';
import { anyPeriod } from '@/core/helpers/tour-period';
import type { LegChoices, TourDateTime, TourDetail, TourFacility, TourSeason } from '@/core/records/tour';

import { monthPeriod } from './periods';
import { chooseHotel, chosenTotal, defaultChoice, isPriced, pricesShown } from './tour-choice';

const days = {
  june: ['2030-06-05', '2030-06-10'],
  lateJune: ['2030-06-19', '2030-06-24'],
  july: ['2030-07-03', '2030-07-08'],
};
type Departure = keyof typeof days;

const row = (id: string, departure: Departure): TourSeason => {
  const [beginDate, endDate] = days[departure];
  return { id, beginDate, endDate };
};

/** A hotel with a price on each departure, whose id is made of both names. */
function hotel(facilityId: string, departures: Departure[], price = 100): TourFacility {
  const rows = departures.map((each) => row(`${facilityId}-${each}`, each));
  // Months are told by the middle of the date: "-06-" puts both June departures in one season.
  const inMonth = (month: string) => rows.filter(({ beginDate }) => beginDate?.includes(month));
  return {
    facilityId,
    facilityPrice: { discountedPrice: price, tlDiscountedPrice: price * 40 },
    seasonPrices: [
      { season: 'Haziran 2030', seasonNumber: 203006, seasons: inMonth('-06-') },
      { season: 'Temmuz 2030', seasonNumber: 203007, seasons: inMonth('-07-') },
    ].filter(({ seasons }) => seasons.length),
  };
}

const all: Departure[] = ['june', 'lateJune', 'july'];
/**
 * The page shows the late June departure, the second row of its month, so taking the first row by
 * mistake would be noticed. Hotel b has a price in July only.
 */
const tour: TourDetail = {
  dateBegin: '2030-06-19T00:00:00',
  dateEnd: '2030-06-24T00:00:00',
  accommodations: [{ facilities: [hotel('a', all), hotel('b', ['july'])] }, {}, { facilities: [hotel('c', all, 50)] }],
};
const july = { ...anyPeriod, name: 'Temmuz 2030' };
/**
 * The month's name stays June unless given, even for a July departure.
 */
const on = (departure: Departure, name = 'Haziran 2030'): TourDateTime => {
  const [firstDay, endDay] = days[departure] as [string, string];
  return { ...anyPeriod, name, selectedTourDetailPeriod: { name: '', firstDay, endDay } };
};

// The columns are the period, the hotels held from before, and the expected hotels and prices. For
// May no row is found, so the hotel's very first price, in June, is taken. Hotel x isn't in the
// leg, so its first hotel takes over.
test.each<[string, TourDateTime, LegChoices, LegChoices, LegChoices]>([
  ['any period: the dates on the page', anyPeriod, [], ['a', null, 'c'], ['a-lateJune', null, 'c-lateJune']],
  ['a chosen month: its first departure', july, [], ['a', null, 'c'], ['a-july', null, 'c-july']],
  ['a chosen departure', on('june'), [], ['a', null, 'c'], ['a-june', null, 'c-june']],
  ['a month without prices', { ...july, name: 'Mayıs 2030' }, [], ['a', null, 'c'], ['a-june', null, 'c-june']],
  ['a hotel that is kept', july, ['b', null, 'c'], ['b', null, 'c'], ['b-july', null, 'c-july']],
  ['a hotel that is gone', july, ['x', null, 'c'], ['a', null, 'c'], ['a-july', null, 'c-july']],
])('hotels and prices for %s', (_, period, held, hotels, prices) => {
  expect(defaultChoice(tour, period, held)).toEqual({ hotels, prices });
});

/**
 * Begin and end fall on the same day, which makes it a day tour. Its rows have no end date.
 */
const dayTour: TourDetail = {
  dateBegin: '2030-07-05T08:00:00',
  dateEnd: '2030-07-05T08:00:00',
  priceList: [
    { season: 'Haziran 2030', seasons: [{ id: 1, period: '28 Haziran 2030 - Cuma', beginDate: '2030-06-28' }] },
    {
      season: 'Temmuz 2030',
      seasons: [
        { id: 2, period: '05 Temmuz 2030 - Cuma', beginDate: '2030-07-05' },
        { id: 3, period: '12 Temmuz 2030 - Cuma', beginDate: '2030-07-12' },
      ],
    },
  ],
};
/**
 * The days are left empty, so a row can be found only by the text before its dash.
 */
const onDay = (name: string) => ({ ...july, selectedTourDetailPeriod: { name, firstDay: '', endDay: '' } });

// Any period takes the first row of the first season, here id 1 in June, although the page shows 5
// July. A chosen day without a row gives no price at all, not another day's.
test.each<[string, TourDateTime, LegChoices]>([
  ['any period', anyPeriod, [1]],
  ['a month', july, [2]],
  ['a day', onDay('12 Temmuz 2030'), [3]],
  ['a day without a price', onDay('19 Temmuz 2030'), []],
])('the price of a day tour for %s', (_, period, prices) => {
  expect(defaultChoice(dayTour, period)).toEqual({ hotels: [], prices });
});

test('a month is found by its days where the agency writes its name in another way', () => {
  // Goes through JSON to change every text at once, and leaves the shared sample as it was.
  const inCapitals = (page: TourDetail): TourDetail => JSON.parse(JSON.stringify(page).replaceAll('Temmuz', 'TEMMUZ'));
  const month = monthPeriod(7, 2030, 6);
  const onTheDay = (firstDay: string, endDay = firstDay) => ({
    ...month,
    selectedTourDetailPeriod: { name: '12 Temmuz 2030', firstDay, endDay },
  });
  // "TEMMUZ 2030" no longer equals the month's name, so the rows are found by begin dates that
  // start with "2030-07".
  expect(defaultChoice(inCapitals(tour), month).prices).toEqual(['a-july', null, 'c-july']);
  expect(defaultChoice(inCapitals(tour), onTheDay('2030-07-03', '2030-07-08')).prices).toEqual([
    'a-july',
    null,
    'c-july',
  ]);
  expect(defaultChoice(inCapitals(dayTour), month).prices).toEqual([2]);
  // The row's text now reads "12 TEMMUZ 2030", so its begin date has to match instead.
  expect(defaultChoice(inCapitals(dayTour), onTheDay('2030-07-12')).prices).toEqual([3]);
  // Nothing leaves in May, so no other month's price takes its place.
  expect(isPriced(tour, defaultChoice(tour, monthPeriod(5, 2030, 4)))).toBe(false);
});

test('another hotel takes its price for the same dates, or has none', () => {
  const before = defaultChoice(tour, july);
  // Only the dates of the period count here: `on('july')` still carries the June name, yet the
  // July row is found.
  expect(chooseHotel(before, { leg: 0, facilityId: 'b' }, tour, on('july'))).toEqual({
    hotels: ['b', null, 'c'],
    prices: ['b-july', null, 'c-july'],
  });
  // Any period stands for the late June dates of the page, which hotel b doesn't sell. Its July
  // price isn't used in their place, and the other legs keep theirs.
  expect(chooseHotel(before, { leg: 0, facilityId: 'b' }, tour, anyPeriod).prices).toEqual([null, null, 'c-july']);
  // Leg 1 has no hotels, so the choice comes back unchanged.
  expect(chooseHotel(before, { leg: 1, facilityId: 'b' }, tour, anyPeriod)).toEqual(before);
});

test('only a price for the days on the page can be booked', () => {
  const isBookable = (page: TourDetail, period: TourDateTime, held?: LegChoices) =>
    isPriced(page, defaultChoice(page, period, held));
  expect(isBookable(tour, anyPeriod)).toBe(true);
  // July gives a real price, but not for the June days on the page.
  expect(isBookable(tour, july)).toBe(false);
  expect(isBookable({ ...tour, dateEnd: '2030-06-25' }, anyPeriod)).toBe(false);
  // The choice is made for the tour as it was, then checked against a page that ends a day later:
  // the id is still known, but its end date no longer fits.
  expect(isPriced({ ...tour, dateEnd: '2030-06-25' }, defaultChoice(tour, anyPeriod))).toBe(false);
  expect(isBookable(tour, anyPeriod, ['b'])).toBe(false);
  // A leg without hotels needs no price, but at least one leg must have one.
  expect(isBookable({ ...tour, accommodations: [{}] }, anyPeriod)).toBe(false);
  // A row that names no end date is judged by its begin date alone, 5 July.
  expect(isBookable(dayTour, july)).toBe(true);
  expect(isBookable(dayTour, onDay('19 Temmuz 2030'))).toBe(false);
});

test('the days on the page have prices of their own', () => {
  expect(pricesShown(tour, ['a', null, 'c'])).toEqual(['a-lateJune', null, 'c-lateJune']);
  // Hotel b has nothing in late June, so null stands in its place and the legs keep their
  // positions.
  expect(pricesShown(tour, ['b', null, 'c'])).toEqual([null, null, 'c-lateJune']);
  // The row of 5 July is found in the whole price list, not just in its first season, and the
  // hotels play no part.
  expect(pricesShown(dayTour, [])).toEqual([2]);
});

test('the chosen hotels of several legs are added up', () => {
  // 100 + 50 in the tour's currency, and 4000 + 2000 in lira. The leg without a hotel adds
  // nothing.
  expect(chosenTotal(tour, ['a', null, 'c'])).toEqual({ price: 150, lira: 6000 });
  // One priced hotel is no sum, so there is no total.
  expect(chosenTotal(tour, ['a', null, null])).toBeUndefined();
  // Some amounts are sent as texts.
  const leg = { facilities: [hotel('a', all, '50' as never)] };
  // The amounts must be numbers before they are added up: with texts, 0 + '50' + '50' would give
  // "05050", not 100.
  const page = readAnswer<TourDetail>('/tour/detail', { accommodations: [leg, leg] });
  expect(chosenTotal(page, ['a', 'a'])).toEqual({ price: 100, lira: 4000 });
});
