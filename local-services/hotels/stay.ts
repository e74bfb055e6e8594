import { DAY_MS, TURKEY_AHEAD_MS } from '@/core/helpers/stay';
import { Refusal } from '../route';

export interface Guests {
  adults: number;
  childAges: number[];
}

/** Days are "yyyy-MM-dd". */
export interface Stay extends Guests {
  checkIn: string;
  checkOut: string;
  /** Each night by the day on which it begins. */
  nights: string[];
}

export interface StayRequest {
  checkInDate?: string;
  checkOutDate?: string;
  adultCount?: number;
  childAges?: number[];
}

const LONGEST_STAY = 60;

export const dayAfter = (day: string, count = 1) =>
  new Date(Date.parse(day) + count * DAY_MS).toISOString().slice(0, 10);

/** The day in Turkey, wherever this machine is. */
export const today = () => new Date(Date.now() + TURKEY_AHEAD_MS).toISOString().slice(0, 10);

/** The days from the first to the one before the last, "yyyy-MM-dd" in and out. */
export function daysBetween(first: string, last: string): string[] {
  const count = (Date.parse(last) - Date.parse(first)) / DAY_MS;
  return count > 0 ? Array.from({ length: count }, (_, i) => dayAfter(first, i)) : [];
}

export const stayFrom = (checkIn: string, count: number, { adults, childAges }: Guests): Stay => {
  const checkOut = dayAfter(checkIn, count);
  return { checkIn, checkOut, nights: daysBetween(checkIn, checkOut), adults, childAges };
};

export function readStay({ checkInDate = '', checkOutDate = '', adultCount = 2, childAges = [] }: StayRequest): Stay {
  const nights = daysBetween(checkInDate, checkOutDate);
  if (!nights.length || nights.length > LONGEST_STAY)
    throw new Refusal('Lütfen konaklama tarihlerinizi kontrol ediniz.');
  if (!(adultCount > 0)) throw new Refusal('En az bir yetişkin seçmelisiniz.');
  return stayFrom(checkInDate, nights.length, { adults: adultCount, childAges });
}

/** Five nights from today for two, as the app asks at first. */
export const defaultStay = (): Stay => stayFrom(today(), 5, { adults: 2, childAges: [] });
