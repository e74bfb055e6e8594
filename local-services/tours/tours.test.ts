/*
 * Checks that the list, the page, its price tables and the booking agree on what a tour costs, and
 * that searches find and order tours as they should. Ids such as 831, 867 and 873, the addresses
 * and the counts belong to the route data, so a change there can call for one here. Dates are read
 * from `departuresOf` or from the page instead of being written out.
 */
import { dayAfter } from '../hotels/stay';
import { findProduct as findLikedProduct } from '../member/products';
import { findProduct } from '../reservation/product';
import { departuresOf } from './departures';
import { categoryPage, findTerms, searchTours } from './search';
import { findTour, tours } from './tour';
import { tourPage } from './tour-page';

const search = (query: Record<string, string>) => searchTours(new URLSearchParams({ adultCount: '2', ...query }));
/**
 * Compared by identity further down, so the table of cases must hold this very object.
 */
const couple = { adults: 2, childAges: [] };

/** The first hotel's row of the shown departure, in each leg that has hotels. */
const defaultRows = (page: ReturnType<typeof tourPage>) =>
  page.accommodations!.map(({ facilities: [hotel] = [] }) =>
    hotel?.seasonPrices
      ?.flatMap(({ seasons }) => seasons!)
      .find(({ beginDate }) => page.dateBegin!.startsWith(beginDate!)),
  );

test('every tour has an id, an address and an entry for members of its own', () => {
  expect(new Set(tours.map(({ id }) => id)).size).toBe(tours.length);
  expect(new Set(tours.map(({ slug }) => slug)).size).toBe(tours.length);
  // Compared with an empty list rather than counted, so that a failure prints the tours concerned.
  expect(tours.filter(({ id }) => !findLikedProduct('tour', id)?.cityName)).toEqual([]);
});

test('a page is found by its address alone, and shows the departure that is asked for', () => {
  const { leaves, nights } = findTour(831)!;
  // A page shows the next departure unasked, so the third is the one asked for: a page that
  // ignored the request would fail.
  const [next, , third] = departuresOf({ leaves, nights });
  const url = 'firattan-dicleye-gap-turu';
  expect(tourPage({ url, ...couple })).toMatchObject({ headerId: 831, dateBegin: `${next!.begin}T00:00:00` });
  expect(tourPage({ id: '831', period: third!.month, ...couple }).dateBegin).toContain(third!.month);
  expect(tourPage({ id: 831, startDate: third!.begin, ...couple }).dateEnd).toBe(
    `${dayAfter(third!.begin, 4)}T00:00:00`,
  );
  expect(() => tourPage({ id: 1, ...couple })).toThrow('bulunamadı');
});

test.each([
  ['one adult', { adults: 1, childAges: [] }],
  ['two adults', couple],
  ['three adults and a child', { adults: 3, childAges: [5] }],
])('list, page, price table and booking cost the same for %s', (_, guests) => {
  // Tours without any hotel are left out, since `defaultRows` reads only the tables of hotels; the
  // day tour has a test of its own.
  for (const { id, isDeadline, categories, currency } of tours.filter(({ legs }) =>
    legs.some(({ hotels }) => hotels.length),
  )) {
    const page = tourPage({ id, ...guests });
    const rows = defaultRows(page);
    // A page size of 99 keeps the tour from landing on a later page.
    const list = search({
      url: categories[0]!,
      adultCount: String(guests.adults),
      childAges: guests.childAges.join(','),
      pageSize: '99',
    });
    expect(list.resultList!.items!.find((item) => item.id === id)!.price!.discountedPrice).toBe(page.discountedPrice);
    const sumOf = (kind: 'perPersonDiscounted' | 'singlePriceDiscounted') =>
      rows.reduce((sum, row) => sum + (row?.[kind] ?? 0), 0);
    // The table has prices for one adult alone and for two sharing. The third case fits neither,
    // so it compares only list, page and booking.
    if (guests.adults === 1) expect(page.discountedPrice).toBe(sumOf('singlePriceDiscounted'));
    if (guests === couple) expect(page.discountedPrice).toBe(2 * sumOf('perPersonDiscounted'));
    // A leg without hotels leaves undefined among the ids, which keeps one place for each leg. The
    // call is wrapped in a function because `toThrow` has to make it itself.
    const book = () => findProduct(rows.map((row) => row?.id));
    if (isDeadline) expect(book).toThrow('satışta değil');
    else expect(book()).toMatchObject({ id, price: page.discountedPrice, currency: currency ?? 'TL' });
  }
});

