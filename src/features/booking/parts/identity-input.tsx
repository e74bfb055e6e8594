import { FormTextInput } from '@/components/fields/form-text-input';
import type { Form } from '@/components/fields/use-form';

interface IdentityInputProps<Values extends object> {
  form: Form<Values>;
  field: keyof Values;
  next?: keyof Values;
  isCitizen: boolean;
  placeholder: string;
  /** How much of a passport's number is taken. */
  passportLength: number;
  testID: string;
}

const identityNumber = (text: string) => text.replace(/\D/g, '').slice(0, 11);

/** The number of a Turkish identity card, or of a passport. Pasted in groups, it still fits. */
export function IdentityInput<Values extends object>({
  isCitizen,
  passportLength,
  ...rest
}: IdentityInputProps<Values>) {
  return (
    <FormTextInput
      // Another keyboard needs another field.
      key={String(isCitizen)}
      errorText={undefined}
      {...rest}
      {...(isCitizen
        ? { keyboardType: 'number-pad', clean: identityNumber }
        : { autoCapitalize: 'characters', clean: (text) => text.slice(0, passportLength) })}
    />
  );
}
