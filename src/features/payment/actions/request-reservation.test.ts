/*
 * Checks that a bank's approval outlives a restart and is sent again until the agency answers.
 * Each launch loads the modules anew around the same kept map, which plays the phone's storage,
 * while payWithCard answers from a queue.
 */
import type { ReservationPaymentResponse } from '@/core/records/payment-calls';

const kept = new Map<string, string>();
/**
 * Jest moves jest.mock above the imports and lets its factory refer only to outer names that begin
 * with "mock".
 */
const mockSecrets = {
  getItem: async (key: string) => kept.get(key) ?? null,
  setItem: async (key: string, value: string) => void kept.set(key, value),
};
jest.mock('@/platform/secret', () => ({ secretStore: mockSecrets }));

const approval = (bookingId: string) => ({ bookingId, postResponseWithJson: '{"status":"success"}' });
const booked = { status: 'success', reservation: { number: 'R1' } };
const lostLine = new Error('Network request failed');

/** Starts the app anew with what the phone has kept. */
async function launch(...answers: (ReservationPaymentResponse | Error)[]) {
  // Clears the approvals, the bookings under way and the running question, which live in module
  // variables. The imports have to follow, so that the spy sits on the very PaymentAPI that
  // request-reservation loads.
  jest.resetModules();
  const { PaymentAPI } = await import('@/core/services/payment-api');
  const { store } = await import('@/core/store');
  const { Failure } = await import('@/core/services/failures');
  const calls = jest.spyOn(PaymentAPI, 'payWithCard').mockReset();
  for (const answer of answers) {
    if (answer instanceof Error) calls.mockRejectedValueOnce(answer);
    else calls.mockResolvedValueOnce(answer);
  }
  // Once the queue is empty, every call is refused, and a refusal drops the approval.
  calls.mockRejectedValue(new Failure('api', 'Rezervasyon bulunamadı.'));
  return {
    ...(await import('./request-reservation')),
    asked: () => calls.mock.calls.map(([{ bookingId }]) => bookingId),
    message: () => store.getState().alert.msg,
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  kept.clear();
});
/**
 * As long as the screen is not calm, the message is tried again every 1000 ms, and nobody awaits
 * it.
 */
const settle = () => jest.advanceTimersByTimeAsync(1000);

test('a booking whose answer was lost is asked for again after a restart, until there is a word', async () => {
  const first = await launch(lostLine);
  await first.requestReservation(approval('B1'));
  await settle();

  const stillLost = await launch(lostLine);
  await stillLost.askForLostReservations();
  await settle();
  expect([stillLost.asked(), stillLost.message()]).toEqual([['B1'], '']);

  const answered = await launch(booked);
  // Both calls share one run, so B1 is asked for once.
  await Promise.all([answered.askForLostReservations(), answered.askForLostReservations()]);
  await settle();
  expect(answered.asked()).toEqual(['B1']);
  expect(answered.message()).toContain('R1');

  const later = await launch();
  await later.askForLostReservations();
  expect(later.asked()).toEqual([]);
});

test('the open booking is left to its own step, and a no is not told', async () => {
  const app = await launch(lostLine, lostLine);
  await app.requestReservation(approval('B1'));
  await app.requestReservation(approval('B2'));
  await app.askForLostReservations('B2');
  await settle();
  expect([app.asked(), app.message()]).toEqual([['B1', 'B2', 'B1'], '']);
  await app.askForLostReservations();
  expect(app.asked().slice(3)).toEqual(['B2']);
});

// The first text does not parse; the other two do, but have no filter method. Each error ends in
// an empty list.
test.each(['{', '{"bookingId":"B1"}', 'null'])('what was kept may be unreadable: %s', async (text) => {
  kept.set('approvals', text);
  const app = await launch();
  await app.askForLostReservations();
  expect(app.asked()).toEqual([]);
});

test('a card is never kept', async () => {
  // Without postResponseWithJson the body is no approval, so nothing is stored and B1 is not asked
  // for twice.
  const app = await launch(lostLine);
  await app.requestReservation({ bookingId: 'B1', creditCardNumber: '4111111111111111' } as never);
  await settle();
  expect([...kept.values()].join()).not.toContain('4111');
  await app.askForLostReservations();
  expect(app.asked()).toEqual(['B1']);
});
