import type { ReactNode } from 'react';
import { StyleSheet, View, type AccessibilityRole, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

interface TouchableInputProps {
  icon?: ReactNode;
  text?: string;
  rightIcon?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  hasArrow?: boolean;
  testID: string;
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
}

/** Looks like a field, but only opens the screen where the choice is made. */
export function TouchableInput({
  icon,
  text,
  rightIcon,
  onPress,
  style,
  inputStyle,
  hasArrow = false,
  testID,
  accessibilityLabel,
  accessibilityRole = 'button',
}: TouchableInputProps) {
  return (
    <Touchable
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      aria-valuetext={text}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <View>{icon}</View>
      <Text numberOfLines={1} color={colors.hint} style={[styles.text, inputStyle]}>
        {text}
      </Text>
      <View style={styles.end}>
        {rightIcon}
        {hasArrow && <Drawing name="chevron-down" width={14} color={colors.hint} />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    marginTop: 10,
    marginHorizontal: 20,
    paddingHorizontal: 15,
    borderWidth: 0.5,
    borderColor: colors.hint,
    borderRadius: 6,
  },
  text: { flexShrink: 1, marginLeft: 14, marginRight: 10 },
  end: { marginLeft: 'auto' },
});
