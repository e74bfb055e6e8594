/*
 * Answers a hotel search with one page of list items, and separately with the filters to offer for
 * it. Hotels are first narrowed by the chosen filters, then turned into items for the stay,
 * because position, score and price are tested on the finished item. Sorting and paging come last,
 * so the total counts all matches and not just the page.
 */
import type {
  HotelFilterResult,
  HotelListItem,
  HotelSearchParams,
  HotelSearchResult,
  SelectedRange,
  SelectedSorting,
} from '@/core/records/hotel-search';
import { Refusal } from '../route';
import { hotels } from './all-hotels';
import { banners } from './data/campaigns';
import { cyprusAlert } from './data/cyprus';
import { destinationOf, slugOf } from './destinations';
import { filterTree, fitsFilters, knownFilters } from './filters';
import type { Hotel } from './hotel';
import { toListItem, toPackageItem } from './list-item';
import { readStay } from './stay';

type Search = Partial<HotelSearchParams>;

/**
 * Drops a hotel only when all four edges are given; a hotel without coordinates is tested as 0, 0.
 */
function isInBox({ latitude = 0, longitude = 0 }: HotelListItem, search: Search): boolean {
  const { latitudeTop, latitudeBottom, longitudeLeft, longitudeRight } = search;
  if (latitudeTop === undefined || latitudeBottom === undefined) return true;
  if (longitudeLeft === undefined || longitudeRight === undefined) return true;
  return isWithin(latitude, latitudeBottom, latitudeTop) && isWithin(longitude, longitudeLeft, longitudeRight);
}

const isWithin = (value: number, min: number, max: number) => value >= min && value <= max;

/**
 * Both ends belong to the range, and no range lets every value through.
 */
const fits = (value: number, range: SelectedRange | undefined) => !range || isWithin(value, range.min, range.max);

/** Price shown on the card. */
const priceOf = ({ dynamicPrice, price = 0 }: HotelListItem) => dynamicPrice ?? price;

/**
 * The keys are the sort columns that a request may name; searchHotels turns others into null.
 */
const sortValues: Record<string, (item: HotelListItem) => number> = {
  Price: priceOf,
  Discountratio: ({ discountRatio = 0 }) => discountRatio,
  Score: ({ score = 0 }) => Number(score),
};

function sort(items: HotelListItem[], sorting: SelectedSorting | null): HotelListItem[] {
  const valueOf = sorting && sortValues[sorting.sortColumn];
  if (!valueOf) return items;
  const direction = sorting.sortOrder === 'Desc' ? -1 : 1;
  // Hotels without a price come last, whichever way round.
  const rank = (item: HotelListItem) => (item.showPrice ? 0 : 1);
  // The rank stays outside the direction, so "Desc" can't bring hotels without a price to the top.
  // Equal values keep their earlier order, and the copy leaves the caller's array as it was.
  return [...items].sort((a, b) => rank(a) - rank(b) || direction * (valueOf(a) - valueOf(b)));
}

function hotelsFor(search: Search): Hotel[] {
  // A box around the traveller is a destination of its own.
  return search.latitudeTop === undefined ? destinationOf(search).hotels : hotels;
}

export function searchHotels(search: Search): HotelSearchResult {
  const destination = destinationOf(search);
  const slug = slugOf(destination.url);
  if (slug === 'hata') throw new Refusal('Şu anda arama yapılamıyor. Lütfen biraz sonra tekrar deneyiniz.');

  const { isPackage, selectedPrice, selectedScore, selectedSorting, pageNumber = 1 } = search;
  const stay = readStay(search);
  const selectedFilters = knownFilters(search.selectedFilters);
  // The result reports this value back, so it names only a sorting that was really applied.
  const sorting = selectedSorting && selectedSorting.sortColumn in sortValues ? selectedSorting : null;

  // An empty array makes flatMap drop hotels that toPackageItem answers with null. Items without a
  // price stay in the list until a price range is chosen.
  const found = hotelsFor(search)
    .filter((hotel) => fitsFilters(hotel, selectedFilters))
    .flatMap(
      (hotel) => (isPackage ? toPackageItem(hotel, stay, search.departureAirport) : toListItem(hotel, stay)) ?? [],
    )
    .filter((item) => isInBox(item, search))
    .filter((item) => fits(Number(item.score ?? 0), selectedScore))
    .filter((item) => !selectedPrice || (item.showPrice && fits(priceOf(item), selectedPrice)));

  // One address gets all its matches on a single page. Elsewhere page 2 of 20 rows is slice(20,
  // 40).
  const pageSize = slug === 'buyuk-liste' ? found.length : (search.rowsPerPage ?? 20);
  const items = sort(found, sorting).slice((pageNumber - 1) * pageSize, pageNumber * pageSize);
  // Banners alone would hide that nothing was found.
  const shown = pageNumber === 1 && items.length ? banners[slug] : undefined;

  return {
    items: isPackage ? items.map((hotel) => ({ hotel })) : items,
    totalRows: found.length,
    selectedFilters,
    selectedScore: selectedScore ?? null,
    selectedPrice: selectedPrice ?? null,
    selectedSorting: sorting,
    bankCampaigns: shown?.bankCampaigns ?? [],
    components: { imageBanners: shown?.imageBanners ?? [] },
    ...(slug.endsWith('kibris-otelleri') ? { cyprusAlert } : {}),
  };
}

/**
 * The tree is built from all hotels of the destination or box, before the selected filters narrow
 * them.
 */
export function searchFilters(search: Search): HotelFilterResult {
  return { filters: filterTree(hotelsFor(search)), selectedFilters: knownFilters(search.selectedFilters) };
}
