/*
 * Tells the guest that the booking is confirmed, then gives its number, its date and a note about
 * the documents sent by e-mail. It only displays what it is given.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { DATE_FORMATS, formatDate } from '@/components/dates';
import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

interface ReservationDetailProps {
  reservationNo: string;
  date: Date;
}

/** The success message, with number and date. */
export function ReservationDetail({ reservationNo, date }: ReservationDetailProps) {
  // Number and date are nested in the text before them, so they wrap with it as one sentence. The
  // explicit blanks keep a space after each colon, which JSX would drop at the end of a line. The
  // number is selectable so that it can be copied.
  return (
    <View style={styles.block}>
      <FeaturesSvg icon="success-icon" width={54} height={54} />
      <Text
        testID="reservation-confirm-success-title"
        role="heading"
        look="title"
        color={colors.success}
        style={styles.centred}
      >
        Tebrikler, Rezervasyonunuz Onaylandı!
      </Text>
      <Text look="body" style={styles.centred}>
        Rezervasyon Numarası:{' '}
        <Text testID="reservation-confirm-number" look="emphasis" selectable>
          {reservationNo}
        </Text>
      </Text>
      <Text look="body" style={styles.centred}>
        İşlem Tarihi:{' '}
        <Text testID="reservation-confirm-date" look="emphasis">
          {formatDate(date, DATE_FORMATS.FULL_DATE)}
        </Text>
      </Text>
      <View style={styles.line} />
      <Text testID="reservation-confirm-note" look="prose" style={styles.centred}>
        Sözleşme ve giriş belgelerini onaylamak için e-postanızı konrol edebilirsiniz.
      </Text>
    </View>
  );
}

/**
 * `block` centres its children at their own width. The ruling line has no content, so without
 * `alignSelf: 'stretch'` it would have no width and vanish.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 10 },
  centred: { textAlign: 'center' },
  line: { alignSelf: 'stretch', height: 1, marginVertical: 6, backgroundColor: colors.separator },
});
