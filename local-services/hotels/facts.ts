/*
 * Derives what lists, pages, filters and regions need from a hotel's entry. The functions are pure
 * and keep no state; `recordOf` gathers the results of the smaller ones, and other files also call
 * those directly, so a change to one reaches them all.
 */
import { hotelTypes } from '@/core/helpers/labels';
import { makeSlug } from '@/core/helpers/text';
import type { HotelNote } from '@/core/records/hotel-search';
import { features, kinds, perks, type Feature } from './data/vocabulary';
import type { Hotel } from './hotel';

/** The web site knows a hotel by another number than the booking system; every call takes either. */
export const WEB_IDS = 50_000;
/**
 * Hotel 2001 becomes 52001. Booking ids must stay below 50,000, or the two ranges would overlap.
 */
export const webIdOf = (hotel: Hotel) => WEB_IDS + hotel.id;

export const addressOf = (hotel: Hotel) => `/${makeSlug(hotel.name)}`;

export const placeOf = ({ place }: Hotel) => place.split(' / ');

export const countryOf = (hotel: Hotel) => (hotel.kind === 'cyprus' ? 'KKTC' : 'Türkiye');

/**
 * Bounds are inclusive and tested from the top: 9.5 is "Olağanüstü", 9.2 "Mükemmel", and 5.9 still
 * "İyi".
 */
export function scoreWord(score: number): string {
  if (score >= 9.5) return 'Olağanüstü';
  if (score >= 8.5) return 'Mükemmel';
  return score >= 7.5 ? 'Çok iyi' : 'İyi';
}

function flagsOf(hotel: Hotel) {
  // Features without a flag vanish here, so their flags are absent from the record, not false.
  const flags = (hotel.has ?? []).flatMap((name) => (features[name] as Feature).flag ?? []);
  return Object.fromEntries(flags.map((flag) => [flag, true]));
}

/** Data of a hotel that result list and hotel page share. */
export function recordOf(hotel: Hotel) {
  const [cityName, areaName = '', areaSubName = ''] = placeOf(hotel);
  const { hotelType } = kinds[hotel.kind ?? 'sea'];
  return {
    id: hotel.id,
    webId: webIdOf(hotel),
    hotelType,
    pageName: hotelTypes[hotelType],
    contractType: hotel.contract ?? 1,
    isPremium: hotel.premium ?? false,
    b2cUrl: addressOf(hotel),
    cityName,
    areaName,
    areaSubName,
    latitude: hotel.at[0],
    longitude: hotel.at[1],
    showScore: hotel.score !== undefined,
    score: hotel.score,
    scoreDesc: hotel.score ? scoreWord(hotel.score) : undefined,
    scoreProvider: hotel.google ? 'Google' : 'ZentraVoya',
    mealTypeDesc: hotel.board,
    ...flagsOf(hotel),
  };
}

export function notesOf({ has = [], perks: given = [], notes }: Hotel): HotelNote[] {
  const featured = has.map((title): HotelNote => {
    const { note }: Feature = features[title];
    return { noteType: '2', active: true, title, note };
  });
  // A hotel's own `notes` replace the derived ones entirely; they aren't merged.
  return notes ?? [...featured, ...given.map((title) => ({ noteType: '7', active: true, title, ...perks[title] }))];
}
