import type { HotelThemeMenuItem } from '@/core/records/start-up';
import { lists } from './data/lists';
import { findDestination, slugOf } from './destinations';
import { placeOf, scoreWord } from './facts';
import { toListItem } from './list-item';
import { defaultStay } from './stay';

/** Number of hotels that an address lists, as shown in menus. */
export const hotelCount = (address: string): number => findDestination(address)?.hotels.length ?? 0;

/** First hotels that an address lists, in the format of the home screen's rows and the member pages. */
export function sampleHotels(address: string, count = 8) {
  const stay = defaultStay();
  const found = findDestination(address)?.hotels ?? [];
  return found.slice(0, count).map((hotel) => {
    const { id, photoUrl, price, posterPrice, quota, isPremium, mealTypeDesc, webId } = toListItem(hotel, stay);
    const [city, areaName] = placeOf(hotel);
    return {
      id,
      webId,
      title: hotel.name,
      hotelName: hotel.name,
      photoUrl,
      city,
      areaName,
      mealTypeDesc,
      isPremium,
      score: hotel.score,
      scoreText: hotel.score ? scoreWord(hotel.score) : '',
      price,
      posterPrice,
      quota,
    };
  });
}

/** Themes that can be chosen as a destination. */
export const hotelThemes: HotelThemeMenuItem[] = lists
  .filter(({ name, isType }) => !isType && !name.startsWith('Deneme') && !name.startsWith('Yurtiçi'))
  .map(({ name, url }, i) => ({ id: i + 1, name, url, image: `/images/banners/700x350/${slugOf(url)}` }));
