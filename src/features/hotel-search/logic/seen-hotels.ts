import type { HotelListItem } from '@/core/records/hotel-search';

import { isHotelRow, type ResultRow } from './result-rows';

export interface VisibleRow {
  item: ResultRow;
  /** Its index in the list, banners counted. */
  index: number;
}

type SeenHotel = VisibleRow & { item: HotelListItem };

/**
 * Takes the rows on screen whenever they change, and reports each hotel once, at its first sight, together with the
 * others that are then on screen.
 */
export function createSeenHotels(report: (hotels: SeenHotel[]) => void) {
  const seen = new Set<string>();
  return (rows: readonly VisibleRow[]) => {
    const hotels = rows.filter((row): row is SeenHotel => isHotelRow(row.item));
    for (const hotel of hotels) {
      const id = String(hotel.item.id ?? '');
      if (!id || seen.has(id)) continue;
      seen.add(id);
      report([hotel, ...hotels.filter((other) => other !== hotel)]);
    }
  };
}
