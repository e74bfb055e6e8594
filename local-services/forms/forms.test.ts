/*
 * Checks that asking for a call depends on a code confirmed through the member routes, whose state
 * both areas share.
 */
import { member } from '../member';
import { Refusal } from '../route';

import { forms } from '.';

/**
 * Searches both areas, as one confirms the code and the other uses it up.
 */
const call = (path: string, body: Record<string, unknown>) =>
  [...member.routes, ...forms.routes]
    .find((route) => route.call === `POST ${path}`)!
    .answer({ body, query: new URLSearchParams() });

test('a call is promised only to a number whose owner typed the code, once for each code', () => {
  const phone = '+905321234567';
  const request = { phoneNumber: phone, OTPCode: '123456' };
  expect(() => call('/common/call-me', request)).toThrow(Refusal);
  const { token } = call('/member/send-sms-confirmation', { phone, expiresInMinutes: 5 }) as { token: string };
  call('/member/verify-sms-confirmation', { token, code: '123456' });
  // Differs in its last digit; the confirmation belongs to one number.
  expect(() => call('/common/call-me', { ...request, phoneNumber: '+905321234568' })).toThrow(Refusal);
  expect(call('/common/call-me', request)).toMatchObject({ isSuccess: true });
  // The successful call used up the code.
  expect(() => call('/common/call-me', request)).toThrow(Refusal);
});
