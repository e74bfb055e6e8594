/** Never fails. Must not be given personal data, cards or codes. */
export interface CrashReporter {
  setAttribute(name: string, value: string): void;
  log(line: string): void;
  recordError(error: unknown): void;
}
