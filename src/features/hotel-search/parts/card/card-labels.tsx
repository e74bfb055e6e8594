import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import type { HotelListItem } from '@/core/records/hotel-search';

import { HotelCancelation } from './hotel-cancelation';
import { PaymentAlternatives } from './payment-alternatives';

interface CardLabelsProps {
  hotel: HotelListItem;
  isPremium?: boolean;
  testID: string;
}

/** How the stay may be paid and cancelled. */
export function CardLabels({ hotel, isPremium, testID }: CardLabelsProps) {
  const payments = hotel.availablePayMethodLabels ?? [];
  if (!payments.length && !hotel.cancellationInsurance) return null;
  const color = isPremium ? colors.white : 'rgb(0,145,84)';
  return (
    <View style={styles.row}>
      {payments.map(({ icon, label }, index) => (
        <PaymentAlternatives key={index} icon={icon} text={label} color={color} />
      ))}
      <HotelCancelation hotel={hotel} color={color} testID={testID} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 6 } });
