/*
 * Finds tours by address, filter or text and shapes them for the app. searchTours starts from the
 * tours of an address and keeps that full list for the filter's choices, while a second list is
 * narrowed by period, filters and price, then sorted and cut to a page. Prices depend on the
 * guests, so their limits apply only after the list items are made. categoryPage relies on the
 * same link between categories and tours, whereas findTerms goes through all of both. No call
 * changes the shared lists.
 */
import { withPlainLetters } from '@/core/helpers/text';
import type { TourCategoryPage, TourListItem, TourSearchResult, TourSearchTerm } from '@/core/records/tour';
import type { Guests } from '../hotels/stay';
import { categories, categoryPages, type TourCategory } from './data/categories';
import { departureFor, nameOfDay } from './departures';
import { features, featuresOf, fitsFilters, groupsFor } from './filters';
import { totalFor } from './prices';
import { currencyOf, nightsText, tours, transportNames, type Tour } from './tour';

/**
 * "/gap-turlari/" and "gap-turlari" give the same slug. A missing address gives an empty one.
 */
const slugOf = (address: unknown) => String(address ?? '').replace(/^\/+|\/+$/g, '');

const toursOf = ({ slug, groups = [slug] }: TourCategory) =>
  tours.filter((tour) => tour.categories.some((category) => groups.includes(category)));

/** Tours of a category, or of all categories that a page shows. */
function toursAt(address: unknown) {
  const slug = slugOf(address);
  // An address that isn't a page is tried as a category. A page with an empty `shows` keeps it, as
  // only a missing page falls back.
  const shown = categoryPages.find((page) => page.slug === slug)?.shows ?? [slug];
  // The set drops tours that several of the categories share and keeps their first place.
  return [...new Set(categories.filter((category) => shown.includes(category.slug)).flatMap(toursOf))];
}

/**
 * The period affects only the dates; the price comes from the tour and the guests.
 */
function toListItem(tour: Tour, period: string | null, guests: Guests): TourListItem {
  const { begin, end } = departureFor(tour, { period });
  const { full, paid, lira } = totalFor(tour, guests);
  return {
    headerId: tour.id,
    id: tour.id,
    name: tour.name,
    url: `/${tour.slug}`,
    photoUrl: `${tour.photos[0]}.jpg`,
    startPoints: tour.from,
    transportTypeName: transportNames[tour.transport],
    price: {
      dateBegin: nameOfDay(begin),
      dateEnd: nameOfDay(end),
      dayNight: nightsText(tour.nights),
      discountedRate: tour.off ?? 0,
      totalPrice: full,
      discountedPrice: paid,
      currency: currencyOf(tour),
      tlTotalPrice: lira,
      loyaltyPoint: tour.points,
    },
    grouppedFlags: {
      top: tour.flags.map((description) => ({ ...features[description], description })),
      bottom: tour.isDeadline ? [{ icon: 'phone', color: '#C2570C', description: 'Son yerler, telefonla satış' }] : [],
    },
  };
}

const sortValues: Record<string, (item: TourListItem) => number> = {
  // Lira makes tours in different currencies comparable.
  Price: ({ price }) => price?.tlTotalPrice ?? 0,
  Discountratio: ({ price }) => price?.discountedRate ?? 0,
  Score: ({ id }) => tours.find((tour) => tour.id === id)?.score ?? 0,
};

function sort(items: TourListItem[], orderBy: string | null) {
  // "PriceDesc" gives "Price" and "Desc". A text without such an ending gives an empty column,
  // which leaves the order as it was.
  const [, column = '', order] = /^(.*)(Asc|Desc)$/.exec(orderBy ?? '') ?? [];
  const valueOf = sortValues[column];
  const direction = order === 'Desc' ? -1 : 1;
  // Sorting works in place, so it gets a copy.
  return valueOf ? [...items].sort((a, b) => direction * (valueOf(a) - valueOf(b))) : items;
}

