/*
 * Turns the domestic and foreign routes into one list of tours, one for each city a route leaves
 * from. A route's `ids` and `from` run in parallel: position `i` gives a tour its id and its city.
 * In `findTour` a given id wins, and the address, stripped of outer slashes, counts only without
 * one.
 */
import { makeSlug } from '@/core/helpers/text';
import { abroad } from './data/abroad';
import { domestic } from './data/domestic';
import type { TourRoute } from './data/route';

export interface Tour extends Omit<TourRoute, 'ids' | 'from'> {
  id: number;
  slug: string;
  from: string;
  nights: number;
}

const routes = [...domestic, ...abroad];
const mostCities = Math.max(...routes.map(({ ids }) => ids.length));

/** Every route from its first city, then from its second, and so on. */
export const tours: Tour[] = Array.from({ length: mostCities }, (_, i) => i).flatMap((i) =>
  routes
    .filter(({ ids }) => i < ids.length)
    .map(({ ids, from, ...route }) => {
      // Tours from later cities carry the city in their name and so in their slug, which keeps the
      // addresses of one route apart.
      const name = i ? `${route.name}, ${from[i]} Çıkışlı` : route.name;
      const nights = route.legs.reduce((sum, leg) => sum + leg.nights, 0);
      return { ...route, id: ids[i]!, name, slug: makeSlug(name), from: from[i]!, nights };
    }),
);

export const currencyOf = ({ currency }: Tour) => currency ?? 'TRY';

export const transportNames = {
  bus: 'Otobüs ile Gidiş Dönüş',
  flight: 'Uçak ile Gidiş Dönüş',
  none: 'Gidiş Yok, Dönüş Yok',
};

export const nightsText = (nights: number) => (nights ? `${nights} Gece ${nights + 1} Gün` : 'Günübirlik');

const slugOf = (address: unknown) => String(address ?? '').replace(/^\/+|\/+$/g, '');

/** Finds a tour by its id, or by the address alone. */
export const findTour = (id: unknown, address?: unknown) =>
  tours.find((tour) => (id ? tour.id === Number(id) : tour.slug === slugOf(address)));
