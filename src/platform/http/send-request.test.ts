import { sendRequest } from './send-request';

const realFetch = globalThis.fetch;
afterEach(() => {
  globalThis.fetch = realFetch;
});

const answerWith = (fetch: () => Promise<unknown>) => {
  globalThis.fetch = fetch as typeof globalThis.fetch;
};

test.each([
  ['Failed to fetch', 'Network request failed'], // Chromium
  ['Load failed', 'Network request failed'], // Safari
  ['fetch failed: Unable to resolve host "example"', 'Network request failed'], // phones
  ['fetch failed: timeout', 'Network request timed out'],
])('a connection lost as "%s" is told as "%s"', async (words, told) => {
  answerWith(() => Promise.reject(new TypeError(words)));
  await expect(sendRequest('/home', { method: 'GET' })).rejects.toThrow(told);
});

test('a line that drops while the answer arrives is a lost connection too', async () => {
  const text = () => Promise.reject(new TypeError('network error'));
  answerWith(async () => ({ status: 200, statusText: '', headers: new Headers(), text }));
  await expect(sendRequest('/home', { method: 'GET' })).rejects.toThrow('Network request failed');
});

test('an abort is no lost connection, whatever the phone calls it', async () => {
  const controller = new AbortController();
  answerWith(async () => {
    controller.abort();
    throw new Error('fetch failed: The operation was aborted.');
  });
  await expect(sendRequest('/home', { method: 'GET', signal: controller.signal })).rejects.toMatchObject({
    name: 'AbortError',
  });
});

test('answers keep their status, headers and body, also when they have none', async () => {
  answerWith(async () => new Response('{"a":1}', { status: 422, headers: { 'X-Kind': 'fields' } }));
  const refused = await sendRequest('/home', { method: 'POST' });
  expect([refused.ok, refused.status, refused.headers.get('x-kind'), await refused.json()]).toEqual([
    false,
    422,
    'fields',
    { a: 1 },
  ]);

  answerWith(async () => new Response(null, { status: 204 }));
  expect(await (await sendRequest('/home', { method: 'POST' })).text()).toBe('');
});
