import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { monthNames } from '@/core/helpers/stay';

import { clampDate, daysInMonth, partsOf, withParts, type DateParts } from './date-bounds';
import { ROW_HEIGHT, WheelColumn } from './wheel-column';

const HEIGHT = 250;

interface DateWheelProps {
  date: Date;
  onChange: (date: Date) => void;
  minimumDate?: Date;
  maximumDate?: Date;
  testID?: string;
}

/** Day, month and year in three columns. It never shows or reports a date beyond its bounds. */
export function DateWheel({ date, onChange, minimumDate, maximumDate, testID = 'date-wheel' }: DateWheelProps) {
  const shown = partsOf(date);
  // What was turned to, even where a bound stands in the way: day and month hold when the year follows.
  const [wanted, setWanted] = useState(shown);

  function turn(part: Partial<DateParts>) {
    const next = { ...wanted, ...part };
    setWanted(next);
    onChange(clampDate(withParts(date, next), minimumDate, maximumDate));
  }

  const bounds = [minimumDate?.getFullYear() ?? 1900, maximumDate?.getFullYear() ?? 2100];
  const firstYear = Math.min(...bounds);
  const columns = [
    {
      name: 'day',
      accessibilityLabel: 'Gün',
      labels: numbers(1, daysInMonth(shown.year, shown.month)),
      index: shown.day - 1,
      onTurn: (index: number) => turn({ day: index + 1 }),
    },
    {
      name: 'month',
      accessibilityLabel: 'Ay',
      labels: monthNames,
      index: shown.month,
      onTurn: (index: number) => turn({ month: index }),
    },
    {
      name: 'year',
      accessibilityLabel: 'Yıl',
      labels: numbers(firstYear, Math.max(...bounds)),
      index: shown.year - firstYear,
      onTurn: (index: number) => turn({ year: firstYear + index }),
    },
  ];

  return (
    <View style={styles.wheel} testID={testID}>
      <View style={styles.band} />
      {columns.map(({ name, ...column }) => (
        <WheelColumn key={name} {...column} height={HEIGHT} testID={`${testID}-${name}`} />
      ))}
    </View>
  );
}

const numbers = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => String(first + index));

const styles = StyleSheet.create({
  wheel: { flexDirection: 'row', height: HEIGHT, paddingHorizontal: 12 },
  band: {
    position: 'absolute',
    top: (HEIGHT - ROW_HEIGHT) / 2,
    left: 12,
    right: 12,
    height: ROW_HEIGHT,
    borderRadius: 8,
    backgroundColor: colors.pale,
  },
});
