import type { HotelSearchParams } from '@/core/records/hotel-search';
import type { Area } from '../route';
import { slugOf } from './destinations';
import { roomAvailability } from './availability';
import { forgetStays } from './find-price';
import { hotelPage } from './hotel-page';
import { findRoute } from './page-routes';
import { searchFilters, searchHotels } from './search';
import { suggest } from './terms';
import { winterPage } from './winter';

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/**
 * Pictures are written as "/images/…": the server puts its own address before every text that begins so, since a phone
 * needs whole addresses.
 */
export const hotels: Area = {
  routes: [
    {
      call: 'POST /hotel/search',
      async answer({ body }) {
        const search = body as Partial<HotelSearchParams>;
        if (slugOf(search.url) === 'yavas') await wait(3000);
        return searchHotels(search);
      },
    },
    { call: 'POST /hotel/search-filter', answer: ({ body }) => searchFilters(body) },
    {
      call: 'GET /hotel/search-term',
      async answer({ query }) {
        const term = query.get('term') ?? '';
        // Slower than "anta", so that a test can see an old answer come last.
        if (term.trim().toLowerCase() === 'ant') await wait(600);
        return suggest(term);
      },
    },
    { call: 'POST /common/get-route', answer: ({ body }) => findRoute(body.url) },
    { call: 'POST /hotel/hotel-page', answer: ({ body }) => hotelPage(body) },
    { call: 'POST /hotel/room-availability', answer: ({ body }) => roomAvailability(body) },
    { call: 'POST /hotel/winter-hotel', answer: ({ body }) => winterPage(body.screen) },
  ],
  reset: forgetStays,
};
