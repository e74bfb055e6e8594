import type { PageRoute } from '@/core/records/hotel-search';
import { findHotelBySlug } from './all-hotels';
import { pages } from './data/pages';
import { findDestination, slugOf } from './destinations';
import { addressOf } from './facts';

const pageBySlug = new Map(pages.map((page) => [slugOf(page.url), page]));

/** Route of an address of the web site; without a `type` when there is none. */
export function findRoute(address: unknown): PageRoute {
  const slug = slugOf(address);
  const hotel = findHotelBySlug(slug);
  if (hotel) return { type: 'Hotel', webId: hotel.id, name: hotel.name, label: hotel.name, url: addressOf(hotel) };

  const destination = findDestination(slug);
  if (destination) {
    const { type, webId, name, url } = destination;
    // The look-up has its own word for a region.
    return { type: type === 'HotelArea' ? 'HotelRegion' : type, webId, name, label: name, title: name, url };
  }
  return pageBySlug.get(slug) ?? {};
}
