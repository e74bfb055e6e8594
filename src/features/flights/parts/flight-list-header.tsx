import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { DATE_FORMATS, formatDate } from '@/components/dates';
import { Text } from '@/components/text';
import type { FlightDirection } from '@/core/helpers/flight-enums';

interface FlightListHeaderProps {
  direction: FlightDirection;
  airport: string;
  date: number | null;
}

/** Direction, airport and day of a list of flights. */
export function FlightListHeader({ direction, airport, date }: FlightListHeaderProps) {
  return (
    <View style={styles.band}>
      <View style={styles.way}>
        <Text look="title" role="heading">
          {direction}
        </Text>
        <Text look="caption">{airport.replace(' (ISTALL)', '')}</Text>
      </View>
      <View style={styles.day}>
        <Text look="strong">{formatDate(date, DATE_FORMATS.FULL_DATE)}</Text>
        <Text look="note">{formatDate(date, DATE_FORMATS.DAY_NAME)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.noticeTint,
  },
  way: { flex: 1 },
  day: { alignItems: 'flex-end' },
});
