import type { HotelListItem, HotelNote } from '@/core/records/hotel-search';
import type { Hotel } from '../hotel';

function price(amount: number, posterPrice: number, discountRatio: number): Partial<HotelListItem> {
  return { price: amount, posterPrice, discountRatio, quota: 5 };
}

const unpriced: Partial<HotelListItem> = { showPrice: false, showBookButton: false, cards: [], quota: 0 };
const points = { type: 'loyalty', text: '2500', detail: '2500 puan kazanırsınız' };

/** The feature stands fifth, where cards no longer look for features. */
const concertNotes: HotelNote[] = [
  {
    noteType: '7',
    active: true,
    title: 'Konser Gecesi',
    note: 'Konserler misafirlere ücretsizdir.',
    icon: 'zv-star-01',
  },
  { noteType: '3', active: true, title: 'Sahne', note: 'Konser geceleri akşam yemeği 18.30’da başlar.' },
  { noteType: '1', active: true, title: 'Kapasite', note: '312 oda' },
  { noteType: '7', active: false, title: 'Geçen Yılın Kampanyası', note: 'Sona erdi.' },
  { noteType: '2', active: true, title: 'Denize Sıfır' },
];

/**
 * The first rows of every Antalya list. Browser tests count on their order and on what is fixed in them,
 * so new hotels go to the other files.
 */
// prettier-ignore
export const showcase: Hotel[] = [
  { id: 1001, name: 'Deniz Yıldızı Otel', place: 'Antalya / Lara / Kundu', at: [36.8536, 30.8862],
    class: '5 Yıldızlı Otel', board: 'Ultra Her Şey Dahil', night: 2000, score: 9.2, reviews: 1284,
    scenes: ['deniz', 'havuz', 'cam'], has: ['Denize Sıfır', 'Aquapark', 'Çocuk Dostu'], freeChildren: [2, 12],
    perks: ['7 Gece Kal 6 Gece Öde'], pays: ['Kartsız Rezervasyon'], cancel: 'free', bestPrice: true,
    fixed: { ...price(7000, 10000, 30), cards: [points, { type: 'worlddiscount', text: '6650' }] } },
  { id: 1002, name: 'Ardıç Koyu Butik Otel', place: 'Antalya / Kaş / Çukurbağ', at: [36.1945, 29.6128],
    class: 'Butik Otel', board: 'Oda Kahvaltı', night: 2600, score: 9.5, reviews: 96, scenes: ['koy', 'havuz'],
    has: ['Deniz Manzaralı', 'Yetişkin Oteli'],
    fixed: { ...price(0, 0, 0), ...unpriced, latitude: 0, longitude: 0 } },
  { id: 1003, name: 'Portakal Avlusu Otel', place: 'Antalya / Side / Kumköy', at: [36.7852, 31.3497],
    class: '3 Yıldızlı Otel', board: 'Yarım Pansiyon', night: 1200, score: 5.9, reviews: 214,
    scenes: ['havuz', 'deniz'], has: ['Kumlu Plaj'], fixed: { ...price(5000, 6000, 24), cards: [] } },
  { id: 1004, name: 'Turunç Kapısı Konağı', place: 'Antalya / Kaleiçi', at: [36.8846, 30.7052], kind: 'city',
    class: 'Butik Otel', board: 'Oda Kahvaltı', night: 200, score: 6, reviews: 41, scenes: ['kasaba', 'sehir'],
    has: ['Evcil Hayvan Dostu'], contract: 5, cancel: 'conditional', fixed: { ...price(900, 1000, 10), cards: [] } },
  { id: 1005, name: 'Sarnıçlı Taş Ev', place: 'Antalya / Kaleiçi', at: [36.8831, 30.7068], kind: 'city',
    class: 'Butik Otel', board: 'Oda Kahvaltı', night: 200, score: 6, reviews: 58, scenes: ['kasaba', 'koy'],
    contract: 3, cancel: 'conditional', fixed: { ...price(900, 1000, 25.5), cards: [] } },
  { id: 1006, name: 'Gümüş Sedir Premium', place: 'Antalya / Belek / Kadriye', at: [36.8571, 30.9985],
    class: '5 Yıldızlı Otel', board: 'Ultra Her Şey Dahil', night: 21000, score: 9.7, reviews: 842,
    scenes: ['havuz', 'deniz', 'cam', 'koy'], has: ['Denize Sıfır', 'A La Carte Restoran', 'Spa Merkezi'],
    premium: true, perks: ['Ücretsiz Masaj'], pays: ['Kaporalı Ödeme'], cancel: 'free', freeChildren: [1, 12],
    bestPrice: true,
    fixed: { ...price(84500, 112700, 25), cards: [points, { type: 'worlddiscount', text: '80275' }] } },
  { id: 1007, name: 'Yakamoz Sahnesi Resort', place: 'Antalya / Kemer / Göynük', at: [36.6648, 30.5573],
    class: '5 Yıldızlı Otel', board: 'Her Şey Dahil', night: 7000, score: 8.8, reviews: 631,
    scenes: ['deniz', 'cam', 'havuz'], has: ['Denize Sıfır'], cancel: 'guarantee',
    artists: ['Selin Aksoylu', 'Grup Lodos Yolu', 'Kerem Tunalı Üçlüsü', 'DJ Mavi Saat', 'Nehir Ataoğlu'],
    fixed: { ...price(31200, 36700, 15), notes: concertNotes,
      cards: [{ type: 'loyalty', text: '800', detail: '800 puan kazanırsınız' }, { type: 'worlddiscount', text: '29640' }] } },
];
