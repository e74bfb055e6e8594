import type { FlightModalRoutes } from '@/core/navigation/routes';
import type { TicketIssueResult, TicketOrder } from '@/core/records/flight';
import { hideAlert } from '@/core/store/alert';

type BankPage = FlightModalRoutes['Payment3dScreen'];

/** What the phone has kept, each time something was written. */
const kept: string[] = [];
const mockSecrets = {
  getItem: async () => kept.at(-1) ?? null,
  setItem: async (_: string, text: string) => kept.push(text),
};
let mockBankPage: BankPage;
jest.mock('@/platform/secret', () => ({ secretStore: mockSecrets }));
jest.mock('@/core/navigation/reference', () => ({
  navigate: (_: string, { params }: { params: BankPage }) => (mockBankPage = params),
  navigationRef: {
    isReady: () => true,
    getCurrentRoute: () => ({ name: 'FlightPayment' }),
    getRootState: () => undefined,
    dispatch: () => {},
  },
}));

const settle = () => jest.advanceTimersByTimeAsync(3000);

/** Restarts the app with what the phone has kept, and opens the checkout of these flights. */
async function restart(trip: string) {
  jest.resetModules();
  const { FlightAPI } = await import('@/core/services/flight-api');
  const { AuthAPI } = await import('@/core/services/auth-api');
  const payment = await import('./flight-payment');
  const { askForUnheard, findUnheard } = await import('@/core/payments/unheard');
  const { store } = await import('@/core/store');
  jest.spyOn(AuthAPI, 'createSession').mockResolvedValue({ AuthId: 'session' });
  let answer = (_: TicketIssueResult) => {};
  jest.spyOn(FlightAPI, 'issueTicket').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  void askForUnheard();
  await settle();
  const before = findUnheard('flight');
  payment.beginPayment(trip);
  const order = { trip, request: {}, fares: [], payment: {} } as unknown as TicketOrder;
  const prepare = jest.fn(async () => ({ order, address: 'https://bank.example?CardNumber=4111', price: 100 }));
  return {
    before,
    findUnheard,
    prepare,
    async pay() {
      payment.pressPayment({ isFilledIn: true, showMissing: () => {}, price: 100, prepare });
      await settle();
    },
    async closeMessage() {
      store.dispatch(hideAlert());
      await settle();
    },
    answerTicket: (result: TicketIssueResult) => answer(result),
  };
}

/** The same, and presses the button. */
async function restartAndPay(trip: string) {
  const app = await restart(trip);
  await app.pay();
  return { ...app, bank: mockBankPage };
}

beforeEach(() => {
  jest.useFakeTimers();
  kept.length = 0;
});

test('a payment is kept from the bank’s page on until there is a ticket, and no card with it', async () => {
  const { bank, answerTicket, findUnheard } = await restartAndPay('MR1');
  expect(JSON.parse(kept.at(-1)!)).toEqual([{ kind: 'flight', id: 'MR1', memberId: 0, since: expect.any(Number) }]);
  bank.onPaymentSuccess('paid');
  // The app may end at any moment.
  for (let moment = 0; moment < 50; moment++) {
    await Promise.resolve();
    expect(findUnheard('flight')).toBeDefined();
  }
  expect(JSON.parse(kept.at(-1)!)).toMatchObject([{ id: 'MR1', body: { request: { BankProcessId: 'paid' } } }]);
  answerTicket({ IsSuccess: true, Result: [{ PnrNumber: 'ABC123' }] });
  await settle();
  // Its number, until that has been read.
  expect(JSON.parse(kept.at(-1)!)).toEqual([
    { kind: 'flight', id: 'MR1', memberId: 0, since: expect.any(Number), number: 'ABC123' },
  ]);
  expect(kept.join()).not.toContain('4111');
});

test('neither the end of the app nor a closed page is an answer of the bank, but a refusal is', async () => {
  await restartAndPay('MR1');
  const closing = await restartAndPay('MR2');
  closing.bank.onClose?.();
  await settle();
  const refused = await restartAndPay('MR3');
  refused.bank.onPaymentError('Bankanız ödemeyi onaylamadı.');
  await settle();
  expect([closing.before, refused.before]).toEqual(['unknown', 'unknown']);
  expect(JSON.parse(kept.at(-1)!)).toMatchObject([{ id: 'MR1' }, { id: 'MR2' }]);

  // The refusal of another card says nothing about the first one.
  const again = await restartAndPay('MR1');
  again.bank.onPaymentError('Bankanız ödemeyi onaylamadı.');
  await settle();
  const last = await restartAndPay('MR1');
  last.bank.onPaymentSuccess('paid');
  await settle();

  // Whoever comes back then isn't sent to the bank again, and the ticket settles all payments for these flights.
  const reopened = await restartAndPay('MR1');
  expect(reopened.bank).toBe(last.bank);
  reopened.answerTicket({ IsSuccess: true, Result: [] });
  await settle();
  expect(JSON.parse(kept.at(-1)!)).toMatchObject([{ id: 'MR2' }, { id: 'MR1', number: '' }]);
});

test.each([
  ['was refused, the next press pays anew', { IsSuccess: false, ErrorMessage: 'Ödemeniz iade edildi.' }, 1],
  ['is there, the next press leads to it', { IsSuccess: true, Result: [{ PnrNumber: 'ABC123' }] }, 0],
])('once a message has told that a lost ticket %s', async (_, answer, payments) => {
  const { bank } = await restartAndPay('MR1');
  bank.onPaymentSuccess('paid');
  await settle();
  const { prepare, pay, closeMessage, answerTicket } = await restart('MR1');
  answerTicket(answer);
  await settle();
  await closeMessage();
  await pay();
  expect(prepare).toHaveBeenCalledTimes(payments);
});
