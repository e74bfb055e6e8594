const plainLetters: Record<string, string> = {
  ç: 'c',
  Ç: 'c',
  ğ: 'g',
  Ğ: 'g',
  ş: 's',
  Ş: 's',
  ü: 'u',
  Ü: 'u',
  ı: 'i',
  İ: 'i',
  ö: 'o',
  Ö: 'o',
};

export const twoDigits = (value: number) => String(value).padStart(2, '0');

export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** Value of a score, which may come as a text with a decimal comma; NaN without one. */
export const scoreValue = (score?: number | string) => parseFloat(String(score).replace(',', '.'));

/** Turkish letters without their marks. */
export const withPlainLetters = (text: string) =>
  text.replace(/[çÇğĞşŞüÜıİöÖ]/g, (letter) => plainLetters[letter] ?? '');

/** Text with the digits of Arabic and Persian keyboards as 0 to 9. */
export const withPlainDigits = (text: string) => text.replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16));

/** Text in the form of the web site's addresses. Letters with accents of other languages are dropped. */
export function makeSlug(value: unknown): string {
  if (typeof value !== 'string') return '';
  return withPlainLetters(value)
    .replace(/[^a-zA-Z0-9\s-]/g, '')
    .replace(/[\s-]+/g, '-')
    .replace(/^-|-$/g, '')
    .toLowerCase();
}

/**
 * An e-mail address without the blank that keyboards put behind one, and with a plain i for "İ". Programs that made that
 * letter small have left its dot behind.
 */
export const typedEmail = (text: string) => text.trim().replaceAll('İ', 'i').replaceAll('\u0307', '');

/** An e-mail address as it is looked up. */
export const plainEmail = (text: string) => typedEmail(text).toLowerCase();

const idCharacters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** Random, but not safe enough for secrets. */
export function generateId(length = 40): string {
  let id = '';
  while (id.length < length) id += idCharacters[Math.floor(Math.random() * idCharacters.length)];
  return id;
}

/** Titles in bars are cut by their number of characters, not by their width. */
export function cutTitle(title: string, limit: number): string {
  return title.length > limit ? `${title.slice(0, limit)}...` : title;
}

/** The name inside a photo's "/origin/" address. */
export function getTextFromUrl(address?: string | null): string {
  const name = address?.split('/origin/')[1]?.split('/')[0] ?? '';
  const text = name.includes('-') ? name.slice(0, name.lastIndexOf('-')) : name;
  if (text.length <= 100) return text;
  const start = text.slice(0, 100);
  return start.includes(' ') ? start.slice(0, start.lastIndexOf(' ')) : start;
}
