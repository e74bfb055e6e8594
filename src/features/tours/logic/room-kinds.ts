import { guestsText } from '@/core/helpers/stay';
import { anyPeriod } from '@/core/helpers/tour-period';
import type { CustomerCounts } from '@/core/records/hotel-search';
import type { TourDateTime, TourSeason } from '@/core/records/tour';

import { dayOf, monthPeriod } from './periods';

export type RoomKind = 'perPerson' | 'singlePrice' | 'extraBed';

/** Guests for whom a price is. */
export function guestsOf(kind: RoomKind, { adults, children, childAges }: CustomerCounts): CustomerCounts {
  const counts = {
    perPerson: { adults: 2, children: 0, childAges: [] },
    singlePrice: { adults: 1, children: 0, childAges: [] },
    extraBed: { adults: adults + 1, children, childAges },
  }[kind];
  return { ...counts, customersText: guestsText(counts.adults, counts.children, ' + ') };
}

/** Id of a period that comes from a price table. */
const FROM_TABLE = 101;

/** Departure for which a price is, with its month. */
export function periodOf({ season = '', period = '', beginDate, endDate }: TourSeason): TourDateTime {
  const [firstDay, endDay] = [dayOf(beginDate), dayOf(endDate)];
  if (!firstDay) return { ...anyPeriod, id: FROM_TABLE, name: season };
  return {
    ...monthPeriod(FROM_TABLE, Number(firstDay.slice(0, 4)), Number(firstDay.slice(5, 7)) - 1),
    name: season,
    selectedTourDetailPeriod: { name: period, firstDay, endDay },
  };
}
