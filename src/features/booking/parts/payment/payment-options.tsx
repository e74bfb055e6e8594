/*
 * Renders the payment methods on offer as rows, with the form of the chosen method under its row.
 * The parent owns the choice: a press hands over the state object of the method, and the row opens
 * once that same object returns as `chosen`. The table of rows sets the order and labels, and its
 * type demands an entry for each method, so a new one can't be forgotten here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { PaymentMethods, PaymentMethodState } from '@/core/store/payment-methods';
import { Drawing } from '@/icons/drawing';
import { FeaturesSvg } from '@/icons/features-svg';

import { CheckoutCard } from '../summary/checkout-card';

/** Payment methods in their order. */
const rows: Record<keyof PaymentMethods, { id: string; label: string }> = {
  payWithNoCreditCard: { id: 'nocard', label: 'Kartsız Rezervasyon' },
  payWithCard: { id: 'card', label: 'Kart ile Öde' },
  payWithWorld: { id: 'worldpay', label: 'World Pay ile Öde' },
  payWithHepsi: { id: 'hepsipay', label: 'Hepsipay ile Öde' },
};

interface PaymentOptionsProps {
  methods: PaymentMethods;
  /**
   * Must be the very object held in `methods`, as it is compared by identity. A copy with equal
   * content would leave all rows closed, as null does.
   */
  chosen: PaymentMethodState | null;
  /**
   * Also called when the chosen row is pressed again; whether that closes it is up to the parent.
   */
  onPress: (method: PaymentMethodState) => void;
  /** Form under the row of the chosen method. */
  form?: ReactNode;
}

/** Payment methods that are offered for the booking. */
export function PaymentOptions({ methods, chosen, onPress, form }: PaymentOptionsProps) {
  // Read outside the card, so the heading takes the colours of the page, while the rows sit on the
  // card's white ground.
  const { textColor } = useHotelTheme();
  // `Object.keys` returns string keys such as these in the order they were written, so moving an
  // entry in `rows` moves it on screen. Methods without a truthy `status` are left out.
  const offered = (Object.keys(rows) as (keyof PaymentMethods)[]).filter((key) => methods[key].status);
  return (
    <View style={styles.block}>
      <Text testID="payment-options-header" role="heading" look="heading" color={textColor}>
        Ödeme Bilgileri
      </Text>
      <CheckoutCard testID="payment-options-methods-container" style={styles.list}>
        {offered.map((key, index) => {
          const { id, label } = rows[key];
          // A chosen method that isn't offered has no row, and so its form isn't shown either.
          const isChosen = methods[key] === chosen;
          // The rule depends on the position among the offered rows. If card payment is the first
          // one left after filtering, it gets no line above it.
          return (
            <View key={key} style={index > 0 && styles.ruled}>
              <Touchable
                testID={`payment-options-method-row-${id}`}
                aria-expanded={isChosen}
                onPress={() => onPress(methods[key])}
                style={styles.row}
              >
                <FeaturesSvg icon="credit-card" width={22} height={18} color={colors.accent} />
                <Text look="strong" style={styles.label}>
                  {label}
                </Text>
                <Drawing name="chevron-down" width={14} color={colors.hint} />
              </Touchable>
              {isChosen && <View style={styles.form}>{form}</View>}
            </View>
          );
        })}
      </CheckoutCard>
    </View>
  );
}

/**
 * The list removes the padding of the card so that rules and touch areas reach its edges; row and
 * form bring their own.
 */
const styles = StyleSheet.create({
  block: { gap: 12 },
  list: { padding: 0 },
  ruled: { borderTopWidth: 1, borderTopColor: colors.separator },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 16 },
  label: { flex: 1 },
  form: { paddingHorizontal: 16, paddingBottom: 16 },
});
