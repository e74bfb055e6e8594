import { memo } from 'react';

import { CustomTextInput, type CustomTextInputProps } from './custom-text-input';
import type { Form } from './use-form';

export interface FormTextInputProps<Values extends object> extends CustomTextInputProps {
  form: Form<Values>;
  /** Name of a field that holds a text. */
  field: keyof Values;
  /** The field that the keyboard's "next" leads to. */
  next?: keyof Values;
  /** Removes characters that the field doesn't take. */
  clean?: (text: string) => string;
}

/** Memoized, so that typing in one field doesn't redraw the others. */
const Field = memo(CustomTextInput);

const asTyped = (text: string) => text;

/** A text field of a `useForm`, with its error. */
export function FormTextInput<Values extends object>({
  form,
  field,
  next,
  clean = asTyped,
  ...rest
}: FormTextInputProps<Values>) {
  // Taken out one by one, since only some of them change while typing.
  const { values, change, isWrong, errorOf, typing } = form;
  return (
    <Field
      {...typing(field, next)}
      value={String(values[field])}
      onChangeText={(text) => change({ [field]: clean(text) } as Partial<Values>)}
      error={isWrong(field)}
      errorText={errorOf(field)}
      {...rest}
    />
  );
}
