import {
  canVerify,
  extractOtpFromText,
  formatTimeLeft,
  isExpired,
  isLocked,
  openedState,
  otpReducer,
  readCode,
} from './otp-state';
import type { OtpEvent } from './otp-state';

const sent: OtpEvent = { type: 'sent', token: 'first' };
const typed: OtpEvent = { type: 'typed', text: '123456' };
const checking: OtpEvent = { type: 'checking' };
const wrong: OtpEvent = { type: 'wrong' };
const after = (seconds: number) => Array<OtpEvent>(seconds).fill({ type: 'ticked' });

test.each<[string, OtpEvent[], { canVerify: boolean; isLocked?: boolean; secondsLeft?: number; wrong?: number }]>([
  ['while the code is being sent', [typed], { canVerify: false }],
  ['sent', [sent], { canVerify: false }],
  ['six digits', [sent, typed], { canVerify: true }],
  ['a letter among them', [sent, { type: 'typed', text: '12345a' }], { canVerify: false }],
  ['a message that came before the answer', [typed, sent], { canVerify: true }],
  ['a failed send', [{ type: 'notSent' }, typed], { canVerify: true }],
  ['checking', [sent, typed, checking], { canVerify: false }],
  ['a check that failed', [sent, typed, checking, { type: 'notChecked' }], { canVerify: true }],
  ['two wrong codes', [sent, typed, wrong, wrong], { canVerify: true, wrong: 2 }],
  ['three wrong codes', [sent, typed, wrong, wrong, wrong], { canVerify: false, isLocked: true, wrong: 3 }],
  ['a second later', [sent, typed, ...after(1)], { canVerify: true, secondsLeft: 179 }],
  ['too late', [sent, typed, ...after(181)], { canVerify: false, secondsLeft: 0 }],
])('%s', (_, events, expected) => {
  const state = events.reduce(otpReducer, openedState);
  expect({
    canVerify: canVerify(state),
    isLocked: isLocked(state),
    secondsLeft: state.secondsLeft,
    wrong: state.wrongCodeCounter,
  }).toEqual({ isLocked: false, secondsLeft: 180, wrong: 0, ...expected });
  expect(isExpired(state)).toBe(state.secondsLeft === 0);
});

test.each([
  ['Kodunuz 123456.', '123456'],
  ['Ref 1234567, kod 654321 veya 111111', '654321'],
  ['ş123456', '123456'],
  ['KOD123456', undefined],
  ['kod_123456', undefined],
])('the code in "%s" is %s', (text, code) => {
  expect(extractOtpFromText(text)).toBe(code);
});

test('digits and time as they are shown', () => {
  expect(readCode('12-34 5678')).toBe('123456');
  expect([180, 65, 9].map(formatTimeLeft)).toEqual(['3:00', '1:05', '0:09']);
});
