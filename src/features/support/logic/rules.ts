/*
 * Builds text rules for the customer forms; isEmail and isPhone give undefined for a good text and
 * a message otherwise.
 */
import type { Rule } from '@/components/fields/rules';
import { validateEmail } from '@/components/fields/validation';
import { isFullNumber, readPhone } from '@/core/helpers/phone';

/** Lets a rule ignore blanks around a text. */
export const trimmed =
  (rule: Rule<string>): Rule<string> =>
  (text, values) =>
    rule(text.trim(), values);

export const isEmail =
  (message = 'E-posta formatı geçersiz'): Rule<string> =>
  (text) =>
    validateEmail(text) ? undefined : message;

/**
 * Field ties the rule to forms that hold a text under the calling code's name.
 */
export const isPhone =
  <Field extends string>(callingCode: Field): Rule<string, Record<Field, string>> =>
  (text, values) =>
    isFullNumber(readPhone(text, values[callingCode]).whole) ? undefined : 'Geçerli bir telefon numarası giriniz';
