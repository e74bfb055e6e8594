import { useState } from 'react';

import { CalendarDay } from '@/components/calendar/calendar-day';
import { CalendarFrame } from '@/components/calendar/calendar-frame';
import {
  countNights,
  getDayMarks,
  getHolidayLines,
  toDayText,
  type DayRange,
} from '@/components/calendar/calendar-rules';
import { CloseButton } from '@/components/close-button';
import { Screen } from '@/components/screen';
import { getEarliestDay, getTripTime, localDay } from '@/core/helpers/stay';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import { settings } from '@/core/settings';
import { selectPublicHolidays } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';
import { showDialog } from '@/platform/dialog';

import { useStayChoice } from '../actions/use-stay-choice';
import { markDay, pressDay } from '../logic/stay-picking';

const DAYS_AHEAD = 730;
const MOST_LINES = 2;

/** Chooses the dates on a hotel's page. */
export function HotelCalendarScreen2({ route }: ScreenProps<HotelModalRoutes, 'HotelCalendarScreen2'>) {
  const { start, end, close, closeWith } = useStayChoice(route.params.fromHome);
  const holidays = useAppSelector(selectPublicHolidays) ?? [];
  const [{ today, earliest, latest }] = useState(findBounds);
  const [picked, setPicked] = useState<DayRange>({ start, end });
  const [isApplying, setIsApplying] = useState(false);

  // Only the first day of a holiday has a dot.
  const firstDays = holidays.map((holiday) => ({ ...holiday, dates: holiday.dates?.slice(0, 1) }));
  const marks = getDayMarks(picked, { mode: 'roundTrip', screenType: 'hotel' }, firstDays, earliest);

  function press(day: number) {
    const next = pressDay(picked, day);
    if (next === 'too long') showDialog('Uyarı', 'En fazla 21 gece seçebilirsiniz.');
    else setPicked(next);
  }

  function apply() {
    if (!picked.start || !picked.end || picked.start >= picked.end) {
      return showDialog('Uyarı', 'Lütfen geçerli bir tarih aralığı seçin.');
    }
    setIsApplying(true);
    closeWith(picked.start, picked.end, 'pagePicker');
  }

  return (
    <Screen scrolls={false} header={<CloseButton onPress={close} />}>
      <CalendarFrame
        today={today}
        picked={picked}
        monthToShow={(picked.start ? toDayText(picked.start) : today).slice(0, 7)}
        renderDay={(day) => (
          <CalendarDay
            day={day}
            mark={markDay(day, picked, marks)}
            isOutside={day < earliest || day > latest}
            onPress={press}
          />
        )}
        getLines={(month) => getHolidayLines(holidays, month).slice(0, MOST_LINES)}
        nights={countNights(picked)}
        isApplying={isApplying}
        onApply={apply}
      />
    </Screen>
  );
}

function findBounds() {
  const now = new Date(getTripTime());
  return {
    today: localDay(now),
    earliest: getEarliestDay(now, settings.CALENDAR_LATE_CHECKIN_LIMIT),
    latest: localDay(new Date(now.getFullYear(), now.getMonth(), now.getDate() + DAYS_AHEAD)),
  };
}
