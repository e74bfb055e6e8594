import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { formatDate } from '@/components/dates';
import { Text } from '@/components/text';

import { dayStatuses, type DayMark } from '../../logic/availability';

interface AvailabilityDayProps {
  day: string;
  mark?: DayMark;
  isDisabled?: boolean;
  /** The day is part of the searched stay. */
  isInStay?: boolean;
}

/** Not pressable: dates are chosen elsewhere. */
export function AvailabilityDay({ day, mark, isDisabled, isInStay }: AvailabilityDayProps) {
  const status = mark && dayStatuses[mark.status];
  const words = [formatDate(day, 'd MMMM EEEE'), status?.label, mark?.price];
  return (
    <View
      testID={`room-availability-day-${day}`}
      accessible
      accessibilityLabel={words.filter(Boolean).join(', ')}
      style={styles.day}
    >
      <Text color={status?.color ?? (isDisabled ? colors.line : colors.ink)}>{Number(day.slice(8))}</Text>
      {mark?.price && (
        <Text numberOfLines={1} fontSize={8} color={status?.color}>
          {mark.price}
        </Text>
      )}
      {isInStay && <View style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  day: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dot: { position: 'absolute', top: 3, width: 4, height: 4, borderRadius: 2, backgroundColor: colors.hint },
});
