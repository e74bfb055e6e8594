import type { HotelNote } from '@/core/records/hotel-search';

type Notes = readonly HotelNote[] | null | undefined;

const activeOfType = (notes: Notes, type: string) =>
  (notes ?? []).filter(({ noteType, active }) => String(noteType) === type && active);

/** What the hotel has. Only the first four notes of all kinds are looked at. */
export const featureNotes = (notes: Notes) => activeOfType(notes?.slice(0, 4), '2');

/** What the hotel gives away. */
export const campaignNotes = (notes: Notes) => activeOfType(notes, '7');
