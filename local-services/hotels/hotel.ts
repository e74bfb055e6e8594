import type { HotelListItem } from '@/core/records/hotel-search';
import type { boards, features, highlights, kinds, payments, perks } from './data/vocabulary';

type Scene = 'deniz' | 'koy' | 'havuz' | 'cam' | 'sehir' | 'kasaba' | 'balon' | 'kar' | 'termal';

/** A hotel as it is written down in `data`. Everything that the services tell of it follows from this and the stay. */
export interface Hotel {
  id: number;
  name: string;
  /** City, area and mostly a sub-area: "Antalya / Belek / Kadriye". New places become regions by themselves. */
  place: string;
  /** Latitude and longitude. */
  at: [number, number];
  kind?: keyof typeof kinds;
  class: '5 Yıldızlı Otel' | '4 Yıldızlı Otel' | '3 Yıldızlı Otel' | 'Tatil Köyü' | 'Butik Otel' | 'Apart Otel';
  board: keyof typeof boards;
  /** What two adults pay for a night before discounts in an average month, in Turkish lira. */
  night: number;
  /** Per cent. */
  discount?: number;
  score?: number;
  reviews?: number;
  /** The score comes from Google. */
  google?: true;
  /** What the photos show, in their order. */
  scenes: Scene[];
  has?: (keyof typeof features)[];
  perks?: (keyof typeof perks)[];
  pays?: (keyof typeof payments)[];
  highlight?: keyof typeof highlights;
  /** How many children stay free, and up to which age. */
  freeChildren?: [count: number, age: number];
  /** Free of charge, with conditions, or for the price of a guarantee. */
  cancel?: 'free' | 'conditional' | 'guarantee';
  artists?: string[];
  premium?: true;
  bestPrice?: true;
  /** 5 is a contract whose discounts are told from 10 per cent. */
  contract?: 1 | 3 | 5;
  /** First and last open month, for a hotel that closes. */
  open?: [first: number, last: number];
  /** Not sold with flight and transfer. */
  roomOnly?: true;
  /** Told as written, whatever the stay. */
  fixed?: Partial<HotelListItem>;
}
