/** Calls the listener once it is known whether there is a connection, and at each change. Returns how to stop. */
export type WatchConnection = (listener: (isConnected: boolean) => void) => () => void;
