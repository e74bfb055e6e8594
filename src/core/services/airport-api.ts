import type { AirportRecord } from '@/core/records/flight';

import { post } from './operation';

const searchAirport = post<{ term: string }, { airports?: AirportRecord[] }>('/common/search-airport-2');

export const AirportAPI = {
  searchAirports: async (term: string, signal?: AbortSignal) => (await searchAirport({ term }, signal)).airports,
};
