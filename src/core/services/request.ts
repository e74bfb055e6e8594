import { devLog } from '@/core/helpers/dev-log';
import { settings } from '@/core/settings';
import { store } from '@/core/store';
import { sendRequest } from '@/platform/http';
import type { HttpRequest } from '@/platform/http/types';

type Headers = Record<string, string>;

export interface RequestOptions extends HttpRequest {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** Delays the handling of the answer, for callers that aren't ready for it yet. */
  judgedAfter?: Promise<unknown>;
  /** Leaves out the member's ids, which every other body carries. */
  asGuest?: boolean;
}

const TIME_LIMIT_MS = 30_000;

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Adds the member's ids to a body. They are a credential, and only go to the mobile API. */
function withMember(address: string, body: string | undefined) {
  const { isLogin, user } = store.getState().account;
  if (!body || !isLogin || !address.startsWith(`${settings.APP_API_URL}/`)) return body;
  let record: unknown;
  try {
    record = JSON.parse(body);
  } catch {
    return body;
  }
  if (!isRecord(record)) return body;
  if (user.memberId > 0) record.memberId ??= user.memberId;
  if (user.memberLoginId) record.memberLoginId ??= user.memberLoginId;
  return JSON.stringify(record);
}

/** Headers by which the agency's servers recognise the app. */
export const appHeaders = { 'X-App-Id': 'zentravoya-mobile', 'X-App-Version': '1.1.2' };

/** Request of both clients: the caller's, with the app's own headers and the current member. */
export function buildRequest(address: string, options: RequestOptions): RequestOptions {
  const { os, version } = store.getState().config;
  return {
    ...options,
    body: options.asGuest ? options.body : withMember(address, options.body),
    headers: {
      'Content-Type': 'application/json',
      ...appHeaders,
      'X-Device-Os': os || 'unknown',
      'X-Device-App-Version': version || 'unknown',
      ...options.headers,
    },
  };
}

/** Ends a call that takes too long, since neither system nor server does. */
async function sendInTime(address: string, { timeLimit = TIME_LIMIT_MS, signal, ...request }: RequestOptions) {
  const abort = new AbortController();
  const giveUp = () => abort.abort();
  if (signal?.aborted) giveUp();
  signal?.addEventListener('abort', giveUp);
  const timer = setTimeout(giveUp, timeLimit);
  try {
    return await sendRequest(address, { ...request, timeLimit, signal: abort.signal });
  } catch (error) {
    throw abort.signal.aborted && !signal?.aborted ? new Error('Network request timed out') : error;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', giveUp);
  }
}

export async function send(address: string, request: RequestOptions) {
  const answer = await sendInTime(address, request);
  // Without its query, which may hold what was typed.
  devLog(request.method, address.split('?')[0], answer.status);
  return answer;
}

type Request = <Answer>(address: string, options: RequestOptions) => Promise<Answer>;

/** The same five operations for either client; `request` takes a time limit too. */
export function createClient(request: Request) {
  const without =
    (method: 'GET' | 'DELETE') =>
    <Answer>(address: string, signal?: AbortSignal, headers?: Headers) =>
      request<Answer>(address, { method, signal, headers });
  const withBody =
    (method: 'POST' | 'PUT') =>
    <Answer>(address: string, body: unknown, signal?: AbortSignal, headers?: Headers) =>
      request<Answer>(address, { method, body: JSON.stringify(body), signal, headers });

  return { request, get: without('GET'), post: withBody('POST'), put: withBody('PUT'), delete: without('DELETE') };
}
