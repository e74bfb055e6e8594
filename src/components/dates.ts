import { DAY_MS, dayOf, monthNames, tellsDay } from '@/core/helpers/stay';
import { twoDigits } from '@/core/helpers/text';

/** A picked day travels as its midnight in UTC, or as "yyyy-MM-dd"; anything else is an instant. */
export type DateValue = Date | number | string | null | undefined;

export const DATE_FORMATS = {
  DEFAULT: 'dd.MM.yyyy',
  FULL_DATE: 'dd.MM.yyyy',
  FULL_DATE_WITH_DAY: 'd MMMM yyyy EEEE',
  FULL_DATE_LOCAL: 'd MMMM yyyy',
  LONG_DATE: 'dd MMMM yyyy',
  DAY_NAME: 'EEEE',
};

export const DEFAULT_DATE_FORMAT = DATE_FORMATS.DEFAULT;

const dayNames = ['Pazar', 'Pazartesi', 'Salı', 'Çarşamba', 'Perşembe', 'Cuma', 'Cumartesi'];

const fields: Record<string, (date: Date) => string | number | undefined> = {
  d: (date) => date.getDate(),
  dd: (date) => twoDigits(date.getDate()),
  MM: (date) => twoDigits(date.getMonth() + 1),
  MMMM: (date) => monthNames[date.getMonth()],
  yyyy: (date) => date.getFullYear(),
  EEEE: (date) => dayNames[date.getDay()],
  HH: (date) => twoDigits(date.getHours()),
  mm: (date) => twoDigits(date.getMinutes()),
};

/** The date in local time, or null. West of Greenwich a picked day would otherwise turn into the day before. */
export function readDate(value: DateValue) {
  if (value === null || value === undefined) return null;
  // Browsers read much as a date that phones don't.
  if (typeof value === 'string' && !tellsDay(value)) return null;
  const date = new Date(value);
  if (isNaN(date.getTime())) return null;
  const isDay = date.getTime() % DAY_MS === 0 && !(typeof value === 'string' && value.includes(':'));
  return isDay && date.getTimezoneOffset() > 0
    ? new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate())
    : date;
}

function write(date: Date | null, pattern: string) {
  return date ? pattern.replace(/EEEE|MMMM|MM|yyyy|dd?|HH|mm/g, (field) => String(fields[field]?.(date))) : '';
}

/** 0 stands for no date. */
export const isValidDateValue = (value: DateValue) => Boolean(value && readDate(value));

/** "" for a missing or unreadable date. */
export const formatDate = (value: DateValue, pattern = DEFAULT_DATE_FORMAT) => write(readDate(value || null), pattern);

export const formatDateSafe = (value: DateValue, pattern = DATE_FORMATS.FULL_DATE_LOCAL) => formatDate(value, pattern);

export const formatDateRange = (first: DateValue, second: DateValue, pattern?: string) =>
  `${formatDate(first, pattern)} - ${formatDate(second, pattern)}`;

/** Date as the flight search wants it. */
export const formatDateFromTimestamp = (value?: number | null) => write(readDate(value), DEFAULT_DATE_FORMAT);

/** The day so many days later. */
export function formatDateWithOffset(value: DateValue, days = 0) {
  const date = readDate(value);
  date?.setDate(date.getDate() + days);
  return write(date, DATE_FORMATS.LONG_DATE);
}

/** As `formatDateWithOffset`, but as a picked day. */
export const moveDay = (time: number, days: number) => Date.parse(dayOf(time)) + days * DAY_MS;

/** The flight platform writes dates as "/Date(1751328000000)/". */
export function parseTimestampFromResponse(text?: string | null) {
  const digits = /\/Date\((\d+)\)\//.exec(text ?? '')?.[1];
  return digits === undefined ? undefined : Number(digits);
}
