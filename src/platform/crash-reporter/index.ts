import { joinedServices } from '../joined-services';

import type { CrashReporter } from './types';

type Sdk = typeof import('@react-native-firebase/crashlytics');

const sdk: Sdk | null = joinedServices.firebase ? require('@react-native-firebase/crashlytics') : null;

/** Keeps a failed report from becoming a fault of the app. */
async function quietly(report: (sdk: Sdk) => unknown) {
  try {
    if (sdk) await report(sdk);
  } catch {}
}

export const crashReporter: CrashReporter = {
  setAttribute: (name, value) => void quietly((sdk) => sdk.setAttribute(sdk.getCrashlytics(), name, value)),
  log: (line) => void quietly((sdk) => sdk.log(sdk.getCrashlytics(), line)),
  recordError(error) {
    const reported = error instanceof Error ? error : new Error(String(error));
    void quietly((sdk) => sdk.recordError(sdk.getCrashlytics(), reported));
  },
};
