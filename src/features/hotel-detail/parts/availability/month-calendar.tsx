import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { getMonthTitle, MonthGrid, WeekHeader } from '@/components/calendar/month-list';
import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

interface MonthCalendarProps {
  /** Months that can be shown, "yyyy-MM". */
  months: string[];
  month: string;
  onTurn: (month: string) => void;
  isLoading: boolean;
  renderDay: (day: string) => ReactNode;
}

export function MonthCalendar({ months, month, onTurn, isLoading, renderDay }: MonthCalendarProps) {
  const index = months.indexOf(month);
  return (
    <View>
      <View style={styles.bar}>
        <Arrow side="left" month={months[index - 1]} onTurn={onTurn} />
        <View style={styles.title}>
          <Text testID="room-availability-month" role="heading" color={colors.hint}>
            {getMonthTitle(month)}
          </Text>
          {isLoading && <ActivityIndicator size="small" color={colors.hint} />}
        </View>
        <Arrow side="right" month={months[index + 1]} onTurn={onTurn} />
      </View>
      <WeekHeader />
      <View style={styles.days}>
        <MonthGrid month={month} renderDay={renderDay} />
      </View>
    </View>
  );
}

interface ArrowProps {
  side: 'left' | 'right';
  /** The month to show. Without it the arrow is disabled. */
  month?: string;
  onTurn: (month: string) => void;
}

function Arrow({ side, month, onTurn }: ArrowProps) {
  return (
    <Touchable
      testID={`room-availability-${side === 'left' ? 'previous' : 'next'}`}
      accessibilityHint={side === 'left' ? 'Önceki ay' : 'Sonraki ay'}
      disabled={!month}
      hitSlop={4}
      onPress={() => month && onTurn(month)}
      style={[styles.arrow, !month && styles.end]}
    >
      <Drawing name={`chevron-${side}`} height={14} color={colors.hint} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 8 },
  title: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 40,
    borderRadius: 6,
    backgroundColor: colors.tint,
  },
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 6,
    backgroundColor: colors.tint,
  },
  end: { opacity: 0.4 },
  // As high as the longest month, so that the content below stays in place.
  days: { minHeight: 276 },
});
