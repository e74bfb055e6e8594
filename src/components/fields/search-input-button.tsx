import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { TouchableInput } from './touchable-input';

interface SearchInputButtonProps {
  label?: string;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  testID: string;
  accessibilityLabel?: string;
}

/** `TouchableInput` that stands beside others in a row. */
export function SearchInputButton({ label, leftIcon, style, ...rest }: SearchInputButtonProps) {
  return (
    <TouchableInput {...rest} icon={leftIcon} text={label} style={[styles.row, style]} inputStyle={styles.label} />
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 0, marginHorizontal: 5 },
  label: { marginLeft: 10 },
});
