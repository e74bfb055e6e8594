import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { MemberBooking } from '@/core/records/member-calls';

import { stayDates, stayOf } from '../logic/booking-view';
import { getStatusColor } from '../logic/status';

interface ReservationCheckItemProps {
  reservation: MemberBooking;
  /** Adds a reservation that was looked up to the account; without it a press opens its page. */
  onAdd?: () => void;
  onOpen: () => void;
  testID: string;
}

export function ReservationCheckItem({ reservation, onAdd, onOpen, testID }: ReservationCheckItemProps) {
  const { id, name, imageUri, status, contractStatus, totalPrice } = reservation;
  const dates = stayDates(stayOf(reservation));
  return (
    <Card testID={testID} style={styles.card}>
      {!!imageUri && <Picture source={imageUri} contentFit="cover" style={styles.photo} />}
      <View style={styles.facts}>
        <Text role="heading" look="heading" numberOfLines={1}>
          {name}
        </Text>
        <Text look="detail">{`Rezervasyon No ${id ?? ''}`}</Text>
        {!!dates && <Text look="detail">{dates}</Text>}
        {!!status && (
          <Text testID={`${testID}-status`} look="row" color={getStatusColor(status)}>
            {status}
          </Text>
        )}
        {!!contractStatus && (
          <Text testID={`${testID}-contract`} look="row" color={getStatusColor(contractStatus)}>
            {`Sözleşme ${contractStatus}`}
          </Text>
        )}
        <View style={styles.total}>
          <Text look="detail">Toplam:</Text>
          <Text look="price">{formatPriceWithDecimal(totalPrice)}</Text>
        </View>
        {onAdd ? (
          <PillButton testID={`${testID}-add-button`} label="Rezervasyon Ekle" color={colors.accent} onPress={onAdd} />
        ) : (
          <PillButton
            testID={`${testID}-detail-button`}
            label="Rezervasyon Detayı"
            color={colors.white}
            onPress={onOpen}
            style={styles.open}
            textStyle={styles.openLabel}
          />
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  photo: { height: 140, backgroundColor: colors.picture },
  facts: { gap: 6, padding: 16 },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 4,
    marginBottom: 6,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  open: { borderWidth: 1, borderColor: colors.accent },
  openLabel: { color: colors.accent },
});
