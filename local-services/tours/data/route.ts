import type { Service } from '../../reservation/data/extras';

export interface TourHotel {
  name: string;
  district: string;
  meal: string;
  /** Price for one of two adults in a room, for all nights of the leg, before a discount. */
  price: number;
  note?: string;
  /** Whether it has no rooms for the next two departures. */
  opensLater?: true;
}

export interface Leg {
  city: string;
  country?: string;
  nights: number;
  /** Hotels of the leg; none for a night on the way. */
  hotels: TourHotel[];
}

export interface Day {
  title: string;
  way: string;
  visits: string;
  text: string;
  /** K, Ö and A stand for the meals included, as in "kahvaltı", "öğle" and "akşam". */
  meals: string;
  extra?: string;
}

interface Visa {
  country: string;
  name: string;
  isDemanded: boolean;
}

/** A tour as it is sold from several cities. */
export interface TourRoute {
  name: string;
  /** One tour for each city of `from`. The first goes by the route's own name. */
  ids: number[];
  from: string[];
  /** Slugs of the categories that list it. */
  categories: string[];
  photos: string[];
  flags: string[];
  transport: 'bus' | 'flight' | 'none';
  /** 2 is abroad, 3 by ship: both may need a visa. */
  type?: 2 | 3;
  /** Currency; lira if missing. */
  currency?: 'EUR';
  /** Discount in per cent. */
  off?: number;
  /** Days of departure: weekday from 0, Sunday, and weeks of the month. */
  leaves: { weekday: number; weeks: number[] };
  score: number;
  points: number;
  legs: Leg[];
  days: Day[];
  /** Price and meals of a tour without a night. */
  dayPrice?: number;
  meal?: string;
  /** Whether it is sold by telephone only. */
  isDeadline?: true;
  services?: Service[];
  visas?: Visa[];
}
