import { Refusal } from '../route';
import { kinds } from './data/vocabulary';
import type { Hotel } from './hotel';

export interface Stay {
  /** Each night by the day on which it begins, "yyyy-MM-dd". */
  nights: string[];
  adults: number;
  childAges: number[];
}

export interface StayRequest {
  checkInDate?: string;
  checkOutDate?: string;
  adultCount?: number;
  childAges?: number[];
}

const DAY = 86_400_000;
const LONGEST_STAY = 60;

/** The days from the first to the one before the last, "yyyy-MM-dd" in and out. */
export function daysBetween(first: string, last: string): string[] {
  const start = Date.parse(first);
  const count = (Date.parse(last) - start) / DAY;
  if (!(count > 0)) return [];
  return Array.from({ length: count }, (_, i) => new Date(start + i * DAY).toISOString().slice(0, 10));
}

export function readStay({ checkInDate, checkOutDate, adultCount = 2, childAges = [] }: StayRequest): Stay {
  const nights = daysBetween(checkInDate ?? '', checkOutDate ?? '');
  if (!nights.length || nights.length > LONGEST_STAY)
    throw new Refusal('Lütfen konaklama tarihlerinizi kontrol ediniz.');
  if (!(adultCount > 0)) throw new Refusal('En az bir yetişkin seçmelisiniz.');
  return { nights, adults: adultCount, childAges };
}

/** Today and the four nights after it, for lists that have no stay of their own. */
export function defaultStay(): Stay {
  const today = Date.now();
  const day = (offset: number) => new Date(today + offset * DAY).toISOString().slice(0, 10);
  return readStay({ checkInDate: day(0), checkOutDate: day(5) });
}

function isOpen({ open = [1, 12] }: Hotel, night: string): boolean {
  const month = Number(night.slice(5, 7));
  return month >= open[0] && month <= open[1];
}

/** What the night costs two adults before discounts; weekends cost a tenth more. */
function nightPrice(hotel: Hotel, night: string): number {
  const month = kinds[hotel.kind ?? 'sea'].months[Number(night.slice(5, 7)) - 1] ?? 100;
  const weekend = [5, 6].includes(new Date(night).getUTCDay());
  return ((hotel.night * month) / 100) * (weekend ? 1.1 : 1);
}

/** The guests' share of a price for two adults. The eldest children are the first to pay. */
function guestFactor({ freeChildren: [freeCount, freeAge] = [0, 0] }: Hotel, { adults, childAges }: Stay): number {
  let free = freeCount;
  const children = [...childAges]
    .sort((a, b) => a - b)
    .map((age) => {
      if (age <= freeAge && free-- > 0) return 0;
      return age <= 6 ? 0.2 : age <= 12 ? 0.35 : 0.5;
    });
  return children.reduce((sum, share) => sum + share, adults === 1 ? 0.7 : 1 + (adults - 2) * 0.4);
}

const toTens = (amount: number) => Math.round(amount / 10) * 10;

/** Price and list price of the stay, or null when the hotel cannot be booked for it. */
export function priceStay(hotel: Hotel, stay: Stay): { price: number; posterPrice: number } | null {
  const refusesChildren = hotel.has?.includes('Yetişkin Oteli') && stay.childAges.some((age) => age < 16);
  if (refusesChildren || !stay.nights.every((night) => isOpen(hotel, night))) return null;

  const nights = stay.nights.reduce((sum, night) => sum + nightPrice(hotel, night), 0);
  const posterPrice = toTens(nights * guestFactor(hotel, stay));
  return { price: toTens(posterPrice * (1 - (hotel.discount ?? 0) / 100)), posterPrice };
}

const transport: Record<string, number> = { ISTALL: 3200, IST: 3400, SAW: 3200, ESB: 2900, ADB: 3300, ADA: 2700 };

/** Return flight and transfer of everybody. */
export function transportPrice(stay: Stay, airport = 'ISTALL'): number {
  return (transport[airport] ?? 3900) * (stay.adults + stay.childAges.length);
}
