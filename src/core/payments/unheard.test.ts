import type { TicketIssueRequest, TicketIssueResult } from '@/core/records/flight';
import type { ReservationPaymentResponse } from '@/core/records/payment-calls';

const kept = new Map<string, string>();
const mockSecrets = {
  getItem: async (key: string) => kept.get(key) ?? null,
  setItem: async (key: string, value: string) => void kept.set(key, value),
};
let mockRoute = 'Home';
jest.mock('@/platform/secret', () => ({ secretStore: mockSecrets }));
jest.mock('@/core/navigation/reference', () => ({
  navigationRef: { isReady: () => true, getCurrentRoute: () => ({ name: mockRoute }) },
}));

type Answer = ReservationPaymentResponse | Error;

const approval = (bookingId: string) => ({ bookingId, postResponseWithJson: '{"status":"success"}' });
const booked = (number: string): Answer => ({ status: 'success', reservation: { number } });
const lostLine = new Error('Network request failed');
const ada = { memberId: 1 };
const guest = { memberId: 0 };

/** Restarts the app with what the phone has kept. The agency refuses all that it isn't given an answer for. */
async function launch(user = ada) {
  jest.resetModules();
  const { PaymentAPI } = await import('@/core/services/payment-api');
  const { store } = await import('@/core/store');
  const { setLogin } = await import('@/core/store/account');
  const alerts = await import('@/core/store/alert');
  const loader = await import('@/core/store/loader');
  const { Failure, SessionEnded } = await import('@/core/services/failures');
  const refusal = new Failure('api', 'Rezervasyon bulunamadı.');
  const unheard = await import('./unheard');
  const calls = jest.spyOn(PaymentAPI, 'payWithCard').mockReset();
  calls.mockRejectedValue(refusal);
  const signIn = (member: typeof ada) =>
    store.dispatch(setLogin({ user: { ...store.getState().account.user, ...member }, userFavs: [] }));
  signIn(user);
  const request = (id: string, body?: ReturnType<typeof approval>) =>
    unheard
      .requestPayment({ kind: 'hotel', id, body }, () => PaymentAPI.payWithCard(body ?? ({ bookingId: id } as never)))
      .catch((failure: Error) => failure.message);
  return {
    ...unheard,
    refusal,
    signIn,
    /** Sends what the bank has agreed to. */
    complete: (bookingId: string) => request(bookingId, approval(bookingId)),
    /** Sends a card. */
    charge: (bookingId: string) => request(bookingId),
    SessionEnded,
    agencySays: (...answers: Answer[]) =>
      answers.forEach((answer) =>
        answer instanceof Error ? calls.mockRejectedValueOnce(answer) : calls.mockResolvedValueOnce(answer),
      ),
    asked: () => calls.mock.calls.map(([{ bookingId }]) => bookingId),
    /** What was sent, and whether without the member's name. */
    sent: () => calls.mock.calls,
    message: () => store.getState().alert.msg,
    showAnother: () => store.dispatch(alerts.showErrorAlert('İnternet bağlantınızı kontrol ediniz.')),
    closeMessage: () => store.dispatch(alerts.hideAlert()),
    cover: (isCovered: boolean) => store.dispatch(isCovered ? loader.showLoader() : loader.hideLoader()),
    isCovered: () => store.getState().loader.show,
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  kept.clear();
  mockRoute = 'Home';
});
const settle = () => jest.advanceTimersByTimeAsync(3000);

test('bookings whose answers were lost are asked for after a restart, until there is a word', async () => {
  const first = await launch();
  first.agencySays(lostLine, lostLine);
  await first.complete('B1');
  await first.complete('B2');
  await settle();

  const stillLost = await launch();
  stillLost.agencySays(lostLine, new stillLost.SessionEnded('apiList', 'Oturum sona erdi.'));
  await stillLost.askForUnheard();
  await settle();
  expect([stillLost.asked(), stillLost.message()]).toEqual([['B1', 'B2'], '']);

  const answered = await launch();
  answered.agencySays(booked('R1'), booked('R2'));
  await Promise.all([answered.askForUnheard(), answered.askForUnheard()]);
  await settle();
  expect(answered.asked()).toEqual(['B1', 'B2']);
  // One after the other, and neither is forgotten before it was told.
  expect(answered.message()).toContain('R1');
  expect([...kept.values()].join()).toContain('B2');
  answered.closeMessage();
  await settle();
  expect(answered.message()).toContain('R2');

  const later = await launch();
  await later.askForUnheard();
  expect(later.asked()).toEqual([]);
});

