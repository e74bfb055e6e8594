import { makeSlug } from '@/core/helpers/text';
import { antalya } from './data/antalya';
import { cyprus } from './data/cyprus';
import { elsewhere } from './data/elsewhere';
import { showcase } from './data/showcase';
import type { Hotel } from './hotel';
import { addressOf, WEB_IDS } from './facts';

/** Antalya has the most hotels; the others take turns with them, so that a list of all shows both. */
const others = antalya.flatMap((hotel, i) => [hotel, ...elsewhere.slice(i, i + 1)]);

/** Hotels in the order that the agency calls popular. */
export const hotels: Hotel[] = [...showcase, ...others, ...elsewhere.slice(antalya.length), ...cyprus];

/** A list long enough to measure scrolling on. The names stay, so that no new pictures have to be drawn. */
export const manyHotels: Hotel[] = Array.from({ length: 500 }, (_, i) => {
  const hotel = hotels[i % hotels.length]!;
  return { ...hotel, id: 20_001 + i, night: hotel.night + i * 10 };
});

const byId = new Map([...hotels, ...manyHotels].map((hotel) => [hotel.id, hotel]));
const bySlug = new Map(hotels.map((hotel) => [makeSlug(addressOf(hotel)), hotel]));

/** Finds a hotel by either of its ids, as number or text. */
export const findHotel = (id: unknown): Hotel | undefined => byId.get(Number(id)) ?? byId.get(Number(id) - WEB_IDS);

export const findHotelBySlug = (slug: string): Hotel | undefined => bySlug.get(slug);
