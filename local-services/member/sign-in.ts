import { randomUUID } from 'node:crypto';

import { Refusal, type Route } from '../route';
import { isRightCode, sendCode } from './codes';
import { newMember, type Member } from './data/members';
import { findByEmail, invalid, open, own, state, text } from './state';
import { agree, favouritesOf, join, toEntry, toUser, update } from './user';

const lookUp = (member?: Member) => {
  if (!member) return { member: {} };
  const { id, phoneNumber, isMailVerified, isPhoneVerified } = member;
  return { member: { id, phoneNumber, isMailVerified, isPhoneVerified } };
};

export const signIn: Route[] = [
  open('/get-by-email', ({ email }) => lookUp(findByEmail(email))),
  open('/get-by-gsm', ({ gsm }) =>
    lookUp(state.members.find(({ phoneNumber }) => phoneNumber && phoneNumber === text(gsm))),
  ),
  open('/send-email-confirmation', ({ email, expiresInMinutes }) =>
    /^\S+@\S+\.\S+$/.test(text(email))
      ? sendCode(text(email).toLowerCase(), Number(expiresInMinutes) || 5)
      : invalid('email', 'Lütfen geçerli bir e-posta adresi giriniz.'),
  ),
  open('/send-sms-confirmation', ({ phone, expiresInMinutes }) =>
    text(phone).replace(/\D/g, '').length >= 10
      ? sendCode(text(phone), Number(expiresInMinutes) || 5)
      : invalid('phone', 'Lütfen geçerli bir telefon numarası giriniz.'),
  ),
  open('/verify-email-confirmation', ({ token, code }) => ({ verified: isRightCode(token, code) })),
  open('/verify-sms-confirmation', ({ token, code }) => ({ verified: isRightCode(token, code) })),
  open('/login', ({ memberEmail, memberPassword }) => {
    const member = findByEmail(memberEmail);
    if (!member || member.password !== memberPassword) throw new Refusal('E-posta adresiniz veya şifreniz hatalı.');
    const { hotels, tours } = favouritesOf(member);
    const favorites = { hotels: hotels.map(toEntry), tours: tours.map(toEntry) };
    return { user: toUser(member), memberId: member.id, securityId: member.loginId, favorites };
  }),
  open('/register', (body) => {
    const email = text(body.email).toLowerCase();
    if (!email || findByEmail(email)) return invalid('email', 'Bu e-posta adresiyle kayıtlı bir üyelik bulunuyor.');
    const member: Member = {
      ...structuredClone(newMember),
      id: Math.max(...state.members.map(({ id }) => id), 600) + 1,
      loginId: randomUUID(),
      email,
      password: text(body.password),
      joined: new Date().getFullYear(),
    };
    update(member, body);
    join(member, body.isLoyaltyMember);
    agree(member, body);
    state.members.push(member);
    return { memberId: member.id, memberLoginId: member.loginId, loyaltyMemberId: member.loyaltyMemberId };
  }),
  own('/complete', (member, body) => {
    update(member, body);
    join(member, body.isLoyaltyMember);
    agree(member, body);
    Object.assign(member, { isMailVerified: true, isPhoneVerified: true });
    return { user: toUser(member) };
  }),
  open('/forgot-password', ({ email }) =>
    findByEmail(email)
      ? { isSuccess: true, resultMessage: 'Şifre yenileme bağlantısı e-posta adresinize gönderildi.' }
      : { isSuccess: false, resultMessage: 'Bu e-posta adresiyle kayıtlı bir üyelik bulunamadı.' },
  ),
];
