import type { HotelListItem } from '@/core/records/hotel-search';

/** Region shown when no hotel has a position. */
export const middleOfTurkey = { latitude: 38.963745, longitude: 35.243322 };

export type PlacedHotel = HotelListItem & { latitude: number; longitude: number };

const isDegree = (value: unknown) => Number.isFinite(value) && value !== 0;

/** Hotels with a known position. The server sends 0 for an unknown one. */
export function hotelsOnMap(hotels: readonly HotelListItem[] | undefined) {
  return (hotels ?? []).filter((hotel): hotel is PlacedHotel => isDegree(hotel.latitude) && isDegree(hotel.longitude));
}

/** Index of the page that fills most of the strip. */
export const nearestPage = (offset: number, width: number) => Math.round(offset / width);
