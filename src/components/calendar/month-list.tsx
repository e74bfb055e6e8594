import { useState, type ReactNode, type Ref } from 'react';
import { FlatList, StyleSheet, View, type NativeScrollEvent } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { twoDigits } from '@/core/helpers/text';

/*
 * Months are "yyyy-MM", days "yyyy-MM-dd". Every month's height is known beforehand, so that the list opens and
 * scrolls straight to any month while only those in view exist.
 */

const TITLE_HEIGHT = 46;
const WEEK_HEIGHT = 46;

export function listMonths(firstMonth: string, count: number) {
  const [year = 0, month = 1] = firstMonth.split('-').map(Number);
  return Array.from({ length: count }, (_, index) =>
    new Date(Date.UTC(year, month - 1 + index)).toISOString().slice(0, 7),
  );
}

/** The month's weeks, Monday first; null where another month's day would stand. */
export function listWeeks(month: string) {
  const [year = 0, monthNumber = 1] = month.split('-').map(Number);
  const dayCount = new Date(Date.UTC(year, monthNumber, 0)).getUTCDate();
  const before = (new Date(Date.UTC(year, monthNumber - 1)).getUTCDay() + 6) % 7;
  return Array.from({ length: Math.ceil((before + dayCount) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (__, weekday) => {
      const day = week * 7 + weekday - before + 1;
      return day >= 1 && day <= dayCount ? `${month}-${twoDigits(day)}` : null;
    }),
  );
}

interface MonthProps {
  month: string;
  renderDay: (day: string) => ReactNode;
}

/** The days of one month, each as wide as a seventh. */
export function MonthGrid({ month, renderDay }: MonthProps) {
  return listWeeks(month).map((week, index) => (
    <View key={index} style={styles.week}>
      {week.map((day, weekday) => (
        <View key={weekday} style={styles.day}>
          {day && renderDay(day)}
        </View>
      ))}
    </View>
  ));
}

const monthTitles = [
  'OCAK',
  'ŞUBAT',
  'MART',
  'NİSAN',
  'MAYIS',
  'HAZİRAN',
  'TEMMUZ',
  'AĞUSTOS',
  'EYLÜL',
  'EKİM',
  'KASIM',
  'ARALIK',
];

/** "TEMMUZ 2027" */
export function getMonthTitle(month: string) {
  const [year, monthNumber] = month.split('-');
  return `${monthTitles[Number(monthNumber) - 1]} ${year}`;
}

const dayNames = ['Pzts', 'Sal', 'Çar', 'Per', 'Cum', 'Cts', 'Paz'];

export function WeekHeader() {
  return (
    <View style={styles.header}>
      {dayNames.map((name) => (
        <Text key={name} look="caption" color={colors.hint} style={styles.dayName}>
          {name}
        </Text>
      ))}
    </View>
  );
}

interface MonthListProps {
  ref?: Ref<FlatList<string>>;
  months: string[];
  /** The month at which the list opens. */
  firstIndex: number;
  renderDay: (day: string) => ReactNode;
  onMonthInView: (month: string) => void;
}

export function MonthList({ ref, months, firstIndex, renderDay, onMonthInView }: MonthListProps) {
  // Reset once it scrolls, since the list draws nothing at its very top while it has an initial index.
  const [initialIndex, setInitialIndex] = useState(firstIndex);
  const tops = [0];
  for (const month of months) tops.push(tops.at(-1)! + TITLE_HEIGHT + listWeeks(month).length * WEEK_HEIGHT);

  /** The month that fills the upper third. */
  const readMonth = ({ contentOffset, layoutMeasurement }: NativeScrollEvent) => {
    setInitialIndex(0);
    const next = tops.findIndex((top) => top > contentOffset.y + layoutMeasurement.height / 3);
    const month = months[next - 1];
    if (month) onMonthInView(month);
  };

  return (
    <View style={styles.list}>
      <WeekHeader />
      <FlatList
        ref={ref}
        data={months}
        keyExtractor={(month) => month}
        getItemLayout={(_, index) => ({ index, offset: tops[index]!, length: tops[index + 1]! - tops[index]! })}
        initialScrollIndex={initialIndex}
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        windowSize={3}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => readMonth(nativeEvent)}
        renderItem={({ item }) => (
          <View>
            <Text accessibilityRole="header" aria-level={2} style={styles.title}>
              {getMonthTitle(item)}
            </Text>
            <MonthGrid month={item} renderDay={renderDay} />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, paddingHorizontal: 8 },
  header: { flexDirection: 'row', paddingVertical: 6 },
  dayName: { flex: 1, textAlign: 'center', fontWeight: '600' },
  title: { height: TITLE_HEIGHT, lineHeight: TITLE_HEIGHT, textAlign: 'center', fontSize: 15 },
  week: { flexDirection: 'row', height: WEEK_HEIGHT },
  day: { flex: 1 },
});
