/*
 * Draws one line with a check box and a label, pressed as a whole. It keeps no state: a press
 * hands the opposite of `value` to `onChange`, and the tick moves when the parent passes the new
 * value back.
 */
import { StyleSheet } from 'react-native';

import { CheckMark } from '@/components/fields/custom-check-box';
import { Text } from '@/components/text';

import { OptionRow } from '../option-row';

interface CheckboxRowProps {
  value: boolean;
  onChange: (value: boolean) => void;
  label: string;
  testID: string;
}

export function CheckboxRow({ value, onChange, label, testID }: CheckboxRowProps) {
  return (
    <OptionRow testID={testID} accessibilityRole="checkbox" aria-checked={value} onPress={() => onChange(!value)}>
      <CheckMark shape="square" size={20} isChecked={value} />
      <Text style={styles.label}>{label}</Text>
    </OptionRow>
  );
}

const styles = StyleSheet.create({ label: { flex: 1 } });
