import { DAY_MS } from '@/core/helpers/stay';

/** The platform's moments are read by Turkey's clock, wherever the phone is. It is three hours ahead all year. */
const AHEAD_MS = 3 * 3_600_000;

/** Day of a moment, as a calendar would pick it. */
export const turkishDay = (time = NaN) => Math.floor((time + AHEAD_MS) / DAY_MS) * DAY_MS;

/** Minutes since midnight. */
export const turkishMinutes = (time: number) => Math.floor(((time + AHEAD_MS) % DAY_MS) / 60_000);
