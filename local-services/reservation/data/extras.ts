import type { Hotel } from '../../hotels/hotel';

/** Service that guests can add to their stay. Prices are in lira for one guest. */
export interface Service {
  id: number;
  name: string;
  description?: string;
  price: number;
  isMandatory?: true;
  /** Guests to whom it is offered. */
  of: 'first' | 'adult' | 'child';
}

/** A special offer. */
export interface Offer {
  id: number;
  name: string;
  description?: string;
  /** "honeymoon" is for couples. */
  rule: string;
  /** Per cent off the stay. */
  off: number;
}

type InHotels<Extra> = Extra & { where?(hotel: Hotel): boolean };

const has =
  (...features: string[]) =>
  ({ has: own = [], perks = [] }: Hotel) =>
    [...own, ...perks].some((name) => features.includes(name));

export const hotelServices: InHotels<Service>[] = [
  { id: 11, name: 'Erken Giriş', description: 'Odanız saat 10.00’da hazır olur.', price: 450, of: 'first' },
  { id: 12, name: 'Havalimanı Transferi', price: 0, of: 'first', where: has('Ücretsiz Transfer') },
  {
    id: 13,
    name: 'Koy Koruma Katkı Payı',
    description: 'Özel çevre koruma bölgelerinde her yetişkinden alınır.',
    price: 75,
    isMandatory: true,
    of: 'adult',
    where: ({ place }) => place.endsWith('Faralya'),
  },
  { id: 14, name: 'Çocuk Kulübü', description: 'Her gün üç saat oyun ve etkinlik.', price: 300, of: 'child' },
];

export const hotelOffers: InHotels<Offer>[] = [
  {
    id: 31,
    name: 'Balayı İndirimi',
    description: 'Yeni evli çiftlere konaklamada %5 indirim.',
    rule: 'honeymoon',
    off: 5,
    where: has('Balayı Konsepti', 'Balayı Hediyesi'),
  },
  { id: 32, name: 'Saat 16.00’ya Kadar Çıkış', rule: '', off: 0, where: ({ perks }) => !!perks },
];

/** Discount codes by their per cent off the product; null for one that has run out. */
export const codes: Record<string, number | null> = { YAZ10: 10, ESKI1: null };
