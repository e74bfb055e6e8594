import type { Rule } from '@/components/fields/rules';
import { validateEmail } from '@/components/fields/validation';
import { beginsWithZero, fullNumber, zeroMessage } from '@/core/helpers/phone';

/** Lets a rule ignore blanks around a text. */
export const trimmed =
  (rule: Rule<string>): Rule<string> =>
  (text, values) =>
    rule(text.trim(), values);

export const isEmail =
  (message = 'E-posta formatı geçersiz'): Rule<string> =>
  (text) =>
    validateEmail(text) ? undefined : message;

/** Refuses a leading 0: Turkish numbers are written as from abroad. */
export const noZero =
  <Field extends string>(callingCode: Field): Rule<string, Record<Field, string>> =>
  (phone, values) =>
    beginsWithZero(fullNumber(phone, values[callingCode])) ? zeroMessage : undefined;
