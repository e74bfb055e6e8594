import { StyleSheet, View } from 'react-native';

import { RangeSlider } from '@/components/fields/range-slider';
import { filterStyles } from '@/components/results/filter-styles';
import { Text } from '@/components/text';

import { formatTime } from '../logic/filter-groups';

interface FlightTimeRangeFilterProps {
  label: string;
  hours: { min: number; max: number };
  onChange: (hours: { min: number; max: number }) => void;
  testID: string;
}

/** Filter for the hours between which a flight leaves. */
export function FlightTimeRangeFilter({ label, hours, onChange, testID }: FlightTimeRangeFilterProps) {
  return (
    <View style={filterStyles.block}>
      <Text role="heading" look="heading">
        {label}
      </Text>
      <RangeSlider
        min={0}
        max={24}
        step={0.5}
        low={hours.min}
        high={hours.max}
        onChange={(min, max) => onChange({ min, max })}
        valueText={formatTime}
        testID={testID}
      />
      <View style={styles.ends}>
        <Text testID={`${testID}-from`}>{formatTime(hours.min)}</Text>
        <Text testID={`${testID}-to`}>{formatTime(hours.max)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ ends: { flexDirection: 'row', justifyContent: 'space-between' } });
