import type { HotelNote } from '@/core/records/hotel-search';

type Notes = readonly HotelNote[] | null | undefined;

const activeOfType = (notes: Notes, type: string) =>
  (notes ?? []).filter(({ noteType, active }) => noteType === type && active);

/** Features among the first four notes of any type. */
export const featureNotes = (notes: Notes) => activeOfType(notes?.slice(0, 4), '2');

/** Campaign notes. */
export const campaignNotes = (notes: Notes) => activeOfType(notes, '7');
