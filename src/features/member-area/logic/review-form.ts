import type { DrawingName } from '@/icons/drawing';

export const MOST_CHARACTERS = 2000;
const FEWEST_CHARACTERS = 70;

export const questions = [
  { field: 'cleaning', title: 'Temizlik' },
  { field: 'food', title: 'Yemekler' },
  { field: 'room', title: 'Odalar' },
  { field: 'price', title: 'Fiyat' },
  { field: 'location', title: 'Konum' },
  { field: 'service', title: 'Personel Hizmeti' },
] as const;

/** From 1 to 5; 0 is none yet. */
export type Ratings = Record<(typeof questions)[number]['field'], number>;

export const noRatings: Ratings = { cleaning: 0, food: 0, room: 0, price: 0, location: 0, service: 0 };

/* eslint-disable no-restricted-syntax -- each face has a colour of its own */
/** From the worst to the best. */
export const faces: { icon: DrawingName; color: string }[] = [
  { icon: 'SmileVerySad', color: 'rgb(178,16,0)' },
  { icon: 'SmileSad', color: 'rgb(233,45,26)' },
  { icon: 'SmileNone', color: 'rgb(255,157,0)' },
  { icon: 'SmileIcon', color: 'rgb(56,190,133)' },
  { icon: 'SmileMouth', color: 'rgb(0,145,84)' },
];

/* eslint-enable no-restricted-syntax */

export const holidays = [
  { value: 1, label: 'Çocuklu Aile Tatili' },
  { value: 2, label: 'Çift tatili' },
  { value: 3, label: 'Arkadaş tatili' },
  { value: 4, label: 'İş Tatili' },
  { value: 5, label: 'Tek Başına Tatil' },
];

/** First error that keeps a review from being sent. Blanks count as written. */
export function findFault(ratings: Ratings, holiday: number, comment: string) {
  if (!holiday || Object.values(ratings).includes(0)) return 'Lütfen tüm değerlendirme alanlarını doldurun.';
  return comment.length < FEWEST_CHARACTERS ? `Yorum en az ${FEWEST_CHARACTERS} karakter olmalıdır.` : undefined;
}
