/*
 * Tests the call request form from its consents through the code dialog to the stored message. The
 * account and call services are spied on, while the store and navigation are real, so outcomes are
 * read from the selected alert and the current routes. Time is faked, which lets a test act
 * between the confirmation and the answer. The helpers build on each other: open renders the form
 * and ticks the consents, and confirm then needs that form on screen.
 */
import { StackActions } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/reference';
import type { CallMeContext } from '@/core/records/hotel-page';
import { accountAPI } from '@/core/services/account-api';
import { callMeService } from '@/core/services/call-me-service';
import { Failure } from '@/core/services/failures';
import { store } from '@/core/store';
import { selectUser, setLogin, updateAccountUser } from '@/core/store/account';
import { selectAlert } from '@/core/store/alert';
import { openRoute, press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { CallMeModalScreen } from './call-me-modal-screen';

const sendCode = jest.spyOn(accountAPI, 'sendSmsVerificationCode').mockResolvedValue({ token: 't' });
jest.spyOn(accountAPI, 'verifySmsCode').mockResolvedValue({ verified: true });
const send = jest.spyOn(callMeService, 'sendCallMeRequest');
const dialog = 'call-me-otp-modal';
/**
 * Advancing inside act lets React apply the updates that timers and promises cause before the next
 * assertion.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const message = () => selectAlert(store.getState()).msg;

// The store is reset before the login, because the member is spread over the user found in it at
// that moment. The successful answer is set again here since one test replaces it with a refusal.
beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  send.mockResolvedValue({ isSuccess: true });
  const member = { memberId: 7, name: 'Ayşe', surname: 'Kaya', phoneNumber: '+905321234567' };
  store.dispatch(setLogin({ user: { ...selectUser(store.getState()), ...member }, userFavs: [] }));
});

/** Opens the form of a member, who has only the consents left to give. */
async function open(context?: CallMeContext) {
  renderScreen(CallMeModalScreen, { context });
  for (const consent of ['explicit', 'commercial', 'phone']) await press(`call-me-${consent}-consent-checkbox`);
}

/**
 * Runs the whole code step: asks for a code, types it into the dialog's hidden input and verifies
 * it.
 */
async function confirm() {
  await press('call-me-send-button');
  await type(`${dialog}-hidden-input`, '123456');
  await press(`${dialog}-verify-button`);
}

test('leaving the code sends nothing; the next press asks for a new one', async () => {
  await open();
  await press('call-me-send-button');
  await press(`${dialog}-close-button`);
  await wait(1000);
  // Checked after a second has passed, so a request sent with a delay after closing would be
  // noticed, too.
  expect(send).not.toHaveBeenCalled();
  await confirm();
  await wait(2000);
  // Two equal calls: one for the dialog that was closed and one from confirm. The request below
  // went out once, with the code that was typed.
  expect(sendCode.mock.calls).toEqual(
    Array(2).fill([{ phone: '+905321234567', template: 'twofactor', expiresInMinutes: 5 }]),
  );
  expect(send.mock.calls).toMatchObject([[{ OTPCode: '123456', phoneNumber: '+905321234567' }]]);
  // Below is the route under the form, so finding it open means the form has closed itself.
  expect(openRoute().name).toBe('Below');
  expect(message()).toMatch(/^Talebiniz alınmıştır/);
});

test('an answer closes no page but its own, and is heard there, too', async () => {
  await open();
  await confirm();
  await wait(500);
  // Another page is pushed half a second after the code is verified, so the form is no longer on
  // top when it is closed.
  act(() => navigationRef.dispatch(StackActions.push('HotelStack')));
  await wait(2000);
  // The form is gone from between the two routes. Closing whatever is on top would have removed
  // HotelStack instead.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name as string)).toEqual(['Below', 'HotelStack']);
  expect(message()).toMatch(/^Talebiniz alınmıştır/);
});

test('a refusal is told once, and the form stays as it was', async () => {
  send.mockRejectedValue(new Failure('apiList', 'Bir', 'İki'));
  await open({ reservationId: '4100590' });
  await press('call-me-topic-picker');
  await press('call-me-topic-picker_modal-item-İptal Talebi');
  await press('call-me-topic-picker_modal-done-button');
  await type('call-me-description-input', 'Gelemiyoruz');
  await confirm();
  await wait(2000);
  // Comparing the whole list proves that both lines of the refusal arrive and that neither is
  // repeated.
  expect(selectAlert(store.getState()).msgList).toEqual(['Bir', 'İki']);
  expect(screen.getByTestId('call-me-description-input').props.value).toBe('Gelemiyoruz');
  // The reservation id goes in as a string and is sent as the number 4100590.
  expect(send.mock.calls).toMatchObject([[{ bkgNumber: 4100590, note: 'Gelemiyoruz' }]]);
});

// The send button isn't pressed here: a name that comes from the account shows its error as soon
// as the form is open.
test('a name that was filled in says what is wrong with it', async () => {
  store.dispatch(updateAccountUser({ name: 'Nigâr' }));
  await open();
  expect(screen.getByText('Ad alanı sadece harflerden oluşmalıdır.')).toBeOnTheScreen();
});

// The last column is the id of the expected topic picker, or undefined where the topic is hidden.
// The pattern matches any id with that prefix, so a read-only and an ordinary picker can't pass
// for each other.
test.each<[string, CallMeContext, string | undefined]>([
  ['a place that settles the topic', { productOriginType: 'flight' }, 'call-me-topic-picker-read-only'],
  ['a hotel', { hotelName: 'Deniz Otel', hideTopic: true }, undefined],
])('opened from %s', (_, context, picker) => {
  renderScreen(CallMeModalScreen, { context });
  expect(screen.queryByTestId(/^call-me-topic-picker/)?.props.testID).toBe(picker);
  // Only the second case has a hotel, whose field must not be editable. In the first the query
  // finds nothing and gives undefined.
  expect(screen.queryByDisplayValue('Deniz Otel')?.props.editable).toBe(picker ? undefined : false);
});
