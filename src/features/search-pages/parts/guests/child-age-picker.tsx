/*
 * Binds the list picker to one child: ages 1 to 17, a label counted from 1 and the phone's colour
 * scheme.
 */
import { StyleSheet, useColorScheme, View } from 'react-native';

import { ChildAgeListPicker } from './child-age-list-picker';

/**
 * The index runs from 0 to 16, so adding 1 gives 1 to 17 and leaves 0 free for no choice.
 */
const ages = Array.from({ length: 17 }, (_, index) => ({ label: String(index + 1), value: index + 1 }));

interface ChildAgePickerProps {
  index: number;
  /** 0 means not chosen yet. */
  selectedAge: number;
  onSelectAge: (age: number) => void;
  testID: string;
}

export function ChildAgePicker({ index, selectedAge, onSelectAge, testID }: ChildAgePickerProps) {
  return (
    <View style={styles.half}>
      <ChildAgeListPicker
        data={ages}
        selectedValue={selectedAge}
        onSelect={(age) => onSelectAge(Number(age))}
        placeholder={`Çocuk ${index + 1}`}
        isDarkMode={useColorScheme() === 'dark'}
        testID={testID}
      />
    </View>
  );
}

/**
 * Two fields share a row when the parent wraps.
 */
const styles = StyleSheet.create({ half: { width: '50%', padding: 6 } });
