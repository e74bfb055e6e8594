/*
 * An e-mail input that can be locked once its address is in use. The remaining props are spread
 * last, so a caller can replace the presets, the container style included.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { CustomTextInput, type CustomTextInputProps } from '@/components/fields/custom-text-input';

interface AddressFieldProps extends CustomTextInputProps {
  /** Read-only: the sign-up has begun with it. */
  isKnown?: boolean;
}

/**
 * The default of editable is derived from isKnown, which therefore has to be destructured first.
 * An explicit editable wins, but the pale background still follows isKnown.
 */
export function AddressField({ isKnown = false, editable = !isKnown, ...rest }: AddressFieldProps) {
  return (
    <CustomTextInput
      keyboardType="email-address"
      autoComplete="email"
      editable={editable}
      containerStyle={isKnown && styles.known}
      placeholder="E-posta"
      {...rest}
    />
  );
}

const styles = StyleSheet.create({ known: { backgroundColor: colors.pale } });
