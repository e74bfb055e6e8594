import { makeSlug } from '@/core/helpers/text';
import type { HotelSearchParams } from '@/core/records/hotel-search';
import { hotels, manyHotels } from './all-hotels';
import { lists } from './data/lists';
import type { Hotel } from './hotel';
import { countryOf, placeOf } from './facts';

export interface Destination {
  type: 'HotelArea' | 'HotelCategory' | 'HotelType';
  webId: number;
  name: string;
  url: string;
  description?: string;
  hotels: Hotel[];
}

/** Last segment of an address or slug, which is all that tells pages apart. */
export const slugOf = (address: unknown): string =>
  typeof address === 'string' ? (address.split(/[?#]/)[0]!.split('/').filter(Boolean).pop() ?? '') : '';

/** Every city, area and sub-area that a hotel names. The app offers packages where an address says "kibris-otelleri". */
function findRegions(): Destination[] {
  const regions = new Map<string, Destination>();
  for (const hotel of hotels) {
    const country = countryOf(hotel);
    placeOf(hotel).forEach((name, level, path) => {
      const key = path.slice(0, level + 1).join(' / ');
      const suffix = country === 'KKTC' && level > 0 ? 'kibris-otelleri' : 'otelleri';
      const region = regions.get(key) ?? {
        type: 'HotelArea',
        webId: 100 + regions.size,
        name,
        url: `/${makeSlug(name)}-${suffix}`,
        description: [path[level - 1], country].filter(Boolean).join(', '),
        hotels: [],
      };
      region.hotels.push(hotel);
      regions.set(key, region);
    });
  }
  return [...regions.values()];
}

export const destinations: Destination[] = [
  ...findRegions(),
  ...lists.map(({ name, url, isType, holds }, i): Destination => ({
    type: isType ? 'HotelType' : 'HotelCategory',
    webId: 400 + i,
    name,
    url,
    hotels: url === '/buyuk-liste' ? manyHotels : hotels.filter(holds),
  })),
];

const bySlug = new Map(destinations.map((destination) => [slugOf(destination.url), destination]));
const byWebId = new Map(destinations.map((destination) => [destination.webId, destination]));

export const findDestination = (address: unknown): Destination | undefined => bySlug.get(slugOf(address));

/** Destination of a search: its address, else its page, else everything in the country. */
export function destinationOf({ url, dynamic }: Pick<Partial<HotelSearchParams>, 'url' | 'dynamic'>): Destination {
  return findDestination(url) ?? byWebId.get(Number(dynamic?.webId)) ?? findDestination('/yurtici-oteller')!;
}
