import type { HotelListData, HotelListItem } from '@/core/records/hotel-search';

import { priceBlock } from './price-block';

/** Region shown when no hotel has a position. */
export const middleOfTurkey = { latitude: 38.963745, longitude: 35.243322 };

export type PlacedHotel = HotelListItem & { latitude: number; longitude: number };

const isPlaced = (hotel: HotelListItem): hotel is PlacedHotel => !!hotel.latitude && !!hotel.longitude;

/** Hotels with a known position, at the prices that the list shows. The server sends 0 for an unknown position. */
export function hotelsOnMap(list: HotelListData | null) {
  return (list?.data ?? []).filter(isPlaced).map((hotel) => {
    const { large, old, badge, isPackage } = priceBlock(hotel, list?.searchType);
    const discountRatio = isPackage ? badge : hotel.discountRatio;
    return { ...hotel, price: large, posterPrice: old, discountRatio };
  });
}

/** Index of the page that fills most of the strip. */
export const nearestPage = (offset: number, width: number) => Math.round(offset / width);
