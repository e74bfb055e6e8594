/*
 * Checks that a payment approved by the bank isn't lost when the agency's answer is. Each launch
 * loads the modules anew over the same kept storage, which stands for a restart of the app. Tests
 * queue the agency's answers, send approvals, ask for the lost ones and then compare the bookings
 * asked for with the message shown. Time is faked, so that the waits before a message pass at
 * once.
 */
import type { ReservationPaymentResponse } from '@/core/records/payment-calls';

/**
 * Lives outside the modules, so what one launch keeps is there for the next.
 */
const kept = new Map<string, string>();
const mockSecrets = {
  getItem: async (key: string) => kept.get(key) ?? null,
  setItem: async (key: string, value: string) => void kept.set(key, value),
};
/**
 * Jest lifts its mock calls above other code and lets their factories use outer variables only if
 * the names start with mock. Both values are read at each call, so a test can move to another
 * screen midway.
 */
let mockRoute = 'Home';
let mockSteps: string[] = [];
jest.mock('@/platform/secret', () => ({ secretStore: mockSecrets }));
jest.mock('@/core/navigation/reference', () => ({
  navigationRef: {
    getCurrentRoute: () => ({ name: mockRoute }),
    getRootState: () => ({ routes: [{ name: 'HotelStack', state: { routes: mockSteps.map((name) => ({ name })) } }] }),
  },
}));

type Answer = ReservationPaymentResponse | Error;

const approval = (bookingId: string) => ({ bookingId, postResponseWithJson: '{"status":"success"}' });
const booked = (number: string): Answer => ({ status: 'success', reservation: { number } });
const lostLine = new Error('Network request failed');
const ada = { memberId: 1 };

/** Starts the app anew with what the phone has kept. The agency has never heard of what it isn't told to answer. */
async function launch(user = ada) {
  // Gives each launch its own store and an empty underWay set. Everything is imported after this
  // line, as modules loaded earlier would belong to the launch before.
  jest.resetModules();
  const { PaymentAPI } = await import('@/core/services/payment-api');
  const { store } = await import('@/core/store');
  const { setLogin } = await import('@/core/store/account');
  const alerts = await import('@/core/store/alert');
  const loader = await import('@/core/store/loader');
  const reservation = await import('@/core/store/reservation');
  const { Failure, SessionEnded } = await import('@/core/services/failures');
  const calls = jest.spyOn(PaymentAPI, 'payWithCard').mockReset();
  // The answer when none is queued: a refusal, after which a booking isn't asked for again.
  calls.mockRejectedValue(new Failure('api', 'Rezervasyon bulunamadı.'));
  const signIn = (member: typeof ada) =>
    store.dispatch(setLogin({ user: { ...store.getState().account.user, ...member }, userFavs: [] }));
  signIn(user);
  return {
    ...(await import('./request-reservation')),
    signIn,
    openBooking(bookingId: string) {
      const state = store.getState().reservation;
      const booking = { ...state.booking, bookingId };
      store.dispatch(reservation.setBookingReservationCustomers({ ...state, booking, customers: [] }));
    },
    SessionEnded,
    // Answers are used up in the order given, one for each call of payWithCard, whichever booking
    // it is for.
    agencySays: (...answers: Answer[]) =>
      answers.forEach((answer) =>
        answer instanceof Error ? calls.mockRejectedValueOnce(answer) : calls.mockResolvedValueOnce(answer),
      ),
    asked: () => calls.mock.calls.map(([{ bookingId }]) => bookingId),
    bodies: () => calls.mock.calls.map(([body]) => body),
    message: () => store.getState().alert.msg,
    closeMessage: () => store.dispatch(alerts.hideAlert()),
    cover: (isCovered: boolean) => store.dispatch(isCovered ? loader.showLoader() : loader.hideLoader()),
    isCovered: () => store.getState().loader.show,
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  kept.clear();
  mockRoute = 'Home';
  mockSteps = [];
});
/**
 * Longer than the two calm looks, a second apart, that a message waits for. The async form also
 * lets promises finish between timers.
 */
const settle = () => jest.advanceTimersByTimeAsync(3000);

