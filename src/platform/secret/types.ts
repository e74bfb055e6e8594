import type { Storage } from '../storage/types';

/** The system's protected store; none in a browser. */
export type SecretStore = Storage | null;
