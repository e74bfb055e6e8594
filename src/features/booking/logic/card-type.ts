/** Number pattern of each brand; the first that fits wins. */
const brands: [name: string, number: RegExp][] = [
  ['visa', /^4\d{12}(\d{3})?$/],
  ['amex', /^3[47]\d{13}$/],
  ['mastercard', /^(5[1-5]|2[2-7])\d{14}$/],
  ['discover', /^(6011\d{12,}|62[24568]\d{13,}|6[45]\d{14,})$/],
  ['diners', /^3[0689]\d{12,}$/],
  ['jcb', /^35\d{14,}$/],
  ['unionpay', /^(62|81)\d{14,}$/],
];

/** The brand of a card; "other" for any that isn't known. */
export function checkCardType(cardNumber: string): string {
  const digits = cardNumber.replace(/\s/g, '');
  return brands.find(([, number]) => number.test(digits))?.[0] ?? 'other';
}
