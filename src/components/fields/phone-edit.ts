import { TURKEY } from '@/core/helpers/phone';

const TURKISH_LENGTH = 10;

const isNumber = (text: string) => /^([+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?)?$/i.test(text);

/**
 * The number that a phone field holds after an edit, or null when the edit is refused.
 * With the paste guard an overlong paste into a Turkish number is refused whole, otherwise it is cut.
 */
export function acceptPhoneEdit(edited: string, current: string, root: string, guardsPaste: boolean): string | null {
  const text = edited.trim(); // a blank left at the end would have every further digit refused
  if (!isNumber(text)) return null;
  if (root !== TURKEY) return text;
  if (guardsPaste && text.length > current.length + 1 && text.length > TURKISH_LENGTH) return null;
  return text.slice(0, TURKISH_LENGTH);
}

/** Whether a number is long enough to tell its country's code, if it begins with one. */
export const hasOwnCode = (phone: string) => /^\+\d{8}/.test(phone);

/** Countries meant by a calling code that smaller neighbours share. */
const usualCountries = ['FI', 'GB', 'MA', 'RE', 'RU'];

interface Country {
  /** Two-letter code. */
  value: string;
  root: string;
}

/** The country whose code a number begins with. Some codes are the beginning of others. */
export function countryOf<Item extends Country>(phone: string, countries: Item[]): Item | undefined {
  const fitting = countries.filter(({ root }) => phone.startsWith(root));
  const longest = Math.max(...fitting.map(({ root }) => root.length));
  const nearest = fitting.filter(({ root }) => root.length === longest);
  return nearest.find(({ value }) => usualCountries.includes(value)) ?? nearest[0];
}
