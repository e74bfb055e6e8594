export interface PlatformCall {
  facility: string;
  call: string;
  details?: unknown;
}

declare global {
  /** Calls that a browser can't carry out, recorded for browser tests. */
  var platformCalls: PlatformCall[] | undefined;
}

/** `details` never holds a secret. */
export function recordCall(facility: string, call: string, details?: unknown) {
  globalThis.platformCalls ??= [];
  globalThis.platformCalls.push({ facility, call, details });
}
