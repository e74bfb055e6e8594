import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { formatDate } from '@/components/dates';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

import { markColors, type DayMark } from './calendar-rules';

interface CalendarDayProps {
  /** "yyyy-MM-dd" */
  day: string;
  mark?: DayMark;
  /** Days outside the calendar's range take no press. */
  isOutside: boolean;
  onPress: (day: number) => void;
}

export function CalendarDay({ day, mark, isOutside, onPress }: CalendarDayProps) {
  const isPale = isOutside || mark?.isDisabled;
  return (
    <Touchable
      testID={`calendar-day-${day}`}
      accessibilityLabel={formatDate(day, 'd MMMM yyyy EEEE')}
      aria-selected={Boolean(mark?.isSelected)}
      disabled={isOutside}
      onPress={() => onPress(Date.parse(day))}
      style={[styles.day, { backgroundColor: mark?.color }, mark?.isStart && styles.start, mark?.isEnd && styles.end]}
    >
      <Text color={mark?.isSelected ? colors.white : isPale ? markColors.pale : colors.ink}>
        {Number(day.slice(8))}
      </Text>
      {mark?.dotColor && <View style={[styles.dot, { backgroundColor: mark.dotColor }]} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  day: { flex: 1, alignItems: 'center', justifyContent: 'center', marginVertical: 2 },
  start: { borderTopLeftRadius: 21, borderBottomLeftRadius: 21 },
  end: { borderTopRightRadius: 21, borderBottomRightRadius: 21 },
  dot: { position: 'absolute', bottom: 5, width: 4, height: 4, borderRadius: 2 },
});
