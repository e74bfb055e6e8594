import type { HotelListItem } from '@/core/records/hotel-search';

/** Where a map opens that has no hotel to show. */
export const middleOfTurkey = { latitude: 38.963745, longitude: 35.243322 };

export type PlacedHotel = HotelListItem & { latitude: number; longitude: number };

const isDegree = (value: unknown) => Number.isFinite(value) && value !== 0;

/** The hotels whose position is known. Services write 0 for one that they don't know. */
export function hotelsOnMap(hotels: readonly HotelListItem[] | undefined) {
  return (hotels ?? []).filter((hotel): hotel is PlacedHotel => isDegree(hotel.latitude) && isDegree(hotel.longitude));
}

/** The page that a strip shows most of. */
export const nearestPage = (offset: number, width: number) => Math.round(offset / width);
