/** What the mobile API answers to every call, whatever the status. Callers see `data` only. */
export interface AppApiEnvelope<Data = unknown> {
  success: boolean;
  data?: Data;
  message?: string;
  errors?: Record<string, string | string[]>;
  errorCode?: number;
  debug?: Record<string, unknown>[];
}

/** `isSuccess` false inside a successful envelope is a refusal too. */
export interface FormResult {
  isSuccess: boolean;
  resultMessage?: string;
}
