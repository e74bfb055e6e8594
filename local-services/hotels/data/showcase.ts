import type { HotelNote } from '@/core/records/hotel-search';
import type { Hotel } from '../hotel';

/** The feature is the fifth, beyond those that cards look at. */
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
    steady: [1400, 2000], discount: 30, points: 2500,
    scenes: ['deniz', 'havuz', 'cam'], has: ['Denize Sıfır', 'Aquapark', 'Çocuk Dostu'], freeChildren: [2, 12],
    perks: ['Geç Çıkış'], pays: ['Kaporalı Ödeme'], cancel: 'free', bestPrice: true },
  { id: 1002, name: 'Ardıç Koyu Butik Otel', place: 'Antalya / Kaş / Çukurbağ', at: [0, 0],
    class: 'Butik Otel', board: 'Oda Kahvaltı', night: 2600, score: 9.5, reviews: 96, scenes: ['koy', 'havuz'],
    has: ['Deniz Manzaralı', 'Yetişkin Oteli'], open: [0, 0] },
  { id: 1003, name: 'Portakal Avlusu Otel', place: 'Antalya / Side / Kumköy', at: [36.7852, 31.3497],
    class: '3 Yıldızlı Otel', board: 'Yarım Pansiyon', night: 1200, score: 5.9, reviews: 214,
    steady: [1000, 1200], discount: 24, points: 0, scenes: ['havuz', 'deniz'], has: ['Kumlu Plaj'] },
  { id: 1004, name: 'Turunç Kapısı Konağı', place: 'Antalya / Kaleiçi', at: [36.8846, 30.7052], kind: 'city',
    class: 'Butik Otel', board: 'Oda Kahvaltı', night: 200, score: 6, reviews: 41,
    steady: [180, 200], discount: 10, points: 0, scenes: ['kasaba', 'sehir'],
    has: ['Evcil Hayvan Dostu'], contract: 5, cancel: 'conditional' },
  { id: 1005, name: 'Sarnıçlı Taş Ev', place: 'Antalya / Kaleiçi', at: [36.8831, 30.7068], kind: 'city',
    class: 'Butik Otel', board: 'Oda Kahvaltı', night: 200, score: 6, reviews: 58,
    steady: [180, 200], discount: 25.5, points: 0, scenes: ['kasaba', 'koy'], contract: 3, cancel: 'conditional' },
  { id: 1006, name: 'Gümüş Sedir Premium', place: 'Antalya / Belek / Kadriye', at: [36.8571, 30.9985],
    class: '5 Yıldızlı Otel', board: 'Ultra Her Şey Dahil', night: 21000, score: 9.7, reviews: 842,
    steady: [16900, 22540], discount: 25, points: 2500,
    scenes: ['havuz', 'deniz', 'cam', 'koy'], has: ['Denize Sıfır', 'A La Carte Restoran', 'Spa Merkezi'],
    premium: true, perks: ['Ücretsiz Masaj'], pays: ['Kaporalı Ödeme'], cancel: 'free', freeChildren: [1, 12],
    bestPrice: true },
  { id: 1007, name: 'Yakamoz Sahnesi Resort', place: 'Antalya / Kemer / Göynük', at: [36.6648, 30.5573],
    class: '5 Yıldızlı Otel', board: 'Her Şey Dahil', night: 7000, score: 8.8, reviews: 631,
    steady: [6240, 7340], discount: 15, points: 800, scenes: ['deniz', 'cam', 'havuz'],
    has: ['Denize Sıfır'], cancel: 'guarantee',
    artists: ['Selin Aksoylu', 'Grup Lodos Yolu', 'Kerem Tunalı Üçlüsü', 'DJ Mavi Saat', 'Nehir Ataoğlu'],
    notes: concertNotes },
];
