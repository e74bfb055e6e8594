/*
 * Turns a hotel or a tour into one common record, so that callers can treat both alike. The type
 * picks the lookup, and an unknown id gives undefined instead of an error. Photo addresses keep
 * their size placeholder for the caller to fill in.
 */
import { findHotel } from '../hotels/all-hotels';
import { placeOf } from '../hotels/facts';
import { photosOf } from '../hotels/photos';
import { findTour } from '../tours/tour';

export interface Product {
  id: number;
  productType: 'hotel' | 'tour';
  name: string;
  /** Address with "{Resolution}" where the size belongs. */
  photoUrl: string;
  cityName: string;
  areaName: string;
  mealTypeDesc: string;
  isPremium: boolean;
}

export function findProduct(productType: string, id: unknown): Product | undefined {
  if (productType === 'tour') {
    const tour = findTour(id);
    if (!tour) return undefined;
    const { name, photos, legs } = tour;
    // Takes the first leg with a hotel, else the first leg, so a tour without hotels still gets a
    // city and an empty area.
    const { city: cityName = '', hotels: [hotel] = [] } = legs.find(({ hotels }) => hotels.length) ?? legs[0] ?? {};
    const photoUrl = `/images/tur/{Resolution}/${photos[0]}.jpg`;
    return {
      id: tour.id,
      productType,
      name,
      photoUrl,
      cityName,
      areaName: hotel?.district ?? '',
      mealTypeDesc: '',
      isPremium: false,
    };
  }
  const hotel = findHotel(id);
  if (!hotel) return undefined;
  const [cityName = '', areaName = ''] = placeOf(hotel);
  return {
    id: hotel.id,
    productType: 'hotel',
    name: hotel.name,
    photoUrl: photosOf(hotel, '{Resolution}')[0]!,
    cityName,
    areaName,
    mealTypeDesc: hotel.board,
    isPremium: hotel.premium ?? false,
  };
}
