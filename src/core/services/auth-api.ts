import type { SessionRequest } from '@/core/records/flight';
import { settings } from '@/core/settings';

import { plainApiClient } from './plain-api-client';

const address = `${settings.GTC_API_URL}/Auth`;

/** The agency's session on the flight platform. */
export const AuthAPI = {
  createSession: (request: SessionRequest) =>
    plainApiClient.post<{ AuthId?: string }>(`${address}/CreateSession`, request),
  sessionAvailable: (AuthId: string) => plainApiClient.post<boolean | null>(`${address}/SessionAvailable`, { AuthId }),
  killSession: (AuthId: string) => plainApiClient.post<unknown>(`${address}/KillSession`, { AuthId }),
};
