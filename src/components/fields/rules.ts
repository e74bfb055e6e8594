/** Returns the error of a field, if it has one. */
export type Rule<Value, Values = unknown> = (value: Value, values: Values) => string | undefined;

export const required = (value: unknown) => (value ? undefined : 'Bu alan zorunludur');

export const atLeast =
  (length: number): Rule<string> =>
  (text) =>
    text.length >= length ? undefined : `En az ${length} karakter olmalı`;

export const atMost =
  (length: number): Rule<string> =>
  (text) =>
    text.length <= length ? undefined : `En fazla ${length} karakter olmalı`;

/** For `useForm`: each wrong field with the first rule that it breaks. */
export const followRules =
  <Values extends object>(rules: { [Field in keyof Values]?: Rule<Values[Field], Values>[] }) =>
  (values: Values) => {
    const errors: Partial<Record<keyof Values, string>> = {};
    for (const field in rules) {
      const messages = rules[field]?.map((rule) => rule(values[field], values));
      const first = messages?.find(Boolean);
      if (first) errors[field] = first;
    }
    return errors;
  };
