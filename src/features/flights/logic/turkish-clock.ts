import { DAY_MS, TURKEY_AHEAD_MS } from '@/core/helpers/stay';

/*
 * The platform's moments are read by Turkey's clock, wherever the phone is.
 */

/** Day of a moment, as a calendar would pick it. */
export const turkishDay = (time = NaN) => Math.floor((time + TURKEY_AHEAD_MS) / DAY_MS) * DAY_MS;

/** Minutes since midnight. */
export const turkishMinutes = (time: number) => Math.floor(((time + TURKEY_AHEAD_MS) % DAY_MS) / 60_000);
