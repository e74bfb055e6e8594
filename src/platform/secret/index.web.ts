import type { SecretStore } from './types';

export const secretStore: SecretStore = null;
