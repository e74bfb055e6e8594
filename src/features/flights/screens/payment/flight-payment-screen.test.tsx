/*
 * Tests the payment page with real store actions and stubbed services. `open` fills the store,
 * renders the page and lets the first answers arrive; the tests then type card numbers and read
 * the total to see which plan is in force. Fake timers and promises resolved by hand control the
 * order in which answers come. The last tests feed malformed answers through `readAnswer` and
 * expect the page to keep working.
 */
import { act, screen } from '@testing-library/react-native';

import { PreferredClass, SelectWay } from '@/core/helpers/flight-enums';
import { readAnswer } from '@/core/helpers/read-answer';
import type { FlightSearchResult } from '@/core/records/flight';
import { AuthAPI } from '@/core/services/auth-api';
import { FlightAPI } from '@/core/services/flight-api';
import { FlightPaymentAPI } from '@/core/services/flight-payment-api';
import { store } from '@/core/store';
import { selectAlert } from '@/core/store/alert';
import { setDepartureFlight, setFlightCriteria, setFlights } from '@/core/store/flight';
import { press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { FlightPaymentScreen } from './flight-payment-screen';

const airport = (code: string) => ({ code, name: code, cityName: code, countryName: '' });
/**
 * The bank ids are in lower case here and in upper case in the plans below.
 */
const banks = [
  { BankId: 'a', CardFamily: 'Ziraat' },
  { BankId: 'b', CardFamily: 'World' },
];
/**
 * The prices differ on purpose: 100 for A and 101 for B, so the total alone tells which plan is in
 * force.
 */
const plans = ['A', 'B'].map((BankId, index) => ({
  ...{ BankInstallmentId: BankId, BankId, InstallmentCount: 1 },
  ...{ MaturityPrice: 0, MaturityPriceAddedTotalPrice: 100 + index },
}));
/**
 * Both spies are kept in variables because single tests replace their answers and count their
 * calls.
 */
const listBanks = jest.spyOn(FlightPaymentAPI, 'fetchBankList');
const check = jest.spyOn(FlightPaymentAPI, 'checkBinNumber');

/**
 * The fare list is stubbed and the store filled before rendering, since the page finds its flight
 * there. The flight goes through `readAnswer` like a real search result, so tests may pass
 * incomplete ones.
 */
async function open(flight: object = { FlightId: '1' }, fares: object = { FareList: [{ TotalPrice: 100 }] }) {
  jest.spyOn(FlightAPI, 'fetchFareList').mockResolvedValue(readAnswer('/FareList', fares));
  const { dispatch } = store;
  const passengers = { adult: 1, children: 0, infant: 0 };
  const way = { way: SelectWay.OneWay, class: PreferredClass.Cheapest };
  dispatch(setFlightCriteria({ departure: airport('IST'), arrival: airport('ADB'), passengers, ...way }));
  dispatch(setFlights({ Result: [], SearchId: 'search' }));
  dispatch(setDepartureFlight(readAnswer<FlightSearchResult>('/Search', { Result: [flight] }).Result[0]!));
  renderScreen(FlightPaymentScreen);
  await pass();
}

/**
 * Advances the fake clock a little inside `act`, in the async form, so that pending promises
 * settle and their state updates are rendered.
 */
const pass = () => act(() => jest.advanceTimersByTimeAsync(10));
const typeCard = (number: string) => type('card-payment-number-input', number);
const total = () => screen.getByTestId('flight-payment-total').props.children;

// `mockReset` drops recorded calls and leftover one-time answers, so no test sees those of
// another. The defaults set afterwards are both banks and 9 as the answer to a card check.
beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  jest.spyOn(AuthAPI, 'createSession').mockResolvedValue({ AuthId: 'session' });
  jest.spyOn(AuthAPI, 'sessionAvailable').mockResolvedValue(true);
  jest.spyOn(FlightPaymentAPI, 'fetchBankInstallmentList').mockResolvedValue(plans);
  listBanks.mockReset().mockResolvedValue(banks);
  check.mockReset().mockResolvedValue(9);
});

// Three numbers are typed but two checks are expected, because "4111 11" and "4111 1111" share the
// first six digits 411111. The total stays at 100 until the banks arrive, then becomes 101. The
// late 999 belongs to the abandoned 540061 and must change nothing.
test('the plans are those of the newest six digits, however late banks and answers come', async () => {
  // Only a placeholder: a promise runs its executor at once, so the variable holds the real
  // `resolve` from the next statement on.
  let answerBanks = (_: typeof banks) => {};
  listBanks.mockReturnValue(new Promise((resolve) => (answerBanks = resolve)));
  let answerFirst = (_: number) => {};
  check.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
  await open();
  await typeCard('5400 61');
  await typeCard('4111 11');
  await typeCard('4111 1111');
  await pass();
  expect(check.mock.calls).toEqual([['540061'], ['411111']]);
  expect(total()).toBe('100,00 TL');
  answerBanks(banks);
  await pass();
  expect(total()).toBe('101,00 TL');
  answerFirst(999);
  await pass();
  expect(total()).toBe('101,00 TL');

  // Five digits are too few for a check, so the plan disappears and the plain fare of 100 returns.
  await typeCard('4111 1');
  expect([total(), screen.queryByTestId('flight-payment-plan-1')]).toEqual(['100,00 TL', null]);
});

// Accents, the apostrophe, the hyphen and the capital in the middle must all survive typing.
test('the holder’s name stays as it is typed', async () => {
  await open();
  await type('card-payment-name-input', "Zoé O'Neill-Öz");
  expect(screen.getByTestId('card-payment-name-input').props.value).toBe("Zoé O'Neill-Öz");
});

test('a card whose check has failed is checked again with the next digit', async () => {
  // Only the first check fails; the next gets the default answer. The six digits are the same both
  // times, so the second check shows that a failure is not remembered as an answer.
  check.mockRejectedValueOnce(new Error('Network request failed'));
  await open();
  await typeCard('4111 11');
  await pass();
  expect(screen.queryByTestId('flight-payment-plan-1')).toBeNull();
  await typeCard('4111 111');
  await pass();
  expect(screen.getByTestId('flight-payment-plan-1')).toBeTruthy();
});

// The first case has an object in place of a list and an empty second fare; the second has a text
// in place of a list, an unknown passenger type and a numeric group id. Each keeps one fare of
// 100, which the total must show.
test.each([
  [{ FlightId: '1', FlightList: [{}], FareList: {} }, { FareList: [{ TotalPrice: 100 }, {}] }],
  [{ FlightId: '1', FlightList: 'x' }, { FareList: [{ TotalPrice: 100, PassengerType: 'Dog', FareGroupId: 7 }] }],
])('whatever the platform sends, the page stands', async (flight, fares) => {
  // The banks are unusable as well, and the card check answers with nothing. Pressing pay on the
  // unfilled form must still lead to the usual message about empty fields.
  listBanks.mockResolvedValue(readAnswer('/Payment/BankList', [{}, 'x']));
  check.mockResolvedValue(undefined);
  await open(flight, fares);
  await typeCard('4111 11');
  await pass();
  expect(total()).toBe('100,00 TL');
  await press('flight-pay-button');
  expect(selectAlert(store.getState()).msg).toBe('Lütfen tüm alanları doldurun.');
});
