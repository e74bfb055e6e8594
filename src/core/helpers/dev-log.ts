const isOn = __DEV__ && process.env.NODE_ENV !== 'test';

/** The development log; a release build writes nothing. Never hand it a body, a header or anything a member typed. */
export function devLog(...parts: unknown[]) {
  // eslint-disable-next-line no-console -- the one place that may
  if (isOn) console.log(...parts);
}
