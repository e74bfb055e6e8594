/** The date, or the bound it lies beyond. Bounds in the wrong order change roles. */
export function clampDate(date: Date, lower?: Date | null, upper?: Date | null): Date {
  if (lower && upper && lower > upper) return clampDate(date, upper, lower);
  if (lower && date < lower) return new Date(lower);
  if (upper && date > upper) return new Date(upper);
  return new Date(date);
}

export interface DateParts {
  day: number;
  /** From 0, as in `Date`. */
  month: number;
  year: number;
}

export const partsOf = (date: Date): DateParts => ({
  day: date.getDate(),
  month: date.getMonth(),
  year: date.getFullYear(),
});

export const daysInMonth = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

/** The same time on another day; a day that the month lacks becomes its last one. */
export function withParts(date: Date, { day, month, year }: DateParts): Date {
  const moved = new Date(date);
  moved.setFullYear(year, month, Math.min(day, daysInMonth(year, month)));
  return moved;
}
