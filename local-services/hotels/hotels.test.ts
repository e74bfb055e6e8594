/** @jest-environment node */
import type { HotelFilterNode, HotelListItem, HotelSearchParams, HotelSearchResult } from '@/core/records/hotel-search';
import { Refusal } from '../route';
import { hotels as allHotels } from './all-hotels';
import { pages } from './data/pages';
import { destinations, slugOf } from './destinations';
import { hotels } from './index';
import { addressOf } from './facts';
import { hotelCount, sampleHotels } from './lookups';

/**
 * Calls a service the way the server would, but without a network. The name must match a route's
 * call exactly, or the test stops at route.answer. The body is copied, so a handler that sets a
 * field on it can't change constants shared between tests, such as antalya. The cast to never lets
 * each caller give the answer the type it expects.
 */
async function call(name: string, body: object = {}, query = '') {
  const route = hotels.routes.find((candidate) => candidate.call === name)!;
  return (await route.answer({ body: { ...body }, query: new URLSearchParams(query) })) as never;
}

/**
 * Five nights for two adults in high season. Tests override single fields, so a price that differs
 * from the one for these dates comes from the field they changed.
 */
const july = { checkInDate: '2030-07-01', checkOutDate: '2030-07-06', adultCount: 2, childAges: [] };

/**
 * The rows are typed as plain hotels, which doesn't hold for packages: there each item wraps its
 * hotel, and the package test unwraps items itself.
 */
async function search(params: Partial<HotelSearchParams>) {
  const result: HotelSearchResult = await call('POST /hotel/search', { ...july, ...params });
  return { ...result, rows: result.items as HotelListItem[] };
}

const antalya = { url: '/antalya-otelleri' };
const ids = (rows: HotelListItem[]) => rows.map(({ id }) => id);

async function filterGroups(params: Partial<HotelSearchParams> = antalya): Promise<HotelFilterNode[]> {
  return ((await call('POST /hotel/search-filter', params)) as { filters: HotelFilterNode[] }).filters;
}

/**
 * Searches depth first and returns the first node of that name, so a name used in two groups gives
 * the one in the earlier branch.
 */
function findNode(nodes: HotelFilterNode[], name: string): HotelFilterNode | undefined {
  for (const node of nodes) {
    const found = node.name === name ? node : findNode(node.children ?? [], name);
    if (found) return found;
  }
  return undefined;
}

describe('the Antalya list', () => {
  it('has 45 hotels on three pages, each on one of them', async () => {
    // Page 4 lies past the end on purpose: it has to give no rows but still the full total.
    const found = await Promise.all([1, 2, 3, 4].map((pageNumber) => search({ ...antalya, pageNumber })));

    expect(found.map(({ totalRows, rows }) => [totalRows, rows.length])).toEqual([
      [45, 20],
      [45, 20],
      [45, 5],
      [45, 0],
    ]);
    // The page sizes alone would also fit if a hotel came twice and another were left out; 45
    // different ids rule that out.
    expect(new Set(found.flatMap(({ rows }) => ids(rows))).size).toBe(45);
  });

  it('begins with the rows that browser tests know, whatever the dates', async () => {
    const rows = (await search(antalya)).rows.slice(0, 7);
    const winter = await search({ ...antalya, checkInDate: '2031-01-10', checkOutDate: '2031-01-15' });

    // Only the fields named here are compared, so hotels may gain others freely. The first card's
    // figure follows from the price, 7000 less 5 per cent being 6650. Discounts are not always the
    // gap between the two prices: 5000 against 6000 is about 17 per cent, while that hotel tells
    // 24.
    expect(rows).toMatchObject([
      {
        id: 1001,
        hotelName: 'Deniz Yıldızı Otel',
        price: 7000,
        posterPrice: 10000,
        discountRatio: 30,
        contractType: 1,
        bestPrice: true,
        cards: [
          { type: 'loyalty', text: '2500', detail: '2500 puan kazanırsınız' },
          { type: 'worlddiscount', text: '6650' },
        ],
      },
      { id: 1002, showPrice: false, showBookButton: false, latitude: 0 },
      { id: 1003, price: 5000, posterPrice: 6000, discountRatio: 24, contractType: 1, score: 5.9 },
      {
        id: 1004,
        price: 900,
        posterPrice: 1000,
        discountRatio: 10,
        contractType: 5,
        score: 6,
        cancellationInsurance: true,
        cancellationInsPrice: 0,
        freeCancellationPenalty: true,
      },
      {
        id: 1005,
        price: 900,
        discountRatio: 25.5,
        contractType: 3,
        cancellationInsurance: true,
        freeCancellationPenalty: true,
      },
      { id: 1006, isPremium: true, cards: [{ type: 'loyalty', text: '2500' }, {}] },
      { id: 1007, activities: { length: 5 } },
    ]);
    expect(rows[0]!.galleryList).toHaveLength(3);
    // The first active note of type 2 has to be the fifth, with index 4.
    expect(rows[6]!.notes!.findIndex(({ noteType, active }) => noteType === '2' && active)).toBe(4);
    // January against July: ordinary hotels change price with the season, these seven must not.
    // The comparison covers their order as well.
    expect(winter.rows.slice(0, 7).map(({ price }) => price)).toEqual(rows.map(({ price }) => price));
  });

  it('tells its banners on the first page only', async () => {
    const first = await search(antalya);

    expect(first.bankCampaigns).toMatchObject([{ type: 'mixBanner', order: 2 }]);
    // One order is a string and the other a number, and the comparison is strict about it, so
    // turning either into the other type fails here.
    expect(first.components!.imageBanners!.map(({ order }) => order)).toEqual(['2', 99]);
    expect((await search({ ...antalya, pageNumber: 2 })).components!.imageBanners).toEqual([]);
  });
});

