import { FormTextInput, type FormTextInputProps } from '@/components/fields/form-text-input';
import { typeable } from '@/core/helpers/patterns';
import { withoutBlanks } from '@/core/helpers/text';

export interface IdentityInputProps<Values extends object> extends FormTextInputProps<Values> {
  isCitizen: boolean;
  /** Filters a typed identity number. */
  cleanCitizen?: (text: string) => string;
  /** Filters a typed passport number. */
  cleanPassport?: (text: string) => string;
}

/** Field for the number of a Turkish identity card or of a passport. Numbers pasted in groups still fit. */
export function IdentityInput<Values extends object>({
  isCitizen,
  cleanCitizen = typeable.citizenNo,
  cleanPassport = withoutBlanks,
  ...rest
}: IdentityInputProps<Values>) {
  const clean = isCitizen ? cleanCitizen : cleanPassport;
  return (
    <FormTextInput
      // Only a new field gets another keyboard.
      key={String(isCitizen)}
      {...rest}
      {...(isCitizen ? { keyboardType: 'number-pad' } : { autoCapitalize: 'characters' })}
      clean={(text) => clean(withoutBlanks(text))}
    />
  );
}
