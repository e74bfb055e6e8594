/*
 * Draws a discount badge and, beside it, the old price struck through.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';

interface DiscountProps {
  /** Discount in per cent. */
  rate: number;
  /** Price before the discount. */
  price: string;
  testID?: string;
  priceTestID?: string;
}

/**
 * Both values are printed as they come, so rounding and currency are up to the caller: a rate of
 * 12.5 reads "%12.5", with the sign in front as Turkish writes it.
 */
export function Discount({ rate, price, testID, priceTestID }: DiscountProps) {
  return (
    <View style={styles.row}>
      <Text testID={testID} look="label" color={colors.white} style={styles.badge}>
        {`%${rate}`}
      </Text>
      <Text testID={priceTestID} look="body" style={styles.old}>
        {price}
      </Text>
    </View>
  );
}

/**
 * The badge needs its hidden overflow, since iOS doesn't clip a text's background to rounded
 * corners without it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.offer,
  },
  old: { textDecorationLine: 'line-through' },
});