export function searchTours(query: URLSearchParams): TourSearchResult {
  // Empty pieces go before the conversion, which would make them 0. The text "0" stays, so an
  // infant's age isn't lost.
  const numbers = (key: string) => (query.get(key) ?? '').split(',').filter(Boolean).map(Number);
  const limit = (key: string, missing: number) => (query.has(key) ? Number(query.get(key)) : missing);
  const guests = { adults: Number(query.get('adultCount')) || 2, childAges: numbers('childAges') };
  const period = query.get('period');

  const all = toursAt(query.get('url'));
  // departureFor falls back to the next departure when the period has none, so the month has to be
  // compared again to drop such tours.
  const found = all
    .filter((tour) => !period || departureFor(tour, { period }).month === period)
    .filter((tour) => fitsFilters(tour, numbers('categories'), numbers('flags')))
    .map((tour) => toListItem(tour, period, guests))
    .filter(({ price }) => {
      // The limits apply to the discounted price of all guests together.
      const lira = price?.tlTotalPrice ?? 0;
      return lira >= limit('minPrice', 0) && lira <= limit('maxPrice', Infinity);
    });

  // With 45 tures found and 20 on a page there are 3 pages, so a request for page 7 shows the
  // third, with the last 5. No result still gives page 1.
  const pageSize = Number(query.get('pageSize')) || 20;
  // A page beyond the last one shows the last one.
  const pageIndex = Math.max(1, Math.min(Number(query.get('pageIndex')) || 1, Math.ceil(found.length / pageSize)));
  // The choices come from all tours of the address, so choosing one doesn't make the others
  // vanish.
  return {
    resultList: {
      totalCount: found.length,
      pageIndex,
      items: sort(found, query.get('orderBy')).slice((pageIndex - 1) * pageSize, pageIndex * pageSize),
    },
    categories: groupsFor(all),
    flags: featuresOf(all),
  };
}

/**
 * Both the typed text and the names pass through this, so case makes no difference.
 */
const plain = (text: string) => withPlainLetters(text).toLowerCase();

/** Tours and categories by a part of their name or of a city on the way. */
export function findTerms(text: string): TourSearchTerm[] {
  const part = plain(text.trim());
  // Every text contains an empty part, which would otherwise match everything.
  if (!part) return [];
  const holds = (...texts: string[]) => texts.some((one) => plain(one).includes(part));
  const term = (id: number, name: string, slug: string, type: string, parent: string): TourSearchTerm => ({
    id,
    caption: name,
    label: name,
    subLabel: '',
    parent,
    type,
    params: {},
    url: `/${slug}`,
  });
  // Categories come first, so tours are the first to be cut at 12. A tour's parent is the first
  // category it names.
  return [
    ...categories
      .filter(({ name }) => holds(name))
      .map(({ id, name, slug }) => term(id, name, slug, 'TourCategory', 'Tur Kategorisi')),
    ...tours
      .filter(({ name, legs }) => holds(name, ...legs.map(({ city }) => city)))
      .map(({ id, name, slug, categories: [of] }) =>
        term(id, name, slug, 'Tour', categories.find((category) => category.slug === of)?.name ?? ''),
      ),
  ].slice(0, 12);
}

/** Tiles of a category page, each with the lowest price for two. */
export function categoryPage(address: unknown): TourCategoryPage {
  const page = categoryPages.find(({ slug }) => slug === slugOf(address));
  // Keeps the order of the page and skips a slug without a category. An unknown address gives no
  // tiles.
  const entries = (page?.shows ?? []).flatMap((slug) => categories.find((category) => category.slug === slug) ?? []);
  // Its name is the key in the reply, hence the capital letter.
  const TourCategory = entries.map((category) => {
    const prices = toursOf(category).map((tour) => totalFor(tour, { adults: 2, childAges: [] }).lira);
    const { name: title, slug, picture } = category;
    return { title, url: `/${slug}`, image: `/images/banners/${picture}`, price: Math.min(...prices), currency: 'TRY' };
  });
  return { original: { components: [{ TourCategory }] } };
}
