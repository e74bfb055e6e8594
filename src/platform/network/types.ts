/** Tells whether there is a connection once the system has said so, and whenever that changes. Returns what ends it. */
export type WatchConnection = (listener: (isConnected: boolean) => void) => () => void;
