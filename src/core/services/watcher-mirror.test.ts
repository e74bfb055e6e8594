/*
 * Follows calls through `startMirror` to a fake socket whose `emit` records what the watcher would
 * get. The check without a socket has to come first, as the store keeps the socket once it is set.
 */
import { store } from '@/core/store';
import { setAppWatcher, type WatcherSocket } from '@/core/store/app-watcher';

import { startMirror } from './watcher-mirror';

class Socket implements Partial<WatcherSocket> {
  connected = true;
  emit = jest.fn();
}

const request = { method: 'POST' as const, headers: { a: 'b' }, body: '{"memberPassword":"1234","ip":"::1"}' };

test('mirrors a call without its secrets, then what the server tells of it', () => {
  expect(startMirror('/x', 'https://api/x', request)).toBeUndefined();

  const socket = new Socket();
  store.dispatch(setAppWatcher({ socket: socket as unknown as WatcherSocket, registeredApp: true }));
  const mirror = startMirror('/x', 'https://api/x', request)!;
  expect(mirror.request.headers).toEqual({ a: 'b', 'Debug-Mode-Enabled': 'true' });

  const answer = {
    success: true,
    data: [{ securityId: 's', name: 'n' }],
    debug: [{ sql: 1, token: 't', OTPCode: '1' }],
  };
  // An answer is sent first and each entry of its `debug` after it, so three reports with one
  // entry between them make four calls.
  mirror.report(200, JSON.stringify(answer));
  mirror.report(200, '{"debug":null}');
  // With status 500 the body is passed on as text and no diagnostics are looked for.
  mirror.report(500, '<html>');
  // The times of request and response differ with each run; `toMatchObject` lets them be left out.
  expect(socket.emit.mock.calls).toMatchObject([
    [
      'apiData',
      {
        path: '/x',
        request: { url: 'android - https://api/x', method: 'POST', body: { memberPassword: '***', ip: '::1' } },
        response: { status: 200, body: { success: true, data: [{ securityId: '***', name: 'n' }] } },
        apiWatch: [],
      },
    ],
    ['apiData', { sql: 1, token: '***', OTPCode: '***', fromApi: true }],
    ['apiData', { response: { status: 200, body: {} } }],
    ['apiData', { response: { status: 500, body: '<html>' } }],
  ]);
});
