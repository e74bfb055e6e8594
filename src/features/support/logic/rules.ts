import type { Rule } from '@/components/fields/rules';
import { validateEmail } from '@/components/fields/validation';
import { beginsWithZero, fullNumber, TURKEY, zeroMessage } from '@/core/helpers/phone';

/** Lets a rule ignore blanks around a text. */
export const trimmed =
  (rule: Rule<string>): Rule<string> =>
  (text, values) =>
    rule(text.trim(), values);

export const isEmail =
  (message = 'E-posta formatı geçersiz'): Rule<string> =>
  (text) =>
    validateEmail(text) ? undefined : message;

/** Refuses a 0 before a Turkish number, or its country's code once more: they cut off its last digits. */
export const noPrefix =
  <Field extends string>(callingCode: Field): Rule<string, Record<Field, string>> =>
  (phone, values) => {
    const number = fullNumber(phone, values[callingCode]);
    if (beginsWithZero(number)) return zeroMessage;
    return number.startsWith(`${TURKEY}90`) ? 'Geçerli bir telefon numarası giriniz' : undefined;
  };
