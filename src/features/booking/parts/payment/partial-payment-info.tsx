/*
 * Shows two boxes side by side, with the amount paid now and the amount charged to the card later.
 * Both are taken from the price summary as they are and only formatted with its currency; nothing
 * is calculated here.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { ReservationPriceSummary } from '@/core/records/reservation';

interface PartialPaymentInfoProps {
  /**
   * Not enough on its own: the summary must also hold a `partialPaymentInfo`.
   */
  visible: boolean;
  priceSummary: ReservationPriceSummary;
}

/** Amounts of a half payment: now and later. */
export function PartialPaymentInfo({ visible, priceSummary }: PartialPaymentInfoProps) {
  const { partialPaymentInfo: part, currencyCode } = priceSummary;
  // A summary without partial payment data renders nothing, even when `visible` is true, so the
  // amounts below can be read without further checks.
  if (!visible || !part) return null;
  // The ids end up in the test ids, such as `partial-payment-now`. The 50 in the title is fixed
  // text and doesn't follow the amounts.
  const boxes = [
    { id: 'now', title: '%50 Ödeme Tutarı', amount: part.amount },
    { id: 'later', title: 'Kalan Ödeme Tutarı', amount: part.remainingAmount },
  ];
  return (
    <View style={styles.block}>
      <View style={styles.boxes}>
        {boxes.map(({ id, title, amount }) => (
          <View key={id} style={styles.box}>
            <Text fontFamily="regular" fontSize={11} style={styles.text}>
              {title}
            </Text>
            <Text testID={`partial-payment-${id}`} look="emphasis" style={styles.text}>
              {formatPriceWithDecimal(amount, currencyCode)}
            </Text>
          </View>
        ))}
      </View>
      <Text fontFamily="regular" fontSize={11} color={colors.hint}>
        Kalan tutar kartınızdan otomatik çekilecektir.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  boxes: { flexDirection: 'row', gap: 8 },
  box: { flex: 1, gap: 4, padding: 12, borderRadius: 8, backgroundColor: colors.tint },
  text: { textAlign: 'center' },
});
