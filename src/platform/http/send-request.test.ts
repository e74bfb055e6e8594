import { sendRequest } from './send-request';

/** Stands in for the toolkit's class: each test says how the call ends. */
class PlayedCall {
  static newest: PlayedCall | undefined;
  status = 0;
  responseText = '';
  timeout = 0;
  headers: Record<string, string> = {};
  onload?: () => void;
  onerror?: () => void;
  ontimeout?: () => void;
  onloadend?: () => void;
  open = jest.fn();
  abort = jest.fn();
  setRequestHeader = (name: string, value: string) => void (this.headers[name] = value);
  send = jest.fn(() => void (PlayedCall.newest = this));

  end(how: 'onload' | 'onerror' | 'ontimeout', status = 0, responseText = '') {
    Object.assign(this, { status, responseText });
    this[how]?.();
    this.onloadend?.();
  }
}

const realCall = globalThis.XMLHttpRequest;
beforeEach(() => {
  PlayedCall.newest = undefined;
  globalThis.XMLHttpRequest = PlayedCall as never;
});
afterAll(() => {
  globalThis.XMLHttpRequest = realCall;
});

test.each([
  [200, '{"a":1}', true],
  [204, '', true],
  [422, '{"a":1}', false],
])('an answer with status %i comes with its whole body', async (status, text, ok) => {
  const answer = sendRequest('/home', { method: 'POST', headers: { 'X-Kind': 'a' }, body: '{}', timeLimit: 180_000 });
  const call = PlayedCall.newest!;
  expect([call.open.mock.lastCall, call.headers, call.send.mock.lastCall, call.timeout]).toEqual([
    ['POST', '/home'],
    { 'X-Kind': 'a' },
    ['{}'],
    180_000,
  ]);
  call.end('onload', status, text);
  expect(await answer).toEqual({ ok, status, text });
});

test.each([
  ['onerror', 'Network request failed'],
  ['ontimeout', 'Network request timed out'],
] as const)('a call that ends by %s rejects with "%s"', async (how, message) => {
  const answer = sendRequest('/home', { method: 'GET' });
  PlayedCall.newest!.end(how);
  await expect(answer).rejects.toThrow(message);
});

test('a caller who gives up breaks the call off, which is no lost connection', async () => {
  const controller = new AbortController();
  const answer = sendRequest('/home', { method: 'GET', signal: controller.signal });
  controller.abort();
  await expect(answer).rejects.toMatchObject({ name: 'AbortError' });
  expect(PlayedCall.newest!.abort).toHaveBeenCalled();

  PlayedCall.newest = undefined;
  await expect(sendRequest('/home', { method: 'GET', signal: controller.signal })).rejects.toMatchObject({
    name: 'AbortError',
  });
  expect(PlayedCall.newest).toBeUndefined();
});
