import { FormTextInput, type FormTextInputProps } from '@/components/fields/form-text-input';
import { typeable } from '@/core/helpers/patterns';

export interface IdentityInputProps<Values extends object> extends FormTextInputProps<Values> {
  isCitizen: boolean;
  /** What the field takes of a passport's number. */
  cleanPassport?: (text: string) => string;
}

/** The number of a Turkish identity card, or of a passport. Pasted in groups, it still fits. */
export function IdentityInput<Values extends object>({
  isCitizen,
  cleanPassport,
  ...rest
}: IdentityInputProps<Values>) {
  return (
    <FormTextInput
      // Another keyboard needs another field.
      key={String(isCitizen)}
      {...rest}
      {...(isCitizen
        ? { keyboardType: 'number-pad', clean: typeable.citizenNo }
        : { autoCapitalize: 'characters', clean: cleanPassport })}
    />
  );
}
