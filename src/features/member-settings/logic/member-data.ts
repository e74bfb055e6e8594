import type { AccountUser } from '@/core/records/member';
import type { AccountInfo, MemberUpdateRequest } from '@/core/records/member-calls';

/** Data that members may change. The server sends ids of places as numbers in one call and as texts in others. */
export interface MemberData extends Pick<
  MemberUpdateRequest,
  | 'email'
  | 'phoneNumber'
  | 'address'
  | 'country'
  | 'city'
  | 'district'
  | 'birthDate'
  | 'gender'
  | 'idCardNumber'
  | 'passportNumber'
> {
  name: string;
  surname: string;
}

export function readMemberData(user: AccountInfo['user'] = {}, member: AccountUser): MemberData {
  const { name, surname, email } = member;
  return {
    name,
    surname,
    email,
    phoneNumber: user.phoneNumber || member.phoneNumber,
    address: user.address ?? '',
    country: user.country ?? '',
    city: user.city ?? '',
    district: user.district ?? '',
    birthDate: user.birthdate ?? '',
    gender: user.gender ?? '',
    idCardNumber: user.idCardNumber ?? '',
    passportNumber: user.passportNumber ?? '',
  };
}

/**
 * Whole record with the edits, since the server replaces all of it: what a form didn't ask for goes back as it came.
 */
export function buildMemberUpdate(loaded: MemberData, edits: Partial<MemberData>) {
  const { name: firstName, surname: lastName, ...rest } = { ...loaded, ...edits };
  return { firstName, lastName, ...rest };
}
