import { callingCodeOf, readPhone, TURKEY } from '@/core/helpers/phone';

const TURKISH_LENGTH = 10;

/**
 * Calling code and text of a phone field after an edit, or null when it is refused. Blanks and other signs are left out,
 * also those that can't be seen in a copied number; a text with letters changes nothing.
 */
export function acceptPhoneEdit(edited: string, current: string, chosenCode: string) {
  if (/\p{L}/u.test(edited)) return { callingCode: chosenCode, text: current };
  const typed = edited.replace(/[^\d+]/g, '');
  const ownCode = callingCodeOf(typed);
  const rest = typed.slice(ownCode?.length);
  // A code that is typed in front of a number can't be told from its digits.
  if (ownCode && rest && edited === `+${current}`) return null;

  const text = rest.replace(/(?!^)\+/g, '');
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
