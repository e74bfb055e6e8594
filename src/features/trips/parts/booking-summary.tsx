import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { formatDate } from '@/components/dates';
import { MealTypeBadge } from '@/components/hotel/meal-type-badge';
import { Picture } from '@/components/picture';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { getURIHotelCard } from '@/core/helpers/photos';

import type { viewBooking } from '../logic/booking-view';
import { getStatusColor } from '../logic/status';

interface BookingSummaryProps {
  booking: ReturnType<typeof viewBooking>;
  /** Opens the voucher; missing where there is none. */
  onVoucher?: () => void;
}

/** Product, dates and price of a booking. */
export function BookingSummary({ booking, onVoucher }: BookingSummaryProps) {
  const { name, area, board, picture, number, statuses, total, checkIn, checkOut, length } = booking;
  return (
    <Card testID="reservation-detail-summary" style={styles.card}>
      <Text role="heading" look="title">
        {name}
      </Text>
      {!!(area || board) && (
        <View style={styles.place}>
          {!!area && (
            <Text look="detail" color={colors.hint} style={styles.area}>
              {area}
            </Text>
          )}
          {!!board && <MealTypeBadge mealType={board} />}
        </View>
      )}
      {!!picture && <Picture source={getURIHotelCard(picture)} contentFit="cover" style={styles.photo} />}
      <View style={styles.facts}>
        <View style={styles.stay}>
          <View style={styles.days}>
            <Day title="Giriş Tarihi" date={checkIn} />
            <Day title="Çıkış Tarihi" date={checkOut} />
          </View>
          {!!length && (
            <View style={styles.length}>
              <Text look="label">{length}</Text>
            </View>
          )}
        </View>
        <View style={styles.state}>
          <Text look="caption" color={colors.hint} style={styles.right}>
            Rezervasyon No:
          </Text>
          <Text testID="reservation-detail-number" look="strong" selectable style={styles.right}>
            {number}
          </Text>
          {statuses.map((status, index) => (
            <Text key={index} look="label" color={getStatusColor(status)} style={styles.right}>
              {status}
            </Text>
          ))}
        </View>
      </View>
      <View style={styles.total}>
        <Text look="strong">TOPLAM</Text>
        <Text testID="reservation-detail-total" look="title">
          {total}
        </Text>
      </View>
      {onVoucher && (
        <PillButton
          testID="reservation-detail-voucher-button"
          label="Voucher (Rezervasyon Belgesi) İndir"
          color={colors.accent}
          onPress={onVoucher}
        />
      )}
    </Card>
  );
}

function Day({ title, date }: { title: string; date?: string }) {
  return (
    <View accessible style={styles.day}>
      <Text fontSize={11} color={colors.hint}>
        {title}
      </Text>
      <Text fontFamily="bold" fontSize={20}>
        {formatDate(date, 'd')}
      </Text>
      <Text fontSize={11} style={styles.month}>
        {formatDate(date, 'MMMM yyyy')}
      </Text>
      <Text fontSize={11} color={colors.hint}>
        {formatDate(date, 'EEEE')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  place: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  area: { flexShrink: 1 },
  photo: { height: 160, borderRadius: 8, backgroundColor: colors.picture },
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  stay: { flexShrink: 1, gap: 8 },
  days: { flexDirection: 'row', gap: 8 },
  day: {
    flexShrink: 1,
    alignItems: 'center',
    minWidth: 84,
    paddingVertical: 8,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: colors.tint,
  },
  month: { textAlign: 'center' },
  length: {
    alignItems: 'center',
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: colors.pale,
  },
  state: { flexGrow: 1, flexBasis: 110, alignItems: 'flex-end', gap: 2 },
  right: { textAlign: 'right' },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
});
