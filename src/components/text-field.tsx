import { createContext, useContext, useState, type Ref } from 'react';
import { Platform, StyleSheet, TextInput, View, type TextInputProps, type ViewProps } from 'react-native';

import { typedEmail, withPlainDigits } from '@/core/helpers/text';

import { browserName } from './browser-name';
import { colors } from './colors';
import { fonts } from './text';

export type TextFieldRef = TextInput;
export interface TextFieldProps extends TextInputProps {
  ref?: Ref<TextFieldRef>;
}

const TypingContext = createContext<(isTyping: boolean) => void>(() => {});

/** Frame around a text field, blue while it is typed in. */
export function TextFieldBox({ isWrong = false, style, ...rest }: ViewProps & { isWrong?: boolean }) {
  const [isTyping, setIsTyping] = useState(false);
  return (
    <TypingContext value={setIsTyping}>
      <View {...rest} style={[style, isTyping && !isWrong && styles.typing]} />
    </TypingContext>
  );
}

/**
 * Text field on which the others are built. What is typed here may be a card or passport number, so nothing is
 * suggested or kept.
 */
export function TextField({ style, onFocus, onBlur, onChangeText, ...rest }: TextFieldProps) {
  const setIsTyping = useContext(TypingContext);
  const isEmail = rest.keyboardType === 'email-address';
  return (
    <TextInput
      allowFontScaling={false}
      autoComplete="off"
      autoCorrect={false}
      placeholderTextColor={colors.hint}
      // Stands above an iPhone's number pads. A field without it would keep the bar of another.
      inputAccessoryViewButtonLabel={rest.returnKeyType === 'next' ? 'Sonraki' : 'Bitti'}
      {...rest}
      {...(Platform.OS === 'web' && { accessibilityLabel: browserName(rest) })}
      onChangeText={(text) => {
        const typed = withPlainDigits(text);
        onChangeText?.(isEmail ? typedEmail(typed) : typed);
      }}
      onFocus={(event) => {
        // In a browser a field that can only be read takes the focus, too.
        setIsTyping(rest.editable !== false);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setIsTyping(false);
        onBlur?.(event);
      }}
      style={[styles.field, style]}
    />
  );
}

/** Field that has the focus. Browsers keep it in view by themselves and don't need it. */
export const focusedField = () => (Platform.OS === 'web' ? null : TextInput.State.currentlyFocusedInput());

const styles = StyleSheet.create({
  typing: { borderColor: colors.selected },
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
