import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { monthNames } from '@/core/helpers/stay';

import { clampDate, daysInMonth, partsOf, withParts, type DateParts } from './date-bounds';
import { ROW_HEIGHT, WheelColumn, type WheelColumnHandle } from './wheel-column';

const HEIGHT = 250;

export interface DateWheelHandle {
  /** Returns the date in the middle, also while a column still turns. */
  read(): Date;
}

interface DateWheelProps {
  date: Date;
  onChange: (date: Date) => void;
  minimumDate?: Date;
  maximumDate?: Date;
  testID?: string;
  ref?: Ref<DateWheelHandle>;
}

/** Day, month and year in three columns. It never shows or reports a date beyond its bounds. */
export function DateWheel({ date, onChange, minimumDate, maximumDate, testID = 'date-wheel', ref }: DateWheelProps) {
  const shown = partsOf(date);
  // Parts that were turned to, even beyond a bound: day and month hold when the year follows.
  const [turned, setTurned] = useState<Partial<DateParts>>({});

  const reach = (parts: Partial<DateParts>) =>
    clampDate(withParts(date, { ...shown, ...(parts.year && turned), ...parts }), minimumDate, maximumDate);
  function turn(part: Partial<DateParts>) {
    setTurned({ ...turned, ...part });
    onChange(reach(part));
  }

  const bounds = [minimumDate?.getFullYear() ?? 1900, maximumDate?.getFullYear() ?? 2100];
  const firstYear = Math.min(...bounds);
  const columns: { part: keyof DateParts; accessibilityLabel: string; labels: readonly string[]; first: number }[] = [
    { part: 'day', accessibilityLabel: 'Gün', labels: numbers(1, daysInMonth(shown.year, shown.month)), first: 1 },
    { part: 'month', accessibilityLabel: 'Ay', labels: monthNames, first: 0 },
    { part: 'year', accessibilityLabel: 'Yıl', labels: numbers(firstYear, Math.max(...bounds)), first: firstYear },
  ];

  const handles = useRef<Partial<Record<keyof DateParts, WheelColumnHandle | null>>>({});
  useImperativeHandle(ref, () => ({
    read() {
      const turning = columns
        .map(({ part, first }) => [part, first + (handles.current[part]?.read() ?? shown[part] - first)] as const)
        .filter(([part, value]) => value !== shown[part]);
      return turning.length ? reach(Object.fromEntries(turning)) : date;
    },
  }));

  return (
    <View style={styles.wheel} testID={testID}>
      <View style={styles.band} />
      {columns.map(({ part, first, ...column }) => (
        <WheelColumn
          key={part}
          ref={(handle) => void (handles.current[part] = handle)}
          {...column}
          index={shown[part] - first}
          onTurn={(index) => turn({ [part]: first + index })}
          height={HEIGHT}
          testID={`${testID}-${part}`}
        />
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
