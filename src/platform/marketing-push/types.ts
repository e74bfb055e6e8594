export interface MarketingPushEvent {
  type: string;
  data?: Record<string, unknown>;
}

export interface MarketingPush {
  /** Event type of an opened notification. */
  NOTIFICATION_OPENED: string;
  start(partner: string, appGroup: string, onEvent: (event: MarketingPushEvent) => void): void;
  showForegroundMessages(): void;
  registerQuietly(quiet: boolean): void;
  handleNotification(data: unknown): void;
}
