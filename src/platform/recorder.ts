export interface PlatformCall {
  facility: string;
  call: string;
  details?: unknown;
}

declare global {
  /** What the browser forms were asked to do and a browser can't; browser tests read it. */
  var platformCalls: PlatformCall[] | undefined;
}

/** `details` never holds a secret. */
export function recordCall(facility: string, call: string, details?: unknown) {
  globalThis.platformCalls ??= [];
  globalThis.platformCalls.push({ facility, call, details });
}
