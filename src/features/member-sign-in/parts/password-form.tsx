/*
 * Renders the inputs for a new password and its repetition, both bound to the shared form. Whether
 * they match is judged by the form's rules, not here.
 */
import { View } from 'react-native';

import { FormTextInput } from '@/components/fields/form-text-input';

import type { SignUpFormProps } from './complete-form';
import { usePasswordMask } from './use-password-mask';

export function PasswordForm({ form }: SignUpFormProps) {
  // One call for each input, so that the two don't share a mask.
  const mask = usePasswordMask('signinup-complete-password-toggle');
  const repeatMask = usePasswordMask('signinup-complete-repassword-toggle');
  // Marks both inputs as a password being chosen, so that autofill can offer a new one instead of
  // a saved one.
  const newPassword = { autoComplete: 'new-password', textContentType: 'newPassword' } as const;
  return (
    <View>
      <FormTextInput
        {...mask}
        {...newPassword}
        form={form}
        field="password"
        next="rePassword"
        testID="signinup-complete-password-input"
        placeholder="Şifre*"
      />
      <FormTextInput
        {...repeatMask}
        {...newPassword}
        form={form}
        field="rePassword"
        testID="signinup-complete-repassword-input"
        placeholder="Şifre Tekrar*"
      />
    </View>
  );
}
