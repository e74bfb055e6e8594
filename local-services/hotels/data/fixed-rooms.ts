import type { RoomType } from './rooms';

const photos = (room: string) =>
  [1, 2, 3].map((number) => `/images/Otel/960x475/oda-deniz-yildizi-${room}${number}.jpg`);

/** Rooms of hotels that tests know, by the hotel's id: to the letter, whatever the stay. */
export const fixedRooms: Record<number, RoomType[]> = {
  1001: [
    {
      id: '501',
      name: 'Deniz Manzaralı Oda',
      area: 28,
      attributes: ['Balkon', 'Klima', 'Minibar'],
      photoUrl: photos('a')[0],
      roomPhotos: photos('a'),
      offers: [
        { id: '1001-1-1', board: 'Ultra Her Şey Dahil', factor: 1, fixed: { id: '9001', quota: 3 } },
        {
          id: '1001-1-2',
          board: 'Her Şey Dahil',
          factor: 5 / 7,
          fixed: { id: '9002', quota: 4, discount: 15, posterPrice: undefined, cards: [], bestPrice: false },
        },
      ],
    },
    {
      id: '502',
      name: 'Aile Odası',
      area: 44,
      attributes: ['İki Yatak Odası', 'Balkon', 'Klima', 'Minibar', 'Wifi', 'Küvet'],
      photoUrl: photos('b')[0],
      offers: [
        {
          id: '1001-2-1',
          board: 'Her Şey Dahil',
          factor: 1.4,
          fixed: { id: '9003', action: 'letwecall', showPrice: false, quota: 0 },
        },
        {
          id: '1001-2-2',
          board: 'Ultra Her Şey Dahil',
          factor: 1.5,
          fixed: { id: '9004', action: 'askandsell', quota: 2 },
        },
      ],
    },
    {
      id: '503',
      name: 'Teraslı Süit',
      area: 60,
      attributes: ['Jakuzi', 'Balkon', 'Klima'],
      offers: [
        {
          id: '1001-3-1',
          board: 'Ultra Her Şey Dahil',
          factor: 2,
          fixed: {
            id: '9005',
            action: 'hideprice',
            quota: 0,
            handicap: { code: 'stop', detail: 'Bu tarihlerde satışa kapalıdır' },
          },
        },
      ],
    },
  ],
  1006: [
    {
      id: '10061',
      name: 'Premium Süit',
      area: 64,
      attributes: ['Jakuzi', 'Balkon', 'Merkezi Klima', 'Minibar', 'Wifi', 'LCD Plazma TV'],
      photoUrl: '/images/Otel/960x475/oda-gumus-sedir-premium-11.jpg',
      roomPhotos: [1, 2].map((number) => `/images/Otel/960x475/oda-gumus-sedir-premium-1${number}.jpg`),
      offers: [{ id: '1006-1-1', board: 'Ultra Her Şey Dahil', factor: 1 }],
    },
  ],
  // Also sold in euros, to guests from abroad.
  1142: [
    {
      id: '11421',
      name: 'Bahçe Odası',
      area: 26,
      attributes: ['Klima', 'Wifi', 'Minibar', 'Duş'],
      photoUrl: '/images/Otel/960x475/oda-iki-cesme-cunda-11.jpg',
      offers: [
        { id: '1142-1-1', board: 'Yarım Pansiyon', factor: 1 },
        {
          id: '1142-1-2',
          board: 'Yarım Pansiyon',
          factor: 1 / 52,
          fixed: { currencyCode: 'EUR', posterPrice: undefined, discount: 0, cards: [] },
        },
      ],
    },
  ],
  // Nearly full.
  1143: [
    {
      id: '11431',
      name: 'Koy Manzaralı Oda',
      area: 30,
      attributes: ['Balkon', 'Klima', 'Wifi', 'Minibar'],
      photoUrl: '/images/Otel/960x475/oda-bal-petegi-faralya-11.jpg',
      offers: [{ id: '1143-1-1', board: 'Yarım Pansiyon', factor: 1, fixed: { quota: 2 } }],
    },
  ],
};
