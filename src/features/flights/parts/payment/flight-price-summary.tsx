import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { Fare } from '@/core/records/flight';

import { listFareRows } from '../../logic/payment/flight-texts';
import { HorizontalSeparator } from '../horizontal-separator';

interface FlightPriceSummaryProps {
  fareList: Fare[];
  /** Amount that the card is charged. */
  totalPrice: number;
  installmentCount?: number;
  isRoundTrip: boolean;
}

/** Price of each group of passengers, between two lines with the total. */
export function FlightPriceSummary({
  fareList,
  totalPrice,
  installmentCount = 1,
  isRoundTrip,
}: FlightPriceSummaryProps) {
  if (!fareList.length) return null;
  const label = installmentCount > 1 ? `TOPLAM FİYAT (${installmentCount} Taksit)` : 'TOPLAM FİYAT';
  return (
    <View style={styles.block}>
      <Text role="heading" look="heading">
        Fiyat Özeti
      </Text>
      <HorizontalSeparator />
      <Line label={label} amount={totalPrice} isTotal />
      <HorizontalSeparator />
      {listFareRows(fareList, isRoundTrip).map(({ title, base, taxes, total }, index) => (
        <View key={index} style={styles.block}>
          <View style={styles.lines}>
            <Line label={title} amount={base} />
            <Line label="Vergi & diğer" amount={taxes} />
            <Line label="Ara Toplam" amount={total} />
          </View>
          <HorizontalSeparator />
        </View>
      ))}
      <Line testID="flight-payment-total" label={label} amount={totalPrice} isTotal />
    </View>
  );
}

interface LineProps {
  label: string;
  amount: number;
  isTotal?: boolean;
  testID?: string;
}

function Line({ label, amount, isTotal = false, testID }: LineProps) {
  return (
    <View style={styles.line}>
      <Text look={isTotal ? 'emphasis' : 'prose'} color={isTotal ? colors.ink : colors.hint} style={styles.label}>
        {label}
      </Text>
      <Text testID={testID} look={isTotal ? 'price' : 'detail'}>
        {formatPriceWithDecimal(amount)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  lines: { gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
});
