import { callingCodeOf, readPhone, TURKEY } from '@/core/helpers/phone';

const TURKISH_LENGTH = 10;
/** Keys that a fast traveller presses before the field has answered. */
const KEYS_AHEAD = 3;

/**
 * Calling code and text of a phone field after an edit, or null when it is refused. Blanks and other signs are left out
 * where they are typed; a text that brings some along is refused whole.
 */
export function acceptPhoneEdit(edited: string, current: string, chosenCode: string) {
  const typed = edited.trim();
  const ownCode = callingCodeOf(typed);
  const rest = typed.slice(ownCode?.length);
  // A code that is typed in front of a number can't be told from its digits.
  if (ownCode && rest && typed === `+${current}`) return null;

  const bare = rest.replace(/(?!^\+)\D/g, '');
  const text = Math.abs(bare.length - current.length) > KEYS_AHEAD ? rest : bare;
  if (!/^\+?\d*$/.test(text)) return null;
  const callingCode = ownCode ?? chosenCode;
  const isTooLong = callingCode === TURKEY && readPhone(text).national.length > TURKISH_LENGTH;
  return isTooLong && text.length > current.length ? null : { callingCode, text };
}

/** Countries meant by a calling code that smaller neighbours share. */
const usualCountries = ['FI', 'GB', 'MA', 'RE', 'RU', 'US'];

interface Country {
  /** Two-letter code. */
  value: string;
  root: string;
}

/** The country that a calling code usually means. */
export function countryOf<Item extends Country>(callingCode: string, countries: Item[]): Item | undefined {
  const fitting = countries.filter(({ root }) => root === callingCode);
  return fitting.find(({ value }) => usualCountries.includes(value)) ?? fitting[0];
}
