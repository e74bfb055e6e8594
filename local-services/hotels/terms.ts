/*
 * Suggests destinations and hotels while a text is being typed. Both lists of terms are built
 * once, when the module loads, and each call only filters them by slug.
 */
import { makeSlug } from '@/core/helpers/text';
import type { HotelSearchTerm, HotelTermResult } from '@/core/records/hotel-search';
import { hotels } from './all-hotels';
import { destinations, type Destination } from './destinations';
import { addressOf, countryOf, placeOf, webIdOf } from './facts';

const MOST = 8;

function toTerm({ type, webId, name, url, description }: Destination): HotelSearchTerm {
  return { id: webId, webId, type, name, label: name, url, ...(type === 'HotelArea' ? { description } : {}) };
}

const terms = destinations.map(toTerm);

const hotelTerms = hotels.map((hotel): HotelSearchTerm => {
  const [city, area] = placeOf(hotel);
  return {
    id: hotel.id,
    webId: webIdOf(hotel),
    type: 'Hotel',
    name: hotel.name,
    label: hotel.name,
    url: addressOf(hotel),
    city: area ? `${area}, ${city}` : city,
    country: countryOf(hotel),
    isPremium: hotel.premium ?? false,
  };
});

/** Suggestions for a typed text, whatever its case and Turkish letters. */
export function suggest(typed: string): HotelTermResult {
  const wanted = makeSlug(typed);
  // Only beginnings of words, or "anta" would also find "Lavanta".
  const has = (text = '') => `-${makeSlug(text)}`.includes(`-${wanted}`);
  // Keeps the order of the destinations and cuts each type to eight by itself.
  const ofType = (type: string) => terms.filter((term) => term.type === type && has(term.name)).slice(0, MOST);
  // Without this, an empty text would leave just "-" to look for, which every term contains.
  if (!wanted) return {};

  // Matches by name go before those by place alone, and both share the eight rows. Leaving out
  // has(name) in the second list keeps a hotel that matches both ways from appearing twice.
  const named = hotelTerms.filter(({ name }) => has(name));
  const near = hotelTerms.filter(({ name, city }) => !has(name) && has(city));
  return {
    hotelAreas: ofType('HotelArea'),
    hotels: [...named, ...near].slice(0, MOST),
    hotelCategories: ofType('HotelCategory'),
    hotelTypes: ofType('HotelType'),
  };
}
