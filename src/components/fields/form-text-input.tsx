import { memo } from 'react';

import { CustomTextInput, type CustomTextInputProps } from './custom-text-input';
import type { Form } from './use-form';

export interface FormTextInputProps<Values extends object> extends CustomTextInputProps {
  form: Form<Values>;
  /** Holds a text. */
  field: keyof Values;
  /** The field that the keyboard's "next" leads to. */
  next?: keyof Values;
  /** Leaves out what has no place in the field. */
  clean?: (text: string) => string;
}

/** A key in one field leaves the others as they are drawn. */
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
  // Apart from each other, for only some of them change with a key.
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
