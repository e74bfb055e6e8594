/** @jest-environment node */
import { mkdtempSync, mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { brotliDecompressSync } from 'node:zlib';

import { AGREEMENTS, LEGAL_DOCUMENT_LIST, pageAddress, webViewValues } from '@/core/helpers/legal-pages';
import { answerKinds } from '@/core/records/answer-kinds';
import type { HotelDetailData } from '@/core/records/hotel-page';
import type { Behaviour } from './control';
import { startServices } from './server';
import { services as allServices } from './services';

/**
 * A fresh folder for each run, so that runs side by side do not touch each other's files.
 */
const folder = mkdtempSync(path.join(tmpdir(), 'services-'));
const dist = path.join(folder, 'dist');
let services: Awaited<ReturnType<typeof startServices>>;

// The built app is written before the services start, so they find it complete whenever they read
// it.
beforeAll(async () => {
  mkdirSync(dist);
  // Lies beside `dist`, not in it: the tests of climbing addresses look for this text in the
  // answers.
  writeFileSync(path.join(folder, 'secret.txt'), 'secret');
  writeFileSync(path.join(dist, 'index.html'), '<title>App</title>');
  // The hash in the name matters to the caching test, and 4000 repetitive characters give the
  // packing something to do.
  writeFileSync(path.join(dist, 'app-0123456789abcdef0123.js'), 'let app;'.repeat(500));
  // No port is given, so the system hands out a free one; `services.address` tells which.
  services = await startServices({ dist });
});

// The services close first, as they serve from the folder that is then deleted.
afterAll(async () => {
  await services.close();
  rmSync(folder, { recursive: true });
});

/** Node's own client: `fetch` is the phone's here, and would tidy up the addresses that climb. */
function send(method: string, address: string, body?: unknown, headers: Record<string, string> = {}) {
  const { port } = new URL(services.address);
  return new Promise<{ status: number; headers: Record<string, unknown>; data: Buffer }>((resolve, reject) => {
    // `path` goes out exactly as written. Without a host the request goes to localhost, which the
    // services' check of the Host header accepts.
    const sent = request({ port, method, path: address, headers }, (answer) => {
      const parts: Buffer[] = [];
      // This handler catches an answer that breaks off midway; the one on the request itself
      // catches a connection cut before any answer. Without both, the tests of lost calls would
      // hang.
      answer.on('data', (part: Buffer) => parts.push(part)).on('error', reject);
      answer.on('end', () =>
        resolve({ status: answer.statusCode!, headers: answer.headers, data: Buffer.concat(parts) }),
      );
    });
    // Objects go out as JSON, a text such as an encoded form as it is, and undefined as an empty
    // body.
    sent.on('error', reject).end(typeof body === 'object' ? JSON.stringify(body) : body);
  });
}

const ask = async (address: string, headers = {}) => {
  const answer = await send('GET', address, undefined, headers);
  return { ...answer, text: answer.data.toString() };
};

/**
 * Puts the HTTP status beside the fields of the envelope, so one comparison covers both. It
 * rejects when the connection is cut or the answer is no JSON.
 */
const call = async (address: string, body: unknown = {}) => {
  const { status, data } = await send('POST', `/api/v2/mobile${address}`, body);
  return { status, ...JSON.parse(data.toString()) };
};

/**
 * Addresses that begin with '/__' are handled before any service is looked up, so these calls are
 * neither remembered nor affected by a behaviour.
 */
const behave = (behaviour: Partial<Behaviour>) => send('POST', '/__behaviour', behaviour);

// One server with one set of sample data serves all the tests; what a test leaves behind would
// otherwise change the next.
beforeEach(async () => {
  await send('DELETE', '/__behaviour');
  await send('DELETE', '/__requests');
  await send('POST', '/__reset');
});

describe('behaviours', () => {
  const errors = { email: ['Adres hatalı.'] };

  // Each pair holds a behaviour and the envelope it must lead to. `errors: null` asks for an
  // answer without errors, whereas leaving `errors` out of a 'fields' or 'unauthorised' behaviour
  // would bring a default one.
  test.each([
    [
      { kind: 'refuse', message: 'Olmaz.' },
      { status: 200, success: false, message: 'Olmaz.' },
    ],
    [{ kind: 'refuse' }, { status: 200, success: false }],
    [
      { kind: 'fields', errors, errorCode: 401 },
      { status: 422, success: false, errors, errorCode: 401 },
    ],
    [
      { kind: 'unauthorised', errors },
      { status: 401, success: false, errors },
    ],
    [
      { kind: 'unauthorised', errors: null, message: 'Kim?' },
      { status: 401, success: false, message: 'Kim?' },
    ],
    [
      { kind: 'error', message: 'Bozuk.' },
      { status: 500, success: false, message: 'Bozuk.' },
    ],
    [
      { kind: 'answer', data: [1] },
      { status: 200, success: true, data: [1] },
    ],
  ] as const)('%j', async (behaviour, answer) => {
    // Behaviours name a path without the '/api/v2/mobile' in front, as the service sees it.
    await behave({ path: '/member/cities', ...behaviour } as Partial<Behaviour>);
    expect(await call('/member/cities')).toEqual(answer);
  });

  test('a nonsense answer is no JSON, a dropped call has no answer or half of one', async () => {
    // The three wait in line for the same path, each good for one call, so the order of the calls
    // below has to match.
    await behave({ path: '/home/index', kind: 'nonsense', times: 1 });
    await behave({ path: '/home/index', kind: 'drop', times: 1 });
    await behave({ path: '/home/index', kind: 'half', times: 1 });
    const address = '/api/v2/mobile/home/index';
    const { text } = await ask(address);
    expect(() => JSON.parse(text)).toThrow();
    // First the call that gets no answer at all, then the one whose body stops short of its
    // Content-Length; the client reports both as errors.
    await expect(ask(address)).rejects.toThrow();
    await expect(ask(address)).rejects.toThrow();
    // All three are used up, so the fourth call is answered as usual.
    expect((await ask(address)).status).toBe(200);
  });

  test('a slow call ends as usual, and holds up no other', async () => {
    // Good for one call only: the first to arrive takes the delay, which is why the quick one must
    // come second.
    await behave({ path: '/member/cities', kind: 'slow', ms: 400, times: 1 });
    const order: string[] = [];
    const slow = call('/member/cities', { countryId: '1' }).then(({ data }) => order.push(`slow ${data.length}`));
    // Two connections may overtake each other on their way.
    await new Promise((resolve) => setTimeout(resolve, 100));
    // Sent after about 100 ms of the 400, so it should end while the slow one still waits.
    const quick = call('/member/cities', { countryId: '1' }).then(({ data }) => order.push(`quick ${data.length}`));
    await Promise.all([slow, quick]);
    // Both carry the same 81 entries: the delay changes when the answer comes, not what it holds.
    expect(order).toEqual(['quick 81', 'slow 81']);
  });

  test('counted ones take turns before the lasting one', async () => {
    // The lasting one is set first on purpose, to show that counted ones go ahead of it whatever
    // the order of setting.
    await behave({ path: '/member/cities', kind: 'answer', data: 'always' });
    await behave({ path: '/member/cities', kind: 'answer', data: 'twice', times: 2 });
    await behave({ path: '/member/cities', kind: 'answer', data: 'once', times: 1 });
    const answers = [];
    for (let i = 0; i < 5; i++) answers.push((await call('/member/cities')).data);
    // Two calls use up 'twice', the third takes 'once', and the rest fall to the one without a
    // count.
    expect(answers).toEqual(['twice', 'twice', 'once', 'always', 'always']);
  });

  test('a misspelled kind is refused', async () => {
    // The cast gets the wrong word past the type check, so that the running service has to notice
    // it.
    expect((await behave({ path: '/member/cities', kind: 'refused' as 'refuse' })).status).toBe(400);
  });

  test('the flight platform complains in its own way', async () => {
    await behave({ path: '/flight/Search', kind: 'refuse', message: 'Kapalı.' });
    // Uses `send`, since `call` would put the mobile API's base in front. Here a refusal is a 400
    // with only an ErrorMessage, not a 200 with an envelope.
    const answer = await send('POST', '/gtc/flight/Search', {});
    expect([answer.status, JSON.parse(answer.data.toString())]).toEqual([400, { ErrorMessage: 'Kapalı.' }]);
  });
});

test('the requests of a path are listed as they came', async () => {
  await ask('/api/v2/mobile/home/splash?platform=android', { 'X-Device-Os': 'android' });
  await call('/member/cities', { countryId: '9' });
  // This service has an empty base, so its path is listed whole, with '/push' in it.
  await send('POST', '/push/hardal', { type: 'event' });
  const requests = async (query = '') => JSON.parse((await ask(`/__requests${query}`)).text);

  // The filter takes the path without the service's base. Header names come back in lower case, as
  // Node delivers them, and the query has lost its question mark.
  expect(await requests('?path=/home/splash')).toEqual([
    expect.objectContaining({
      method: 'GET',
      path: '/home/splash',
      query: 'platform=android',
      headers: expect.objectContaining({ 'x-device-os': 'android' }),
    }),
  ]);
  // A GET has no body, which is listed as null. The earlier look at the list is not in it.
  const all = (await requests()) as { path: string; body: unknown }[];
  expect(all.map(({ path, body }) => [path, body])).toEqual([
    ['/home/splash', null],
    ['/member/cities', { countryId: '9' }],
    ['/push/hardal', { type: 'event' }],
  ]);
  await send('DELETE', '/__requests');
  expect(await requests()).toEqual([]);
});

test.each([
  ['/member/login', { email: 'a@b.co', memberPassword: 'Tatil2030' }],
  ['/member/password-update', { oldPassword: 'Tatil2030', newPassword: 'Tatil2031' }],
  ['/member/verify-sms-confirmation', { token: 't', code: '123456' }],
  ['/member/register', { password: 'Tatil2030', otpCode: '123456' }],
  ['/reservation/installment-list', { optionCode: 'creditcard', bin: '411111' }],
])('of a call to %s no secret can be read back', async (path, body) => {
  // Only what is remembered counts here, so the answer to the call is ignored.
  await call(path, body);
  const [request] = JSON.parse((await ask(`/__requests?path=${path}`)).text);
  // The names of the fields must survive, so that a test can still tell what the app has sent;
  // only the values are hidden.
  expect(Object.keys(request.body)).toEqual(Object.keys(body));
  expect(JSON.stringify(request.body)).not.toMatch(/Tatil|123456|411111/);
});

test('of the address of a bank’s page no card can be read back', async () => {
  await ask('/gtc/Payment/StartPayment?BankId=b&CardOwner=Ada+Kaya&CardNumber=4111111111111234&Cvc=737&Month=03');
  const [request] = JSON.parse((await ask('/__requests?path=/Payment/StartPayment')).text);
  // BankId stays readable, the card number keeps its last four digits, and the other values are
  // masked whole. The order of the parameters is kept.
  expect(request.query).toBe('BankId=b&CardOwner=***&CardNumber=***1234&Cvc=***&Month=***');
});

test('a hotel page names its videos with the host, and they play', async () => {
  // Dates far ahead, so that the stay does not slip into the past as time goes by.
  const stay = { checkInDate: '2099-06-01', checkOutDate: '2099-06-06' };
  const videoOf = async (hotelId: number) => {
    const page: HotelDetailData = (await call('/hotel/hotel-page', { hotelId, ...stay })).data;
    // `new URL` throws on an address without a host, so this line also proves that the host was
    // added to the path in the sample data.
    return ask(new URL(page.hotel!.video!).pathname);
  };
  // The two hotels cover both forms: a page with a player in it, and a video file by itself.
  const [player, file] = await Promise.all([videoOf(1001), videoOf(1006)]);

  expect(player.text).toContain('<video src="/videos/');
  expect(file.headers['content-type']).toBe('video/webm');
  // The first bytes are checked too, since the content type alone would not show that a video has
  // come.
  expect(file.data.readUInt32BE()).toBe(0x1a45dfa3);
});

test('every call of the app is answered here', () => {
  // One text may list several paths; every run of characters from a slash to the next space is
  // taken as one.
  const called = Object.values(answerKinds.paths!).flatMap((paths) => paths.match(/\/\S+/g) ?? []);
  const routes = allServices.flatMap(({ areas }) => areas.flatMap((area) => area.routes));
  // A route's `call` starts with its method, hence `endsWith`; the method itself is not compared.
  // Comparing with an empty list makes a failure name the paths that lack a route.
  expect(called.filter((path) => !routes.some(({ call }) => call.endsWith(path)))).toEqual([]);
});

test('an unknown call answers 404 in an envelope', async () => {
  expect(await call('/hotel/nothing')).toMatchObject({ status: 404, success: false });
});

describe('the built app', () => {
  // An address without a file extension belongs to the app's own navigation and gets index.html. A
  // missing script must not, or the browser would try to run a page as code.
  test('addresses of the app open its page, missing files do not', async () => {
    expect((await ask('/some/page')).text).toContain('App');
    expect((await ask('/missing.js')).status).toBe(404);
  });

  test('files come packed, and those with a hash in their name are kept', async () => {
    // Node's client does not unpack answers by itself, so the test can see the encoding and undo
    // it below.
    const answer = await ask('/app-0123456789abcdef0123.js', { 'Accept-Encoding': 'br' });
    expect(answer.headers).toMatchObject({
      'content-encoding': 'br',
      'cache-control': expect.stringContaining('immutable'),
    });
    expect(brotliDecompressSync(answer.data).toString()).toBe('let app;'.repeat(500));
  });

  // `new URL` already resolves the first two forms. An encoded slash or backslash passes it as
  // plain text and only becomes a climb once the path is decoded, so the web host has to deal with
  // it.
  test.each([
    '/../secret.txt',
    '/%2e%2e/secret.txt',
    '/..%2fsecret.txt',
    '/a/..%2f..%2fsecret.txt',
    '/..%5csecret.txt',
  ])('%s stays inside', async (address) => {
    // The status is left open: a 404 and the app's own page are both fine, as long as the file's
    // text is not there.
    expect((await ask(address)).text).not.toContain('secret');
  });
});

test('the site has every legal page that the app shows', async () => {
  // The lists spell the field differently, `URI` in one and `uri` in the others.
  const named = [
    ...Object.values(AGREEMENTS).map(({ URI }) => URI),
    ...[...webViewValues, ...LEGAL_DOCUMENT_LIST].map(({ uri }) => uri),
  ];
  for (const address of [...named, pageAddress('uyelik-sozlesmesi')]) {
    const { pathname, search } = new URL(address);
    // Only path and query are used, so the page comes from the services under test and not from
    // the host in the address.
    const { text } = await ask(pathname + search);
    expect(text).toContain('<h1>');
    // A heading alone would not do, as a notice that the text is missing may have one too.
    expect(text).not.toContain('bulunmuyor');
  }
});

test('the bank returns to the agency with its answer, soon or late', async () => {
  // Gives the address of a redirect or, when there is none, the page itself, which the late answer
  // needs.
  const answer = async (form: Record<string, string>) => {
    const { headers, data } = await send('POST', '/bank/3d-secure', new URLSearchParams(form).toString());
    return headers.location ?? data.toString();
  };
  // The same for success and failure; only the status in front of it differs.
  const result = 'hash=YWJjZA==&md=2#s';
  expect(await answer({ md: '2', answer: 'success' })).toBe(`/odeme/app-3d-result?status=success&${result}`);
  expect(await answer({ md: '2', answer: 'fail' })).toBe(`/odeme/app-3d-result?status=fail&${result}`);
  // The late answer is a page that moves on after 10 seconds. Its target is read out and opened
  // directly, so the test need not wait.
  const later = /content="10;url=([^"]+)"/.exec(String(await answer({ md: '2', answer: 'late' })))?.[1];
  // The ampersand is escaped inside the attribute and has to be restored before the address can be
  // used.
  const { headers } = await ask(later!.replace('&#38;', '&'));
  expect(headers.location).toBe(`/odeme/app-3d-result?status=success&${result}`);
});

