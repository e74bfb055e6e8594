export interface Ticket {
  /** False once a newer request started or the wait was given up: the answer must then change nothing. */
  isLatest(): boolean;
  /** Cancels the request itself at that moment. */
  signal: AbortSignal;
}

/**
 * The newest request wins. Keep one of these for each thing that requests fill, take a ticket before a request,
 * and look at it after each wait.
 */
export function createLatest() {
  let newest = new AbortController();
  return {
    start(): Ticket {
      newest.abort();
      newest = new AbortController();
      const { signal } = newest;
      return { signal, isLatest: () => !signal.aborted };
    },
    cancel() {
      newest.abort();
    },
  };
}
