import type { TourDateTime } from '@/core/records/tour';

/** Name of any period. */
export const ANY_PERIOD = 'Farketmez';

export const anyPeriod: TourDateTime = {
  id: 0,
  name: ANY_PERIOD,
  firstDay: ANY_PERIOD,
  endDay: ANY_PERIOD,
  firstDayYearMonth: ANY_PERIOD,
  endDayYearMonth: ANY_PERIOD,
  selectedTourDetailPeriod: null,
};
