import { CurrencyDisplay, getCurrencySymbol } from '@/core/helpers/labels';

type Amount = number | string | null | undefined;

// Created once, since creating a formatter is slow.
const whole = new Intl.NumberFormat('tr-TR', { minimumFractionDigits: 0, maximumFractionDigits: 0 });
const cents = new Intl.NumberFormat('tr-TR', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

const exact = new Intl.NumberFormat('tr-TR', { maximumFractionDigits: 3 });

/** "25.000", "1.500,5" */
export const formatNumber = (value: number) => exact.format(value);

/** "1500,5" */
export const formatPlainNumber = (value: number) => String(Math.round(value * 100) / 100).replace('.', ',');

/** Rounds halves away from zero; left to itself, an iPhone's formatter rounds them to the even digit. */
function round(value: number, steps: number) {
  // 1.005 * 100 is a little less than 100.5.
  const count = Math.round(Math.abs(value) * steps * (1 + Number.EPSILON));
  return (Math.sign(value) * count) / steps || 0;
}

function write(format: Intl.NumberFormat, steps: number, amount: Amount, currency?: string | null) {
  const code = !currency || currency === 'TRL' ? CurrencyDisplay.TL : currency;
  return `${format.format(round(Number(amount), steps))} ${getCurrencySymbol(code)}`;
}

/** "1.235 TL" */
export function formatPrice(amount?: Amount, currency?: string | null): string {
  return write(whole, 1, amount, currency);
}

/** "1.234,50 TL" */
export function formatPriceWithDecimal(amount?: Amount, currency?: string | null): string {
  return write(cents, 100, amount, currency);
}
