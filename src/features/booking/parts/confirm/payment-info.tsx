/*
 * Shows how a booking was paid by card: the amount, the brand's logo, the masked number and the
 * number of instalments. `isCardPayment` is the test to make before drawing `PaymentInfo`, which
 * does not check the method itself.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { ReservationPayment } from '@/core/records/reservation';

import { checkCardType } from '../../logic/card-type';

import { CardSvg } from './card-svg';

/** Other payments have no details to show. */
export const isCardPayment = ({ methodName }: ReservationPayment) => methodName === 'CREDITCARD';

export function PaymentInfo({ payment }: { payment: ReservationPayment }) {
  // The brand is worked out from the mask with each star turned into a zero, so 4111********1111
  // is looked up as 4111000000001111.
  const { mask = '', installment = 1, amount = 0, currencyCode } = payment;
  // `amount` is the total, so it is divided for the split text: 1200 in 3 instalments reads as 3 x
  // 400. An instalment count of 0 or 1 shows the whole amount and is never divided by.
  const isSplit = installment > 1;
  return (
    <View style={styles.payment}>
      <View style={styles.row}>
        <Text look="strong" style={styles.fill}>
          Kart ile Ödeme
        </Text>
        <Text look="strong">
          {isSplit
            ? `${installment} x ${formatPriceWithDecimal(amount / installment, currencyCode)}`
            : formatPriceWithDecimal(amount, currencyCode)}
        </Text>
      </View>
      <View style={styles.row}>
        <CardSvg name={checkCardType(mask.replaceAll('*', '0'))} />
        <View style={styles.fill}>
          <Text look="detail">Kredi Kartı</Text>
          <Text look="prose" color={colors.hint}>
            {mask}
          </Text>
        </View>
        <Text look="detail">{isSplit ? `${installment} Taksit` : 'Tek Çekim'}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  payment: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
});
