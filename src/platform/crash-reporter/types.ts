/** Nothing here ever fails. No personal data, no card, no code. */
export interface CrashReporter {
  setAttribute(name: string, value: string): void;
  log(line: string): void;
  recordError(error: unknown): void;
}
