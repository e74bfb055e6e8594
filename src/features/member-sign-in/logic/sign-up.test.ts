/*
 * Plays lists of events through the sign-up's transition function and checks where they lead. The
 * state returned for one event is the input of the following one, so a case describes a whole
 * journey. A table covers the usual ways, one test compares the final state, and the last one
 * tries many orders of events to show that the password can't be skipped.
 */
import type { MemberLookupResult } from '@/core/records/member-calls';
import { noProcess } from '@/core/store/account';

import { next, type SignUpEvent, type SignUpScreen } from './sign-up';

const email = 'ada@example.com';
const phone = '+905321234567';
/**
 * Without an id in the answer the address belongs to nobody, and the process becomes a
 * registration.
 */
const lookUp = (member: MemberLookupResult): SignUpEvent => ({ type: 'lookedUp', email, member });
/**
 * An address that is held, by id 7. Flags left out are undefined and count as not verified.
 */
const member = (isMailVerified?: boolean, isPhoneVerified?: boolean, phoneNumber?: string) =>
  lookUp({ id: 7, isMailVerified, isPhoneVerified, phoneNumber });

const continued: SignUpEvent = { type: 'continued' };
/**
 * The number given here replaces the one from the look-up. An empty one stands for an account
 * without a phone.
 */
const password = (phoneNumber = phone): SignUpEvent => ({
  type: 'passwordAccepted',
  memberId: 7,
  memberLoginId: 'credential',
  phoneNumber,
});
const emailConfirmed: SignUpEvent = { type: 'emailConfirmed' };
const phoneConfirmed: SignUpEvent = { type: 'phoneConfirmed', phoneNumber: phone, code: '123456' };
const shown = (screen: SignUpScreen): SignUpEvent => ({ type: 'shown', screen });

/**
 * Folds the events into one step, starting from an empty process. Each screen is replaced by the
 * following event's, so the result tells just where the last event leads.
 */
const play = (events: SignUpEvent[], signUp = noProcess) =>
  events.reduce<ReturnType<typeof next>>((step, event) => next(step.signUp, event), { signUp });

// Each row holds a title, the events, the expected screen and the progress step. For a member with
// an unproved e-mail, the password leads to EmailConfirm at step 1, and the code then to
// SignInUpComplete at step 3, as the phone was proved already. A member with both proved has
// nothing left to confirm, so the accepted password leaves the state alone and gives no screen.
test.each<[string, SignUpEvent[], string | undefined, number]>([
  ['a new address has to agree first', [lookUp({})], undefined, 0],
  ['then it is proved', [lookUp({}), continued], 'EmailConfirm', 0],
  ['then the phone', [lookUp({}), continued, emailConfirmed], 'PhoneConfirm', 2],
  ['then the form follows', [lookUp({}), continued, emailConfirmed, phoneConfirmed], 'SignInUpComplete', 3],
  [
    'flags of nobody prove nothing',
    [lookUp({ isMailVerified: true, isPhoneVerified: true }), continued],
    'EmailConfirm',
    0,
  ],
  ['a member is asked for the password', [member(true, true, phone)], 'SignInPassword', 0],
  ['and has arrived with it', [member(true, true, phone), password()], undefined, 0],
  ['the e-mail code is missing', [member(false, true, phone), password()], 'EmailConfirm', 1],
  ['and was all that was missing', [member(false, true, phone), password(), emailConfirmed], 'SignInUpComplete', 3],
  ['the phone code is missing', [member(true, false, phone), password()], 'PhoneConfirm', 2],
  ['both are', [member(), password(), emailConfirmed], 'PhoneConfirm', 2],
  ['a verified phone without a number', [member(false, true), password(''), emailConfirmed], 'PhoneConfirm', 2],
  ['back at the first screen', [member(true, true), shown('SignInUp'), continued], 'SignInPassword', 0],
  ['a password counts once', [member(false), password(), shown('SignInPassword'), emailConfirmed], 'SignInPassword', 0],
  [
    'back at the e-mail code',
    [lookUp({}), continued, emailConfirmed, shown('EmailConfirm'), phoneConfirmed],
    'EmailConfirm',
    0,
  ],
  ['given up', [member(false), password(), { type: 'closed' }], 'AccountMain', 0],
  ['a later step out of nowhere', [shown('PhoneConfirm')], 'SignInUp', 0],
])('%s', (_, events, screen, step) => {
  const { nextScreen, signUp } = play(events);
  expect([nextScreen, signUp.step]).toEqual([screen, step]);
});

test('the sign-up holds what the form at its end sends', () => {
  // The number confirmed last has to win over the different one that came with the password.
  const { signUp } = play([member(false, false), password('+905550000000'), emailConfirmed, phoneConfirmed]);
  expect(signUp).toEqual({
    processType: 'login',
    memberId: 7,
    memberLoginId: 'credential',
    email,
    phoneNumber: phone,
    emailVerified: true,
    phoneVerified: true,
    phoneVerificationCode: '123456',
    step: 3,
  });
});

test('no order of events leads a held address past its password', () => {
  const beyond: SignUpScreen[] = ['EmailConfirm', 'PhoneConfirm', 'SignInUpComplete'];
  // Seven events: three that confirm or go on, and four screens shown. An accepted password is
  // left out on purpose, since it is the one event that may open the way.
  const events = [continued, emailConfirmed, phoneConfirmed, ...[...beyond, 'SignInUp' as const].map(shown)];

  // Checks a step, then follows it with each event in turn until the depth is used up. Branches
  // can start from the same step because the transition returns a new state and doesn't alter the
  // old one.
  function tryAll(step: ReturnType<typeof next>, rest: number) {
    expect(beyond).not.toContain(step.nextScreen);
    if (rest) for (const event of events) tryAll(next(step.signUp, event), rest - 1);
  }
  // Covers the four combinations of the two verified flags, since they decide which process the
  // look-up begins.
  for (const start of [member(true, true, phone), member(false, true), member(true, false), member()]) {
    // Four further events from seven choices make 1 + 7 + 49 + 343 + 2401 = 2801 checked steps for
    // each start, so a greater depth soon gets slow.
    tryAll(play([start]), 4);
    // Nor does a password that was accepted before the traveller went back.
    tryAll(play([start, password(), shown('SignInPassword')]), 3);
    // Stronger than not getting ahead: showing a later screen without the credential has to send
    // the member to the password.
    for (const screen of beyond) {
      expect(play([start, shown(screen)]).nextScreen).toBe('SignInPassword');
    }
  }
});
