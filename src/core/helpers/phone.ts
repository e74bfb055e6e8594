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
 * Number in a field after an edit. A prefix goes away as it is typed. Put before a whole number it is refused instead of
 * removed, since it has cut off the last digits.
 */
export function editNumber(text: string, before: string, callingCode: string) {
  if (text.length === before.length - 1) return text; // a digit was deleted
  if (callingCode === TURKEY) {
    // Only the 0 tells that a 9 put in front was the code's.
    if (text.startsWith('90') && before.startsWith(`9${text.slice(2)}`)) return before.slice(1);
    if (isFullNumber(TURKEY + before) && text === `9${before.slice(0, -1)}`) return before;
  }
  const rest = withoutPrefix(text, callingCode);
  return rest === text || text.slice(0, -1) === before ? rest : before;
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
