/** A number is kept and sent with its country's code: "+905321234567". */

export const TURKEY = '+90';

/** Part of a number that a phone field shows. A foreign one keeps its code. */
export const nationalPart = (phone: string) => (phone.startsWith(TURKEY) ? phone.slice(TURKEY.length) : phone);

/** Number from a phone field and its country's code; a text with a code of its own is complete already. */
export const fullNumber = (text: string, callingCode = TURKEY) => (text.startsWith('+') ? text : callingCode + text);

/** Typed number without the 0 of domestic calls, or the 90 that is Turkey's code already. */
export const withoutPrefix = (text: string, callingCode: string) =>
  callingCode === TURKEY ? text.replace(/^(0|90)+/, '') : text;

/**
 * Number in a field after an edit. A prefix goes away as it is typed. One that came otherwise, or stands before a whole
 * number, has cut off the last digits, and is refused.
 */
export function editNumber(text: string, before: string, callingCode: string) {
  const more = text.length - before.length;
  if (more === -1) return text; // a digit was deleted
  const rest = withoutPrefix(text, callingCode);
  if (more === 1) return rest;
  const hasCut = callingCode === TURKEY && isFullNumber(TURKEY + before) && text === `9${before.slice(0, -1)}`;
  return rest === text && !hasCut ? text : before;
}

export const digitsOf = (phone?: string | null) => (phone ?? '').replace(/\D/g, '');

/** Whether a Turkish number still has the 0 of domestic calls, which must not follow the code. */
export const beginsWithZero = (phone: string) => phone.startsWith(`${TURKEY}0`);
export const zeroMessage = 'Lütfen telefon numarası girerken 0 (sıfır) ile başlamayınız.';

/**
 * Whether a number is complete. The exact length is known of Turkish numbers only. One that begins with 9 has Turkey's
 * code twice, and lacks its last digits.
 */
export const isFullNumber = (phone: string) =>
  phone.startsWith(TURKEY) ? /^\+90[1-8]\d{9}$/.test(phone) : /^\+\d{5,}$/.test(phone);
