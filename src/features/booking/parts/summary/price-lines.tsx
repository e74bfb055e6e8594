/*
 * Draws the rows of a booking's price summary. PriceLine turns one PriceRow into a label with an
 * amount and lets the tone decide weight, size and colour, while DiscountLines has writeAmount
 * write each discount of the summary and puts a badge before it. Both hand their texts to Amounts,
 * which sets the main amount above the local one. No state is held here: taking a discount off is
 * left to the caller's onRemove.
 */
import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { ReservationPriceSummary } from '@/core/records/reservation';
import { Drawing } from '@/icons/drawing';

import { writeAmount, type PriceRow } from '../../logic/price-rows';

interface AmountsProps {
  amount: string;
  localAmount?: string;
  /**
   * May be undefined: PriceLine passes that for a row without a tone, and the amount then takes
   * the theme's priceSummary colour.
   */
  color?: string;
  isLarge?: boolean;
  testID?: string;
}

/** Amount, and under it the same in lira. */
export function Amounts({ amount, localAmount, color, isLarge = false, testID }: AmountsProps) {
  const { priceSummary, priceLabel } = useHotelTheme();
  return (
    <View>
      <Text
        testID={testID}
        fontFamily={isLarge ? 'bold' : 'semibold'}
        fontSize={isLarge ? 16 : 13}
        color={color ?? priceSummary}
        style={styles.amount}
      >
        {amount}
      </Text>
      {localAmount && (
        <Text testID={testID && `${testID}-local`} fontSize={11} color={priceLabel} style={styles.amount}>
          {localAmount}
        </Text>
      )}
    </View>
  );
}

export function PriceLine({ id, label, note, tone, amount, localAmount }: PriceRow) {
  const theme = useHotelTheme();
  // The tone picks its colour from the map, so 'later' gives savingColor. Without a tone the
  // result is undefined, and the two sides fall back differently: the label to priceLabel, the
  // amount to priceSummary.
  const color = tone && { total: theme.priceSummary, charge: theme.chargeColor, later: theme.savingColor }[tone];
  const isTotal = tone === 'total';
  const name = isTotal ? 'price-summary-total' : 'price-summary-detail';
  // The total's ids carry no row id, so its row is 'price-summary-total-row', while a detail with
  // the id 'room' gets 'price-summary-detail-row-room'.
  const idOf = (part: string) => (isTotal ? `${name}-${part}` : `${name}-${part}-${id}`);
  return (
    <View testID={idOf('row')} style={[styles.line, styles.ruled, { borderColor: theme.cardLineColor }]}>
      <View style={styles.label}>
        <Text
          testID={idOf('label')}
          fontFamily={tone ? 'bold' : 'medium'}
          fontSize={isTotal ? 15 : 13}
          color={color ?? theme.priceLabel}
        >
          {label}
        </Text>
        {note && (
          <Text fontFamily="regular" fontSize={11} color={theme.priceLabel}>
            {note}
          </Text>
        )}
      </View>
      <Amounts testID={idOf('amount')} amount={amount} localAmount={localAmount} color={color} isLarge={isTotal} />
    </View>
  );
}

interface DiscountLinesProps {
  summary: ReservationPriceSummary;
  /**
   * Without it no badge can be pressed, whatever canRemove says.
   */
  onRemove?: (id: string | number) => void;
}

/** Discounts, each with a badge that removes it where that is offered. */
export function DiscountLines({ summary, onRemove }: DiscountLinesProps) {
  const theme = useHotelTheme();
  if (!summary.discounts?.length) return null;
  return (
    <View style={[styles.ruled, styles.discounts, { borderColor: theme.cardLineColor }]}>
      <Text testID="price-summary-section-title-discounts" look="detail" color={theme.priceLabel}>
        İndirimler
      </Text>
      {summary.discounts.map(({ id, name, amount, localAmount, canRemove }, index) => {
        // Both the discount and the caller must allow removal. Otherwise the badge stays as a
        // disabled label without the cross, and its hint is just the name.
        const isRemovable = canRemove && !!onRemove;
        // Spread into Amounts, with amount given again after it so that the minus wins: '50 EUR'
        // is shown as '-50 EUR'. Placed before the spread, the signed text would be overwritten.
        const written = writeAmount(summary, amount, localAmount);
        return (
          <View key={id} style={styles.line}>
            <Touchable
              testID={`price-summary-discount-badge-${index}`}
              accessibilityHint={isRemovable ? `${name} indirimini kaldır` : name}
              disabled={!isRemovable}
              hitSlop={8}
              onPress={() => onRemove?.(id)}
              style={[styles.badge, { borderColor: theme.savingColor }]}
            >
              <Text look="caption" color={theme.savingColor} style={styles.name}>
                {name}
              </Text>
              {isRemovable && <Drawing name="close" width={10} height={10} color={theme.savingColor} />}
            </Touchable>
            <Amounts
              testID={`price-summary-discount-amount-${index}`}
              {...written}
              amount={`-${written.amount}`}
              color={theme.savingColor}
            />
          </View>
        );
      })}
    </View>
  );
}

/**
 * React Native does not shrink the children of a row by itself. label, badge and name are allowed
 * to, so a long text gives way to the amount beside it.
 */
const styles = StyleSheet.create({
  amount: { textAlign: 'right' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  ruled: { paddingVertical: 12, borderTopWidth: 1 },
  label: { flexShrink: 1 },
  discounts: { gap: 8 },
  badge: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 14,
  },
  name: { flexShrink: 1 },
});
