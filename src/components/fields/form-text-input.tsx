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

/** A text field of a `useForm`, with its error. */
export function FormTextInput<Values extends object>({
  form,
  field,
  next,
  clean = (text) => text,
  ...rest
}: FormTextInputProps<Values>) {
  return (
    <CustomTextInput
      {...form.typing(field, next)}
      value={String(form.values[field])}
      onChangeText={(text) => form.change({ [field]: clean(text) } as Partial<Values>)}
      error={form.isWrong(field)}
      errorText={form.errorOf(field)}
      {...rest}
    />
  );
}
