import type { FlightTicket, TicketOrder } from '@/core/records/flight';
import { Failure, unexpectedText } from '@/core/services/failures';
import { FlightAPI } from '@/core/services/flight-api';
import { getSession } from '@/core/services/flight-session';

/**
 * Asks for the ticket of a paid flight; asked `again`, perhaps in another session. Only a plain no is a refusal: after any
 * other failure the ticket may be issued.
 */
export async function issueTicket({ request }: TicketOrder, again = false): Promise<FlightTicket[]> {
  const AuthId = again ? await getSession() : request.AuthId;
  const answer = await FlightAPI.issueTicket({ ...request, AuthId });
  if (answer?.IsSuccess) return answer.Result ?? [];
  if (answer?.IsSuccess === false) throw new Failure('api', answer.ErrorMessage || unexpectedText);
  throw new Error('An answer that says neither yes nor no');
}
