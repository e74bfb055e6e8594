import type {
  FareListRequest,
  FareListResult,
  FlightSearchRequest,
  FlightSearchResult,
  TicketIssueRequest,
  TicketIssueResult,
} from '@/core/records/flight';
import { settings } from '@/core/settings';

import { plainApiClient } from './plain-api-client';

function post<Body, Answer>(path: string) {
  const address = `${settings.GTC_API_URL}/flight${path}`;
  return (body: Body, signal?: AbortSignal) => plainApiClient.post<Answer>(address, body, signal);
}

export const FlightAPI = {
  searchFlights: post<FlightSearchRequest, FlightSearchResult>('/Search'),
  fetchFareList: post<FareListRequest, FareListResult>('/FareList'),
  issueTicket: post<TicketIssueRequest, TicketIssueResult>('/TicketIssue'),
};
