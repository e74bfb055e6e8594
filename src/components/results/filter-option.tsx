/*
 * Draws one row of a filter group: a square check mark with a label, the whole row being the
 * control. It keeps no state; `isChecked` comes from the caller and a press only calls `onPress`.
 */
import { StyleSheet } from 'react-native';

import { CheckMark } from '@/components/fields/custom-check-box';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

interface FilterOptionProps {
  label: string;
  isChecked: boolean;
  onPress: () => void;
  /** Number of options above it in its branch. */
  level?: number;
  testID: string;
}

/** Row with a check box, pressed as a whole. */
export function FilterOption({ label, isChecked, onPress, level = 0, testID }: FilterOptionProps) {
  // Each level indents by 24, so level 2 starts 48 in.
  return (
    <Touchable
      testID={testID}
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      onPress={onPress}
      style={[styles.option, { paddingLeft: level * 24 }]}
    >
      <CheckMark shape="square" isChecked={isChecked} />
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingVertical: 8 },
  label: { flex: 1 },
});