test('a hotel without rooms for the departure has no price in it, and one leg alone is no tour', () => {
  const page = tourPage({ id: 831, ...couple });
  const [, late] = page.accommodations![0]!.facilities!;
  const begins = late!.seasonPrices!.flatMap(({ seasons }) => seasons!.map(({ beginDate }) => beginDate));
  expect(begins).not.toContain(page.dateBegin!.slice(0, 10));
  // An empty table would pass the check above as well.
  expect(begins.length).toBeGreaterThan(0);
  expect(() => findProduct([defaultRows(page)[0]?.id])).toThrow('satışta değil');
});

test('a family pays for a hotel’s nights what its table says for one', () => {
  const { facilities } = tourPage({ id: 873, adults: 2, childAges: [4] }).accommodations![0]!;
  const { facilityPrice, seasonPrices } = facilities![0]!;
  // The first child row is for two adults and a child of 4, the same guests as the page's, and for
  // one night of the leg's two.
  expect(seasonPrices![0]!.seasons![0]!.childPrices![0]!.priceDiscounted! * 2).toBe(facilityPrice!.discountedPrice);
});

test('a day tour has one price and no hotels', () => {
  const page = tourPage({ id: 867, ...couple });
  expect(page.dateBegin).toBe(page.dateEnd);
  const row = page.priceList![0]!.seasons![0]!;
  expect(row.period).toMatch(/^\d\d \S+ \d{4} - /);
  expect(findProduct([row.id])).toMatchObject({ price: page.discountedPrice, checkIn: row.beginDate });
  // A day tour has no single room to pay extra for, so one adult costs half of what two do.
  const alone = tourPage({ id: 867, adults: 1, childAges: [] });
  expect(alone.discountedPrice).toBe(page.discountedPrice! / 2);
});

test('lists are filtered, ordered and paged', () => {
  const url = 'yurtici-turlar';
  const all = search({ url });
  // 41 tours make pages of 20, 20 and 1, and a page number beyond the last falls back to 3.
  expect(all.resultList).toMatchObject({ totalCount: 41, pageIndex: 1, items: { length: 20 } });
  expect(search({ url, pageIndex: '3' }).resultList!.items).toHaveLength(1);
  expect(search({ url, pageIndex: '9' }).resultList!.pageIndex).toBe(3);

  const { children: periods } = all.categories!.find(({ name }) => name === 'Dönem')!;
  const { children: places } = all.categories!.find(({ name }) => name === 'Kalkış Noktası')!;
  const bursa = places!.find(({ name }) => name === 'Bursa')!;
  const found = search({ url, categories: `${periods![2]!.id},${bursa.id}`, orderBy: 'PriceDesc', maxPrice: '20000' });
  const prices = found.resultList!.items!.map(({ price }) => price!.tlTotalPrice!);
  // Order, price limit and city would hold for an empty list too, so several results are required
  // first.
  expect(prices.length).toBeGreaterThan(1);
  expect(prices).toEqual([...prices].sort((a, b) => b - a));
  expect(Math.max(...prices)).toBeLessThanOrEqual(20_000);
  expect(found.resultList!.items!.every(({ startPoints }) => startPoints === 'Bursa')).toBe(true);
});

test('categories and tours are found by name or city, and pages show categories that have tours', () => {
  // An empty object matches any entry, but the list must still have exactly three.
  expect(findTerms('safran')).toMatchObject([{ id: 834, type: 'Tour', url: '/safranbolu-ve-amasra-turu' }, {}, {}]);
  expect(findTerms('KAPADOKYA')[0]).toMatchObject({ type: 'TourCategory', url: '/kapadokya-turlari' });
  const tilesOf = (url: string) => categoryPage(url).original!.components![0]!.TourCategory!;
  expect(tilesOf('/kultur-turlari')).toHaveLength(5);
  expect(tilesOf('/yaz-turlari-2020')).toEqual([]);
  for (const { url, price } of tilesOf('/yurtdisi-turlari')) {
    expect(price).toBeGreaterThan(0);
    expect(search({ url: url! }).resultList!.totalCount).toBeGreaterThan(0);
  }
});
