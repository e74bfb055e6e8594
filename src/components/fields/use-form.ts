import { useRef, useState } from 'react';
import type { View } from 'react-native';

import type { TextFieldProps } from '@/components/text-field';

/** What a form needs of a field on the screen. */
type Place = Pick<View, 'measureInWindow'> & { focus?: () => void };

export type TypingProps = Pick<
  TextFieldProps,
  'ref' | 'onBlur' | 'returnKeyType' | 'submitBehavior' | 'onSubmitEditing'
>;

interface FormOptions {
  /** Every error is written from the first change on; frames turn red only when the form was to be sent. */
  tellsEarly?: boolean;
  /** Fields are marked as the last check found them, whatever was typed before or since. */
  marksAtCheck?: boolean;
}

/**
 * What stands in a form, and what is wrong with it. A field's error shows once the field has been left, all of them once
 * the form was to be sent; from then on they follow each change.
 */
export function useForm<Values extends object>(
  start: Values,
  findErrors: (values: Values) => Partial<Record<keyof Values, string>>,
  { tellsEarly = false, marksAtCheck = false }: FormOptions = {},
) {
  const [untouched] = useState(start);
  const [values, setValues] = useState(untouched);
  const [left, setLeft] = useState<Partial<Record<keyof Values, true>>>({});
  const [checked, setChecked] = useState<Partial<Record<keyof Values, string>>>();
  const places = useRef<Partial<Record<keyof Values, Place | null>>>({});
  const errors = findErrors(values);
  const marks = (marksAtCheck && checked) || errors;
  const marksLeft = !tellsEarly && !marksAtCheck;
  const isMarked = (field: keyof Values) => checked !== undefined || (marksLeft && left[field] === true);
  const isTold = tellsEarly && values !== untouched;

  const leave = (field: keyof Values) => setLeft((held) => ({ ...held, [field]: true }));
  const place = (field: keyof Values) => (at: Place | null) => void (places.current[field] = at);

  return {
    values,
    change: (part: Partial<Values>) => setValues((held) => ({ ...held, ...part })),
    leave,
    errorOf: (field: keyof Values) => (isTold || isMarked(field) ? marks[field] : undefined),
    /** Whether the field's frame is red. */
    isWrong: (field: keyof Values) => isMarked(field) && marks[field] !== undefined,
    /** The `ref` of a field, or of a view around it. */
    place,
    /** What a text field needs to be one of several; the keyboard's "next" leads to `next`. */
    typing: (field: keyof Values, next?: keyof Values): TypingProps => ({
      ref: place(field),
      onBlur: () => leave(field),
      returnKeyType: next ? 'next' : 'done',
      submitBehavior: next ? 'submit' : 'blurAndSubmit',
      onSubmitEditing: () => next && places.current[next]?.focus?.(),
    }),
    /** Shows every error. With one, `onError` is told where the first of them stands. */
    check(onValid: () => void, onError: (place: Place | null) => void) {
      setChecked(errors);
      const [first] = Object.keys(errors) as (keyof Values)[];
      if (first === undefined) onValid();
      else onError(places.current[first] ?? null);
    },
  };
}

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;
