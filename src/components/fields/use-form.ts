import { useRef, useState } from 'react';
import type { View } from 'react-native';

/** What a form needs of a field on the screen. */
type Place = Pick<View, 'measureInWindow'> & { focus?: () => void };

/**
 * What stands in a form, and what is wrong with it. A field's error shows once the field has been left, all of them once
 * the form was to be sent; from then on they follow each change.
 */
export function useForm<Values extends object>(
  start: Values,
  findErrors: (values: Values) => Partial<Record<keyof Values, string>>,
) {
  const [values, setValues] = useState(start);
  const [left, setLeft] = useState<Partial<Record<keyof Values, true>>>({});
  const [wasChecked, setWasChecked] = useState(false);
  const places = useRef<Partial<Record<keyof Values, Place | null>>>({});
  const errors = findErrors(values);

  return {
    values,
    change: (part: Partial<Values>) => setValues((held) => ({ ...held, ...part })),
    leave: (field: keyof Values) => setLeft((held) => ({ ...held, [field]: true })),
    errorOf: (field: keyof Values) => (wasChecked || left[field] ? errors[field] : undefined),
    /** The `ref` of a field, or of a view around it. */
    place: (field: keyof Values) => (place: Place | null) => void (places.current[field] = place),
    focus: (field: keyof Values) => places.current[field]?.focus?.(),
    /** Shows every error. With one, `onError` is told where the first of them stands. */
    check(onValid: () => void, onError: (place: Place | null) => void) {
      setWasChecked(true);
      const [first] = Object.keys(errors) as (keyof Values)[];
      if (first === undefined) onValid();
      else onError(places.current[first] ?? null);
    },
  };
}

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;
