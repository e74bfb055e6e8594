import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { showErrorMessage } from '@/core/services/messages';

import { OtpVerifyModalComponent } from './otp-verify-modal';

jest.mock('@/core/services/messages', () => ({ showErrorMessage: jest.fn() }));

const calls = {
  sendCode: jest.fn(),
  verifyCode: jest.fn(),
  setModalVisible: jest.fn(),
  onExitPressed: jest.fn(),
  onConfirmCompletedWithCode: jest.fn(),
  onConfirmCompleted: jest.fn(),
};
const dialog = (isOpen: boolean) => <OtpVerifyModalComponent {...calls} modalVisible={isOpen} email="a@b.co" />;
const part = (name: string) => screen.getByTestId(`otp-verify-modal-${name}`);
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const enter = (code: string) => {
  fireEvent.changeText(part('hidden-input'), code);
  fireEvent.press(part('verify-button'));
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  calls.sendCode.mockResolvedValueOnce({ token: 'first' }).mockResolvedValueOnce({ token: 'second' });
});

test('an accepted code closes the dialog and is handed on after it', async () => {
  calls.verifyCode.mockResolvedValue({ verified: true });
  render(dialog(true));
  await pass(0);
  enter('123456');
  await pass(0);
  expect(calls.verifyCode).toHaveBeenCalledWith('123456', 'first');
  expect(calls.setModalVisible).toHaveBeenCalledWith(false);
  screen.rerender(dialog(false));
  expect(calls.onConfirmCompletedWithCode).not.toHaveBeenCalled();
  await pass(300);
  expect(calls.onConfirmCompletedWithCode).toHaveBeenCalledWith('123456');
  expect(calls.onConfirmCompleted).toHaveBeenCalledTimes(1);
});

test('answers of an earlier showing change nothing', async () => {
  let answer = (_: { verified: boolean }) => {};
  calls.verifyCode.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  render(dialog(true));
  await pass(5000);
  enter('123456');
  screen.rerender(dialog(false));
  screen.rerender(dialog(true));
  await pass(0);
  answer({ verified: true });
  await pass(1000);
  expect(calls.setModalVisible).not.toHaveBeenCalled();
  expect(calls.onConfirmCompleted).not.toHaveBeenCalled();
  expect(part('timer')).toHaveTextContent('Kalan süre: 2:59');
  calls.verifyCode.mockResolvedValue(undefined);
  enter('654321');
  await pass(0);
  expect(calls.verifyCode).toHaveBeenLastCalledWith('654321', 'second');
  expect(part('error-message')).toBeOnTheScreen();
});

test('a send that fails is told, and the dialog stays', async () => {
  const failure = new Error('API Msg: Kod gönderilemedi.');
  calls.sendCode.mockReset().mockRejectedValue(failure);
  render(dialog(true));
  await pass(10_000);
  expect(showErrorMessage).toHaveBeenCalledWith(failure);
  expect(part('timer')).toHaveTextContent('Kalan süre: 3:00');
});

test('the time runs out', async () => {
  render(dialog(true));
  await pass(0);
  await pass(180_000);
  fireEvent.press(screen.getByText('TAMAM'));
  expect(calls.onExitPressed).toHaveBeenCalledTimes(1);
  expect(calls.setModalVisible).toHaveBeenCalledWith(false);
});
