import type { HotelNote } from '@/core/records/hotel-search';
import type { boards, features, highlights, kinds, payments, perks } from './data/vocabulary';

type Scene = 'deniz' | 'koy' | 'havuz' | 'cam' | 'sehir' | 'kasaba' | 'balon' | 'kar' | 'termal';

/** A hotel as written in `data`. Everything that the services say about it follows from this and the stay. */
export interface Hotel {
  id: number;
  name: string;
  /** City, area and mostly a sub-area: "Antalya / Belek / Kadriye". New places become regions by themselves. */
  place: string;
  /** Latitude and longitude; 0 and 0 for a hotel that nobody has put on the map. */
  at: [number, number];
  kind?: keyof typeof kinds;
  class: '5 Yıldızlı Otel' | '4 Yıldızlı Otel' | '3 Yıldızlı Otel' | 'Tatil Köyü' | 'Butik Otel' | 'Apart Otel';
  board: keyof typeof boards;
  /** Price of a night for two adults before discounts in an average month, in lira. */
  night: number;
  /** Price and list price of a night for two adults, the same all year: tests know what these hotels cost. */
  steady?: [price: number, posterPrice: number];
  /** Discount in per cent. */
  discount?: number;
  /** Club points that a booking earns, when they don't follow from the price; 0 for none, nor any card's discount. */
  points?: number;
  score?: number;
  reviews?: number;
  /** Whether the score comes from Google. */
  google?: true;
  /** Subjects of the photos, in their order. */
  scenes: Scene[];
  has?: (keyof typeof features)[];
  perks?: (keyof typeof perks)[];
  pays?: (keyof typeof payments)[];
  highlight?: keyof typeof highlights;
  /** Number of children who stay free, and up to which age. */
  freeChildren?: [count: number, age: number];
  /** Cancellation free of charge, with conditions, or for the price of a guarantee. */
  cancel?: 'free' | 'conditional' | 'guarantee';
  artists?: string[];
  premium?: true;
  bestPrice?: true;
  /** 5 is a contract whose discounts are told from 10 per cent. */
  contract?: 1 | 3 | 5;
  /** First and last open month, for a hotel that closes; [0, 0] while it isn't sold at all. */
  open?: [first: number, last: number];
  /** Whether it isn't sold with flight and transfer. */
  roomOnly?: true;
  /** Notes in place of those made from `has` and `perks`. */
  notes?: HotelNote[];
}
