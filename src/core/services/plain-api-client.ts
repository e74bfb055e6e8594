import { buildRequest, createClient, send, type RequestOptions } from './request';

/** Complete addresses, answered without an envelope: the flight platform and the card-number check. */
export const plainApiClient = createClient(async <Answer>(address: string, options: RequestOptions) => {
  const response = await send(address, buildRequest(address, options));
  const answer = await response.json();
  if (!response.ok) throw new Error(answer?.ErrorMessage || 'API request failed');
  return answer as Answer;
});
