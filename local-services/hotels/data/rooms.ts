import type { RoomPrice } from '@/core/records/hotel-page';

/** Room type of a class of hotels. "Manzaralı Oda" is replaced by the hotel's own view. */
export interface RoomPlan {
  name: string;
  /** Square metres. */
  area: number;
  /** Price as a multiple of the hotel's first room. */
  factor: number;
  /** Attributes; each name picks an icon. */
  attributes: string;
  /** Sold by telephone only. */
  onCall?: true;
}

/** Rooms by the class of a hotel. */
export const roomPlans = {
  '5 Yıldızlı Otel': [
    {
      name: 'Standart Oda',
      area: 28,
      factor: 1,
      attributes: 'Klima, Minibar, Wifi, LCD Plazma TV, Emanet Kasa, Saç Kurutma Makinası',
    },
    {
      name: 'Manzaralı Oda',
      area: 30,
      factor: 1.14,
      attributes: 'Balkon, Klima, Minibar, Wifi, LCD Plazma TV, Emanet Kasa, Saç Kurutma Makinası',
    },
    {
      name: 'Aile Odası',
      area: 46,
      factor: 1.42,
      attributes: 'İki Yatak Odası, Balkon, Klima, Minibar, Wifi, LCD Plazma TV, Banyo, Emanet Kasa',
    },
    {
      name: 'Kral Dairesi',
      area: 120,
      factor: 3.2,
      attributes: 'Jakuzi, Fransız Balkon, Merkezi Klima, Minibar, Küvet, Wifi',
      onCall: true,
    },
  ],
  '4 Yıldızlı Otel': [
    { name: 'Standart Oda', area: 24, factor: 1, attributes: 'Split Klima, Mini Bar, Wifi, TV, Duş' },
    { name: 'Manzaralı Oda', area: 26, factor: 1.12, attributes: 'Balkon, Split Klima, Mini Bar, Wifi, TV, Duş' },
    {
      name: 'Aile Odası',
      area: 38,
      factor: 1.36,
      attributes: 'İki Yatak Odası, Balkon, Split Klima, Mini Bar, Wifi, TV',
    },
  ],
  '3 Yıldızlı Otel': [
    { name: 'Standart Oda', area: 19, factor: 1, attributes: 'Klima, Wifi, TV, Duş' },
    { name: 'Üç Kişilik Oda', area: 24, factor: 1.2, attributes: 'Balkon, Klima, Wifi, TV, Duş' },
  ],
  'Tatil Köyü': [
    { name: 'Bahçe Odası', area: 27, factor: 1, attributes: 'Balkon, Split Klima, Minibar, Wifi, TV' },
    { name: 'Manzaralı Oda', area: 27, factor: 1.16, attributes: 'Balkon, Split Klima, Minibar, Wifi, TV' },
    {
      name: 'Aile Bungalovu',
      area: 48,
      factor: 1.45,
      attributes: 'İki Yatak Odası, Bahçe Çıkışlı, Split Klima, Minibar, Wifi, TV',
    },
    {
      name: 'Özel Havuzlu Villa',
      area: 95,
      factor: 2.7,
      attributes: 'Özel Havuz, Jakuzi, Merkezi Klima, Minibar, Wifi',
      onCall: true,
    },
  ],
  'Butik Otel': [
    { name: 'Avlu Odası', area: 20, factor: 1, attributes: 'Klima, Wifi, Minibar, Duş, Sigara İçilmez' },
    { name: 'Manzaralı Oda', area: 24, factor: 1.18, attributes: 'Fransız Balkon, Klima, Wifi, Minibar, Duş' },
    { name: 'Teraslı Süit', area: 42, factor: 1.65, attributes: 'Teras, Küvet, Klima, Wifi, Minibar, Şömine' },
  ],
  'Apart Otel': [
    { name: '1+1 Daire', area: 45, factor: 1, attributes: 'Mutfak, Balkon, Split Klima, Wifi, TV' },
    { name: '2+1 Daire', area: 72, factor: 1.4, attributes: 'Mutfak, İki Yatak Odası, Balkon, Split Klima, Wifi, TV' },
  ],
  /** Rooms carved into the rock. */
  cave: [
    { name: 'Taş Oda', area: 22, factor: 1, attributes: 'Wifi, Duş, Minibar, Sigara İçilmez' },
    { name: 'Mağara Oda', area: 28, factor: 1.22, attributes: 'Şömine, Wifi, Küvet, Minibar, Sigara İçilmez' },
    { name: 'Teraslı Mağara Süit', area: 48, factor: 1.8, attributes: 'Balon Manzaralı Teras, Jakuzi, Şömine, Wifi' },
  ],
} satisfies Record<string, RoomPlan[]>;

/** Views for "Manzaralı Oda". */
export const views = { sea: 'Deniz', cyprus: 'Deniz', thermal: 'Vadi', city: 'Şehir', winter: 'Pist' };

/** The boards as the reservation system shortens them, and the next better one with what it adds to the price. */
export const boardTable: Record<string, { code: string; better?: [board: string, factor: number] }> = {
  'Sadece Oda': { code: 'RO', better: ['Oda Kahvaltı', 1.12] },
  'Oda Kahvaltı': { code: 'BB', better: ['Yarım Pansiyon', 1.2] },
  'Yarım Pansiyon': { code: 'HB', better: ['Tam Pansiyon', 1.15] },
  'Tam Pansiyon': { code: 'FB' },
  'Her Şey Dahil': { code: 'AI', better: ['Ultra Her Şey Dahil', 1.12] },
  'Alkolsüz Her Şey Dahil': { code: 'SAI' },
  'Ultra Her Şey Dahil': { code: 'UAI' },
};

/** One price of a room. */
export interface Offer {
  /** Prefix of its prices' ids. */
  id: string;
  board: string;
  factor: number;
  /** Values that replace those computed from hotel and stay. */
  fixed?: Partial<RoomPrice>;
}

export interface RoomType {
  id: string;
  name: string;
  area?: number;
  attributes: string[];
  photoUrl?: string;
  roomPhotos?: string[];
  /** Sold out on some nights, or only on request. */
  sellsOut?: boolean;
  offers: Offer[];
}