describe('a search', () => {
  // Each case holds a name, the search and a test that every row found must pass. With no address
  // or an unknown one, the search falls back to the hotels outside Cyprus instead of failing.
  it.each<[string, Partial<HotelSearchParams>, (row: HotelListItem) => boolean]>([
    ['slug of a sub-area', { url: 'side-otelleri' }, ({ areaName }) => areaName === 'Side'],
    ['whole address', { url: 'https://site.example/bodrum-otelleri?a=1' }, ({ areaName }) => areaName === 'Bodrum'],
    ['theme', { url: '/premium-oteller' }, ({ isPremium }) => !!isPremium],
    [
      'hotel type',
      { url: '/butik-oteller' },
      ({ id }) => allHotels.find((hotel) => hotel.id === id)!.class === 'Butik Otel',
    ],
    ['no address', {}, ({ cityName }) => cityName !== 'Kıbrıs'],
    ['unknown address', { url: '/olmayan-yer' }, ({ cityName }) => cityName !== 'Kıbrıs'],
    [
      'box around the traveller',
      {
        url: '/yakinimdaki-oteller',
        latitudeTop: 41.2,
        latitudeBottom: 40.9,
        longitudeLeft: 28.9,
        longitudeRight: 29.1,
      },
      ({ cityName }) => cityName === 'İstanbul',
    ],
  ])('by %s finds what belongs there and nothing else', async (_, params, belongs) => {
    // 1000 rows exceed what there is, so one page holds everything; the comparison with totalRows
    // below fails should that stop being true.
    const { rows, totalRows } = await search({ ...params, rowsPerPage: 1000 });
    const whole = await search({ rowsPerPage: 1000 });

    // Guards the filter below, which would pass for an empty list too.
    expect(rows.length).toBeGreaterThan(1);
    expect(rows).toHaveLength(totalRows!);
    // Comparing the misfits with an empty list, rather than using every, makes a failure print the
    // wrong rows.
    expect(rows.filter((row) => !belongs(row))).toEqual([]);
    // An address has to narrow the search. The unknown one is left out because it finds as much as
    // a search without an address.
    if ('url' in params && params.url !== '/olmayan-yer') expect(totalRows).toBeLessThan(whole.totalRows!);
  });

  it('by the number of a page finds the same as by its address', async () => {
    // The number is taken from the suggestions rather than written down, so this also checks that
    // what they hand out opens the right list, in the same order.
    const { hotelAreas }: { hotelAreas: { webId: number }[] } = await call('GET /hotel/search-term', {}, 'term=Belek');
    const byNumber = await search({ dynamic: { pageType: 'HotelArea', webId: hotelAreas[0]!.webId } });

    expect(ids(byNumber.rows)).toEqual(ids((await search({ url: '/belek-otelleri' })).rows));
  });

  it('asks more for more guests, other nights and longer stays', async () => {
    // Reads the first row, so the comparisons need the same hotel to lead the Bodrum list in each
    // search. The price is for the whole stay: one more night raises it.
    const priceOf = async (params: Partial<HotelSearchParams>) =>
      (await search({ url: '/bodrum-otelleri', ...params })).rows[0]!.price!;
    const two = await priceOf({});

    expect(await priceOf({ adultCount: 3 })).toBeGreaterThan(two);
    expect(await priceOf({ childAges: [5] })).toBe(two); // one child is free there
    // The second child is one more than this hotel takes for free, so the price has to rise.
    expect(await priceOf({ childAges: [5, 9] })).toBeGreaterThan(two);
    expect(await priceOf({ checkOutDate: '2030-07-07' })).toBeGreaterThan(two);
    expect(await priceOf({ checkInDate: '2030-04-01', checkOutDate: '2030-04-06' })).toBeLessThan(two);
  });

  it('has no price where the hotel takes no children or is closed', async () => {
    // A hotel that can't be booked stays in the list and only loses its price, which is why the
    // row can still be read here.
    const row = async (params: Partial<HotelSearchParams>) =>
      (await search({ url: '/alacati-otelleri', ...params })).rows[0]!.showPrice;

    expect(await row({})).toBe(true);
    expect(await row({ childAges: [7] })).toBe(false);
    expect(await row({ checkInDate: '2031-01-01', checkOutDate: '2031-01-03' })).toBe(false);
  });

  it('filters, sorts and pages at once, and says what it did', async () => {
    const belek = findNode(await filterGroups(), 'Belek')!;
    const side = findNode(await filterGroups(), 'Side')!;
    const children = findNode(await filterGroups(), 'Çocuk Dostu')!;
    // Choices within a group widen the result and choices from different groups narrow it: rows
    // may lie in Belek or Side, but each must be fit for children. The price and score ranges then
    // apply on top.
    const choice = {
      selectedFilters: [belek, side, children],
      selectedPrice: { min: 20_000, max: 90_000 },
      selectedScore: { min: 8, max: 10 },
      selectedSorting: { sortColumn: 'Price', sortOrder: 'Desc' },
    };
    const all = await search({ ...antalya, ...choice });
    const second = await search({ ...antalya, ...choice, rowsPerPage: 2, pageNumber: 2 });

    // The answer repeats the filters, ranges and sorting it was given.
    expect(all).toMatchObject(choice);
    // Equal sets demand a row from both areas, so a search that heeded only one of the filters
    // would fail.
    expect(new Set(all.rows.map(({ areaName }) => areaName))).toEqual(new Set(['Belek', 'Side']));
    for (const { notes, price, score } of all.rows) {
      expect(notes!.map(({ title }) => title)).toContain('Çocuk Dostu');
      expect(price! >= 20_000 && price! <= 90_000 && Number(score) >= 8).toBe(true);
    }
    const prices = all.rows.map(({ price }) => price!);
    // Sorted as a copy, since sort works in place and would otherwise compare the array with
    // itself.
    expect(prices).toEqual([...prices].sort((a, b) => b - a));
    // With two rows a page, page 2 holds the third and fourth row of the full list.
    expect(ids(second.rows)).toEqual(ids(all.rows).slice(2, 4));
    expect(second.totalRows).toBe(all.totalRows);
  });

  it.each(['Price', 'Discountratio', 'Score'])(
    'sorts by %s both ways, hotels without a price last',
    async (sortColumn) => {
      // The sort columns have other names than the fields of a row. The cast to price merely gives
      // all three fields one type.
      const key = { Price: 'price', Discountratio: 'discountRatio', Score: 'score' }[sortColumn] as 'price';
      const [up, down] = await Promise.all(
        ['Asc', 'Desc'].map((sortOrder) =>
          search({ ...antalya, rowsPerPage: 45, selectedSorting: { sortColumn, sortOrder } }),
        ),
      );
      // Of the 45 hotels, 1002 has no price and belongs at the end both ways, so it is cut off
      // here and checked by its id below.
      const values = up!.rows.slice(0, 44).map((row) => row[key]!);

      expect(values).toEqual([...values].sort((a, b) => a - b));
      // Compares values and not ids, so hotels with equal values may come in either order.
      expect(down!.rows.slice(0, 44).map((row) => row[key])).toEqual([...values].reverse());
      expect([up!.rows[44]!.id, down!.rows[44]!.id]).toEqual([1002, 1002]);
    },
  );

  it('wraps packages, which cost what they hold, and sells none elsewhere', async () => {
    const rooms = await search({ url: '/kibris-otelleri' });
    const packages = await search({ url: '/kibris-otelleri', isPackage: true });
    const rows = (packages.items as { hotel: HotelListItem }[]).map(({ hotel }) => hotel);

    expect(packages.cyprusAlert).toEqual(rooms.cyprusAlert);
    // One hotel in Cyprus is sold as a room only and drops out of the packages.
    expect(rows.length).toBe(rooms.rows.length - 1);
    for (const row of rows) {
      const room = rooms.rows.find(({ id }) => id === row.id)!;
      // The package price includes transport and so must exceed the price of the room alone for
      // the same stay.
      expect(row.dynamicPrice).toBeGreaterThan(room.price!);
      expect(row.posterPrice! > row.price! || row.price === row.dynamicPrice).toBe(true);
      // Premium hotels show price and the others dynamicPrice. The card has to take its 5 per cent
      // off the figure shown, so a card based on the other price would fail.
      const shown = row.isPremium ? row.price! : row.dynamicPrice!;
      const card = row.cards?.find(({ type }) => type === 'worlddiscount');
      if (card) expect(Number(card.text)).toBe(Math.round(shown * 0.95));
    }
    // Antalya isn't sold with transport, and asking for packages there gives an empty list, not an
    // error.
    expect((await search({ ...antalya, isPackage: true })).totalRows).toBe(0);
  });

  it('offers lists that are empty, fail, take long or are long', async () => {
    expect(await search({ url: '/bos-liste' })).toMatchObject({ items: [], totalRows: 0, bankCampaigns: [] });
    await expect(search({ url: '/hata' })).rejects.toThrow(Refusal);
    // This check-out lies a month before the check-in.
    await expect(search({ checkOutDate: '2030-06-01' })).rejects.toThrow(Refusal);

    const long = await search({ url: '/buyuk-liste', rowsPerPage: 20 });
    // All 500 come at once although 20 were asked for, and their ids differ.
    expect(new Set(ids(long.rows)).size).toBe(500);

    // Must come before the search, whose timer would otherwise be a real one that can't be moved
    // forward.
    jest.useFakeTimers();
    const slow = search({ url: '/yavas' });
    const done = jest.fn();
    void slow.then(done);
    // One millisecond short of the three seconds that index.ts waits for this address. The async
    // variant also lets pending promises run, so an answer that came too early would be noticed.
    await jest.advanceTimersByTimeAsync(2999);
    expect(done).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect((await slow).rows).toHaveLength(20);
    jest.useRealTimers();
  });
});