test('what was booked is told after a restart, too, without another question', async () => {
  const app = await launch();
  app.agencySays(lostLine, booked('R1'));
  await app.complete('B1');
  await app.askForUnheard();
  await jest.advanceTimersByTimeAsync(0);

  const later = await launch();
  await later.askForUnheard();
  expect(later.isMessageDue()).toBe(true);
  await settle();
  expect([later.asked(), later.message()]).toEqual([[], expect.stringContaining('R1')]);

  // The app was ended while the message stood there.
  const last = await launch();
  await last.askForUnheard();
  await settle();
  expect(last.message()).toContain('R1');
  last.closeMessage();
  await settle();
  expect([last.isMessageDue(), kept.get('unheardPayments')]).toEqual([false, '[]']);
});

test('after a lost answer a refusal settles nothing: it is told once, and the next payments warn', async () => {
  const told = expect.stringMatching(/"Rezervasyon bulunamadı\.".* yapılmış olabilir: .*0850/);
  const app = await launch();
  app.agencySays(lostLine, lostLine);
  await app.complete('B1');
  await app.complete('B2');
  expect(await app.askForOthers('hotel', 'B2')).toBe(false);
  await settle();
  expect([app.message(), app.findUnheard('hotel', 'B2')]).toEqual([told, 'unknown']);
  app.closeMessage();
  // On the payment's own page the press itself is answered so.
  expect(await app.complete('B2')).toEqual(told);

  const later = await launch();
  await later.askForUnheard();
  await settle();
  expect([later.asked(), later.message(), later.findUnheard('hotel')]).toEqual([[], '', 'unknown']);
  later.forgetPayment('hotel', 'B1');
  later.forgetPayment('hotel', 'B2');
  expect(later.findUnheard('hotel')).toBeUndefined();

  later.agencySays(later.refusal);
  expect(await later.complete('B3')).toBe('API Msg: Rezervasyon bulunamadı.');
  expect(later.findUnheard('hotel')).toBeUndefined();
});

test('an outcome whose message is replaced by another one is told again', async () => {
  const app = await launch();
  app.agencySays(lostLine, booked('R1'));
  await app.complete('B1');
  await app.askForUnheard();
  await settle();
  app.showAnother();
  await settle();
  expect(app.message()).not.toContain('R1');
  app.closeMessage();
  await settle();
  expect(app.message()).toContain('R1');
  app.closeMessage();
  await settle();
  expect([app.message(), app.isMessageDue()]).toEqual(['', false]);
});

test('the message disturbs neither an overlay nor a message nor the bank', async () => {
  const app = await launch();
  app.agencySays(lostLine, booked('R1'));
  await app.complete('B1');
  app.cover(true);
  await app.askForUnheard();
  await settle();
  expect([app.message(), app.isCovered()]).toEqual(['', true]);

  mockRoute = 'CheckoutPayment3d';
  app.cover(false);
  await settle();
  expect(app.message()).toBe('');
  mockRoute = 'CheckoutPayment';
  await settle();
  expect(app.message()).toContain('R1');
});

test('the open booking is left to its own step', async () => {
  const app = await launch();
  app.agencySays(lostLine);
  await app.complete('B1');
  await app.askForUnheard('B1');
  expect([app.asked(), app.findUnheard('hotel', 'B1'), app.findUnheard('hotel', 'B2')]).toEqual([
    ['B1'],
    undefined,
    'question',
  ]);
});

test('a guest’s booking is asked for as a guest, whoever has signed in since', async () => {
  const app = await launch(guest);
  app.agencySays(lostLine);
  await app.complete('B1');
  app.signIn(ada);
  await app.askForUnheard();
  expect(app.sent()).toEqual([[approval('B1')], [approval('B1'), true]]);
});

