/*
 * Runs the joining dialog from the first press to the final message, with the real store and a
 * replaced account service. A small host opens the dialog, and `confirmJoining` walks through
 * consent, sending and code, so that the tests differ mainly in what the service answers. Fake
 * timers stand in for the pauses between windows, which is why time must be moved on before the
 * next window or message is looked for.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Touchable } from '@/components/touchable';
import { accountAPI } from '@/core/services/account-api';
import { store } from '@/core/store';
import { selectUser, setLogin, setLogout } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';
import { press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { ZvClubMemberModal } from './zv-club-member-modal';

const part = (name: string) => `zv-club-member-modal-${name}`;
/**
 * The async form also lets promises settle between timers, inside `act` so that React applies the
 * updates.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const member = {
  ...selectUser(store.getState()),
  memberId: 7,
  memberLoginId: 'credential',
  phoneNumber: '+905321234567',
};
const afterCompleted = jest.fn();

/**
 * Sending and checking the code succeed by default, which leaves the joining request to decide the
 * outcome.
 */
const sendCode = jest.spyOn(accountAPI, 'sendSmsVerificationCode').mockResolvedValue({ token: 't' });
jest.spyOn(accountAPI, 'verifySmsCode').mockResolvedValue({ verified: true });
const join = jest.spyOn(accountAPI, 'updateLoyaltyMember');

/**
 * The dialog does not hold its own visibility, so the host does. The user comes from the store, as
 * a change of membership is written there.
 */
function Host() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable testID="open" onPress={() => setIsOpen(true)} />
      <ZvClubMemberModal
        modalVisible={isOpen}
        setModalVisible={setIsOpen}
        user={useAppSelector(selectUser)}
        afterCompleted={afterCompleted}
      />
    </>
  );
}

/**
 * Stops once the code is confirmed. Tests that read the message must let more time pass.
 */
async function confirmJoining() {
  await press('open');
  await press(part('consent-checkbox'));
  await press(part('send-button'));
  await pass(600);
  await type('otp-verify-modal-hidden-input', '123456');
  await press('otp-verify-modal-verify-button');
  await pass(300);
}

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  // Signs in before rendering, so that the dialog has a phone number from the start.
  store.dispatch(setLogin({ user: member, userFavs: [] }));
  renderScreen(Host);
});

test('a member joins who has agreed and typed the code', async () => {
  join.mockResolvedValue({ user: { isLoyaltyMember: 1 as never, loyaltyMemberId: 91 } });
  await confirmJoining();
  // The lists must match in length too, so this also proves that only one code was sent.
  expect(sendCode.mock.calls).toMatchObject([[{ phone: '+905321234567', template: 'twofactor' }]]);
  expect(join.mock.calls).toMatchObject([[{ memberId: 7, isLoyaltyMember: true, otpCode: '123456' }]]);
  expect(selectUser(store.getState())).toMatchObject({ isLoyaltyMember: true, loyaltyMemberId: 91, name: member.name });
  expect(afterCompleted).toHaveBeenCalledTimes(1);
  await pass(1000);
  expect(store.getState().alert.msg).toBe('VA Rude üyeliğiniz başarıyla aktif edildi.');
});

// A refusal has a message of its own, while an answer without a user ends in the general one.
test.each([
  ['says no', { user: { isLoyaltyMember: false } }, 'VA Rude üyeliğiniz aktif edilemedi.'],
  ['has no member', {}, 'Beklenmedik bir hata oluştu.'],
])('an answer that %s makes nobody a member of the club', async (_, answer, message) => {
  join.mockResolvedValue(answer);
  await confirmJoining();
  await pass(1000);
  expect(selectUser(store.getState()).isLoyaltyMember).toBe(false);
  expect(afterCompleted).not.toHaveBeenCalled();
  expect(store.getState().alert.msg).toBe(message);
});

test('an answer for one member changes nothing for the next', async () => {
  let answer = (_: object) => {};
  // The promise hands out its `resolve` at once, so `answer` can settle the request whenever the
  // test wants.
  join.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await confirmJoining();
  // Member 8 signs in while the request for member 7 is still open.
  act(() => {
    store.dispatch(setLogout());
    store.dispatch(setLogin({ user: { ...member, memberId: 8 }, userFavs: [] }));
  });
  // The async `act` waits for the code behind the request to run before the store is read.
  await act(async () => answer({ user: { isLoyaltyMember: true, loyaltyMemberId: 91 } }));
  expect(selectUser(store.getState())).toMatchObject({ memberId: 8, isLoyaltyMember: false });
  // The loader must go although the answer is dropped.
  expect(store.getState().loader.show).toBe(false);
});

// Covers both ways on which no code may be sent: a missing tick, and a detour to a legal text.
test('without the tick nothing is sent, and a text that was read leads back', async () => {
  await press('open');
  await press(part('send-button'));
  const warning = /onaylamalısınız/;
  expect(screen.getByText(warning)).toBeOnTheScreen();
  await press(part('consent-checkbox'));
  expect(screen.queryByText(warning)).toBeNull();

  // Pressed by its words, with an event object that has the `preventDefault` of a link.
  fireEvent.press(screen.getByText('VA Rude Aydınlatma Metni'), { preventDefault() {} });
  await pass(600);
  expect(screen.queryByTestId('zv-club-member-modal')).toBeNull();
  await press('web-view-modal-close-button');
  await pass(600);
  // The dialog has been closed and opened again in between, and the tick must survive that.
  expect(screen.getByTestId(part('consent-checkbox'))).toBeChecked();
  expect(sendCode).not.toHaveBeenCalled();
});
