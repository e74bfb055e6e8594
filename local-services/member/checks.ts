import { Refusal, type Call } from '../route';
import { isVerified } from './codes';
import type { Member } from './data/members';
import { invalid, state, text } from './state';

type Body = Call['body'];
type Rule = [field: string, message: string, holds: (body: Body) => boolean];

export const nameRules: Rule[] = [
  ['firstName', 'Lütfen adınızı giriniz.', ({ firstName }) => text(firstName).length > 1],
  ['lastName', 'Lütfen soyadınızı giriniz.', ({ lastName }) => text(lastName).length > 1],
];

export const personRules: Rule[] = [
  ...nameRules,
  [
    'idCardNumber',
    'Lütfen geçerli bir kimlik veya pasaport numarası giriniz.',
    ({ isCitizen, idCardNumber, passportNumber }) =>
      isCitizen ? /^\d{11}$/.test(text(idCardNumber)) : text(passportNumber).length > 5,
  ],
  ['birthDate', 'Lütfen doğum tarihinizi giriniz.', ({ birthDate }) => /^\d{4}-\d\d-\d\d$/.test(text(birthDate))],
  ['isConsentConfirm', 'Açık rıza metnini kabul etmelisiniz.', ({ isConsentConfirm }) => isConsentConfirm === true],
];

export const isPassword = (value: unknown) => typeof value === 'string' && value.length >= 8 && value.length <= 30;

export const passwordRule: Rule = [
  'password',
  'Şifreniz 8-30 karakter arasında olmalıdır.',
  ({ password }) => isPassword(password),
];

/** Refuses a form, naming every invalid field. */
export function check(body: Body, rules: Rule[]) {
  const broken = rules.filter(([, , holds]) => !holds(body));
  if (broken.length)
    throw new Refusal(broken[0]![1], Object.fromEntries(broken.map(([field, message]) => [field, [message]])));
}

/** Checks the code of an address. Without one, the address has to have been confirmed before. */
export function wantCode(address: string, code?: unknown) {
  if (!isVerified(address, code)) invalid('otpCode', 'Doğrulama kodu geçersiz. Lütfen yeni bir kod isteyiniz.');
}

/** Gives a phone number to whoever answers the code sent to it, unless another member has done so before. */
export function claimPhone(phone: string, code: unknown, claimant?: Member) {
  wantCode(phone, code);
  const holders = state.members.filter((member) => member !== claimant && member.phoneNumber === phone);
  if (holders.some(({ isPhoneVerified }) => isPhoneVerified))
    invalid('phoneNumber', 'Bu telefon numarası ile kayıtlı bir hesap bulunmaktadır.');
  for (const holder of holders) holder.phoneNumber = '';
}
