import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { colors } from './colors';
import { Text } from './text';
import { Touchable } from './touchable';

export interface PillButtonProps {
  label: string;
  /** Icon after the label. */
  icon?: ReactNode;
  onPress?: () => void;
  /** Background of the button. */
  color?: string;
  /** Shows a spinner in place of the label and takes no press. */
  loading?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID: string;
  accessibilityLabel?: string;
}

/** Round-ended button on which the others are built. */
export function PillButton({
  label,
  icon,
  onPress,
  color = colors.action,
  loading = false,
  disabled = false,
  style,
  textStyle,
  testID,
  accessibilityLabel = testID,
}: PillButtonProps) {
  return (
    <Touchable
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      // Also said while the spinner stands in its place.
      accessibilityHint={accessibilityLabel === label ? undefined : label}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: color }, disabled && styles.disabled, style]}
    >
      {loading ? (
        <ActivityIndicator color={colors.white} />
      ) : (
        <>
          <Text look="emphasis" color={colors.white} style={[styles.label, textStyle]}>
            {label}
          </Text>
          {icon}
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 50,
    paddingHorizontal: 8,
    borderRadius: 25,
  },
  disabled: { opacity: 0.5 },
  label: { flexShrink: 1, textAlign: 'center' },
});
