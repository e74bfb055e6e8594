const letters = "a-zA-ZğüşıöçĞÜŞİÖÇ\\s\\-'";

export const REGEX_NAME = new RegExp(`^[${letters}]+$`);
/** At least eight characters without a blank, among them a small letter, a capital and a digit. */
export const REGEX_PASSWORD = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[a-zA-Z\d\S]{8,}$/;
export const REGEX_CITIZEN_ID = /^[1-9]{1}[0-9]{10}$/;
export const REGEX_PASSPORT = /^[a-zA-Z0-9]{7,20}$/;
export const REGEX_TURKISH_MOBILE_PHONE = /^(05|5)[0-9]{2}\s?[0-9]{3}\s?[0-9]{2}\s?[0-9]{2}$/;
export const REGEX_GENERIC_PHONE_NUMBER = /^[0-9]{4,15}$/;

const notInNames = new RegExp(`[^${letters}]`, 'g');

/** What comes nearest to letters that have no accent to lose. */
const nearest: Record<string, string> = { ł: 'l', ə: 'e', ø: 'o', đ: 'd', ð: 'd', þ: 'th', ß: 'ss', æ: 'ae', œ: 'oe' };

function plainLetter(letter: string) {
  const plain = nearest[letter.toLowerCase()] ?? letter.normalize('NFD');
  return letter === letter.toLowerCase() ? plain : plain.toUpperCase();
}

/** Filters that keep only the characters that a field allows. */
export const typeable = {
  /** Letters of other languages become those that look like them. */
  name: (text: string) =>
    text
      .normalize()
      .replace(/[’‘ʻʼ]/g, "'")
      .replace(notInNames, plainLetter)
      .replace(notInNames, ''),
  citizenNo: (text: string) => text.replace(/\D/g, '').slice(0, 11),
  /** An identity number, or a passport's that is typed before citizenship is switched off. */
  eitherNo: (text: string) => /\d{11}/.exec(text)?.[0] ?? text.replace(/[^a-zA-Z0-9]/g, '').slice(0, 11),
  passportNo: (text: string) =>
    text
      .replace(/[^a-zA-Z0-9]/g, '')
      .toUpperCase()
      .slice(0, 20),
};

/** Checks the last two digits, which follow from the others. */
export function validateTCIdentity(value?: string | null): boolean {
  if (!value || !REGEX_CITIZEN_ID.test(value)) return false;
  const digits = Array.from(value, Number);
  const sum = (positions: number[]) => positions.reduce((total, position) => total + digits[position]!, 0);
  const odd = sum([0, 2, 4, 6, 8]);
  const even = sum([1, 3, 5, 7]);
  const tenth = (((7 * odd - even) % 10) + 10) % 10;
  return digits[9] === tenth && digits[10] === (odd + even + tenth) % 10;
}
