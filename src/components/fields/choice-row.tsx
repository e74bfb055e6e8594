import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

interface ChoiceRowProps {
  label: string;
  isChosen: boolean;
  onPress: () => void;
  testID: string;
}

/** Radio button in a column, with its label. */
export function ChoiceRow({ label, isChosen, onPress, testID }: ChoiceRowProps) {
  return (
    <Touchable
      testID={testID}
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={styles.option}
    >
      <View style={styles.mark}>{isChosen && <View style={styles.dot} />}</View>
      <Text look="heading" color={colors.ink}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderWidth: 1,
    borderColor: colors.hint,
    borderRadius: 8,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.selected },
});
