import type { StartSmsConsent } from './types';

interface ConsentSdk {
  startSmsHandling(onSms: (event?: { sms?: string }) => void): (() => void) | undefined;
}

/** Optional package: without it the keyboard still offers the code. */
function loadSdk(): ConsentSdk | null {
  try {
    return require('@eabdullazyanov/react-native-sms-user-consent');
  } catch {
    return null;
  }
}

export const startSmsConsent: StartSmsConsent = (onMessage) => {
  const stop = loadSdk()?.startSmsHandling((event) => {
    if (event?.sms) onMessage(event.sms);
  });
  return () => stop?.();
};
