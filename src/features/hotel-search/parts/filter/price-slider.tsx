import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { RangeSlider } from '@/components/fields/range-slider';
import { Text } from '@/components/text';
import { TextField } from '@/components/text-field';
import { CurrencyDisplay } from '@/core/helpers/labels';
import { formatPrice } from '@/core/helpers/price';
import type { SelectedRange } from '@/core/records/hotel-search';

import { fullRanges } from '../../logic/filter-analytics';
import { settlePrice, typeHighest, typeLowest } from '../../logic/price-range';

import { filterStyles } from './filter-styles';

interface PriceSliderProps {
  /** The prices are those of the whole stay. */
  nights: number;
  price: SelectedRange;
  onChange: (price: SelectedRange) => void;
  testID: string;
}

export function PriceSlider({ nights, price, onChange, testID }: PriceSliderProps) {
  const { min, max } = fullRanges.price;
  return (
    <View testID={testID} style={[filterStyles.block, styles.block]}>
      <Text testID={`${testID}-title`} look="heading">
        {`Fiyat ${nights} gece`}
      </Text>
      <RangeSlider
        min={min}
        max={max}
        step={50}
        low={price.min}
        high={price.max}
        onChange={(low, high) => onChange({ min: low, max: high })}
        valueText={formatPrice}
        testID={`${testID}-slider`}
      />
      <View style={styles.boxes}>
        <Amount
          label="En Düşük"
          value={price.min === min ? '' : String(price.min)}
          onType={(text) => onChange(typeLowest(price, text))}
          testID={`${testID}-min-input`}
        />
        <Amount
          label="En Yüksek"
          value={price.max === max ? '' : String(price.max)}
          onType={(text) => onChange(typeHighest(price, text))}
          onEnd={() => onChange(settlePrice(price))}
          testID={`${testID}-max-input`}
        />
      </View>
    </View>
  );
}

interface AmountProps {
  label: string;
  value: string;
  onType: (text: string) => void;
  onEnd?: () => void;
  testID: string;
}

function Amount({ label, value, onType, onEnd, testID }: AmountProps) {
  return (
    <View style={styles.box}>
      <Text look="caption" color={colors.hint}>
        {label}
      </Text>
      <View style={styles.amount}>
        <TextField
          testID={testID}
          accessibilityLabel={label}
          value={value}
          onChangeText={onType}
          onBlur={onEnd}
          keyboardType="number-pad"
          maxLength={9}
          style={styles.field}
        />
        <Text color={colors.hint}>{CurrencyDisplay.TL}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { borderTopWidth: 1 },
  boxes: { flexDirection: 'row', gap: 12, marginTop: 8 },
  box: {
    flex: 1,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 8,
  },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { flex: 1, height: 28 },
});
