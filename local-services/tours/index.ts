/*
 * Connects the tour routes with the functions that answer them and brings loose request values
 * into the form these expect.
 */
import type { Area } from '../route';
import { categoryPage, findTerms, searchTours } from './search';
import { tourPage } from './tour-page';

export const tours: Area = {
  routes: [
    { call: 'GET /tour/search-term', answer: ({ query }) => findTerms(query.get('term') ?? '') },
    { call: 'GET /tour/search', answer: ({ query }) => searchTours(query) },
    { call: 'POST /common/get-components', answer: ({ body }) => categoryPage(body.url) },
    {
      call: 'POST /tour/detail',
      // A missing, zero or unreadable number of adults becomes 2, and ages that aren't a list
      // become none.
      answer: ({ body: { adultCount, childAges, ...request } }) =>
        tourPage({
          ...request,
          adults: Number(adultCount) || 2,
          childAges: Array.isArray(childAges) ? childAges.map(Number) : [],
        }),
    },
  ],
};
