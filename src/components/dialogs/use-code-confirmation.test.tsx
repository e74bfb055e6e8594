import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { TextField } from '@/components/text-field';
import { Touchable } from '@/components/touchable';
import { accountAPI } from '@/core/services/account-api';

import { useCodeConfirmation, type CodeRequest } from './use-code-confirmation';

const sms = jest.spyOn(accountAPI, 'sendSmsVerificationCode').mockResolvedValue({ token: 'sms' });
const mail = jest.spyOn(accountAPI, 'sendEmailVerificationCode').mockResolvedValue({ token: 'mail' });
jest.spyOn(accountAPI, 'verifySmsCode').mockImplementation(async ({ token }) => ({ verified: token === 'sms' }));
jest.spyOn(accountAPI, 'verifyEmailCode').mockImplementation(async ({ token }) => ({ verified: token === 'mail' }));

const onConfirmed = jest.fn();
const onLeft = jest.fn();

const address: CodeRequest = { email: 'a@b.co', template: 'reservation', onConfirmed };

/** Sends a code to whatever number stands in its field, or to an address. */
function Screen() {
  const [phone, setPhone] = useState('+905321234567');
  const { confirm, codeDialog } = useCodeConfirmation('dialog');
  return (
    <>
      <TextField testID="phone" value={phone} onChangeText={setPhone} />
      <Touchable
        testID="save"
        onPress={() => confirm({ phone, onConfirmed: (code) => onConfirmed(phone, code), onLeft })}
      />
      <Touchable testID="find" onPress={() => confirm(address)} />
      {codeDialog}
    </>
  );
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (id: string) => act(async () => void fireEvent.press(screen.getByTestId(id)));
async function enterCode() {
  fireEvent.changeText(screen.getByTestId('dialog-hidden-input'), '123456');
  await press('dialog-verify-button');
}

beforeEach(() => {
  jest.useFakeTimers();
  render(<Screen />);
});

test('what a code was asked for happens once, with what stood there at the press', async () => {
  await press('save');
  fireEvent.changeText(screen.getByTestId('phone'), '+905550000000');
  await enterCode();
  expect(screen.queryByTestId('dialog-timer')).toBeNull();
  await press('save'); // a hasty press while the first one is about to be carried out
  await pass(1000);
  expect(onConfirmed.mock.calls).toEqual([['+905321234567', '123456']]);
  expect(sms.mock.calls).toEqual([[{ phone: '+905321234567', template: 'twofactor', expiresInMinutes: 5 }]]);
  expect(onLeft).not.toHaveBeenCalled();
});

test('leaving gives up, and the next press sends a new code', async () => {
  await press('save');
  await press('dialog-close-button');
  expect(onLeft).toHaveBeenCalledTimes(1);
  await press('save');
  expect(sms).toHaveBeenCalledTimes(2);
  expect(onConfirmed).not.toHaveBeenCalled();
});

test('nothing happens any more once the screen has closed', async () => {
  await press('save');
  await enterCode();
  screen.unmount();
  await pass(1000);
  expect(onConfirmed).not.toHaveBeenCalled();
});

test('an address gets its code by e-mail', async () => {
  await press('find');
  expect(mail).toHaveBeenCalledWith({ email: 'a@b.co', template: 'reservation', expiresInMinutes: 5 });
  expect(screen.getByText(/a@b.co adresine/)).toBeOnTheScreen();
  await enterCode();
  await pass(1000);
  expect(onConfirmed).toHaveBeenCalledWith('123456');
});
