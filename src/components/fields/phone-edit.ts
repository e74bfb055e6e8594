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
  // A number that came with the code of another country is corrected as a whole.
  if (root !== TURKEY || (current.startsWith('+') && text.startsWith('+'))) return text;
  if (guardsPaste && text.length > current.length + 1 && text.length > TURKISH_LENGTH) return null;
  return text.slice(0, TURKISH_LENGTH);
}
