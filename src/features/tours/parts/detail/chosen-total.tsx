/*
 * Shows the sum of the chosen hotels' prices, in the tour's currency and in lira. The sums are
 * worked out anew from the props at each render, so they follow the selection without state of
 * their own.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { LegChoices, TourDetail } from '@/core/records/tour';

import { chosenTotal } from '../../logic/tour-choice';
import { LiraPrice } from '../lira-price';

/** The price of the whole tour, where each leg has one of its own. */
export function ChosenTotal({ tour, selectedHotels }: { tour: TourDetail; selectedHotels: LegChoices }) {
  // Undefined when fewer than two chosen hotels have a price, and then the row disappears. With
  // prices of 100 and 50 it shows 150.
  const total = chosenTotal(tour, selectedHotels);
  if (!total) return null;
  const { currency } = tour;
  return (
    <View testID="tour-detail-chosen-total" style={styles.row}>
      <Text look="strong" style={styles.label}>
        Seçtiğiniz Otellerle Toplam
      </Text>
      <View style={styles.price}>
        <Text fontFamily="bold" fontSize={18} color={colors.offer}>
          {formatPriceWithDecimal(total.price, currency)}
        </Text>
        <LiraPrice
          currency={currency}
          amount={total.lira}
          format={formatPriceWithDecimal}
          testID="tour-detail-chosen-total-lira"
        />
      </View>
    </View>
  );
}

/**
 * The label takes the free width, which keeps both amounts at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
  price: { alignItems: 'flex-end' },
});
