/*
 * Draws a price filter as a slider with two number fields, all showing the same `price`. It keeps
 * no state: a slide, typed text or the end of typing is turned into a range by the functions of
 * `price-range` and handed to `onChange`, and the caller passes the result back as `price`.
 * `staysInRange` makes the fields accept only prices within `range`.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { RangeSlider } from '@/components/fields/range-slider';
import { Text } from '@/components/text';
import { TextField, TextFieldBox } from '@/components/text-field';
import { CurrencyDisplay } from '@/core/helpers/labels';
import { formatPrice } from '@/core/helpers/price';
import type { SelectedRange } from '@/core/records/hotel-search';

import { filterStyles } from './filter-styles';
import { PRICE_STEP, settlePrice, slideTo, typeHighest, typeLowest, typeWithin } from './price-range';

interface PriceSliderProps {
  title: string;
  /** Whole range of the slider. Its ends stand for no limit, and leave their field empty. */
  range: SelectedRange;
  /** Chosen prices. A typed one may lie outside the range. */
  price: SelectedRange;
  /** Always fills the fields, and takes no price outside the range. */
  staysInRange?: boolean;
  /**
   * Also called when typed text was ignored, then with the unchanged price.
   */
  onChange: (price: SelectedRange) => void;
  /** Formats a price for its field. */
  format?: (amount: number) => string;
  testID: string;
}

export function PriceSlider({
  title,
  range,
  price,
  staysInRange = false,
  onChange,
  format = String,
  testID,
}: PriceSliderProps) {
  const { min, max } = range;
  // A price at its own end of the range leaves the field empty: with 0 to 200000, a lowest price
  // of 0 gives an empty text and 500 is formatted. With `staysInRange` the 0 is written too.
  const write = (amount: number, end: number) => (amount === end && !staysInRange ? '' : format(amount));
  return (
    <View testID={testID} style={[filterStyles.block, styles.block]}>
      <Text testID={`${testID}-title`} look="heading">
        {title}
      </Text>
      <RangeSlider
        min={min}
        max={max}
        step={PRICE_STEP}
        low={price.min}
        high={price.max}
        onChange={(low, high) => onChange(slideTo(low, high))}
        valueText={formatPrice}
        testID={`${testID}-slider`}
      />
      <View style={styles.boxes}>
        <Amount
          label="En Düşük"
          value={write(price.min, min)}
          onType={(text) =>
            onChange(staysInRange ? typeWithin(price, 'min', text, range) : typeLowest(price, text, range))
          }
          testID={`${testID}-min-input`}
        />
        <Amount
          label="En Yüksek"
          value={write(price.max, max)}
          onType={(text) =>
            onChange(staysInRange ? typeWithin(price, 'max', text, range) : typeHighest(price, text, range))
          }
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
  /**
   * Called when the field loses focus. Only the highest price needs it, since that may be below
   * the lowest while being typed: 8 with a lowest of 500 then becomes 1500.
   */
  onEnd?: () => void;
  testID: string;
}

/** Field for a price. It fills its box, so that a touch anywhere on it is meant for the field. */
function Amount({ label, value, onType, onEnd, testID }: AmountProps) {
  return (
    <TextFieldBox style={styles.box}>
      <TextField
        testID={testID}
        accessibilityLabel={label}
        value={value}
        onChangeText={onType}
        onBlur={onEnd}
        keyboardType="number-pad"
        maxLength={11}
        style={styles.field}
      />
      <Text look="caption" color={colors.hint} style={styles.label}>
        {label}
      </Text>
      <Text color={colors.hint} style={styles.currency}>
        {CurrencyDisplay.TL}
      </Text>
    </TextFieldBox>
  );
}

/**
 * The field's padding leaves room for the label above the number and the currency to its right,
 * both laid over it. They ignore touches, so a press on them reaches the field. The block adds the
 * upper line that the shared style lacks.
 */
const styles = StyleSheet.create({
  block: { borderTopWidth: 1 },
  boxes: { flexDirection: 'row', gap: 12, marginTop: 8 },
  box: { flex: 1, borderWidth: 1, borderColor: colors.line, borderRadius: 8 },
  field: { height: 60, paddingTop: 24, paddingRight: 42, paddingBottom: 4, paddingLeft: 14 },
  label: { position: 'absolute', top: 8, left: 14, pointerEvents: 'none' },
  currency: { position: 'absolute', right: 14, bottom: 10, pointerEvents: 'none' },
});
