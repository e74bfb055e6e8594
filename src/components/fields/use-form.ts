import { useRef, useState } from 'react';
import type { View } from 'react-native';

import type { TextFieldProps } from '@/components/text-field';

/** View of a field, to scroll to and to focus. */
type FieldView = Pick<View, 'measureInWindow'> & { focus?: () => void };

export type TypingProps = Pick<
  TextFieldProps,
  'ref' | 'onBlur' | 'returnKeyType' | 'submitBehavior' | 'onSubmitEditing'
>;

interface FormOptions {
  /**
   * What brings out a field's error before the form was to be sent: leaving the field, its first change (or that it
   * was filled in from the start), or nothing but `leave`. "early": the first change brings out all errors, but frames
   * turn red only when the form was to be sent. "asChecked": errors stay as the last check found them, whatever is typed
   * since.
   */
  errorsShow?: 'onceLeft' | 'onceChanged' | 'onceSent' | 'early' | 'asChecked';
}

const fieldsOf = <Values extends object>(part: Partial<Values>) => Object.keys(part) as (keyof Values)[];

/**
 * State of a form and its errors. All errors show once the form was to be sent; from then on they follow each change.
 */
export function useForm<Values extends object>(
  start: Values,
  findErrors: (values: Values) => Partial<Record<keyof Values, string>>,
  { errorsShow = 'onceLeft' }: FormOptions = {},
) {
  const [untouched] = useState(start);
  const [values, setValues] = useState(untouched);
  /** Fields whose error shows. */
  const [marked, setMarked] = useState<(keyof Values)[]>(() =>
    fieldsOf(start).filter((field) => errorsShow === 'onceChanged' && start[field]),
  );
  const fieldViews = useRef<Partial<Record<keyof Values, FieldView | null>>>({});
  const errors = findErrors(values);
  const [checked, setChecked] = useState<typeof errors>({});
  const shownErrors = errorsShow === 'asChecked' ? checked : errors;
  const hasChanged = values !== untouched;
  const showsAll = errorsShow === 'early' && hasChanged;

  const mark = (fields: (keyof Values)[]) => setMarked((held) => [...new Set([...held, ...fields])]);
  const leave = (field: keyof Values) => mark([field]);
  const refOf = (field: keyof Values) => (at: FieldView | null) => void (fieldViews.current[field] = at);

  return {
    values,
    hasChanged,
    change(part: Partial<Values>) {
      setValues((held) => ({ ...held, ...part }));
      if (errorsShow === 'onceChanged') mark(fieldsOf(part));
    },
    /** Puts the form back to how it began, without its errors; or some of its fields alone. */
    reset(fields?: (keyof Values)[]) {
      const begun = fields?.map((field) => [field, untouched[field]]);
      setValues((held) => (begun ? { ...held, ...Object.fromEntries(begun) } : untouched));
      setMarked((held) => held.filter((field) => fields && !fields.includes(field)));
    },
    leave,
    errorOf: (field: keyof Values) => (showsAll || marked.includes(field) ? shownErrors[field] : undefined),
    /** Whether the field's frame is red. */
    isWrong: (field: keyof Values) => marked.includes(field) && shownErrors[field] !== undefined,
    /** The `ref` of a field, or of a view around it. */
    refOf,
    /** What a text field needs to be one of several; the keyboard's "next" leads to `next`. */
    typing: (field: keyof Values, next?: keyof Values): TypingProps => ({
      ref: refOf(field),
      onBlur: () => errorsShow === 'onceLeft' && leave(field),
      returnKeyType: next ? 'next' : 'done',
      submitBehavior: next ? 'submit' : 'blurAndSubmit',
      onSubmitEditing: () => next && fieldViews.current[next]?.focus?.(),
    }),
    /** Shows every error. With one, `onError` gets the view of the first wrong field. */
    check(onValid: () => void, onError: (firstWrong: FieldView | null) => void) {
      mark(fieldsOf({ ...values, ...errors }));
      setChecked(errors);
      const [first] = fieldsOf(errors);
      if (first === undefined) onValid();
      else onError(fieldViews.current[first] ?? null);
    },
  };
}

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;
