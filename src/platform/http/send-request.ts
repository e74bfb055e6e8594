import type { SendRequest } from './types';

/**
 * Phones and browsers each have words of their own for a lost connection. The whole body arrives here too, so that
 * a line that drops halfway is told the same way.
 */
export const sendRequest: SendRequest = async (address, request) => {
  try {
    const response = await fetch(address, request);
    const { status, statusText, headers } = response;
    return new Response((await response.text()) || null, { status, statusText, headers });
  } catch (error) {
    // On phones an aborted request fails with an error that doesn't say so.
    if (request.signal?.aborted) throw request.signal.reason ?? abortError();
    const timedOut = /time(d )?-?out/i.test(String(error));
    throw new Error(timedOut ? 'Network request timed out' : 'Network request failed', { cause: error });
  }
};

function abortError() {
  return Object.assign(new Error('Aborted'), { name: 'AbortError' });
}
