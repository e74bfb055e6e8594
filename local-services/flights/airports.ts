import { makeSlug } from '@/core/helpers/text';
import type { AirportRecord } from '@/core/records/flight';
import type { Area } from '../route';
import { airportList } from './data/airports';

/** Finds the beginning of a word in the code, name, city or country, whatever the case and Turkish letters. */
export function searchAirports(term: unknown): AirportRecord[] {
  const wanted = `-${makeSlug(term)}`;
  if (wanted.length < 3) return [];
  return airportList.filter((airport) => Object.values(airport).some((text) => `-${makeSlug(text)}`.includes(wanted)));
}

export const airports: Area = {
  routes: [{ call: 'POST /common/search-airport-2', answer: ({ body }) => ({ airports: searchAirports(body.term) }) }],
};
