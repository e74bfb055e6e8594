import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { TextField, type TextFieldProps } from '@/components/text-field';
import { Touchable } from '@/components/touchable';
import { FeaturesSvg } from '@/icons/features-svg';

import { FieldFrame } from './field-frame';

export interface CustomTextInputProps extends TextFieldProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  icon?: ReactNode;
  rightIcon?: ReactNode;
  /** Masks the text and brings an eye button. */
  secureText?: boolean;
  error?: boolean;
  errorText?: string;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  disableCopyPaste?: boolean;
}

/** Other props go to the field itself and win, `style` included. */
export function CustomTextInput({
  title,
  titleStyle,
  icon,
  rightIcon,
  secureText = false,
  error,
  errorText,
  containerStyle,
  inputStyle,
  disableCopyPaste = false,
  testID,
  ...rest
}: CustomTextInputProps) {
  const [isMasked, setIsMasked] = useState(secureText);
  const end = (
    <>
      {rightIcon && <View style={styles.rightIcon}>{rightIcon}</View>}
      {secureText && (
        <Touchable
          testID={`${testID ?? 'text-input'}-eye-button`}
          accessibilityLabel={isMasked ? 'Göster' : 'Gizle'}
          hitSlop={12}
          onPress={() => setIsMasked(!isMasked)}
        >
          <FeaturesSvg icon="eye" width={20} height={20} color={colors.hint} />
        </Touchable>
      )}
    </>
  );
  return (
    <FieldFrame
      icon={icon}
      title={title}
      titleStyle={[styles.title, titleStyle]}
      end={end}
      error={error}
      errorText={errorText}
      style={containerStyle}
    >
      <TextField
        testID={testID}
        accessibilityLabel={testID}
        accessibilityHint={[title ?? rest.placeholder, errorText].filter(Boolean).join('. ')}
        autoCapitalize="none"
        contextMenuHidden={disableCopyPaste}
        secureTextEntry={isMasked}
        style={[styles.field, title ? styles.belowTitle : null, inputStyle]}
        {...rest}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  rightIcon: { marginRight: 10 },
  // A touch on it is meant for the field, which fills its box.
  title: { position: 'absolute', top: 5, left: 0, right: 0, lineHeight: 16, pointerEvents: 'none' },
  field: { flex: 1 },
  belowTitle: { paddingTop: 21 },
});