test('bookings whose answers were lost are asked for after a restart, until there is a word', async () => {
  const first = await launch();
  first.agencySays(lostLine, lostLine);
  await first.requestReservation(approval('B1'));
  await first.requestReservation(approval('B2'));
  await settle();

  const stillLost = await launch();
  // The error class comes from this launch, since a reset makes a new class that earlier instances
  // don't belong to. An ended session is no word on the booking, so B2 is asked for again in the
  // next launch.
  stillLost.agencySays(lostLine, new stillLost.SessionEnded('apiList', 'Oturum sona erdi.'));
  await stillLost.askForLostReservations();
  await settle();
  expect([stillLost.asked(), stillLost.message()]).toEqual([['B1', 'B2'], '']);

  const answered = await launch();
  answered.agencySays(booked('R1'), booked('R2'));
  // Asked twice at once: the second call finds B1 and B2 under way and leaves them out, so each is
  // sent once.
  await Promise.all([answered.askForLostReservations(), answered.askForLostReservations()]);
  await settle();
  expect(answered.asked()).toEqual(['B1', 'B2']);
  // One after the other, and neither is forgotten before it was told.
  expect(answered.message()).toContain('R1');
  // R2 waits while the message with R1 is open, and B2 stays kept until its own message is shown.
  expect([...kept.values()].join()).toContain('B2');
  answered.closeMessage();
  await settle();
  expect(answered.message()).toContain('R2');

  const later = await launch();
  await later.askForLostReservations();
  expect(later.asked()).toEqual([]);
});

test('the news disturbs neither an overlay nor a message nor the bank', async () => {
  const app = await launch();
  app.agencySays(lostLine, booked('R1'));
  await app.requestReservation(approval('B1'));
  // The answer R1 arrives under the overlay, so its message has to wait and the overlay must stay
  // up.
  app.cover(true);
  await app.askForLostReservations();
  await settle();
  expect([app.message(), app.isCovered()]).toEqual(['', true]);

  // The overlay goes, but on the bank's page the message still waits; it appears only after the
  // route changes.
  mockRoute = 'CheckoutPayment3d';
  app.cover(false);
  await settle();
  expect(app.message()).toBe('');
  mockRoute = 'CheckoutPayment';
  await settle();
  expect(app.message()).toContain('R1');
});

test('the open booking is asked for by its own step, for as long as that stands', async () => {
  const app = await launch();
  app.agencySays(lostLine);
  await app.requestReservation(approval('B1'));
  app.openBooking('B1');
  // With the checkout among the steps B1 is left to it, so the count of calls stays at one. Once
  // the checkout is gone, the same booking is asked for.
  mockSteps = ['HotelDetailScreen', 'CheckoutPayment'];
  await app.askForLostReservations();
  expect(app.asked()).toEqual(['B1']);
  mockSteps = ['HotelDetailScreen'];
  await app.askForLostReservations();
  expect(app.asked()).toEqual(['B1', 'B1']);
});

test('a guest’s booking is asked for as a guest, whoever has signed in since', async () => {
  const app = await launch({ memberId: 0 });
  app.agencySays(lostLine);
  await app.requestReservation(approval('B1'));
  app.signIn(ada);
  await app.askForLostReservations();
  // The first body goes out as given. The second comes from what was kept, with the member of that
  // time, so Ada's later sign-in doesn't change whose booking it is.
  expect(app.bodies()).toEqual([approval('B1'), { ...approval('B1'), memberId: 0, memberLoginId: '' }]);
});

test('what is on its way, refused, too old or somebody else’s is not asked for', async () => {
  const app = await launch();
  app.agencySays(lostLine);
  await app.requestReservation(approval('B1'));
  app.signIn({ memberId: 2 });
  // Not awaited yet, so B2 is still on its way during the first asking. Its refusal then drops it
  // before the second, and B1 belongs to member 1, not 2.
  const sending = app.requestReservation(approval('B2'));
  await app.askForLostReservations();
  await sending;
  await app.askForLostReservations();
  expect(app.asked()).toEqual(['B1', 'B2']);

  // The next launch signs in member 1 again, so B1 is hers once more and only its age of 25 hours
  // keeps it from being asked for.
  jest.setSystemTime(Date.now() + 25 * 60 * 60 * 1000);
  const nextDay = await launch();
  await nextDay.askForLostReservations();
  expect(nextDay.asked()).toEqual([]);
});

// Broken JSON, an object in place of a list, null, and a list whose entries lack the needed
// fields.
test.each(['{', '{"bookingId":"B1"}', 'null', '[null,{}]'])('what was kept may be unreadable: %s', async (text) => {
  kept.set('approvals', text);
  const app = await launch();
  await app.askForLostReservations();
  expect(app.asked()).toEqual([]);
});

test('a card is never kept', async () => {
  const app = await launch();
  app.agencySays(lostLine);
  // The cast gets a card past the types. Without postResponseWithJson the body is no approval, so
  // it is sent once and nothing is kept to ask for later.
  await app.requestReservation({ bookingId: 'B1', creditCardNumber: '4111111111111111' } as never);
  await settle();
  expect([...kept.values()].join()).not.toContain('4111');
  await app.askForLostReservations();
  expect(app.asked()).toEqual(['B1']);
});
