import type { PackageFlight } from '@/core/records/package-transport';

export type Direction = 'outbound' | 'return';

/** Amounts beside a room's price are written as the phone writes numbers, with the currency as it came. */
const numbers = new Intl.NumberFormat();

export const writeAmount = (amount?: number) => numbers.format(amount || 0);

export const writePrice = (amount?: number, currency = '') => `${writeAmount(amount)} ${currency}`.trim();

/** "2:05" as "2 saat 5 dakika"; "" for anything else. */
export function getFlightTime(time?: string): string {
  const [, hours, minutes] = /^(\d+):(\d+)/.exec(time ?? '') ?? [];
  if (hours === undefined) return '';
  return `${Number(hours) ? `${Number(hours)} saat ` : ''}${Number(minutes)} dakika`;
}

export const isBusiness = ({ className, classCode }: PackageFlight) =>
  [className, classCode].some((text) => /^business$/i.test(text ?? ''));
