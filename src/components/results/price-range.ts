import type { SelectedRange } from '@/core/records/hotel-search';

const ABOVE_LOWEST = 1000;

const amountOf = (text: string) => Number(text.replace(/\D/g, ''));

/** A lowest price that isn't below the highest counts as not typed. None is the lowest there is. */
export function typeLowest(price: SelectedRange, text: string, full: SelectedRange): SelectedRange {
  const min = amountOf(text) || full.min;
  return min < price.max ? { ...price, min } : price;
}

/** Taken as it is typed, though its first digits may lie below the lowest price. None, or 0, is no limit. */
export function typeHighest({ min }: SelectedRange, text: string, full: SelectedRange): SelectedRange {
  return { min, max: amountOf(text) || full.max };
}

/** The range once typing has ended. */
export function settlePrice({ min, max }: SelectedRange): SelectedRange {
  return { min, max: max < min ? min + ABOVE_LOWEST : max };
}

/** For prices that must stay on the rail: a number beyond it, or beyond the other end, counts as not typed. */
export function typeWithin(price: SelectedRange, end: keyof SelectedRange, text: string, full: SelectedRange) {
  const amount = parseInt(text, 10);
  const next: SelectedRange = { ...price, [end]: amount };
  return amount >= full.min && amount <= full.max && next.min <= next.max ? next : price;
}
