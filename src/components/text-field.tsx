import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { colors } from './colors';
import { fonts } from './text';

export type TextFieldRef = TextInput;
export interface TextFieldProps extends TextInputProps {
  ref?: Ref<TextFieldRef>;
}

/** The field under every other one. What is typed here may be a card or passport number, so nothing is suggested or kept. */
export function TextField({ style, ...rest }: TextFieldProps) {
  return (
    <TextInput
      allowFontScaling={false}
      autoComplete="off"
      autoCorrect={false}
      placeholderTextColor={colors.hint}
      {...rest}
      style={[styles.field, style]}
    />
  );
}

type Field = ReturnType<typeof TextInput.State.currentlyFocusedInput>;

/** The field that is being typed in. In a browser the toolkit only knows the older call, which answers the field there. */
export function focusedField(): Field | null {
  const { State } = TextInput;
  return 'currentlyFocusedInput' in State
    ? State.currentlyFocusedInput()
    : ((State as typeof TextInput.State).currentlyFocusedField() as unknown as Field);
}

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
