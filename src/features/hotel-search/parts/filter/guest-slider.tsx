import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { RangeSlider } from '@/components/fields/range-slider';
import { LinearBackground } from '@/components/linear-background';
import { filterStyles } from '@/components/results/filter-styles';
import { Text } from '@/components/text';
import type { SelectedRange } from '@/core/records/hotel-search';

import { fullRanges } from '../../logic/filter-analytics';

interface GuestSliderProps {
  score: SelectedRange;
  onChange: (score: SelectedRange) => void;
  testID: string;
}

export function GuestSlider({ score, onChange, testID }: GuestSliderProps) {
  const { min, max } = fullRanges.score;
  return (
    <View testID={testID} style={filterStyles.block}>
      <View style={styles.heading}>
        <Text testID={`${testID}-title`} look="heading">
          Misafir Puanı
        </Text>
        <View style={styles.pill}>
          <Text testID={`${testID}-range`} look="label" color={colors.accent}>
            {`${score.min} - ${score.max}`}
          </Text>
        </View>
      </View>
      <RangeSlider
        min={min}
        max={max}
        step={1}
        low={score.min}
        high={score.max}
        onChange={(low, high) => onChange({ min: low, max: high })}
        rail={<LinearBackground />}
        testID={`${testID}-slider`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  pill: { paddingVertical: 3, paddingHorizontal: 12, borderRadius: 12, backgroundColor: colors.tint },
});
