import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { RadioButton } from '@/components/fields/radio-button';

export interface Gender {
  id: string;
  name: string;
}

const genders = [
  { key: 'female', gender: { id: 'F', name: 'Kadın' } },
  { key: 'male', gender: { id: 'M', name: 'Erkek' } },
];

interface GenderChoiceProps {
  ref?: Ref<View>;
  selected: Gender;
  onSelected: (gender: Gender) => void;
  error?: boolean;
  /** Prefix of each button's test identifier. */
  testID: string;
}

export function GenderChoice({ ref, selected, onSelected, error = false, testID }: GenderChoiceProps) {
  return (
    <View ref={ref} collapsable={false} accessibilityRole="radiogroup" style={[styles.row, error && styles.faulty]}>
      {genders.map(({ key, gender }) => (
        <RadioButton
          key={key}
          testID={`${testID}-radio-button-${key}`}
          item={gender}
          selected={selected}
          onSelected={onSelected}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 28,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 6,
  },
  faulty: { borderColor: colors.error },
});
