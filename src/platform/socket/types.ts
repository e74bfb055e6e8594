/** Live connection. A class instance, so the store leaves it as it is. */
export interface Socket {
  id?: string;
  connected: boolean;
  emit(event: string, data?: unknown): unknown;
  on(event: string, listener: (data: unknown) => void): unknown;
  /** Also cancels a connection that is still being made. */
  disconnect(): unknown;
}

/** Opens a new connection each time, which doesn't reconnect by itself. */
export type OpenSocket = (address: string, headers: Record<string, string>) => Socket;
