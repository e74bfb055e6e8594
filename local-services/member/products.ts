import { findHotel } from '../hotels/all-hotels';
import { placeOf } from '../hotels/facts';
import { photosOf } from '../hotels/photos';
import { tours } from './data/tours';

export interface Product {
  id: number;
  productType: 'hotel' | 'tour';
  name: string;
  /** With "{Resolution}" where the size belongs. */
  photoUrl: string;
  cityName: string;
  areaName: string;
  mealTypeDesc: string;
  isPremium: boolean;
}

export function findProduct(productType: string, id: unknown): Product | undefined {
  if (productType === 'tour') {
    const tour = tours.find(({ headerId }) => headerId === Number(id));
    if (!tour) return undefined;
    const { headerId, title: name, photo, cityName, areaName } = tour;
    const photoUrl = `/images/tur/{Resolution}/${photo}`;
    return { id: headerId, productType, name, photoUrl, cityName, areaName, mealTypeDesc: '', isPremium: false };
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
