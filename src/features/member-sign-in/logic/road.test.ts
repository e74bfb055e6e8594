/*
 * Plays events through walk and checks which screen comes next and which step the road has
 * reached. The small makers above the tests build the events, and travel chains them. The table
 * covers single roads, the next test the data held at the end, and the last one tries many orders
 * of events to show that a known member's password can't be passed by.
 */
import type { MemberLookupResult } from '@/core/records/member-calls';
import { noProcess } from '@/core/store/account';

import { walk, type RoadEvent, type RoadScreen } from './road';

const email = 'ada@example.com';
const phone = '+905321234567';
const lookUp = (member: MemberLookupResult): RoadEvent => ({ type: 'lookedUp', email, member });
/**
 * Flags left out stay undefined and have to count as not verified, as the row 'both are' expects.
 */
const member = (isMailVerified?: boolean, isPhoneVerified?: boolean, phoneNumber?: string) =>
  lookUp({ id: 7, isMailVerified, isPhoneVerified, phoneNumber });

const wentOn: RoadEvent = { type: 'wentOn' };
/**
 * Called without a number it carries `phone`; password('') stands for a member whose record has
 * none.
 */
const password = (phoneNumber = phone): RoadEvent => ({
  type: 'passwordAccepted',
  memberId: 7,
  memberLoginId: 'credential',
  phoneNumber,
});
const emailConfirmed: RoadEvent = { type: 'emailConfirmed' };
const phoneConfirmed: RoadEvent = { type: 'phoneConfirmed', phoneNumber: phone, code: '123456' };
const shown = (screen: RoadScreen): RoadEvent => ({ type: 'shown', screen });

/**
 * Each event is walked on the road that the one before it left, while only the last event's `next`
 * is kept. An empty list gives back the starting road with no next screen.
 */
const travel = (events: RoadEvent[], road = noProcess) =>
  events.reduce<ReturnType<typeof walk>>((step, event) => walk(step.road, event), { road });

// Columns: name, events, screen the last event leads to, and step of the road. In 'both are', the
// password leaves both codes to do; the confirmed e-mail then leads to PhoneConfirm at step 2.
test.each<[string, RoadEvent[], string | undefined, number]>([
  ['a new address has to agree first', [lookUp({})], undefined, 0],
  ['then it is proved', [lookUp({}), wentOn], 'EmailConfirm', 0],
  ['then the phone', [lookUp({}), wentOn, emailConfirmed], 'PhoneConfirm', 2],
  ['then the form follows', [lookUp({}), wentOn, emailConfirmed, phoneConfirmed], 'SignInUpComplete', 3],
  [
    'flags of nobody prove nothing',
    [lookUp({ isMailVerified: true, isPhoneVerified: true }), wentOn],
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
  ['back at the first screen', [member(true, true), shown('SignInUp'), wentOn], 'SignInPassword', 0],
  ['a password counts once', [member(false), password(), shown('SignInPassword'), emailConfirmed], 'SignInPassword', 0],
  [
    'back at the e-mail code',
    [lookUp({}), wentOn, emailConfirmed, shown('EmailConfirm'), phoneConfirmed],
    'EmailConfirm',
    0,
  ],
  ['given up', [member(false), password(), { type: 'closed' }], 'AccountMain', 0],
  ['a step without a road', [shown('PhoneConfirm')], 'SignInUp', 0],
])('%s', (_, events, next, step) => {
  const { next: reached, road } = travel(events);
  expect([reached, road.step]).toEqual([next, step]);
});

test('the road holds what the form at its end sends', () => {
  // The password brings one number and the confirmation another: the road has to end with the
  // confirmed one.
  const { road } = travel([member(false, false), password('+905550000000'), emailConfirmed, phoneConfirmed]);
  expect(road).toEqual({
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
  const beyond: RoadScreen[] = ['EmailConfirm', 'PhoneConfirm', 'SignInUpComplete'];
  // Seven events, with no accepted password among them: that is the one thing that may open the
  // screens in `beyond`.
  const events = [wentOn, emailConfirmed, phoneConfirmed, ...[...beyond, 'SignInUp' as const].map(shown)];

  // Checks the step it is given, then goes on with every event until `rest` runs out. A depth of 4
  // tries 7 × 7 × 7 × 7 = 2401 orders for each start, and checks the steps on the way too.
  function tryAll(step: ReturnType<typeof walk>, rest: number) {
    expect(beyond).not.toContain(step.next);
    if (rest) for (const event of events) tryAll(walk(step.road, event), rest - 1);
  }
  // The four mixes of verified and unverified flags, all with an id, so each address is held by a
  // member.
  for (const start of [member(true, true, phone), member(false, true), member(true, false), member()]) {
    tryAll(travel([start]), 4);
    // Nor does a password that was accepted before the traveller went back.
    tryAll(travel([start, password(), shown('SignInPassword')]), 3);
    // Asks for more than tryAll does: a screen shown too early has to lead to the password, not
    // just nowhere beyond it.
    for (const screen of beyond) {
      expect(travel([start, shown(screen)]).next).toBe('SignInPassword');
    }
  }
});
