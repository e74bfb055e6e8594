import type { SendRequest } from './types';

/**
 * Doesn't use `fetch`, which reports an answer's head and its body one after the other: a busy app draws half a screen
 * in between. On phones `fetch` also takes the body through a blob.
 */
export const sendRequest: SendRequest = (address, { method, headers = {}, body, timeLimit = 0, signal }) =>
  new Promise((resolve, reject) => {
    const call = new XMLHttpRequest();
    const abort = () => {
      call.abort();
      reject(signal?.reason ?? Object.assign(new Error('Aborted'), { name: 'AbortError' }));
    };
    if (signal?.aborted) return abort();

    call.open(method, address);
    // Without one, an iPhone ends a call after a minute.
    call.timeout = timeLimit;
    for (const [name, value] of Object.entries(headers)) call.setRequestHeader(name, value);
    call.onload = () =>
      resolve({ ok: call.status >= 200 && call.status < 300, status: call.status, text: call.responseText });
    call.onerror = () => reject(new Error('Network request failed'));
    call.ontimeout = () => reject(new Error('Network request timed out'));
    call.onloadend = () => signal?.removeEventListener('abort', abort);
    signal?.addEventListener('abort', abort);
    call.send(body);
  });
