/** A number is kept and sent with its country's code: "+905321234567". */

export const TURKEY = '+90';

/** What a phone field shows of a number. One from abroad keeps its code. */
export const nationalPart = (phone: string) => (phone.startsWith(TURKEY) ? phone.slice(TURKEY.length) : phone);

/** The number of a phone field and its country; a text with a code of its own is whole already. */
export const fullNumber = (text: string, callingCode = TURKEY) => (text.startsWith('+') ? text : callingCode + text);

export const digitsOf = (phone?: string | null) => (phone ?? '').replace(/\D/g, '');

/** The 0 with which a Turkish number is dialled at home has no place after the code. */
export const beginsWithZero = (phone: string) => phone.startsWith(`${TURKEY}0`);
export const zeroMessage = 'Lütfen telefon numarası girerken 0 (sıfır) ile başlamayınız.';

/** The exact length is known of Turkish numbers only. */
export const isFullNumber = (phone: string) =>
  phone.startsWith(TURKEY) ? /^\+90[1-9]\d{9}$/.test(phone) : /^\+\d{5,}$/.test(phone);
