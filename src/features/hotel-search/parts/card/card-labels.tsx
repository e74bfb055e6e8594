import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import type { HotelListItem } from '@/core/records/hotel-search';
import { iconOf } from '@/icons/features-svg';

import { HotelCancelation } from './hotel-cancelation';
import { PaymentAlternatives } from './payment-alternatives';

interface CardLabelsProps {
  hotel: HotelListItem;
  testID: string;
}

/** Payment and cancellation terms. */
export function CardLabels({ hotel, testID }: CardLabelsProps) {
  const { successColor } = useHotelTheme();
  const payments = hotel.availablePayMethodLabels ?? [];
  if (!payments.length && !hotel.cancellationInsurance) return null;
  return (
    <View style={styles.row}>
      {payments.map(({ icon, label }, index) => (
        <PaymentAlternatives key={index} icon={iconOf(icon)} text={label} color={successColor} />
      ))}
      <HotelCancelation hotel={hotel} color={successColor} testID={testID} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 6 } });
