import { devLog } from '@/core/helpers/dev-log';
import { buildStay, guestsText, nightsBetween } from '@/core/helpers/stay';
import type { AccommodationDate, CustomerCounts } from '@/core/records/hotel-search';
import { HotelSearchService } from '@/core/services/hotel-search-service';
import type { AppDispatch } from '@/core/store';
import { setHotelAccommodationDate, setHotelCustomers } from '@/core/store/hotel';

export const SEARCH_PREFIX = 'search?type=otel&';

/** The router opens such addresses outside the app. */
export const isWebAddress = (address: string) => address.trim().startsWith('http');

const DEFAULT_ADULTS = 2;

/** A value whose percent-encoding is broken stays as it is. */
function decode(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

function parseQueryParams(path: string): Record<string, string | undefined> {
  const pieces = path
    .replace(SEARCH_PREFIX, '')
    .split('&')
    .map((piece) => piece.split('='));
  return Object.fromEntries(pieces.flatMap(([key, value]) => (key && value ? [[key, decode(value)]] : [])));
}

/** The whole number that a text begins with; NaN without one. */
const wholeNumber = (text = '') => Number(/^\s*\d+/.exec(text)?.[0] ?? NaN);

/** The search that a link asks for. What the link leaves out or garbles stays as it was. */
export function parseSearchLink(path: string) {
  const { url, firstDay, endDay, adult, childAges } = parseQueryParams(path);
  let stay: AccommodationDate | undefined;
  if (firstDay && endDay) {
    if (firstDay < endDay && nightsBetween(firstDay, endDay) > 0) stay = buildStay(firstDay, endDay, 'link');
    else devLog('HotelDeepLinkHandler: Invalid date format');
  }

  let guests: CustomerCounts | undefined;
  if (adult) {
    const adults = wholeNumber(adult) || DEFAULT_ADULTS;
    // Prices go by the ages: a child without one would only be shown.
    const ages = (childAges ?? '').split(',').map(wholeNumber).filter(Number.isInteger);
    guests = { adults, children: ages.length, childAges: ages, customersText: guestsText(adults, ages.length) };
  }
  return { url, stay, guests };
}

export const HotelDeepLinkHandler = {
  /** Completes when the routing has; never fails. */
  async handle(path: string | undefined, dispatch: AppDispatch, navigation: object) {
    try {
      if (!path?.startsWith(SEARCH_PREFIX)) return;
      const { url, stay, guests } = parseSearchLink(path);
      if (!url || isWebAddress(url)) return;
      if (stay) dispatch(setHotelAccommodationDate(stay));
      if (guests) dispatch(setHotelCustomers(guests));
      await HotelSearchService.routing(url, navigation);
    } catch (error) {
      devLog('HotelDeepLinkHandler: Error processing deep link:', error);
    }
  },
};