describe('the filters', () => {
  it('have the groups that the filter screen is tried with', async () => {
    const groups = await filterGroups();
    const flat = groups.find(({ children }) => children!.length === 50)!;
    // A node without children has depth 1; the 0 keeps Math.max from returning -Infinity for an
    // empty list.
    const depth = ({ children }: HotelFilterNode): number => 1 + Math.max(0, ...(children ?? []).map(depth));

    // İstanbul has to sit among the last of the 50 options, so that it can only be reached far
    // down the list.
    expect(flat.children!.findIndex(({ name }) => name === 'İstanbul')).toBeGreaterThan(44);
    expect(depth(flat)).toBe(2);
    expect(Math.max(...groups.map(depth))).toBe(4);
  });

  it('each leave as many hotels as they say, and not all', async () => {
    // Takes the direct children of each group; deeper levels are not tried.
    const options = (await filterGroups()).flatMap(({ children }) => children!);
    for (const option of options) {
      const { totalRows } = await search({ ...antalya, selectedFilters: [option] });
      // The name is compared with itself only so that a failure tells which option has the wrong
      // count.
      expect([option.name, totalRows]).toEqual([option.name, option.count]);
      expect(totalRows).toBeGreaterThan(0);
      // An option that keeps all 45 hotels would filter nothing.
      expect(totalRows).toBeLessThan(45);
    }
  });
});