test('a member’s booking is asked for before anybody else pays, and its number is kept for the member', async () => {
  const app = await launch();
  app.agencySays(lostLine);
  await app.complete('B1');
  app.signIn(guest);
  await app.askForUnheard();
  expect(app.asked()).toEqual(['B1']);
  // The agency may say no to a stranger.
  expect(await app.askForOthers('hotel', 'B2')).toBe(true);
  app.agencySays(booked('R1'));
  await app.askForUnheard('B0');
  expect(app.sent().at(-1)).toEqual([approval('B1'), true]);
  await settle();
  expect(app.message()).toBe('Bu telefondan daha önce yapılan bir ödemenin rezervasyonu onaylandı.');

  app.closeMessage();
  await app.askForUnheard('B0');
  await settle();
  expect(app.message()).toBe('');
  app.signIn(ada);
  await app.askForUnheard();
  await settle();
  expect([app.message(), app.asked().length]).toEqual([expect.stringContaining('R1'), 3]);
});

test('who asks while a question is under way waits for its answer', async () => {
  const app = await launch();
  app.agencySays(lostLine);
  await app.complete('B1');
  void app.askForUnheard();
  expect(await app.askForOthers('hotel', 'B2')).toBe(false);
  expect(app.asked()).toEqual(['B1', 'B1']);
});

test('what is too old is not asked for, whether or not the app was closed', async () => {
  const app = await launch();
  app.agencySays(lostLine);
  await app.complete('B1');
  await settle();
  jest.setSystemTime(Date.now() + 25 * 60 * 60 * 1000);
  await app.askForUnheard();
  const nextDay = await launch();
  await nextDay.askForUnheard();
  expect([app.asked(), nextDay.asked()]).toEqual([['B1'], []]);
});

test('what was kept is deleted when it is first read a day later', async () => {
  const app = await launch();
  app.agencySays(lostLine);
  await app.complete('B1');
  await settle();
  jest.setSystemTime(Date.now() + 25 * 60 * 60 * 1000);
  await (await launch()).askForUnheard();
  await settle();
  expect(kept.get('unheardPayments')).toBe('[]');
});

test('a stay is never booked by a question that its traveller no longer expects', async () => {
  const app = await launch();
  app.agencySays(lostLine);
  await app.complete('B1');
  jest.setSystemTime(Date.now() + 16 * 60 * 1000);
  app.signIn(guest);
  expect(await app.askForOthers('hotel', 'B2')).toBe(true);
  app.signIn(ada);
  await app.askForUnheard();
  await settle();
  expect([app.asked(), app.message()]).toEqual([['B1'], expect.stringContaining('yapılmış olabilir')]);
  expect(app.findUnheard('hotel')).toBe('unknown');
});

test('a card that nobody has looked at, since the session was over, is not in question', async () => {
  const app = await launch();
  app.agencySays(new app.SessionEnded('api', 'Oturum sona erdi.'));
  await app.charge('B1');
  expect(app.findUnheard('hotel')).toBeUndefined();
});

test.each(['{', '{"id":"B1"}', 'null', '[null,{}]', '[{"kind":"train","id":"B1","since":9e15}]'])(
  'what was kept may be unreadable: %s',
  async (text) => {
    kept.set('unheardPayments', text);
    const app = await launch();
    await app.askForUnheard();
    expect(app.asked()).toEqual([]);
  },
);

test('of a card that was charged without a word only that is kept', async () => {
  const app = await launch();
  app.agencySays(lostLine);
  await app.charge('B1');
  await settle();
  expect(JSON.parse(kept.get('unheardPayments')!)).toEqual([
    { kind: 'hotel', id: 'B1', memberId: 1, since: expect.any(Number) },
  ]);
  await app.askForUnheard();
  expect([app.asked(), app.findUnheard('hotel', 'B2')]).toEqual([['B1'], 'unknown']);

  // The refusal is about this card only.
  await app.charge('B1');
  expect(app.findUnheard('hotel', 'B2')).toBe('unknown');
  app.forgetPayment('hotel', 'B1');
  expect(app.findUnheard('hotel', 'B2')).toBeUndefined();
  await app.charge('B3');
  expect(app.findUnheard('hotel', 'B2')).toBeUndefined();
});

