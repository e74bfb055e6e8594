import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { PillButton } from '@/components/pill-button';

interface FilterFootProps {
  applyLabel?: string;
  disabled?: boolean;
  onApply: () => void;
  onClear: () => void;
  /** Prefix of the buttons' test identifiers: "filter" for "filter-clear-button". */
  testID: string;
}

/** Buttons at the foot of a filter screen. */
export function FilterFoot({ applyLabel = 'Sonuçları Göster', disabled, onApply, onClear, testID }: FilterFootProps) {
  return (
    <View style={styles.buttons}>
      <PillButton
        testID={`${testID}-show-results-button`}
        label={applyLabel}
        color={colors.selected}
        disabled={disabled}
        onPress={onApply}
        style={styles.apply}
      />
      <PillButton
        testID={`${testID}-clear-button`}
        label="Temizle"
        color={colors.white}
        disabled={disabled}
        onPress={onClear}
        style={styles.clear}
        textStyle={styles.clearText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  // The longer label stays on one line on a narrow phone.
  apply: { flex: 3 },
  clear: { flex: 2, borderWidth: 1, borderColor: colors.selected },
  clearText: { color: colors.selected },
});
