/*
 * Shows the confirmation message of a booking, with its number as selectable text so that it can
 * be copied, and the day of the transaction below.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { formatDate } from '@/components/dates';
import { Text } from '@/components/text';
import { Drawing } from '@/icons/drawing';

/** Success message with the airline's booking number. */
export function PNRInfo({ pnr }: { pnr: string }) {
  // Read from the device's clock once, on mounting. The date shown stays the same if the block is
  // drawn again after midnight.
  const [today] = useState(() => new Date());
  return (
    <View style={styles.block}>
      <Drawing name="check-circle" width={64} height={64} color={colors.success} />
      <Text role="heading" fontFamily="bold" fontSize={18} color={colors.success} style={styles.centred}>
        Tebrikler, Rezervasyonunuz Onaylandı!
      </Text>
      <Text style={styles.centred}>
        PNR Numarası:
        <Text testID="flight-success-pnr" look="title" selectable>
          {pnr}
        </Text>
      </Text>
      <Text look="detail">İşlem Tarihi:{formatDate(today)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8 },
  centred: { textAlign: 'center' },
});
