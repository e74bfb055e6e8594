import type { HotelListItem } from '@/core/records/hotel-search';

import { isHotelRow, type ResultRow } from './result-rows';

export interface VisibleRow {
  item: ResultRow;
  /** Index in the list, banners included. */
  index: number;
}

type SeenHotel = VisibleRow & { item: HotelListItem };

/**
 * Takes the visible rows whenever they change. Reports each hotel once, when it is first visible, followed by the other
 * visible hotels.
 */
export function createSeenHotels(report: (hotels: SeenHotel[]) => void) {
  const seen = new Set<HotelListItem['id']>();
  return (rows: readonly VisibleRow[]) => {
    const hotels = rows.filter((row): row is SeenHotel => isHotelRow(row.item));
    for (const hotel of hotels) {
      const { id } = hotel.item;
      if (!id || seen.has(id)) continue;
      seen.add(id);
      report([hotel, ...hotels.filter((other) => other !== hotel)]);
    }
  };
}
