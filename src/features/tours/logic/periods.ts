import { ANY_PERIOD, anyPeriod } from '@/core/helpers/tour-period';
import type { TourDateTime, TourDetail, TourSeasonPeriod } from '@/core/records/tour';

const monthTitle = new Intl.DateTimeFormat('tr-TR', { month: 'long', year: 'numeric', timeZone: 'UTC' });
const dayTitle = new Intl.DateTimeFormat('tr-TR', { day: '2-digit', month: 'long', year: 'numeric', timeZone: 'UTC' });

const MONTHS_AHEAD = 12;

const toDay = (time: number) => new Date(time).toISOString().slice(0, 10);

/** `month` counts from 0 and may lie beyond the year. */
export function monthPeriod(id: number, year: number, month: number): TourDateTime {
  const first = Date.UTC(year, month, 1);
  const [firstDay, endDay] = [toDay(first), toDay(Date.UTC(year, month + 1, 0))];
  return {
    id,
    name: monthTitle.format(first),
    firstDay,
    endDay,
    firstDayYearMonth: firstDay.slice(0, 7),
    endDayYearMonth: endDay.slice(0, 7),
    selectedTourDetailPeriod: null,
  };
}

/** Any period, this month, and the twelve after it. */
export function generateDefaultDates(today: Date): TourDateTime[] {
  const months = Array.from({ length: MONTHS_AHEAD + 1 }, (_, later) =>
    monthPeriod(later + 1, today.getFullYear(), today.getMonth() + later),
  );
  return [{ ...anyPeriod, firstDay: '', endDay: '' }, ...months];
}

/** The departures that are still to come, each with its month. */
export function generatePeriods(departures: readonly TourSeasonPeriod[], today: Date): TourDateTime[] {
  const earliest = toDay(Date.UTC(today.getFullYear(), today.getMonth(), today.getDate()));
  return departures
    .map(({ firstDay, endDay, name }) => ({ firstDay: dayOf(firstDay), endDay: dayOf(endDay), name }))
    .filter(({ firstDay }) => firstDay >= earliest)
    .map(({ firstDay, endDay, name }, index) => ({
      ...monthPeriod(index + 1, Number(firstDay.slice(0, 4)), Number(firstDay.slice(5, 7)) - 1),
      selectedTourDetailPeriod: {
        name: firstDay === endDay ? dayTitle.format(Date.parse(firstDay)) : name,
        firstDay,
        endDay,
      },
    }));
}

/** "2030-07-05", however much stands behind it; empty for a text that begins with no day. */
export const dayOf = (text?: string) => /^\d{4}-\d\d-\d\d/.exec(text ?? '')?.[0] ?? '';

/** The choice that the picker opens with. For any period it is the departure that the tour's page shows. */
export function firstChoice(committed: TourDateTime, rows: readonly TourDateTime[], tour: TourDetail): TourDateTime {
  if (committed.name !== ANY_PERIOD) return committed;
  const shown = rows.find(
    ({ selectedTourDetailPeriod: period }) =>
      period && period.firstDay === dayOf(tour.dateBegin) && period.endDay === dayOf(tour.dateEnd),
  );
  return shown ?? rows[0] ?? committed;
}
