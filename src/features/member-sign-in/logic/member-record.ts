/*
 * Turns the server's answers about a member into the records the store keeps. A full user goes
 * through getLoginUserState, a fresh sign-up is put together from the form and the ids, and
 * favourites are brought into one shape.
 */
import type { RegisterProcess, SignedInUser, UserFav } from '@/core/records/member';
import type { MemberLoginResponse, MemberRegisterResult, MemberServiceUser } from '@/core/records/member-calls';
import { guest } from '@/core/store/account';

import type { SignInUpCompleteValues } from './sign-up-form';

/** Points may come as texts. */
const amount = (value?: number | string) => Number.parseFloat(String(value)) || 0;

/**
 * The credential comes apart from the user: login passes the answer's securityId, a completed
 * sign-up the memberLoginId it held. Points of '12.5' become 12.5, and missing ones become 0,
 * since NaN gives way to it.
 */
export function getLoginUserState(user: MemberServiceUser, memberLoginId: string): SignedInUser {
  const { firstName: name = '', lastName: surname = '' } = user;
  return {
    memberId: user.id,
    memberLoginId,
    name,
    surname,
    nameSurname: `${name} ${surname}`,
    email: user.email ?? '',
    phoneNumber: user.phoneNumber ?? '',
    isLoyaltyMember: user.isLoyaltyMember ?? false,
    loyaltyMemberId: user.loyaltyMemberId ?? 0,
    loyaltyPoint: amount(user.points),
    loyaltyDraftPoint: amount(user.draftPoints),
    gender: user.gender ?? '',
  };
}

/** Record of a member who has just signed up, since the server answers with ids alone. */
export const toNewMember = (
  { name, surname, clubConfirm }: SignInUpCompleteValues,
  { email, phoneNumber }: RegisterProcess,
  { memberId, memberLoginId = '', loyaltyMemberId = 0 }: MemberRegisterResult,
): SignedInUser => ({
  ...guest,
  memberId,
  memberLoginId,
  name,
  surname,
  nameSurname: `${name} ${surname}`,
  email,
  phoneNumber,
  isLoyaltyMember: clubConfirm,
  loyaltyMemberId,
});

/** Favourites, hotels before tours. An entry may be a bare id. */
export function readFavourites({ hotels = [], tours = [] }: MemberLoginResponse['favorites'] = {}): UserFav[] {
  return [...hotels, ...tours].flatMap((entry) => {
    const { id, photoUrl = '', productName = '' } = typeof entry === 'object' ? entry : { id: entry };
    // The empty list makes flatMap drop the entry. Only a missing id does so: [1, {}] gives one
    // favourite, with empty photoUrl and productName.
    return id === undefined ? [] : { photoUrl, productName, id };
  });
}
