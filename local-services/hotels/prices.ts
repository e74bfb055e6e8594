import type { PriceCard } from '@/core/records/hotel-search';
import { kinds } from './data/vocabulary';
import type { Hotel } from './hotel';
import type { Guests, Stay } from './stay';

export interface Total {
  price: number;
  posterPrice: number;
}

function isOpen({ open = [1, 12] }: Hotel, night: string): boolean {
  const month = Number(night.slice(5, 7));
  return month >= open[0] && month <= open[1];
}

/** Whether the hotel takes these guests on all these nights. */
export function takes(hotel: Hotel, { nights, childAges }: Stay): boolean {
  const refusesChildren = hotel.has?.includes('Yetişkin Oteli') && childAges.some((age) => age < 16);
  return !refusesChildren && nights.every((night) => isOpen(hotel, night));
}

/** Factor of the guests on a price for two adults. The eldest children are the first to pay. */
function guestFactor({ freeChildren: [freeCount, freeAge] = [0, 0] }: Hotel, { adults, childAges }: Guests): number {
  let free = freeCount;
  const children = [...childAges]
    .sort((a, b) => a - b)
    .map((age) => {
      if (age <= freeAge && free-- > 0) return 0;
      return age <= 6 ? 0.2 : age <= 12 ? 0.35 : 0.5;
    });
  return children.reduce((sum, share) => sum + share, adults === 1 ? 0.7 : adults / 2);
}

/** Price of a night for two adults; weekends cost a tenth more. */
function priceNight(hotel: Hotel, night: string): Total {
  if (hotel.steady) return { price: hotel.steady[0], posterPrice: hotel.steady[1] };
  const month = kinds[hotel.kind ?? 'sea'].months[Number(night.slice(5, 7)) - 1] ?? 100;
  const weekend = [5, 6].includes(new Date(night).getUTCDay());
  const posterPrice = ((hotel.night * month) / 100) * (weekend ? 1.1 : 1);
  return { price: posterPrice * (1 - (hotel.discount ?? 0) / 100), posterPrice };
}

const toTens = (amount: number) => Math.round(amount / 10) * 10;

export const hasFreeNight = ({ perks }: Hotel, { nights }: Stay) =>
  nights.length >= 7 && !!perks?.includes('7 Gece Kal 6 Gece Öde');

/**
 * Price of a stay. Each night is rounded by itself, so that a calendar's nights add up to the totals of page and list.
 */
export function priceStay(hotel: Hotel, stay: Stay, factor = 1): Total {
  const share = guestFactor(hotel, stay) * factor;
  const paid = hasFreeNight(hotel, stay) ? stay.nights.slice(0, -1) : stay.nights;
  const nights = paid.map((night) => priceNight(hotel, night));
  const sum = (key: keyof Total) => nights.reduce((total, night) => total + toTens(night[key] * share), 0);
  return { price: sum('price'), posterPrice: sum('posterPrice') };
}

/** Club points that a price earns, and the price with a World card. */
export function priceCards(price: number, points = Math.round(price / 2000) * 50): PriceCard[] {
  if (!points) return [];
  return [
    { type: 'loyalty', text: String(points), detail: `${points} puan kazanırsınız` },
    { type: 'worlddiscount', text: String(Math.round(price * 0.95)) },
  ];
}
