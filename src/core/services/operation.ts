import { appApiClient } from './app-api-client';

/** An operation that posts its record to one path of the mobile API and answers the envelope's `data`. */
export function post<Body, Answer = unknown>(path: string) {
  return (body: Body, signal?: AbortSignal) => appApiClient.post<Answer>(path, body, signal);
}
