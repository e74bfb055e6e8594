import { FormTextInput, type FormTextInputProps } from '@/components/fields/form-text-input';
import { typeable } from '@/core/helpers/patterns';

export interface IdentityInputProps<Values extends object> extends FormTextInputProps<Values> {
  isCitizen: boolean;
  /** Filters a typed passport number. */
  cleanPassport?: (text: string) => string;
}

/** Field for the number of a Turkish identity card or of a passport. Numbers pasted in groups still fit. */
export function IdentityInput<Values extends object>({
  isCitizen,
  cleanPassport,
  ...rest
}: IdentityInputProps<Values>) {
  return (
    <FormTextInput
      // Only a new field gets another keyboard.
      key={String(isCitizen)}
      {...rest}
      {...(isCitizen
        ? { keyboardType: 'number-pad', clean: typeable.citizenNo }
        : { autoCapitalize: 'characters', clean: cleanPassport })}
    />
  );
}
