import type { AppApiEnvelope } from '@/core/records/envelope';
import { store } from '@/core/store';

import type { RequestOptions } from './request';

/** Names of secrets, compared without capitals: some calls write "otpCode", others "OTPCode". */
const secrets = new Set(
  [
    ...['memberPassword', 'password', 'oldPassword', 'newPassword'],
    ...['creditCardHolder', 'creditCardNumber', 'creditCardExpMonth', 'creditCardExpYear', 'creditCardCvv'],
    ...['otpCode', 'code', 'token', 'securityId', 'memberLoginId'],
    ...['postResponseWithJson', 'popupUrl'],
    ...['idCardNumber', 'identityCardNumber', 'identityNumber', 'passportNumber'],
  ].map((name) => name.toLowerCase()),
);

/** Reads JSON with every secret masked; a text that isn't JSON stays as it is. */
function read(text: string): unknown {
  try {
    return JSON.parse(text, (key, value) => (secrets.has(key.toLowerCase()) && value != null ? '***' : value));
  } catch {
    return text;
  }
}

/** Splits an answer into what the watcher shows and the server's diagnostics. */
function splitAnswer(status: number, text: string) {
  const answer = read(text);
  if (status === 500 || typeof answer !== 'object' || !answer) {
    return { body: typeof answer === 'string' ? answer : JSON.stringify(answer), debug: [] };
  }
  const { debug, ...body } = answer as Partial<AppApiEnvelope>;
  return { body, debug: debug ?? [] };
}

const now = () => new Date().toLocaleTimeString('tr-TR');

/**
 * Copies one call of the mobile API to the developer watcher, while one is connected.
 * This module is part of builds with developer tools only.
 */
export function startMirror(path: string, address: string, request: RequestOptions) {
  const { socket } = store.getState().appWatcher;
  if (!socket?.connected) return undefined;
  const requestTime = now();

  return {
    /** Asks the server for its diagnostics as well. */
    request: { ...request, headers: { ...request.headers, 'Debug-Mode-Enabled': 'true' } },

    report(status: number, text: string) {
      const { body, debug } = splitAnswer(status, text);
      socket.emit('apiData', {
        path,
        request: {
          url: `android - ${address}`,
          requestTime,
          method: request.method,
          body: read(request.body ?? 'null'),
        },
        response: { status, responseTime: now(), body },
        apiWatch: [],
      });
      for (const entry of debug) socket.emit('apiData', { ...entry, fromApi: true });
    },
  };
}
