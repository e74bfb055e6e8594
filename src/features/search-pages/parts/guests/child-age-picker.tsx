import { StyleSheet, useColorScheme, View } from 'react-native';

import { ChildAgeListPicker } from './child-age-list-picker';

const ages = Array.from({ length: 17 }, (_, index) => ({ label: String(index + 1), value: index + 1 }));

interface ChildAgePickerProps {
  /** Of the child, from 0. */
  index: number;
  /** 0 while there is none. */
  selectedAge: number;
  onSelectAge: (age: number) => void;
  testID: string;
}

/** Half as wide as the screen: two stand in a row. */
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

const styles = StyleSheet.create({ half: { width: '50%', padding: 6 } });
