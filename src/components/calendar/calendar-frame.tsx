import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import { colors } from '@/components/colors';
import { columnStyle } from '@/components/column';
import { formatDate } from '@/components/dates';
import { catchSecondTap } from '@/components/dialogs/second-tap';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

import { markColors, type DayRange } from './calendar-rules';
import { listMonths, MonthList } from './month-list';

interface CalendarFrameProps {
  /** "yyyy-MM-dd"; the list begins at its month. */
  today: string;
  picked: DayRange;
  /** The month ("yyyy-MM") that comes into view whenever a day is picked. */
  monthToShow: string;
  renderDay: (day: string) => ReactNode;
  /** Lines about the month in view, such as its holidays. */
  getLines: (month: string) => string[];
  /** Number of nights; left out where they don't matter. */
  nights?: number;
  canApply?: boolean;
  isApplying: boolean;
  onApply: () => void;
}

/** Common frame of the date screens: the picked days, the months, and the bar with the button. */
export function CalendarFrame({
  today,
  picked,
  monthToShow,
  renderDay,
  getLines,
  nights,
  canApply = true,
  isApplying,
  onApply,
}: CalendarFrameProps) {
  const months = listMonths(today.slice(0, 7), 25);
  const target = months.indexOf(monthToShow);
  const [monthInView, setMonthInView] = useState(months[Math.max(0, target)]!);

  const list = useRef<FlatList<string>>(null);
  useEffect(() => {
    if (target < 0) return;
    catchSecondTap();
    const frame = requestAnimationFrame(() => list.current?.scrollToIndex({ index: target }));
    return () => cancelAnimationFrame(frame);
  }, [picked.start, picked.end, target]);

  return (
    <View style={styles.screen}>
      <View style={styles.boxes}>
        <DateBox testID="calendar-selected-start-date" day={picked.start} />
        {picked.end !== undefined && <DateBox testID="calendar-selected-end-date" day={picked.end} />}
      </View>
      <MonthList
        ref={list}
        months={months}
        firstIndex={Math.max(0, target)}
        onMonthInView={setMonthInView}
        renderDay={renderDay}
      />
      <View style={styles.bar}>
        <View style={styles.notes}>
          <View style={styles.lines}>
            {getLines(monthInView).map((line) => (
              <Text key={line} fontSize={11} color={markColors.holiday}>
                {line}
              </Text>
            ))}
          </View>
          {nights !== undefined && (
            <Text testID="calendar-nights-count" look="caption" style={styles.nights}>
              {`${nights} gece seçildi.`}
            </Text>
          )}
        </View>
        <PillButton
          testID="calendar-apply-button"
          label="Uygula"
          loading={isApplying}
          disabled={!canApply}
          onPress={onApply}
        />
      </View>
    </View>
  );
}

function DateBox({ testID, day }: { testID: string; day?: number }) {
  return (
    <View testID={testID} style={styles.box}>
      <FeaturesSvg icon="calendar" width={16} height={16} color={colors.hint} />
      <Text>{formatDate(day, 'MMMM, d')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...columnStyle, flex: 1 },
  boxes: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16, paddingVertical: 8 },
  box: {
    width: '48%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 6,
  },
  bar: { paddingTop: 10, paddingBottom: 12, paddingHorizontal: 16, borderTopWidth: 1, borderTopColor: colors.line },
  notes: { flexDirection: 'row', minHeight: 20, marginBottom: 10 },
  lines: { flex: 7 },
  nights: { flex: 3, textAlign: 'right' },
});
