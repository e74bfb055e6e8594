/*
 * Shows a calendar on which one day, or a first and a last one, is picked, and returns the choice
 * through `onApplyDate`. The held days are the state that the rest depends on: the rules work out
 * the marks, the last open day and whether the choice can be applied from them, and a press on a
 * day replaces them. The caller's dates seed that state and overwrite it when they change.
 * Applying runs through a timer of its own, so the choice goes back with a delay.
 */
import { useEffect, useRef, useState } from 'react';

import { devLog } from '@/core/helpers/dev-log';
import { getTripTime, localDay } from '@/core/helpers/stay';
import type { PublicHoliday } from '@/core/records/start-up';

import { CalendarDay } from './calendar-day';
import { CalendarFrame } from './calendar-frame';
import {
  canApply,
  countNights,
  getDayMarks,
  getHolidayLines,
  getLastDay,
  handleDayPress,
  toDayText,
  toPickedDay,
  type CalendarRules,
  type HeldDays,
} from './calendar-rules';

type Time = number | null | undefined;

interface CalendarScreenProps extends CalendarRules {
  holidays: PublicHoliday[];
  startDate?: Time;
  endDate?: Time;
  onApplyDate: (start: Time, end: Time) => void | Promise<void>;
}

/** Picks one day, or a first and a last one. The caller closes it. */
export function CalendarScreen({ mode, screenType, holidays, startDate, endDate, onApplyDate }: CalendarScreenProps) {
  const rules = { mode, screenType };
  // Read once when the screen mounts, so the first open day stays the same while it is open. It is
  // compared as text, which works because "yyyy-MM-dd" sorts by date.
  const [today] = useState(() => localDay(screenType === 'hotel' ? getTripTime() : Date.now()));
  const [held, setHeld] = useHeldDays(startDate, endDate);
  // With `oneWay` the caller's own end goes back untouched, whatever end is held here.
  const [isApplying, apply] = useApply(() => onApplyDate(held.start, mode === 'oneWay' ? endDate : held.end));

  const lastDay = getLastDay(held, rules, today);
  const marks = getDayMarks(held, rules, holidays, today);

  return (
    <CalendarFrame
      today={today}
      picked={mode === 'oneWay' ? { start: held.start } : held}
      monthToShow={toDayText(held.end ?? held.start ?? 0).slice(0, 7)}
      renderDay={(day) => (
        <CalendarDay
          day={day}
          mark={marks[day]}
          isOutside={day < today || day > lastDay}
          onPress={(time) => setHeld((current) => handleDayPress(current, time, rules))}
        />
      )}
      getLines={(month) => getHolidayLines(holidays, month)}
      nights={screenType === 'hotel' ? countNights(held) : undefined}
      canApply={canApply(held, rules)}
      isApplying={isApplying}
      onApply={apply}
    />
  );
}

/** The days picked so far; other days from the caller replace them. */
function useHeldDays(startDate: Time, endDate: Time) {
  const start = toPickedDay(startDate);
  const end = toPickedDay(endDate);
  const [given, setGiven] = useState({ start, end });
  const [held, setHeld] = useState<HeldDays>({ start, end, presses: 2 });
  // Setting state while rendering makes React render again before anything is shown. Storing
  // `given` first ends the loop: on the next pass both days are equal.
  if (given.start !== start || given.end !== end) {
    setGiven({ start, end });
    setHeld({ start, end, presses: held.presses });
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
    // Reached after a failure too, so the user can apply again.
    timer.current = undefined;
    setIsApplying(false);
  }
  function apply() {
    // The ref changes at once, while `isApplying` only changes with the next render. It stays set
    // until `handBack` has settled.
    if (timer.current) return;
    timer.current = setTimeout(finish, 1000);
    setIsApplying(true);
  }
  return [isApplying, apply] as const;
}
