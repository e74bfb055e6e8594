import type { SelectedRange } from '@/core/records/hotel-search';

import { fullRanges } from './filter-analytics';

const ABOVE_LOWEST = 1000;

const amountOf = (text: string) => Number(text.replace(/\D/g, ''));

/** A lowest price that isn't below the highest counts as not typed. */
export function typeLowest(price: SelectedRange, text: string): SelectedRange {
  const min = amountOf(text);
  return min < price.max ? { ...price, min } : price;
}

/** Taken as it is typed, though its first digits may lie below the lowest price. None, or 0, is no limit. */
export function typeHighest({ min }: SelectedRange, text: string): SelectedRange {
  return { min, max: amountOf(text) || fullRanges.price.max };
}

/** The range once typing has ended. */
export function settlePrice({ min, max }: SelectedRange): SelectedRange {
  return { min, max: max < min ? min + ABOVE_LOWEST : max };
}
