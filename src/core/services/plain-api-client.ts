import { readAnswer } from '@/core/helpers/read-answer';

import { buildRequest, createClient, send, type RequestOptions } from './request';

/**
 * Client for complete addresses, whose answers have no envelope or are empty: the flight platform and the card-number
 * check.
 */
export const plainApiClient = createClient(async <Answer>(address: string, options: RequestOptions) => {
  const { ok, text } = await send(address, buildRequest(address, options));
  const answer = text ? JSON.parse(text) : undefined;
  if (!ok) throw new Error(answer?.ErrorMessage || 'API request failed');
  return readAnswer<Answer>(address, answer);
});
