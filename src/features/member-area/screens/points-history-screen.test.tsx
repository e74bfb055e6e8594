/*
 * Tests the list of a member's loyalty points, from the raw answer to the rows under its tabs.
 * Answers go through the real readAnswer before the spy returns them, so odd shapes reach the
 * screen just as they would from the service.
 */
import { act, screen } from '@testing-library/react-native';

import { readAnswer } from '@/core/helpers/read-answer';
import { accountAPI } from '@/core/services/account-api';
import { store } from '@/core/store';
import { selectUser, setLogin } from '@/core/store/account';
import { press, renderScreen, resetStore } from '@/testing/render-screen';

import { AccountScreen } from './points-history-screen';

const load = jest.spyOn(accountAPI, 'getLoyaltyPoints');
const none = 'Henüz bir işlem gerçekleştirmediniz.';

/**
 * Signs in before rendering, as the request needs the member's ids. The tabs must be missing until
 * the answer is there; the empty act then lets the pending promises finish.
 */
const open = async (answer: unknown) => {
  load.mockResolvedValue(readAnswer('/member/loyalty-points', answer));
  const user = { ...selectUser(store.getState()), memberId: 7, memberLoginId: 'login', loyaltyMemberId: 91 };
  store.dispatch(setLogin({ user, userFavs: [] }));
  renderScreen(AccountScreen);
  expect(screen.queryByTestId('tab-used')).toBeNull();
  await act(async () => {});
};

beforeEach(resetStore);

test('points without a booking show their amount and date, and those without a sign are spent', async () => {
  const reservationInfo = { productName: 'Deniz Otel', cityName: 'Antalya', areaName: '' };
  // The first entry has plus and no booking, so it shows its amount and date. The second has no
  // plus and therefore belongs under the used points.
  await open([
    { plus: 1, point: 1000, date: '2026-01-02' },
    { point: 200, date: '2026-03-04', reservationInfo },
  ]);
  expect(load.mock.calls[0]![0]).toMatchObject({ memberId: '7', memberLoginId: 'login', loyaltyMemberId: 91 });
  expect(screen.getByText('1000')).toBeOnTheScreen();
  expect(screen.getByText('2026-01-02')).toBeOnTheScreen();
  await press('tab-used');
  expect(screen.getByText('Kullanıldı:')).toBeOnTheScreen();
  // The area is empty, yet the separator after the city stays.
  expect(screen.getByText('Antalya, ')).toBeOnTheScreen();
});

// An empty list is a real answer and shows the message. An object in place of a list says nothing
// about the points, so the tabs appear without it. The loader must end in both cases.
test.each([
  ['a member without points is told so', [], true],
  ['an answer that is no list tells nothing of the points', { items: [] }, false],
])('%s', async (_, answer, isTold) => {
  await open(answer);
  expect(screen.getByTestId('tab-used')).toBeOnTheScreen();
  expect(screen.queryByText(none) !== null).toBe(isTold);
  expect(store.getState().loader.show).toBe(false);
});
