import type { RegisterProcess, SignUpData } from '@/core/records/member';
import type { MemberLookupResult } from '@/core/records/member-calls';
import { noProcess } from '@/core/store/account';

/** Screens from the e-mail address to the signed-in member, in their order. */
export type SignUpScreen = 'SignInUp' | 'SignInPassword' | 'EmailConfirm' | 'PhoneConfirm' | 'SignInUpComplete';

export type SignUpEvent =
  | { type: 'lookedUp'; email: string; member: MemberLookupResult }
  /** The first screen was left, after a look-up. */
  | { type: 'continued' }
  | { type: 'passwordAccepted'; memberId: number; memberLoginId: string; phoneNumber: string }
  | { type: 'emailConfirmed' }
  | { type: 'phoneConfirmed'; phoneNumber: string; code: string }
  /** A screen has come to the front, by a step forward or by going back. */
  | { type: 'shown'; screen: SignUpScreen }
  /** The last form was left, maybe for another code. */
  | { type: 'formLeft'; form: SignUpData }
  | { type: 'closed' };

interface Step {
  signUp: RegisterProcess;
  /** Undefined when the traveller stays on the screen, or is signed in. */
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
    phoneNumber: member.phoneNumber ?? '',
    emailVerified,
    phoneVerified,
  };
}

/** Progress step of the e-mail code. New members have no separate one. */
const emailStep = ({ processType }: RegisterProcess) => (processType === 'register' ? 0 : 1);

/** Next screen for what is still to be confirmed. An empty phone number doesn't count as confirmed. */
function goOn(signUp: RegisterProcess): Step {
  if (!signUp.emailVerified) return { signUp: { ...signUp, step: emailStep(signUp) }, nextScreen: 'EmailConfirm' };
  if (!signUp.phoneVerified || !signUp.phoneNumber) {
    return { signUp: { ...signUp, step: 2 }, nextScreen: 'PhoneConfirm' };
  }
  return { signUp: { ...signUp, step: 3 }, nextScreen: 'SignInUpComplete' };
}

/** State after going back to a screen: what is confirmed there and after it has to be confirmed anew. */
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
 * State after an event, for every step of signing in and up. When an address belongs to somebody, nothing leads past
 * the password: the later steps want the credential that the server gives for it.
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
