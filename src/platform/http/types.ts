export interface HttpRequest {
  method: string;
  headers?: Record<string, string>;
  body?: string;
  /** Milliseconds after which the call counts as lost. */
  timeLimit?: number;
  signal?: AbortSignal;
}

/** Answer with its whole body; '' when there is none. */
export interface HttpAnswer {
  ok: boolean;
  status: number;
  text: string;
}

/**
 * A lost connection fails with "Network request failed", whatever the browser calls it;
 * an abort keeps the toolkit's own error.
 */
export type SendRequest = (address: string, request: HttpRequest) => Promise<HttpAnswer>;
