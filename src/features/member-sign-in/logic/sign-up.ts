import type { RegisterProcess, SignUpData } from '@/core/records/member';
import type { MemberLookupResult } from '@/core/records/member-calls';
import { noProcess } from '@/core/store/account';

/** From an e-mail address to a signed-in member, in their order. */
export type SignUpScreen = 'SignInUp' | 'SignInPassword' | 'EmailConfirm' | 'PhoneConfirm' | 'SignInUpComplete';

export type SignUpEvent =
  | { type: 'lookedUp'; email: string; member: MemberLookupResult }
  /** From the first screen, after a look-up. */
  | { type: 'continued' }
  | { type: 'passwordAccepted'; memberId: number; memberLoginId: string; phoneNumber: string }
  | { type: 'emailConfirmed' }
  | { type: 'phoneConfirmed'; phoneNumber: string; code: string }
  /** A screen has come to the front, by a step forward or by going back. */
  | { type: 'shown'; screen: SignUpScreen }
  /** The last form was left, maybe for a new code. */
  | { type: 'formLeft'; form: SignUpData }
  | { type: 'closed' };

interface Step {
  signUp: RegisterProcess;
  /** Undefined when the traveller stays, or is signed in. */
  nextScreen?: SignUpScreen | 'AccountMain';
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

/** New members have no step of their own for the e-mail code. */
const emailStep = ({ processType }: RegisterProcess) => (processType === 'register' ? 0 : 1);

/** On to what is still to be proved. A phone without a number doesn't count as proved. */
function goOn(signUp: RegisterProcess): Step {
  if (!signUp.emailVerified) return { signUp: { ...signUp, step: emailStep(signUp) }, nextScreen: 'EmailConfirm' };
  if (!signUp.phoneVerified || !signUp.phoneNumber) {
    return { signUp: { ...signUp, step: 2 }, nextScreen: 'PhoneConfirm' };
  }
  return { signUp: { ...signUp, step: 3 }, nextScreen: 'SignInUpComplete' };
}

/** Whoever comes back to a screen proves anew what is proved there and after it. */
function rewind(signUp: RegisterProcess, screen: SignUpScreen): RegisterProcess {
  switch (screen) {
    case 'SignInUp':
    case 'SignInPassword':
      return { ...signUp, memberLoginId: undefined, step: 0 };
    case 'EmailConfirm':
      return { ...signUp, emailVerified: false, step: emailStep(signUp) };
    case 'PhoneConfirm':
      return { ...signUp, phoneVerified: false, phoneVerificationCode: '', step: 2 };
    case 'SignInUpComplete':
      return signUp;
  }
}

/**
 * Every step of signing in and up. For an address that somebody holds nothing leads past the password: the later steps
 * want the credential that the server gives for it.
 */
export function next(signUp: RegisterProcess, event: SignUpEvent): Step {
  const { processType } = signUp;
  switch (event.type) {
    case 'closed':
      return { signUp: noProcess, nextScreen: 'AccountMain' };
    case 'formLeft':
      return { signUp: processType ? { ...signUp, form: event.form } : signUp };
    case 'lookedUp': {
      const begun = begin(event.email, event.member);
      return { signUp: begun, nextScreen: begun.processType === 'register' ? undefined : 'SignInPassword' };
    }
    case 'passwordAccepted': {
      if (processType !== 'login') return { signUp };
      const { memberId, memberLoginId, phoneNumber } = event;
      return goOn({ ...signUp, memberId, memberLoginId, phoneNumber });
    }
    case 'shown':
      if (event.screen === 'SignInUp' || event.screen === 'SignInPassword') {
        return { signUp: rewind(signUp, event.screen) };
      }
  }

  if (!processType) return { signUp, nextScreen: 'SignInUp' };
  if (processType !== 'register' && !signUp.memberLoginId) return { signUp, nextScreen: 'SignInPassword' };

  switch (event.type) {
    case 'shown':
      return { signUp: rewind(signUp, event.screen) };
    case 'continued':
      return goOn({ ...signUp, emailVerified: false });
    case 'emailConfirmed':
      return goOn({ ...signUp, emailVerified: true });
    case 'phoneConfirmed': {
      const { phoneNumber, code } = event;
      return goOn({ ...signUp, phoneNumber, phoneVerificationCode: code, phoneVerified: true });
    }
  }
}
