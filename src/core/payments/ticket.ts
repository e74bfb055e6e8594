import type { FlightTicket, TicketOrder } from '@/core/records/flight';
import { Failure, unexpectedText } from '@/core/services/failures';
import { FlightAPI } from '@/core/services/flight-api';
import { getSession } from '@/core/services/flight-session';

/**
 * Requests the ticket of a paid flight. The session in which it was paid may have ended at the bank. Only a plain no is a
 * refusal: after any other failure the ticket may be issued.
 */
export async function issueTicket({ request }: TicketOrder): Promise<FlightTicket[]> {
  const AuthId = await getSession();
  const answer = await FlightAPI.issueTicket({ ...request, AuthId });
  if (answer?.IsSuccess === true) return answer.Result ?? [];
  if (answer?.IsSuccess === false) throw new Failure('api', answer.ErrorMessage || unexpectedText);
  throw new Error('An answer that says neither yes nor no');
}