test('a payment whose answer is lost is made once, and leaves no card behind', async () => {
  const stay = { checkInDate: '2099-06-01', checkOutDate: '2099-06-06', adultCount: 2 };
  const page: HotelDetailData = (await call('/hotel/hotel-page', { hotelId: 1142, ...stay })).data;
  // Takes the first price of the first room, for which the final list expects a charge of 8500.
  const priceId = page.calculateHotelPrice!.rooms![0]!.prices![0]!.id;
  const { bookingId } = (await call('/reservation/init-reservation', { priceId: [priceId] })).data;
  // Two guests, to match the two adults of the stay.
  const customers = [1, 2].map((customerId) => ({ customerId, firstName: 'Ayşe', lastName: 'Kaya', gender: 'F' }));
  await call('/reservation/continue-reservation', { bookingId, bookingEmail: 'ayse@example.com', customers });
  const card = {
    creditCardHolder: 'Ayşe Kaya',
    creditCardNumber: '4000047654321111',
    creditCardExpMonth: '11',
    creditCardExpYear: '2098',
    creditCardCvv: '987',
  };
  // The first call to complete carries the card and only leads to the bank's page; the booking is
  // made by the next one, which brings the bank's answer.
  const first = { bookingId, optionCode: 'creditcard', actionCode: 'total', installmentId: 401, ...card };
  expect((await call('/reservation/complete', first)).data.popupUrl).toMatch(/^http.*\/bank\/3d-secure/);
  const second = { bookingId, postResponseWithJson: '{"status":"success","hash":"YWJjZA==","md":"1"}' };
  // The connection is cut although the booking has been made, so the app cannot know how it ended.
  await expect(call('/reservation/complete', second)).rejects.toThrow();
  // The very same call again, as an app would repeat it, now gets the reservation's number.
  const { number } = (await call('/reservation/complete', second)).data.reservation;

  // One booking with a single charge: the repeated call has found the first payment instead of
  // making another.
  const expected = { bookingId, product: 'İki Çeşme Cunda', priceId, charges: [8500], number };
  expect(JSON.parse((await ask('/__bookings')).text)).toEqual([expected]);
  const { text } = await ask('/__requests?path=/reservation/complete');
  // The card, the lost call and its repeat are all remembered, so the checks below cover each of
  // them.
  expect(JSON.parse(text)).toHaveLength(3);
  // The last four digits may stay. The year and the security code are looked for in quotes, with
  // an optional backslash for JSON that sits inside a text.
  expect(text).toContain('***1111');
  // Ports and booking ids may hold the short ones by chance.
  expect(text).not.toMatch(/4000047|"(2098|987)\\?"|YWJj/);
  // Another site's page, open in the same browser, reads none of it.
  expect(await ask('/__requests', { Origin: 'https://example.com' })).toMatchObject({ status: 403, text: '' });
});
