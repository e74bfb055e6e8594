/*
 * Shapes member records for the answers and applies what the forms send. toUser() and the
 * favourites functions only read, while update(), join() and agree() change the given record in
 * place and return nothing. Those three do no checks of their own, so callers have to validate the
 * body first.
 */
import type { MemberLoginResponse, MemberServiceUser } from '@/core/records/member-calls';
import type { Call } from '../route';
import type { Member } from './data/members';
import { findProduct } from './products';
import { text } from './state';

type Body = Call['body'];

/** Member as the services answer; missing data are left out. */
export const toUser = (member: Member): MemberServiceUser => {
  const { id, firstName, lastName, email, phoneNumber, isLoyaltyMember, loyaltyMemberId, points, draftPoints, gender } =
    member;
  return {
    id,
    firstName,
    lastName,
    email,
    phoneNumber: phoneNumber || undefined,
    isLoyaltyMember,
    loyaltyMemberId,
    points,
    draftPoints,
    gender: gender || undefined,
  };
};

export function favouritesOf({ favourites }: Member) {
  // An id without a product gives an empty list, which flatMap drops, so such favourites vanish
  // from the answer.
  const find = (type: 'hotel' | 'tour') => favourites[type].flatMap((id) => findProduct(type, id) ?? []);
  return { hotels: find('hotel'), tours: find('tour') };
}

export const toEntry = ({ id, photoUrl, name }: { id: number; photoUrl: string; name: string }) => ({
  id,
  photoUrl,
  productName: name,
});

/** Favourites as a sign-in answers them. */
export function listFavourites(member: Member): MemberLoginResponse['favorites'] {
  const { hotels, tours } = favouritesOf(member);
  return {
    hotels: hotels.map((hotel) => (member.likesByIdOnly ? hotel.id : toEntry(hotel))),
    tours: tours.map(toEntry),
  };
}

/** Takes over the data that the sign-up form or the settings have sent. */
export function update(member: Member, body: Body) {
  const fields = [
    'firstName',
    'lastName',
    'phoneNumber',
    'gender',
    'idCardNumber',
    'passportNumber',
    'country',
    'city',
    'district',
    'address',
  ] as const;
  // An absent field keeps its old value, while an empty text clears it.
  for (const field of fields) if (body[field] !== undefined) member[field] = text(body[field]);
  // Keeps the date part only: 1990-05-17T00:00:00 becomes 1990-05-17.
  if (body.birthDate !== undefined) member.birthdate = text(body.birthDate).slice(0, 10);
}

/** Joins the club or leaves it, which costs the points. */
export function join(member: Member, isJoining: boolean) {
  // Only a member who stays in keeps the points, so joining again costs nothing. Has to be read
  // before the flag is overwritten.
  const kept = member.isLoyaltyMember && isJoining;
  if (!kept) Object.assign(member, { points: 0, draftPoints: 0 });
  member.isLoyaltyMember = isJoining;
  member.loyaltyMemberId = isJoining ? 9_100_000 + member.id : 0;
}

/**
 * Sets all four at once: a flag missing from the body counts as refused, whatever was stored
 * before.
 */
export function agree(member: Member, body: Body) {
  member.permissions = {
    consent: body.isConsentConfirm === true,
    email: body.isEmailConfirm === true,
    sms: body.isSmsConfirm === true,
    phone: body.isCallConfirm === true,
  };
}
