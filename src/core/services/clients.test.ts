import { navigationRef } from '@/core/navigation/reference';
import { settings } from '@/core/settings';
import { store } from '@/core/store';
import { setLogin, setLogout } from '@/core/store/account';
import { showAlert } from '@/core/store/alert';
import { setSplashVisible } from '@/core/store/app-navigation';
import { sendRequest } from '@/platform/http';
import type { HttpAnswer } from '@/platform/http/types';

import { appApiClient } from './app-api-client';
import { apiMessage, apiMessageList, Failure, isRefusal, SessionEnded } from './failures';
import { FlightAPI } from './flight-api';
import { askHomepageAhead, getHomepage } from './home-api';
import { plainApiClient } from './plain-api-client';

jest.mock('@/platform/http', () => ({ sendRequest: jest.fn() }));

const sent = jest.mocked(sendRequest);

function answerOf(status: number, body: unknown): HttpAnswer {
  return { status, ok: status < 300, text: typeof body === 'string' ? body : JSON.stringify(body) };
}
const serverAnswers = (status: number, body: unknown) => sent.mockResolvedValueOnce(answerOf(status, body));

function signIn(member: { memberId: number; memberLoginId: string }) {
  const { user } = store.getState().account;
  store.dispatch(setLogin({ user: { ...user, ...member }, token: '', userFavs: [] }));
}

const lastRequest = () => {
  const [address, { headers, body }] = sent.mock.lastCall!;
  return { address, headers, body: body === undefined ? undefined : JSON.parse(body) };
};

beforeEach(() => signIn({ memberId: 57, memberLoginId: 'credential' }));

