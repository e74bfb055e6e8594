/*
 * Dresses `TouchableInput` as a bordered form field with an arrow, and leaves the picking to the
 * parent's `onPress`.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { TouchableInput } from '@/components/fields/touchable-input';

interface ChoiceInputProps {
  /** What a screen reader calls the picker. */
  label: string;
  text: string;
  onPress: () => void;
  error?: boolean;
  testID: string;
}

/** Picker that looks like a text field. */
export function ChoiceInput({ label, error = false, ...rest }: ChoiceInputProps) {
  return (
    <TouchableInput
      {...rest}
      accessibilityLabel={label}
      accessibilityRole="combobox"
      hasArrow
      style={[styles.field, error && styles.faulty]}
      inputStyle={styles.text}
    />
  );
}

/**
 * `faulty` changes just the border colour and must come after `field` in the style array, because
 * the later style wins.
 */
const styles = StyleSheet.create({
  field: { marginVertical: 8, marginHorizontal: 0, borderWidth: 1, borderColor: colors.line },
  text: { marginLeft: 0 },
  faulty: { borderColor: colors.errorFrame },
});
