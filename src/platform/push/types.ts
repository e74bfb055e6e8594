export interface PushMessage {
  data?: Record<string, unknown>;
  payload?: { data?: Record<string, unknown> };
  notification?: Record<string, unknown>;
  source?: string;
}

export interface PermissionReason {
  title: string;
  message: string;
  accept: string;
  later: string;
}

export interface PushMessaging {
  isInitialised(): boolean;
  /** Asks the system for the right to post notifications. */
  requestPermission(reason: PermissionReason): Promise<boolean>;
  isRegistered(): boolean;
  register(): Promise<void>;
  getToken(): Promise<string>;
  onTokenRefresh(listener: (token: string) => void): () => void;
  onForegroundMessage(listener: (message: PushMessage) => void): () => void;
  /** There is one background handler; the last one set counts. */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
}