describe('an answer of the mobile API', () => {
  const fields = { email: ['E-posta hatalı.', 'E-posta kayıtlı.'], phone: ['Telefon hatalı.'] };
  const fieldTexts = `${apiMessageList}E-posta hatalı. - E-posta kayıtlı. - Telefon hatalı.`;

  test.each([
    ['success', 200, { success: true, data: { id: 1 } }, { id: 1 }, true],
    ['success under a bad status', 500, { success: true, data: 7 }, 7, true],
    ['refusal', 200, { success: false, message: 'Olmadı.' }, `${apiMessage}Olmadı.`, true],
    ['refusal without a text', 200, { success: false }, `${apiMessage}Beklenmedik bir hata oluştu.`, true],
    ['field errors', 422, { success: false, errors: fields }, fieldTexts, true],
    ['field errors of an ended session', 422, { success: false, errors: fields, errorCode: 401 }, fieldTexts, false],
    ['401 with field errors', 401, { success: false, errors: fields }, fieldTexts, false],
    ['401 with none in them', 401, { errors: [], message: 'Süre - doldu.' }, `${apiMessage}Süre - doldu.`, false],
    ['401 without', 401, { success: false, message: 'Yetki yok.' }, `${apiMessage}Yetki yok.`, true],
  ])('%s', async (_, status, envelope, result, staysSignedIn) => {
    serverAnswers(status, envelope);
    const answer = await appApiClient.get('/x').catch((failure: Failure) => failure.message);
    expect(answer).toEqual(result);
    expect(store.getState().account.isLogin).toBe(staysSignedIn);
  });

  test('with an empty list of errors takes a guest nowhere', async () => {
    store.dispatch(setLogout());
    serverAnswers(401, { success: false, errors: [], message: 'Şifre hatalı.' });
    const failure = await appApiClient.get('/x').catch((error: unknown) => error);
    expect(failure).toMatchObject({ kind: 'api', texts: ['Şifre hatalı.'] });
    expect(failure).not.toBeInstanceOf(SessionEnded);
  });

  test('that ends the session closes all pages with the message that led back from one', async () => {
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    const close = jest.spyOn(navigationRef, 'reset').mockReturnValue();
    store.dispatch(setSplashVisible(false));
    const onPress = jest.fn();
    store.dispatch(showAlert({ type: 'warning', msg: 'Süre Doldu!', shouldGoBack: true, goBackCount: 2, onPress }));
    serverAnswers(401, { success: false, errors: fields });
    await expect(appApiClient.get('/x')).rejects.toThrow(fieldTexts);
    expect([close.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 1]);
    await new Promise((resolve) => setTimeout(resolve));
    expect(store.getState().alert).toMatchObject({ show: true, shouldGoBack: false, goBackCount: null });
  });

  test('to an older credential leaves the member who has signed in since', async () => {
    let answer = (_: unknown) => {};
    sent.mockReturnValueOnce(new Promise((give) => (answer = give as never)));
    const call = appApiClient.get('/x');
    signIn({ memberId: 58, memberLoginId: 'newer credential' });
    answer(answerOf(401, { success: false, errors: fields }));
    await expect(call).rejects.toThrow(fieldTexts);
    expect(store.getState().account).toMatchObject({ isLogin: true, user: { memberId: 58 } });
  });

  test('asked for ahead of the home screen is judged when that takes it, and taken once', async () => {
    serverAnswers(401, { success: false, errors: fields });
    serverAnswers(200, { success: true, data: { id: 2 } });
    askHomepageAhead();
    await new Promise(setImmediate);
    expect(store.getState().account.isLogin).toBe(true);
    await expect(getHomepage()).rejects.toThrow(fieldTexts);
    expect(store.getState().account.isLogin).toBe(false);
    expect(await getHomepage()).toEqual({ id: 2 });
    expect(sent).toHaveBeenCalledTimes(2);
  });

  test('that never comes is a lost connection, but a caller who gave up is no such thing', async () => {
    jest.useFakeTimers();
    const neverAnswers = (_: string, { signal }: { signal?: AbortSignal }) =>
      new Promise<HttpAnswer>((_give, fail) => signal?.addEventListener('abort', () => fail(new Error('aborted'))));
    sent.mockImplementation(neverAnswers);
    const lost = expect(appApiClient.get('/x')).rejects.toThrow('Network request timed out');
    const patient = jest.fn();
    void appApiClient.request('/x', { method: 'GET', timeLimit: 180_000 }).catch(patient);
    const controller = new AbortController();
    const givenUp = expect(appApiClient.get('/x', controller.signal)).rejects.toThrow('aborted');
    controller.abort();
    await jest.advanceTimersByTimeAsync(30_000);
    await Promise.all([lost, givenUp]);
    expect(patient).not.toHaveBeenCalled();
    sent.mockReset();
    jest.useRealTimers();
  });

  test('a failure carries its texts one by one', async () => {
    serverAnswers(422, { success: false, errors: fields });
    await expect(appApiClient.get('/x')).rejects.toMatchObject({
      kind: 'apiList',
      texts: ['E-posta hatalı.', 'E-posta kayıtlı.', 'Telefon hatalı.'],
    });
  });

  test('that is no JSON fails without a prefix, and is not quoted', async () => {
    serverAnswers(200, 'secret');
    const failure = await appApiClient.get('/x').catch((error: Error) => error);
    expect(failure).toBeInstanceOf(SyntaxError);
    expect(String(failure)).not.toContain('secret');
  });

  test.each([
    [200, false, true],
    [409, false, true],
    [500, false, false],
    [429, undefined, false],
  ])('with status %s and success %s is a refusal: %s', async (status, success, isNo) => {
    serverAnswers(status, { success, message: 'Olmadı.' });
    expect(isRefusal(await appApiClient.get('/x').catch((error: unknown) => error))).toBe(isNo);
  });
});

