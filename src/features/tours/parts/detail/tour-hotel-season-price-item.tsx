/*
 * Shows the price of one room kind with a button to pick it. The lower of the two prices comes
 * first, followed by the lira amount and, for a discount that is large enough, the rate with the
 * former price. Nothing is stored; the press goes straight to onSelect.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { formatPriceWithDecimal } from '@/core/helpers/price';

import { Discount } from '../discount';
import { LiraPrice } from '../lira-price';

interface TourHotelSeasonPriceItemProps {
  /** Price before a discount. */
  price?: number;
  discountedPrice?: number;
  /** Discount in per cent. */
  discountRate?: number;
  currency?: string;
  /** Price to be paid, in lira. */
  tlTotalPrice?: number;
  onSelect: () => void;
  testID: string;
}

/** Discounts up to this many per cent aren't shown. */
const SMALL_DISCOUNT = 3;

export function TourHotelSeasonPriceItem(props: TourHotelSeasonPriceItemProps) {
  // A missing price becomes 0 and hides the amounts, while the button stays in place.
  const { price = 0, discountedPrice, discountRate = 0, currency, tlTotalPrice, onSelect, testID } = props;
  const lira = (
    <LiraPrice
      currency={currency}
      amount={tlTotalPrice}
      format={formatPriceWithDecimal}
      hasNote={false}
      testID="tour-list-card-price"
    />
  );
  // A missing or zero discountedPrice falls back to price, and one above price is capped by it.
  // With 1000, 900 and a rate of 10 the row shows 900, then 10 per cent and 1000. The threshold is
  // tested before rounding: 3 stays hidden, but 3.4 appears as 3.
  return (
    <View style={styles.offer}>
      {price > 0 && (
        <View style={styles.prices}>
          <Text look="price" color={colors.offer}>
            {formatPriceWithDecimal(Math.min(price, discountedPrice || price), currency)}
          </Text>
          {lira}
          {discountRate > SMALL_DISCOUNT && (
            <>
              <Discount rate={Math.round(discountRate)} price={formatPriceWithDecimal(price, currency)} />
              {lira}
            </>
          )}
        </View>
      )}
      <PillButton testID={testID} label="Seç" color={colors.selected} onPress={onSelect} style={styles.button} />
    </View>
  );
}

/**
 * The automatic left margin keeps the offer at the right edge, even after it wraps below its
 * label.
 */
const styles = StyleSheet.create({
  offer: { flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 'auto' },
  prices: { alignItems: 'flex-end' },
  button: { minHeight: 36, paddingHorizontal: 12 },
});
