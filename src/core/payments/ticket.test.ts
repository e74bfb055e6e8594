import type { TicketIssueRequest, TicketOrder } from '@/core/records/flight';
import { isRefusal } from '@/core/services/failures';
import { FlightAPI } from '@/core/services/flight-api';

import { issueTicket } from './ticket';

jest.mock('@/core/services/flight-session', () => ({ getSession: async () => 'session' }));

const order = { request: { AuthId: 'session' } as TicketIssueRequest } as TicketOrder;

test.each([
  [{ IsSuccess: true, Result: [{ PnrNumber: 'ABC123' }] }, 'issued'],
  [{ IsSuccess: false }, 'refused'],
  [{ IsSuccess: 'false' }, 'unheard'],
  [{ Result: [] }, 'unheard'],
  [undefined, 'unheard'],
])('%j: the ticket is %s', async (answer, outcome) => {
  jest.spyOn(FlightAPI, 'issueTicket').mockResolvedValue(answer as never);
  const told = issueTicket(order).then(
    () => 'issued',
    (failure: unknown) => (isRefusal(failure) ? 'refused' : 'unheard'),
  );
  expect(await told).toBe(outcome);
});
