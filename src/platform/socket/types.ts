/** A live connection. It is a class instance, so the store leaves it as it is. */
export interface Socket {
  id?: string;
  connected: boolean;
  emit(event: string, data?: unknown): unknown;
  on(event: string, listener: (data: unknown) => void): unknown;
  /** Also gives up a connection that is still being made. */
  disconnect(): unknown;
}

/** Always a connection of its own; one that is lost stays so. */
export type OpenSocket = (address: string, headers: Record<string, string>) => Socket;
