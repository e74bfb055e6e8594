import type { SelectedRange } from '@/core/records/hotel-search';

const ABOVE_LOWEST = 1000;
export const PRICE_STEP = 50;

const amountOf = (text: string) => Number(text.replace(/\D/g, ''));

/** Range after sliding. A highest price of 0 would stand for no limit. */
export const slideTo = (min: number, max: number): SelectedRange => ({ min, max: max || PRICE_STEP });

/**
 * Range after typing the lowest price. One that isn't below the highest is ignored; without one the range begins at its
 * start.
 */
export function typeLowest(price: SelectedRange, text: string, full: SelectedRange): SelectedRange {
  const min = amountOf(text) || full.min;
  return min < price.max ? { ...price, min } : price;
}

/**
 * Range after typing the highest price, which may be below the lowest while it is being typed. None, or 0, is no limit.
 */
export function typeHighest({ min }: SelectedRange, text: string, full: SelectedRange): SelectedRange {
  return { min, max: amountOf(text) || full.max };
}

/** Range once typing has ended. */
export function settlePrice({ min, max }: SelectedRange): SelectedRange {
  return { min, max: max < min ? min + ABOVE_LOWEST : max };
}

/**
 * Range after typing a price that has to stay on the slider: a number beyond it, or beyond the other end, is ignored.
 */
export function typeWithin(price: SelectedRange, end: keyof SelectedRange, text: string, full: SelectedRange) {
  const amount = parseInt(text, 10);
  const next: SelectedRange = { ...price, [end]: amount };
  return amount >= full.min && amount <= full.max && next.min <= next.max ? next : price;
}
