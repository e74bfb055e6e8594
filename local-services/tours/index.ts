import type { Area } from '../route';
import { tourDetail } from './tour';

export const tours: Area = {
  routes: [
    {
      call: 'POST /tour/detail',
      answer: ({ body: { adultCount, childAges } }) =>
        tourDetail({
          adults: Number(adultCount) || 2,
          childAges: Array.isArray(childAges) ? childAges.map(Number) : [],
        }),
    },
  ],
};