describe('suggestions', () => {
  // URLSearchParams encodes the term, which matters for Turkish letters and for the trailing space
  // in one of the cases below.
  const suggest = async (term: string) =>
    (await call('GET /hotel/search-term', {}, new URLSearchParams({ term }).toString())) as Record<string, object[]>;

  it('name the region first, and hotels with what opens them', async () => {
    const { hotelAreas, hotels: found } = await suggest('anta');

    expect(hotelAreas).toMatchObject([{ label: 'Antalya', type: 'HotelArea', url: '/antalya-otelleri' }]);
    expect(found![0]).toMatchObject({ type: 'Hotel', webId: 51001, country: 'Türkiye', isPremium: false });
  });

  // Terms are found without regard to case, outer spaces and Turkish dots, and also inside a name:
  // "yildizi" has to find the second word of "Deniz Yıldızı Otel".
  it.each([
    ['istanbul', 'hotelAreas', 'İstanbul'],
    ['ISTANBUL ', 'hotelAreas', 'İstanbul'],
    ['yildizi', 'hotels', 'Deniz Yıldızı Otel'],
    ['balayı', 'hotelCategories', 'Balayı Otelleri'],
    ['köy', 'hotelTypes', 'Tatil Köyleri'],
  ])('find "%s" in %s', async (term, list, label) => {
    expect((await suggest(term))[list]).toContainEqual(expect.objectContaining({ label }));
  });

  it('answer "ant" after "anta"', async () => {
    const order: string[] = [];
    // Both start together, but "ant" is held back for 600 milliseconds, so the answer to the
    // earlier term arrives last. A search box that shows whatever came last can be tried with
    // this.
    await Promise.all(['ant', 'anta'].map((term) => suggest(term).then(() => order.push(term))));
    expect(order).toEqual(['anta', 'ant']);
  });
});

