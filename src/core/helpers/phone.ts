export const TURKEY = '+90';

/** No calling code is the beginning of another one. */
const callingCodes = /^\+(1|7|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|[2-9]\d\d)/;

/** The calling code with which a text begins. */
export const callingCodeOf = (text: string) => callingCodes.exec(text)?.[0];

/** What is dialled before a number at home alone; elsewhere it is a 0. */
const homePrefixes: Record<string, RegExp> = {
  // A 0 that is pressed twice before a mobile number is forgiven; before others "00" begins a foreign one.
  [TURKEY]: /^(0(?!0[^5])|90)+/,
  '+1': /^1/,
  '+7': /^8(?=\d{10}$)/,
  '+36': /^06/,
  '+375': /^8?0/,
};

/** Countries whose numbers may begin with a 0 of their own. */
const withoutPrefix = ['+39', '+225', '+226', '+229', '+242', '+378', '+992'];

/**
 * Reads a number however it is written, by a traveller or by the agency. `national` is what follows the calling code,
 * `whole` is both, or "" without a number.
 */
export function readPhone(text: string | undefined, chosenCode = TURKEY) {
  const written = (text ?? '').replace(/[^\d+]/g, '');
  const callingCode = callingCodeOf(written) ?? chosenCode;
  // Eleven digits that begin with the code, in Denmark and Norway ten, are a number behind it, but Germany and Brazil
  // have areas 49 and 55.
  const ownCode = new RegExp(`^(\\+|00|(?=\\d{11}|4[57]\\d{8}$)(?!(49|55)\\d{9}$))${callingCode.slice(1)}`);
  const digits = digitsOf(written.replace(ownCode, ''));
  const national = withoutPrefix.includes(callingCode)
    ? digits
    : digits.replace(homePrefixes[callingCode] ?? /^0+/, '');
  return { callingCode, national, whole: national && callingCode + national };
}

/** A member's number as a text: a foreign one keeps its calling code. */
export function shownPhone(phone?: string) {
  const { callingCode, national, whole } = readPhone(phone);
  return callingCode === TURKEY ? national : whole;
}

/**
 * Whether a whole number can be one. Only of Turkish numbers length and beginning are known. Area codes are even; 316 and
 * 336 are none, but begin a Dutch or French mobile number that was typed with its code.
 */
export const isFullNumber = (phone: string) =>
  phone.startsWith(TURKEY)
    ? /^\+90((?!3[13]6)[2-4]\d[02468]|5\d\d|8[05]0)\d{7}$/.test(phone)
    : /^\+\d{5,15}$/.test(phone);

/** Whether a Turkish number is typed as it is dialled at home, which some forms refuse. */
export const beginsWithZero = (text: string, callingCode: string) => callingCode === TURKEY && text.startsWith('0');
export const zeroMessage = 'Lütfen telefon numarası girerken 0 (sıfır) ile başlamayınız.';

export const digitsOf = (text?: string | null) => (text ?? '').replace(/\D/g, '');
