import { useContext, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type FlatList } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { devLog } from '@/core/helpers/dev-log';
import { localDay } from '@/core/helpers/stay';
import { selectPublicHolidays } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';
import { FeaturesSvg } from '@/icons/features-svg';

import { CalendarDay } from './calendar-day';
import {
  canApply,
  countNights,
  getDayMarks,
  getHolidayLines,
  getLastDay,
  handleDayPress,
  markColors,
  toDayText,
  toPickedDay,
  type CalendarRules,
  type HeldDays,
} from './calendar-rules';
import { colors } from './colors';
import { formatDate } from './dates';
import { listMonths, MonthList } from './month-list';
import { Text } from './text';
import { Touchable } from './touchable';

type Time = number | null | undefined;

interface CalendarScreenProps extends CalendarRules {
  startDate?: Time;
  endDate?: Time;
  onApplyDate: (start: Time, end: Time) => void | Promise<void>;
}

/** Picks one day, or a first and a last one. The caller closes it. */
export function CalendarScreen({ mode, screenType, startDate, endDate, onApplyDate }: CalendarScreenProps) {
  const rules = { mode, screenType };
  const holidays = useAppSelector(selectPublicHolidays) ?? [];
  const insets = useContext(SafeAreaInsetsContext);
  const [today] = useState(() => localDay(new Date()));
  const [monthInView, setMonthInView] = useState(today.slice(0, 7));
  const [held, setHeld] = useHeldDays(startDate, endDate);
  const [isApplying, apply] = useApply(() => onApplyDate(held.start, mode === 'oneWay' ? endDate : held.end));

  const months = listMonths(today.slice(0, 7), 25);
  const lastDay = getLastDay(held, rules, today);
  const marks = getDayMarks(held, rules, holidays, today);
  const isReady = canApply(held, rules);

  const list = useRef<FlatList<string>>(null);
  const target = months.indexOf(toDayText(held.end ?? held.start ?? 0).slice(0, 7));
  useEffect(() => {
    if (target < 0) return;
    const frame = requestAnimationFrame(() => list.current?.scrollToIndex({ index: target }));
    return () => cancelAnimationFrame(frame);
  }, [held.start, held.end, target]);

  return (
    <View style={styles.screen}>
      <View style={styles.boxes}>
        <DateBox testID="calendar-selected-start-date" day={held.start} />
        {mode === 'roundTrip' && held.end !== undefined && (
          <DateBox testID="calendar-selected-end-date" day={held.end} />
        )}
      </View>
      <MonthList
        ref={list}
        months={months}
        firstIndex={Math.max(0, target)}
        onMonthInView={setMonthInView}
        renderDay={(day) => (
          <CalendarDay
            day={day}
            mark={marks[day]}
            isOutside={day < today || day > lastDay}
            onPress={(time) => setHeld((current) => handleDayPress(current, time, rules))}
          />
        )}
      />
      <View style={[styles.bar, { paddingBottom: 12 + (insets?.bottom ?? 0) }]}>
        <View style={styles.notes}>
          <View style={styles.holidays}>
            {getHolidayLines(holidays, monthInView).map((line) => (
              <Text key={line} fontSize={11} color={markColors.holiday}>
                {line}
              </Text>
            ))}
          </View>
          {screenType === 'hotel' && (
            <Text testID="calendar-nights-count" fontSize={12} style={styles.nights}>
              {`${countNights(held)} gece seçildi.`}
            </Text>
          )}
        </View>
        <Touchable
          testID="calendar-apply-button"
          aria-busy={isApplying}
          disabled={!isReady || isApplying}
          onPress={apply}
          style={[styles.apply, !isReady && styles.waiting]}
        >
          {isApplying ? (
            <ActivityIndicator size="small" color={colors.white} />
          ) : (
            <Text fontFamily="bold" color={colors.white}>
              Uygula
            </Text>
          )}
        </Touchable>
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

/** The days picked so far; other days from the caller replace them. */
function useHeldDays(startDate: Time, endDate: Time) {
  const read = () => ({ start: toPickedDay(startDate), end: toPickedDay(endDate) });
  const [given, setGiven] = useState({ startDate, endDate });
  const [held, setHeld] = useState<HeldDays>({ ...read(), presses: 2 });
  if (given.startDate !== startDate || given.endDate !== endDate) {
    setGiven({ startDate, endDate });
    setHeld({ ...read(), presses: held.presses });
  }
  return [held, setHeld] as const;
}

/** Hands the days back after a second of waiting, once for any number of presses, and never from a closed screen. */
function useApply(handBack: () => void | Promise<void>) {
  const [isApplying, setIsApplying] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  async function finish() {
    try {
      await handBack();
    } catch (error) {
      devLog('Calendar date apply error:', error);
    }
    timer.current = undefined;
    setIsApplying(false);
  }
  function apply() {
    if (timer.current) return;
    timer.current = setTimeout(finish, 1000);
    setIsApplying(true);
  }
  return [isApplying, apply] as const;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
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
  bar: { paddingTop: 10, paddingHorizontal: 16, borderTopWidth: 1, borderTopColor: colors.line },
  notes: { flexDirection: 'row', minHeight: 20, marginBottom: 10 },
  holidays: { flex: 7 },
  nights: { flex: 3, textAlign: 'right' },
  apply: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 50,
    borderRadius: 25,
    backgroundColor: 'rgb(54, 89, 173)',
  },
  waiting: { opacity: 0.5 },
});
