import { makeSlug } from '@/core/helpers/text';
import type { Hotel } from './hotel';

/** Photo of the hotel by its subject: pictures are drawn by the first word of their names. */
export const photoOf = (hotel: Hotel, scene: string, number: string | number, size = '960x475') =>
  `/images/Otel/${size}/${scene}-${makeSlug(hotel.name)}-${number}.jpg`;

/** "{Resolution}" in place of the size gives an address that its reader completes. */
export const photosOf = (hotel: Hotel, size?: string): string[] =>
  hotel.scenes.map((scene, i) => photoOf(hotel, scene, i + 1, size));

/** Groups of a gallery. */
export const sceneNames: Record<string, string> = {
  deniz: 'Plaj',
  koy: 'Plaj',
  havuz: 'Havuz',
  cam: 'Bahçe',
  sehir: 'Dış Cephe',
  kasaba: 'Çevre',
  balon: 'Çevre',
  kar: 'Kayak',
  termal: 'Termal',
};

export const isCave = ({ place }: Hotel) => place.includes('Kapadokya');

const views = { sea: '', cyprus: '', thermal: 'cam', city: 'sehir', winter: 'kar' };

/** Picture name of a room or restaurant with the view outside: "odakar" is a room in the snow. */
export const insideOf = (hotel: Hotel, scene: 'oda' | 'restoran') =>
  scene + (isCave(hotel) ? 'balon' : views[hotel.kind ?? 'sea']);
