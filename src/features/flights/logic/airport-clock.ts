import { DAY_MS, TURKEY_AHEAD_MS } from '@/core/helpers/stay';

/*
 * The platform names a moment and, beside it, the airport's clock time. Where that is missing, the moment is read by
 * Turkey's clock. The phone's own never counts.
 */

/** Clocks run from ten hours behind UTC to thirteen ahead; this lies in the middle. */
const MIDDLE_AHEAD_MS = 1.5 * 3_600_000;

/** Minutes since midnight of "21:50"; undefined for anything else. */
function readClock(text = '') {
  const [, hours, minutes] = /^(\d\d?):(\d\d)/.exec(text) ?? [];
  return hours === undefined ? undefined : Number(hours) * 60 + Number(minutes);
}

/**
 * Day on which a flight's leg leaves or lands, as a calendar would pick it. A midnight may stand for the day alone, whatever
 * the clock time: then the leg's other end lies whole days away, if it is known.
 */
export function dayAtAirport(time = NaN, clock?: string, otherEnd = time) {
  const minutes = readClock(clock);
  const isMidnight = time % DAY_MS === 0 || (time + TURKEY_AHEAD_MS) % DAY_MS === 0;
  return minutes === undefined || (isMidnight && (otherEnd - time) % DAY_MS === 0)
    ? Math.floor((time + TURKEY_AHEAD_MS) / DAY_MS) * DAY_MS
    : Math.round((time + MIDDLE_AHEAD_MS - minutes * 60_000) / DAY_MS) * DAY_MS;
}

/** Minutes since midnight. */
export const minutesAtAirport = (time: number, clock?: string) =>
  readClock(clock) ?? Math.floor(((time + TURKEY_AHEAD_MS) % DAY_MS) / 60_000);
