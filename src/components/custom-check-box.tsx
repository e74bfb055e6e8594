import { StyleSheet, View } from 'react-native';

import { Touchable } from './touchable';

interface CustomCheckBoxProps {
  isChecked?: boolean;
  onValueChange: (isChecked: boolean) => void;
  size?: number;
  borderColor?: string;
  fillColor?: string;
  shape?: 'circle' | 'square';
  disabled?: boolean;
  testID?: string;
  accessibilityLabel?: string;
}

export function CustomCheckBox({
  isChecked = false,
  onValueChange,
  size = 22,
  borderColor = '#cfd4da',
  fillColor = '#2A5AB3',
  shape = 'circle',
  disabled = false,
  testID,
  accessibilityLabel,
}: CustomCheckBoxProps) {
  const isRound = shape === 'circle';
  const markSize = size - 6;
  return (
    <Touchable
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      disabled={disabled}
      hitSlop={10}
      onPress={() => onValueChange(!isChecked)}
      style={[styles.outline, { width: size, height: size, borderColor, borderRadius: isRound ? size / 2 : 4 }]}
    >
      {isChecked && (
        <View
          style={{
            width: markSize,
            height: markSize,
            borderRadius: isRound ? markSize / 2 : 2,
            backgroundColor: disabled ? 'rgba(112, 112, 112, 0.3)' : fillColor,
          }}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  outline: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
});
