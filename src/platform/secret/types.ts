import type { Storage } from '../storage/types';

/** Protected storage of the system; null in a browser. */
export type SecretStore = Storage | null;
