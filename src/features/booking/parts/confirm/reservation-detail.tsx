import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { DATE_FORMATS, formatDate } from '@/components/dates';
import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

interface ReservationDetailProps {
  reservationNo: string;
  date: Date;
}

/** The good news. */
export function ReservationDetail({ reservationNo, date }: ReservationDetailProps) {
  return (
    <View style={styles.block}>
      <FeaturesSvg icon="success-icon" width={54} height={54} />
      <Text
        testID="reservation-confirm-success-title"
        role="heading"
        fontFamily="semibold"
        fontSize={18}
        color={colors.success}
        style={styles.centred}
      >
        Tebrikler, Rezervasyonunuz Onaylandı!
      </Text>
      <Text fontFamily="regular" style={styles.centred}>
        Rezervasyon Numarası:{' '}
        <Text testID="reservation-confirm-number" fontFamily="bold" selectable>
          {reservationNo}
        </Text>
      </Text>
      <Text fontFamily="regular" style={styles.centred}>
        İşlem Tarihi:{' '}
        <Text testID="reservation-confirm-date" fontFamily="bold">
          {formatDate(date, DATE_FORMATS.FULL_DATE)}
        </Text>
      </Text>
      <View style={styles.line} />
      <Text testID="reservation-confirm-note" fontFamily="regular" fontSize={13} style={styles.centred}>
        Sözleşme ve giriş belgelerini onaylamak için e-postanızı konrol edebilirsiniz.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 10 },
  centred: { textAlign: 'center' },
  line: { alignSelf: 'stretch', height: 1, marginVertical: 6, backgroundColor: colors.separator },
});
