import { StyleSheet, View } from 'react-native';

import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { formatPriceWithDecimal } from '@/core/helpers/price';

/** Price of the chosen flights, and the button to the checkout. */
export function FlightPriceFooter({ price, onContinuePress }: { price: number; onContinuePress: () => void }) {
  return (
    <View style={styles.bar}>
      <View style={styles.price}>
        <Text look="note">Herşey Dahil Bilet Fiyatı</Text>
        <Text testID="flight-total-price" accessibilityLiveRegion="polite" look="title">
          {formatPriceWithDecimal(price)}
        </Text>
      </View>
      <PillButton testID="flight-buy-button" label="Satın Al" onPress={onContinuePress} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  price: { flex: 1 },
  button: { paddingHorizontal: 28 },
});
