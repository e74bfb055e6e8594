/*
 * Derives small facts from a hotel page's data: its first room, whether it is in Cyprus, its gifts
 * and its entry among the visited hotels. Nothing here changes the page, and missing parts are
 * tolerated.
 */
import { getPhotoURI } from '@/core/helpers/photos';
import type { HotelDetailData, VisitedHotel } from '@/core/records/hotel-page';

export enum HotelType {
  CYPRUS = 1,
  CITY = 2,
  THERMAL = 3,
  WINTER = 4,
  DOMESTIC = 8,
}

/**
 * Number lets a type sent as "1" match, too; a missing one becomes NaN, which equals nothing.
 */
export const isInCyprus = ({ hotel }: HotelDetailData) => Number(hotel?.hotelType) === HotelType.CYPRUS;

export const firstRoom = ({ calculateHotelPrice }: HotelDetailData) => calculateHotelPrice?.rooms?.[0];

/** Entry for the recently viewed hotels. `openedName` is empty for a page opened by a link. */
export function visitedHotel(page: HotelDetailData, openedName: string): VisitedHotel {
  const { hotel = {}, sliders, mealDetails } = page;
  // The first price of the first room stands for the hotel. Without rooms or prices, both values
  // stay undefined.
  const { price, posterPrice } = firstRoom(page)?.prices?.[0] ?? {};
  return {
    id: hotel.id ?? '',
    hotelName: openedName || hotel.name || '',
    photoUrl: getPhotoURI(sliders?.[0]?.dynamicURL),
    city: hotel.cityName ?? '',
    areaName: hotel.areaName ?? '',
    mealTypeDesc: hotel.mealTypeDesc || mealDetails?.[0]?.serviceName,
    isPremium: hotel.isPremium || hotel.IsPremium || false,
    score: hotel.score,
    scoreText: hotel.scoreDesc,
    price,
    posterPrice,
  };
}

/** Gifts included in every room price. */
export const giftsOf = ({ notes = [] }: HotelDetailData) =>
  notes.filter(({ NoteType, Active, Note }) => NoteType === '7' && Active && Note?.trim());
