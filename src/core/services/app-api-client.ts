import { readAnswer } from '@/core/helpers/read-answer';
import type { AppApiEnvelope } from '@/core/records/envelope';
import { settings } from '@/core/settings';
import { store } from '@/core/store';

import { Failure, ServerFault, SessionEnded, unexpectedText } from './failures';
import { performGlobalLogout } from './global-logout';
import { showAndThrow } from './messages';
import { buildRequest, createClient, send, type RequestOptions } from './request';

// The setting's name is written out so that a release build drops the mirror while bundling.
const startMirror =
  process.env.EXPO_PUBLIC_DEV_TOOLS_ENABLED === 'true'
    ? // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import could not depend on the setting
      (require('./watcher-mirror') as typeof import('./watcher-mirror')).startMirror
    : undefined;

const credential = () => store.getState().account.user.memberLoginId;

/** Signals of calls that nobody has asked for. An ended session is left for the next call to tell. */
export const silentCalls = new WeakSet<AbortSignal>();

/** Statuses of calls that were refused before the agency looked at them: no session, too late, too often. */
const notLetThrough = [401, 408, 429];

/**
 * Returns the data or throws. The envelope decides, not the status; field errors may mean that the member's session has
 * ended. An answer to an older credential must not sign out a member who has signed in since.
 */
async function judge(status: number, envelope: AppApiEnvelope, sentCredential?: string) {
  const { success, data, message, errors, errorCode } = envelope;
  const texts = Object.values(errors ?? {})
    .flat()
    .filter(Boolean);
  // A guest has no session that an empty list could end.
  if ((status === 422 || status === 401) && errors && (texts.length || sentCredential)) {
    const isSessionOver = status === 401 || errorCode === 401;
    const FieldFailure = isSessionOver ? SessionEnded : Failure;
    const failure = texts.length
      ? new FieldFailure('apiList', ...texts)
      : new FieldFailure('api', message || unexpectedText);
    if (isSessionOver) {
      if (credential() !== sentCredential) throw failure;
      await performGlobalLogout();
      // The sign-out closes the screen that asked, which may then keep the reason to itself.
      showAndThrow(failure);
    }
    throw failure;
  }
  // An answer without `success` comes from a proxy or gateway, not from the agency: it is no refusal.
  const isNo = success === false && status < 500 && !notLetThrough.includes(status);
  if (!success) throw new (isNo ? Failure : ServerFault)('api', message || unexpectedText);
  return data;
}

/** Parses JSON. The parser's own error is replaced, since it quotes the text, which may hold anything. */
function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new SyntaxError('The answer is no JSON');
  }
}

/** The agency's mobile API. Callers give a path and get the `data` of the answer's envelope. */
export const appApiClient = createClient(async <Answer>(path: string, options: RequestOptions) => {
  const address = settings.APP_API_URL + path;
  const sentCredential = silentCalls.has(options.signal!) ? undefined : options.asGuest ? '' : credential();
  const request = buildRequest(address, options);
  const mirror = startMirror?.(path, address, request);
  const { status, text } = await send(address, mirror?.request ?? request);
  mirror?.report(status, text);
  await options.judgedAfter;
  const envelope = readAnswer<AppApiEnvelope>('envelope', parse(text));
  return readAnswer<Answer>(path, await judge(status, envelope, sentCredential));
});
