import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Touchable } from '@/components/touchable';

interface CheckMarkProps {
  isChecked?: boolean;
  size?: number;
  borderColor?: string;
  fillColor?: string;
  shape?: 'circle' | 'square';
  disabled?: boolean;
}

interface CustomCheckBoxProps extends CheckMarkProps {
  onValueChange: (isChecked: boolean) => void;
  testID: string;
  /** Text of the row in which the box stands. */
  accessibilityLabel?: string;
}

export function CustomCheckBox({
  isChecked = false,
  onValueChange,
  size = 22,
  disabled = false,
  testID,
  accessibilityLabel,
  ...look
}: CustomCheckBoxProps) {
  return (
    <Touchable
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      disabled={disabled}
      hitSlop={10}
      onPress={() => onValueChange(!isChecked)}
      style={{ width: size, height: size }}
    >
      <CheckMark {...look} isChecked={isChecked} size={size} disabled={disabled} />
    </Touchable>
  );
}

/** Box without label, for a row that is pressed as a whole. */
export function CheckMark({
  isChecked = false,
  size = 22,
  borderColor = colors.line,
  fillColor = colors.selected,
  shape = 'circle',
  disabled = false,
}: CheckMarkProps) {
  const isRound = shape === 'circle';
  const markSize = size - 6;
  return (
    <View style={[styles.outline, { width: size, height: size, borderColor, borderRadius: isRound ? size / 2 : 4 }]}>
      {isChecked && (
        <View
          style={{
            width: markSize,
            height: markSize,
            borderRadius: isRound ? markSize / 2 : 2,
            backgroundColor: disabled ? markColors.disabled : fillColor,
          }}
        />
      )}
    </View>
  );
}

const markColors = { disabled: 'rgba(112, 112, 112, 0.3)' };

const styles = StyleSheet.create({
  outline: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
});
