import type { Ref } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { browserName } from './browser-name';
import { colors } from './colors';
import { fonts } from './text';

export type TextFieldRef = TextInput;
export interface TextFieldProps extends TextInputProps {
  ref?: Ref<TextFieldRef>;
}

/**
 * Text field on which the others are built. What is typed here may be a card or passport number, so nothing is
 * suggested or kept.
 */
export function TextField({ style, ...rest }: TextFieldProps) {
  return (
    <TextInput
      allowFontScaling={false}
      autoComplete="off"
      autoCorrect={false}
      placeholderTextColor={colors.hint}
      {...rest}
      {...(Platform.OS === 'web' && { accessibilityLabel: browserName(rest) })}
      style={[styles.field, style]}
    />
  );
}

/** Field that has the focus. Browsers keep it in view by themselves and don't need it. */
export const focusedField = () => (Platform.OS === 'web' ? null : TextInput.State.currentlyFocusedInput());

const styles = StyleSheet.create({
  field: {
    fontFamily: fonts.medium,
    fontSize: 14,
    color: colors.ink,
    minWidth: 0,
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
