import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { Text } from '@/components/text';
import { formatPlainNumber } from '@/core/helpers/price';
import type { FlightPaymentSummary } from '@/core/records/flight';

import { HorizontalSeparator } from '../horizontal-separator';

interface FlightPaymentInfoProps {
  paymentInfo: FlightPaymentSummary;
  totalPrice: number;
}

/** How the flights were paid. */
export function FlightPaymentInfo({ paymentInfo, totalPrice }: FlightPaymentInfoProps) {
  const { cardHolder, cardNumber, instalmentCount } = paymentInfo;
  const rows = [
    ['Kart ile Ödeme', `${formatPlainNumber(totalPrice)} TL`],
    [cardHolder, `${instalmentCount} Taksit`],
  ];
  return (
    <Card style={styles.block}>
      <Text role="heading" look="heading">
        Ödeme Bilgileri
      </Text>
      <HorizontalSeparator />
      {rows.map(([label, value]) => (
        <View key={label} style={styles.row}>
          <Text look="detail" style={styles.label}>
            {label}
          </Text>
          <Text look="emphasis">{value}</Text>
        </View>
      ))}
      <Text testID="flight-success-card" look="emphasis">
        {cardNumber}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  label: { flex: 1 },
});
