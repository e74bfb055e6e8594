import { recordCall } from '../recorder';

import type { CrashReporter } from './types';

export const crashReporter: CrashReporter = {
  setAttribute: (name, value) => recordCall('crash-reporter', 'setAttribute', { name, value }),
  log: (line) => recordCall('crash-reporter', 'log', { line }),
  recordError: (error) => recordCall('crash-reporter', 'recordError', { error: String(error) }),
};
