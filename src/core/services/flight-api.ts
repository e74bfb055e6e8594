import type {
  FareListRequest,
  FareListResult,
  FlightSearchRequest,
  FlightSearchResult,
  TicketIssueRequest,
  TicketIssueResult,
} from '@/core/records/flight';
import { settings } from '@/core/settings';

import { PAYMENT_TIME_LIMIT_MS } from './payment-api';
import { plainApiClient } from './plain-api-client';

function post<Body, Answer>(path: string) {
  const address = `${settings.GTC_API_URL}/flight${path}`;
  return (body: Body, signal?: AbortSignal) => plainApiClient.post<Answer>(address, body, signal);
}

/** Posts a search. An answer that says success but has no list counts as a failure. */
function postForList<Body, Answer>(
  path: string,
  list: keyof Answer,
  isWhole: (answer: Answer) => boolean = () => true,
) {
  const send = post<Body, Answer>(path);
  return async (body: Body, signal?: AbortSignal) => {
    const answer = await send(body, signal);
    if (answer?.[list] && isWhole(answer)) return answer;
    throw new Error((answer as { ErrorMessage?: string } | undefined)?.ErrorMessage || 'API request failed');
  };
}

/** Without its id, nothing of a search can be bought. */
const isSearch = ({ Result, SearchId }: FlightSearchResult) => !Result.length || !!SearchId;

/** Without its process a price can't be paid; a row without its amount would make the total too low. */
const isPrice = ({ FareList, ProcessId }: FareListResult) =>
  !!ProcessId && FareList.length > 0 && FareList.every(({ TotalPrice }) => Number.isFinite(TotalPrice));

export const FlightAPI = {
  searchFlights: postForList<FlightSearchRequest, FlightSearchResult>('/Search', 'Result', isSearch),
  fetchFareList: postForList<FareListRequest, FareListResult>('/FareList', 'FareList', isPrice),
  issueTicket: (body: TicketIssueRequest) =>
    plainApiClient.request<TicketIssueResult | undefined>(`${settings.GTC_API_URL}/flight/TicketIssue`, {
      method: 'POST',
      body: JSON.stringify(body),
      timeLimit: PAYMENT_TIME_LIMIT_MS,
    }),
};
