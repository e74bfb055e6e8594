/*
 * Renders a small screen on `useVisitLoad` and checks what the app's return to the front does to
 * the shown data, the alert box, the account and the route. Only `sendRequest` is replaced, so the
 * hook runs with the store and the API client above that call. Answers are queued in call order:
 * the first serves the opening of the screen, the next one the return. Timers are faked because a
 * silent load waits three seconds before its second try.
 */
import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState, View } from 'react-native';

import { store } from '@/core/store';
import { selectUser, setLogin, setLogout } from '@/core/store/account';
import { sendRequest } from '@/platform/http';
import { openRoute, renderScreen, resetStore } from '@/testing/render-screen';

import { appApiClient } from './app-api-client';
import { useVisitLoad } from './use-visit-load';

jest.mock('@/platform/http', () => ({ sendRequest: jest.fn() }));

const watch = jest.spyOn(AppState, 'addEventListener');
/**
 * The hook adds its listener when the screen has the focus, so this works only after a render.
 * Argument 1 of the last call is the handler.
 */
const appComesBack = () => act(async () => watch.mock.lastCall![1]('active'));
const answerOf = (status: number, body: object) => ({ status, ok: status < 300, text: JSON.stringify(body) });
const flightAt = (data: string) => async () => answerOf(200, { success: true, data });
const lineLost = () => Promise.reject(new Error('Network request failed'));
const sessionEnded = async () => answerOf(401, { success: false, errors: { session: ['Oturumunuz sona erdi.'] } });

/**
 * Its label is "loading" until the visit has settled, then the time. A first load that fails
 * leaves the label empty.
 */
function Flight() {
  const [time, setTime] = useState('');
  const { isLoading } = useVisitLoad({
    ask: (signal) => appApiClient.get<string>('/flight', signal),
    onAnswer: setTime,
  });
  return <View testID="flight" accessibilityLabel={isLoading ? 'loading' : time} />;
}

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  store.dispatch(
    setLogin({ user: { ...selectUser(store.getState()), memberId: 7, memberLoginId: 'x' }, userFavs: [] }),
  );
});

const neverAnswers = () => new Promise<never>(() => {});

// Columns: label before the return, first answer, second answer, label after it, and whether the
// alert box shows. In the last row the first load never settled, so the return isn't silent and
// its failure is told.
test.each([
  ['brings what has changed', '09:15', flightAt('09:15'), flightAt('07:05'), '07:05', false],
  ['shows no sign of a load', '09:15', flightAt('09:15'), neverAnswers, '09:15', false],
  ['leaves all as it was without a line', '09:15', flightAt('09:15'), lineLost, '09:15', false],
  ['signs nobody out', '09:15', flightAt('09:15'), sessionEnded, '09:15', false],
  ['tells why nothing has come yet', 'loading', neverAnswers, lineLost, '', true],
])('the app’s return %s', async (_, before, first, second, after, isTold) => {
  jest.mocked(sendRequest).mockImplementationOnce(first).mockImplementationOnce(second);
  renderScreen(Flight);
  await act(async () => {});
  expect(screen.getByTestId('flight')).toHaveProp('accessibilityLabel', before);
  await appComesBack();
  // One second stays short of the three before a second try, so no third request is sent.
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByTestId('flight')).toHaveProp('accessibilityLabel', after);
  expect(store.getState()).toMatchObject({ alert: { show: isTold }, account: { isLogin: true } });
  expect(openRoute().name).toBe('Screen');
});

test('a phone that has just woken up is given a second try', async () => {
  jest.mocked(sendRequest).mockImplementationOnce(flightAt('09:15')).mockImplementation(lineLost);
  renderScreen(Flight);
  await act(async () => {});
  await appComesBack();
  // The request sent on return has already failed here; only the try after the pause meets this
  // answer, as the third call.
  jest.mocked(sendRequest).mockImplementation(flightAt('07:05'));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.getByTestId('flight')).toHaveProp('accessibilityLabel', '07:05');
  expect(sendRequest).toHaveBeenCalledTimes(3);
});

test('the app’s return leaves a guest where a booking can no longer be seen', async () => {
  store.dispatch(setLogout());
  jest.mocked(sendRequest).mockImplementationOnce(flightAt('09:15')).mockImplementationOnce(sessionEnded);
  renderScreen(Flight);
  await act(async () => {});
  await appComesBack();
  act(() => jest.advanceTimersByTime(1000));
  expect([openRoute().name, store.getState().alert.show]).toEqual(['Screen', false]);
});