describe('the route look-up', () => {
  // Undefined means that no page has this address, which is an answer and not an error.
  const typeOf = async (url: string) => ((await call('POST /common/get-route', { url })) as { type?: string }).type;

  // An address may come with or without its leading slash, or whole with its host; the kind of
  // page must not depend on that.
  it.each([
    ['/deniz-yildizi-otel', 'Hotel'],
    ['antalya-otelleri', 'HotelRegion'],
    ['https://site.example/erken-rezervasyon-otelleri', 'HotelCategory'],
    ['/butik-oteller', 'HotelType'],
    ['/karadeniz-turlari', 'TourCategory'],
    ['/buyuk-karadeniz-turu', 'Tour'],
    ['/yurtdisi-turlari', 'DynamicPageTour'],
    ['/yonlendirme-yok', undefined],
    ['/olmayan-yer', undefined],
    ['', undefined],
  ])('takes "%s" for %s', async (url, type) => expect(await typeOf(url)).toBe(type));

  // Hotels, destinations and other pages share one space of addresses. If two had the same slug,
  // the look-up could open only one of them.
  it('gives every page an address of its own', () => {
    const addresses = [
      ...allHotels.map(addressOf),
      ...destinations.map(({ url }) => url),
      ...pages.map(({ url }) => url!),
    ];
    const slugs = addresses.map(slugOf);
    // Keeps second and later occurrences, so a failure lists the slugs that clash.
    expect(slugs.filter((slug, i) => slugs.indexOf(slug) !== i)).toEqual([]);
  });
});

it('winter pages tell of snow, hotels and one resort', async () => {
  // Without a screen the service answers with the general guide, and with the address of a resort
  // it answers with that resort's figures.
  const guide = (await call('POST /hotel/winter-hotel')) as {
    slideData: { content: { hotelData: { url: string }[] }[] };
  };
  const [{ url }] = guide.slideData.content[0]!.hotelData as [{ url: string }];

  // The hotel's address is sent through the look-up to make sure that the link in the guide opens
  // a hotel page.
  expect(await call('POST /common/get-route', { url })).toMatchObject({ type: 'Hotel' });
  expect(await call('POST /hotel/winter-hotel', { screen: '/erciyes-otelleri' })).toMatchObject({
    data: { metricData: { peak: 3346 } },
  });
});

// These helpers are called directly and not through a route. The price and the count equal those
// of the Antalya list above, so a home page list can't tell something else than the search.
it('home lists take hotels and counts from the same data', () => {
  expect(sampleHotels('/antalya-otelleri', 2)).toMatchObject([
    { id: 1001, hotelName: 'Deniz Yıldızı Otel', photoUrl: expect.stringMatching(/^\/images\/Otel/), price: 7000 },
    { id: 1002 },
  ]);
  expect(hotelCount('/antalya-otelleri')).toBe(45);
});
