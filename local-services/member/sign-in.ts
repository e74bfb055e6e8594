/*
 * Takes a visitor from looking up an email or phone number, through confirmation codes, to a
 * login, a new membership or the completion of an existing one. /login and /register hand out the
 * member id and loginId that findCaller() in state.ts demands on later calls. /register and
 * /complete run their checks first, since a refusal is thrown, and only then let update(), join()
 * and agree() fill in the record.
 */
import { randomUUID } from 'node:crypto';

import type { MemberLookup, MemberLookupResult, MemberRegisterResult, UserResult } from '@/core/records/member-calls';
import { today } from '../hotels/stay';
import { pointsAnswer } from '../reservation/points';
import { Refusal, type Route } from '../route';
import { check, claimPhone, passwordRule, personRules, wantCode } from './checks';
import { sendCode, expire, verifyCode } from './codes';
import { newMember, type Member } from './data/members';
import { findByEmail, invalid, open, own, state, text } from './state';
import { agree, join, listFavourites, toUser, update } from './user';

const lookUp = ({ id, phoneNumber, isMailVerified, isPhoneVerified }: Member): MemberLookupResult => ({
  id,
  phoneNumber: phoneNumber || undefined,
  isMailVerified,
  isPhoneVerified,
});

const invalidEmail = () => invalid('email', 'Lütfen geçerli bir e-posta adresi giriniz.');

export const signIn: Route[] = [
  open('/get-by-email', ({ email }): MemberLookup => {
    const member = findByEmail(email);
    // An unknown address answers with an empty member, not with a missing one as the phone lookup
    // does.
    return { member: member ? lookUp(member) : {} };
  }),
  // A free number has no `member` at all.
  open('/get-by-gsm', ({ gsm, bookingId }): MemberLookup => {
    // Passes over members without a number, as a call without gsm also compares as empty text and
    // would match them.
    const member = state.members.find(({ phoneNumber }) => phoneNumber && phoneNumber === text(gsm));
    return { member: member && { ...lookUp(member), ...pointsAnswer(member, bookingId) } };
  }),
  open('/send-email-confirmation', ({ email, expiresInMinutes }) =>
    /^\S+@\S+\.\S+$/.test(text(email))
      ? sendCode(text(email).toLowerCase(), Number(expiresInMinutes) || 5)
      : invalidEmail(),
  ),
  open('/send-sms-confirmation', ({ phone, expiresInMinutes }) =>
    text(phone).replace(/\D/g, '').length >= 10
      ? sendCode(text(phone), Number(expiresInMinutes) || 5)
      : invalid('phone', 'Lütfen geçerli bir telefon numarası giriniz.'),
  ),
  open('/verify-email-confirmation', ({ token, code }) => verifyCode('email', token, code)),
  open('/verify-sms-confirmation', ({ token, code }) => verifyCode('sms', token, code)),
  open('/login', ({ memberEmail, memberPassword }) => {
    const member = findByEmail(memberEmail);
    if (!member || member.password !== memberPassword) throw new Refusal('E-posta adresiniz veya şifreniz hatalı.');
    // securityId is the credential that later calls send back as memberLoginId.
    return { user: toUser(member), memberId: member.id, securityId: member.loginId, favorites: listFavourites(member) };
  }),
  open('/register', (body): MemberRegisterResult => {
    const email = text(body.email).toLowerCase();
    if (findByEmail(email)) return invalid('email', 'Bu e-posta adresiyle kayıtlı bir üyelik bulunuyor.');
    check(body, [...personRules, passwordRule]);
    wantCode(email);
    const phone = text(body.phoneNumber);
    claimPhone(phone, text(body.otpCode));
    // A deep copy, since the favourites are nested and would otherwise be shared between new
    // members. The id is taken only after the checks, so a refused sign-up uses none up.
    const member: Member = {
      ...structuredClone(newMember),
      id: state.nextMemberId++,
      loginId: randomUUID(),
      email,
      password: String(body.password),
      joined: Number(today().slice(0, 4)),
    };
    update(member, body);
    join(member, !!body.isLoyaltyMember);
    agree(member, body);
    state.members.push(member);
    expire(email, phone);
    return { memberId: member.id, memberLoginId: member.loginId, loyaltyMemberId: member.loyaltyMemberId };
  }),
  own('/complete', (member, body): UserResult => {
    check(body, personRules);
    const phone = text(body.phoneNumber);
    if (!member.isMailVerified) wantCode(member.email);
    // A verified member who keeps the number needs no new claim. The comparison has to come before
    // update() overwrites the number.
    if (!member.isPhoneVerified || phone !== member.phoneNumber) claimPhone(phone, text(body.otpCode), member);
    update(member, body);
    // Joins but never leaves: passing false on to join() would wipe the points of a member whose
    // form lacks the field.
    if (body.isLoyaltyMember) join(member, true);
    agree(member, body);
    Object.assign(member, { isMailVerified: true, isPhoneVerified: true });
    expire(member.email, phone);
    return { user: toUser(member) };
  }),
  open('/forgot-password', ({ email }) =>
    findByEmail(email)
      ? { isSuccess: true, resultMessage: 'Şifre yenileme bağlantısı e-posta adresinize gönderildi.' }
      : { isSuccess: false, resultMessage: 'Bu e-posta adresiyle kayıtlı bir üyelik bulunamadı.' },
  ),
];
