import type { Call } from '../route';
import type { Member } from './data/members';
import { findProduct } from './products';
import { text } from './state';

type Body = Call['body'];

/** The member as the services tell of them. */
export const toUser = (member: Member) => {
  const { id, firstName, lastName, email, phoneNumber, isLoyaltyMember, loyaltyMemberId, points, draftPoints, gender } =
    member;
  return { id, firstName, lastName, email, phoneNumber, isLoyaltyMember, loyaltyMemberId, points, draftPoints, gender };
};

export function favouritesOf({ favourites }: Member) {
  const find = (type: 'hotel' | 'tour') => favourites[type].flatMap((id) => findProduct(type, id) ?? []);
  return { hotels: find('hotel'), tours: find('tour') };
}

export const toEntry = ({ id, photoUrl, name }: { id: number; photoUrl: string; name: string }) => ({
  id,
  photoUrl,
  productName: name,
});

/** What the sign-up form and the settings send, as far as they send it. */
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
  for (const field of fields) if (body[field] !== undefined) member[field] = text(body[field]);
  if (body.birthDate) member.birthdate = text(body.birthDate).slice(0, 10);
}

export function join(member: Member, wants: unknown) {
  member.isLoyaltyMember = !!Number(wants);
  member.loyaltyMemberId = member.isLoyaltyMember ? 9_100_000 + member.id : 0;
}

export function agree(member: Member, body: Body) {
  member.permissions = {
    consent: body.isConsentConfirm === true,
    email: body.isEmailConfirm === true,
    sms: body.isSmsConfirm === true,
    phone: body.isCallConfirm === true,
  };
}