test.each([
  [
    'a success is handed over whole',
    200,
    { IsSuccess: false, ErrorMessage: 'x' },
    { IsSuccess: false, ErrorMessage: 'x' },
  ],
  ['a failure with a text', 400, { ErrorMessage: 'Uçuş dolu.' }, 'Uçuş dolu.'],
  ['a failure without', 500, {}, 'API request failed'],
])('an answer of another service: %s', async (_, status, body, result) => {
  serverAnswers(status, body);
  const answer = await plainApiClient.post('https://x/y', {}).catch((failure: Error) => failure.message);
  expect(answer).toEqual(result);
});

test.each<['searchFlights' | 'fetchFareList', object, boolean]>([
  ['searchFlights', { Result: [{}], SearchId: 's' }, true],
  ['searchFlights', { Result: [] }, true],
  ['searchFlights', { Result: [{}], SearchId: null }, false],
  ['fetchFareList', { FareList: [{ TotalPrice: 100 }], ProcessId: 'p' }, true],
  ['fetchFareList', { FareList: [{ TotalPrice: 100 }] }, false],
  ['fetchFareList', { FareList: [{ TotalPrice: 100 }, { TotalPrice: null }], ProcessId: 'p' }, false],
])('%s: with %j flights can be bought: %s', async (call, answer, isUsable) => {
  serverAnswers(200, answer);
  const heard = FlightAPI[call]({} as never).then(
    () => true,
    () => false,
  );
  expect(await heard).toBe(isUsable);
});

describe('the member in a request', () => {
  const known = { memberId: 57, memberLoginId: 'credential' };

  test.each([
    ['is added', known, { a: 1 }, { a: 1, ...known }],
    ['replaces null', known, { memberId: null }, known],
    ['never replaces the caller', known, { memberId: 0, memberLoginId: '' }, { memberId: 0, memberLoginId: '' }],
    ['needs an id and a credential', { memberId: 0, memberLoginId: '' }, { a: 1 }, { a: 1 }],
    ['joins records only', known, [1], [1]],
  ])('%s', async (_, member, body, result) => {
    signIn(member);
    serverAnswers(200, { success: true });
    await appApiClient.post('/x', body);
    expect(lastRequest().body).toEqual(result);
  });

  test('is no guest', async () => {
    store.dispatch(setLogout());
    serverAnswers(200, { success: true });
    await appApiClient.post('/x', { a: 1 });
    expect(lastRequest().body).toEqual({ a: 1 });
  });

  test('stays out of a guest’s request, whose answer signs nobody out', async () => {
    serverAnswers(401, { success: false, errors: { session: ['Oturum sona erdi.'] } });
    await appApiClient.request('/x', { method: 'POST', body: '{"a":1}', asGuest: true }).catch(() => {});
    expect(lastRequest().body).toEqual({ a: 1 });
    expect(store.getState().account.isLogin).toBe(true);
  });

  test('reaches the mobile API only', async () => {
    serverAnswers(200, {});
    await plainApiClient.post(`${settings.APP_API_URL}/payment/check-bin`, { CardBinNum: '1' });
    expect(lastRequest().body).toEqual({ CardBinNum: '1', ...known });

    for (const address of [`${settings.GTC_API_URL}/flight/Search`, `${settings.APP_API_URL}.elsewhere.example/x`]) {
      serverAnswers(200, {});
      await plainApiClient.post(address, { AuthId: '1' });
      expect(lastRequest().body).toEqual({ AuthId: '1' });
    }
  });
});

test('a request tells which app sends it, and a caller may say otherwise', async () => {
  serverAnswers(200, { success: true });
  await appApiClient.get('/home/splash?platform=android', undefined, { 'Content-Type': 'text/plain' });
  expect(lastRequest()).toEqual({
    address: `${settings.APP_API_URL}/home/splash?platform=android`,
    headers: {
      'Content-Type': 'text/plain',
      'X-App-Id': 'zentravoya-mobile',
      'X-App-Version': '1.1.2',
      'X-Device-Os': 'android',
      'X-Device-App-Version': '5.0.0',
    },
    body: undefined,
  });
});
