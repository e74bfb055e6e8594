import { View } from 'react-native';

import { FilterOption } from '@/components/results/filter-option';
import { filterStyles } from '@/components/results/filter-styles';
import { Text } from '@/components/text';

import { toggle } from '../logic/filter-groups';

interface CheckListProps<Value> {
  title: string;
  options: { value: Value; label: string }[];
  /** Checked values; without any all flights pass. */
  chosen: Value[];
  onChange: (chosen: Value[]) => void;
  testID: string;
}

/** Group of check boxes of the filter. */
export function CheckList<Value extends string | number>({
  title,
  options,
  chosen,
  onChange,
  testID,
}: CheckListProps<Value>) {
  return (
    <View style={filterStyles.block}>
      <Text role="heading" look="heading">
        {title}
      </Text>
      {options.map(({ value, label }, index) => (
        <FilterOption
          key={value}
          testID={`${testID}-${index}`}
          label={label}
          isChecked={chosen.includes(value)}
          onPress={() => onChange(toggle(chosen, value))}
        />
      ))}
    </View>
  );
}
