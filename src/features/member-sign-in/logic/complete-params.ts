/*
 * Builds one request from the typed form and the state of the sign-up, for both ways of ending it.
 * A 'register' process sends the password, any other the ids the member already has.
 */
import { localDay } from '@/core/helpers/stay';
import type { RegisterProcess } from '@/core/records/member';
import type { MemberCompleteParams } from '@/core/records/member-calls';

import type { SignInUpCompleteValues } from './sign-up-form';

/** Request for the server, from a new member or from one who never finished. */
export function getMemberCompleteParams(
  values: SignInUpCompleteValues,
  signUp: RegisterProcess,
  phone: Pick<MemberCompleteParams, 'ip' | 'os' | 'device'>,
): MemberCompleteParams {
  const { isCitizen, citizenNo, birthDate, clubConfirm } = values;
  // The one typed number goes to idCardNumber for a citizen and to passportNumber for others, with
  // the other field left empty. clubConfirm goes out twice: `true` gives isLoyaltyMember 1 and
  // isZvClubConfirm `true`.
  return {
    firstName: values.name,
    lastName: values.surname,
    email: signUp.email,
    phoneNumber: signUp.phoneNumber,
    otpCode: signUp.phoneVerificationCode,
    otpVerified: true,
    otpVerifiedEmail: true,
    isCitizen,
    idCardNumber: isCitizen ? citizenNo : '',
    passportNumber: isCitizen ? '' : citizenNo,
    isLoyaltyMember: clubConfirm ? 1 : 0,
    birthDate: birthDate ? localDay(birthDate) : '',
    ...phone,
    isZvClubConfirm: clubConfirm,
    isConsentConfirm: values.consentConfirm,
    isCallConfirm: values.callConfirm,
    isEmailConfirm: values.emailConfirm,
    isSmsConfirm: values.smsConfirm,
    ...(signUp.processType === 'register'
      ? { password: values.password }
      : { memberId: signUp.memberId, memberLoginId: signUp.memberLoginId ?? '' }),
  };
}
