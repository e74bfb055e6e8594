import type { RegisterProcess } from '@/core/records/member';
import type { MemberLookupResult } from '@/core/records/member-calls';
import { noProcess } from '@/core/store/account';

/** The screens between an e-mail address and a signed-in member, in their order. */
export type RoadScreen = 'SignInUp' | 'SignInPassword' | 'EmailConfirm' | 'PhoneConfirm' | 'SignInUpComplete';

export type RoadEvent =
  | { type: 'lookedUp'; email: string; member: MemberLookupResult }
  /** From the first screen, after a look-up. */
  | { type: 'wentOn' }
  | { type: 'passwordAccepted'; memberId: number; memberLoginId: string; phoneNumber: string }
  | { type: 'emailConfirmed' }
  | { type: 'phoneConfirmed'; phoneNumber: string; code: string }
  /** A screen has come to the front, by a step forward or by going back. */
  | { type: 'shown'; screen: RoadScreen }
  | { type: 'closed' };

interface Step {
  road: RegisterProcess;
  /** Where to go. Without it the traveller stays, or has arrived. */
  next?: RoadScreen | 'AccountMain';
}

function begin(email: string, { id, ...member }: MemberLookupResult): RegisterProcess {
  const emailVerified = Boolean(id && member.isMailVerified);
  const phoneVerified = Boolean(id && member.isPhoneVerified);
  return {
    ...noProcess,
    processType: !id ? 'register' : emailVerified && phoneVerified ? 'loginWithoutProcess' : 'login',
    memberId: id || '',
    email,
    phoneNumber: String(member.phoneNumber ?? ''),
    emailVerified,
    phoneVerified,
  };
}

/** Sign-ups have no step of their own for the e-mail code. */
const emailStep = ({ processType }: RegisterProcess) => (processType === 'register' ? 0 : 1);

/** On to what is still to be proved. Without a number there is none that counts as proved. */
function goOn(road: RegisterProcess): Step {
  if (!road.emailVerified) return { road: { ...road, step: emailStep(road) }, next: 'EmailConfirm' };
  if (!road.phoneVerified || !road.phoneNumber) return { road: { ...road, step: 2 }, next: 'PhoneConfirm' };
  return { road: { ...road, step: 3 }, next: 'SignInUpComplete' };
}

/** What is proved on a screen, or after it, is to be proved anew by whoever comes back to it. */
function rewind(road: RegisterProcess, screen: RoadScreen): RegisterProcess {
  switch (screen) {
    case 'SignInUp':
    case 'SignInPassword':
      return { ...road, memberLoginId: undefined, step: 0 };
    case 'EmailConfirm':
      return { ...road, emailVerified: false, step: emailStep(road) };
    case 'PhoneConfirm':
      return { ...road, phoneVerified: false, phoneVerificationCode: '', step: 2 };
    case 'SignInUpComplete':
      return road;
  }
}

/**
 * Every step of signing in and up. For an address that somebody holds nothing leads past the password: the rest of the
 * road wants the credential that the server gives for it.
 */
export function walk(road: RegisterProcess, event: RoadEvent): Step {
  const { processType } = road;
  switch (event.type) {
    case 'closed':
      return { road: noProcess, next: 'AccountMain' };
    case 'lookedUp': {
      const begun = begin(event.email, event.member);
      return { road: begun, next: begun.processType === 'register' ? undefined : 'SignInPassword' };
    }
    case 'passwordAccepted': {
      if (processType !== 'login') return { road };
      const { memberId, memberLoginId, phoneNumber } = event;
      return goOn({ ...road, memberId, memberLoginId, phoneNumber });
    }
    case 'shown':
      if (event.screen === 'SignInUp' || event.screen === 'SignInPassword') return { road: rewind(road, event.screen) };
  }

  if (!processType) return { road, next: 'SignInUp' };
  if (processType !== 'register' && !road.memberLoginId) return { road, next: 'SignInPassword' };

  switch (event.type) {
    case 'shown':
      return { road: rewind(road, event.screen) };
    case 'wentOn':
      return goOn({ ...road, emailVerified: false });
    case 'emailConfirmed':
      return goOn({ ...road, emailVerified: true });
    case 'phoneConfirmed': {
      const { phoneNumber, code } = event;
      return goOn({ ...road, phoneNumber, phoneVerificationCode: code, phoneVerified: true });
    }
  }
}