describe('a lost ticket', () => {
  const request = { AuthId: 'old', BankProcessId: 'paid' } as TicketIssueRequest;
  const body = { trip: 'MR1', request, fares: [], payment: { cardHolder: '', cardNumber: '', instalmentCount: 1 } };

  async function loseTicket(answer: TicketIssueResult) {
    const app = await launch();
    const { AuthAPI } = await import('@/core/services/auth-api');
    const { FlightAPI } = await import('@/core/services/flight-api');
    jest.spyOn(AuthAPI, 'createSession').mockResolvedValue({ AuthId: 'new' });
    const issue = jest.spyOn(FlightAPI, 'issueTicket').mockResolvedValue(answer);
    const buy = (ticket: Promise<unknown>) =>
      app.requestPayment({ kind: 'flight', id: 'MR1', body }, () => ticket).catch(() => {});
    await buy(Promise.reject(lostLine));
    return { ...app, issue, buy };
  }

  test.each([
    [{ IsSuccess: true, Result: [{ PnrNumber: 'ABC123' }] }, 'ABC123', undefined],
    [{ IsSuccess: false, ErrorMessage: 'Ödemeniz iade edildi.' }, 'Ödemeniz iade edildi.', 'unknown'],
  ])('is asked for in the session of that moment, and %j is told', async (answer, message, outcome) => {
    const app = await loseTicket(answer);
    expect([app.findBody('flight', 'MR1'), app.findUnheard('flight', 'MR2')]).toEqual([body, 'question']);

    await app.askForUnheard();
    expect([app.isMessageDue(), app.findUnheard('flight', 'MR2')]).toEqual([true, outcome]);
    await settle();
    expect(app.issue.mock.calls).toEqual([[{ ...request, AuthId: 'new' }]]);
    expect(app.message()).toContain(message);
  });

  test('that was refused is told to its member alone, whoever buys the same flight meanwhile', async () => {
    const app = await loseTicket({ IsSuccess: false, ErrorMessage: 'Ödemeniz iade edildi.' });
    await app.askForUnheard();
    app.signIn({ memberId: 2 });
    await settle();
    expect([app.message(), app.isMessageDue()]).toEqual(['', false]);
    await app.buy(Promise.resolve());
    app.signIn(ada);
    await app.askForUnheard();
    await settle();
    expect(app.message()).toContain('Ödemeniz iade edildi.');
  });

  test('that is answered late says nothing about the same flights bought once more', async () => {
    const app = await loseTicket({ IsSuccess: true, Result: [{ PnrNumber: 'SECOND' }] });
    let answerFirst = (_: TicketIssueResult) => {};
    app.issue.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
    const first = app.askForUnheard();
    await settle();
    app.forgetPayment('flight', 'MR1');
    await app.buy(Promise.reject(lostLine));
    answerFirst({ IsSuccess: true, Result: [{ PnrNumber: 'FIRST' }] });
    await first;
    await app.askForUnheard();
    await settle();
    expect(app.message()).toContain('SECOND');
  });

  test('is asked for once, though its checkout wants it meanwhile, and told there alone', async () => {
    const app = await loseTicket({ IsSuccess: false });
    let answer = (_: TicketIssueResult) => {};
    app.issue.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    void app.askForUnheard();
    await settle();
    const askAgain = jest.fn();
    const pressed = app.requestPayment({ kind: 'flight', id: 'MR1', body }, askAgain);
    answer({ IsSuccess: true, Result: [{ PnrNumber: 'ABC123' }] });
    expect(await pressed).toEqual([{ PnrNumber: 'ABC123' }]);
    await settle();
    expect([askAgain.mock.calls, app.isMessageDue()]).toEqual([[], false]);
  });

  test('is no other member’s, who hears that something was booked before buying the same flight', async () => {
    const app = await loseTicket({ IsSuccess: true, Result: [{ PnrNumber: 'ABC123' }] });
    app.signIn({ memberId: 2 });
    expect([app.findBody('flight', 'MR1'), app.findUnheard('flight', 'MR1')]).toEqual([undefined, 'question']);
    expect(await app.askForOthers('flight', 'MR1')).toBe(false);
    await settle();
    expect(app.message()).toContain('Bu telefondan daha önce');
  });
});
