export interface AttributionConfig {
  appToken: string;
  pushToken?: string;
  facebookAppId: string;
  onDeferredLink(address: string): void;
}

export interface AttributionEvent {
  token: string;
  revenue?: number;
  currency?: string;
  transactionId?: string;
  callbackParams: Record<string, string>;
  partnerParams: Record<string, string>;
}

export interface Attribution {
  start(config: AttributionConfig): void;
  setPushToken(token: string): void;
  reportLink(address: string): void;
  /** Reports a short link and answers where it leads, or null. */
  resolveLink(address: string): Promise<string | null>;
  trackEvent(event: AttributionEvent): void;
  setExternalDeviceId(id: string): void;
  cleanUp(): void;
}
