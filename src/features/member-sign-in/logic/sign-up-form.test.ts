/*
 * Checks the field rules of the last sign-up form, the stricter list that follows them, the
 * parameters built from its values, and the values read back from stored member data. Cases start
 * from one valid set of values and override what they are about, so a message that appears comes
 * from the override. The clock is fixed before each test, because the birth date rules compare
 * with the current day.
 */
import { readAnswer } from '@/core/helpers/read-answer';
import { noProcess } from '@/core/store/account';

import { getMemberCompleteParams } from './complete-params';
import {
  emptyForm,
  findLastErrors,
  getSignInUpValidationSchema,
  readStoredData,
  type SignInUpCompleteValues,
} from './sign-up-form';

// Months count from zero, so this is 15 March 2027, nine in the morning local time. The birth
// dates below lie on the edges of that day and have to move with it.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2027, 2, 15, 9) });
});

/**
 * Breaks no rule for a new member, as the first case below proves. The surname brings a Turkish
 * letter, a hyphen and an apostrophe past the name pattern.
 */
const valid: SignInUpCompleteValues = {
  ...emptyForm,
  name: 'Ada',
  surname: "Şen-O'Neil",
  citizenNo: '12345678950',
  birthDate: new Date(1990, 0, 1),
  password: 'Abcdefg1',
  rePassword: 'Abcdefg1',
  consentConfirm: true,
};
/**
 * Both fields change together, because isCitizen chooses the rules by which citizenNo is judged.
 */
const passport = { isCitizen: false, citizenNo: 'U1234567' };

// A row without a message expects no error. Someone born on 15 March 2009 turns 18 on the fixed
// day and passes, one day later fails. The oldest year is found by subtracting years: 2027 - 1908
// = 119 passes, 2027 - 1907 = 120 doesn't. Three spaces aren't an empty name, so they get the
// message about length.
test.each<[Partial<SignInUpCompleteValues>, string?]>([
  [{}],
  [passport],
  [{ name: '' }, 'Ad alanı zorunludur.'],
  [{ name: '   ' }, 'Ad en az 2 karakter olmalıdır.'],
  [{ surname: 'a'.repeat(51) }, 'Soyad en fazla 50 karakter olabilir.'],
  [{ name: 'René' }, 'Ad sadece harf, boşluk ve tire içerebilir.'],
  [{ citizenNo: '' }, 'T.C. Kimlik No zorunludur.'],
  [{ citizenNo: '12345678951' }, 'Geçersiz T.C. Kimlik No.'],
  [{ ...passport, citizenNo: '' }, 'Pasaport No zorunludur.'],
  [{ ...passport, citizenNo: 'U12345' }, 'Geçersiz Pasaport No formatı.'],
  [{ birthDate: undefined }, 'Doğum tarihi zorunludur.'],
  [{ birthDate: new Date(2009, 2, 15) }],
  [{ birthDate: new Date(2009, 2, 16) }, 'Üye olmak için 18 yaşından büyük olmalısınız.'],
  [{ birthDate: new Date(2027, 2, 16) }, 'Doğum tarihiniz bugünden ileri bir tarih olamaz.'],
  [{ birthDate: new Date(1908, 0, 1) }],
  [{ birthDate: new Date(1907, 11, 31) }, 'Geçersiz doğum tarihi.'],
  [
    { password: 'ŞİÇabcd1', rePassword: 'ŞİÇabcd1' },
    'Şifre en az 8 karakter, 1 büyük harf, 1 küçük harf ve 1 rakam içermelidir.',
  ],
  [{ rePassword: 'Abcdefg2' }, 'Şifreler eşleşmiyor.'],
  [{ consentConfirm: false }, 'Açık Rıza metnini onaylamanız gerekmektedir.'],
])('the fields with %j', (part, ...messages) => {
  // The whole list of messages is compared, so an unexpected error in another field fails the case
  // too.
  expect(Object.values(getSignInUpValidationSchema('register')({ ...valid, ...part }))).toEqual(messages);
});

test('only a new member chooses a password', () => {
  const noPassword = { ...valid, password: '', rePassword: '' };
  expect(getSignInUpValidationSchema('login')(noPassword)).toEqual({});
  expect(findLastErrors(noPassword, 'login')).toEqual([]);
  // The order of the keys matters here: it is the order in which the errors are reported, from the
  // top of the form down.
  expect(Object.keys(getSignInUpValidationSchema('register')(emptyForm))).toEqual([
    ...['name', 'surname', 'citizenNo', 'birthDate', 'password', 'rePassword', 'consentConfirm'],
  ]);
});

test('what the server wants beyond the fields is told together', () => {
  // Passes the field rules yet breaks three later ones: a name of 2 characters where more than 2
  // are wanted, a password of 3 + 28 = 31 where 30 is the limit, and consent to messages without a
  // channel.
  const strict = { ...valid, name: 'Al', password: `Aa1${'x'.repeat(28)}`, messageConfirm: true };
  expect(findLastErrors({ ...strict, rePassword: strict.password }, 'register')).toEqual([
    'Lütfen geçerli bir ad giriniz.',
    'Şifreniz 6-30 karakter arasında olmalıdır.',
    'En az 1 tane iletişim türü seçmelisiniz.',
  ]);
  expect(findLastErrors({ ...valid, messageConfirm: true, smsConfirm: true }, 'register')).toEqual([]);
});

const signUp = { ...noProcess, email: 'a@b.co', phoneNumber: '+905321234567', phoneVerificationCode: '123456' };
const phone = { ip: '1.1.1.1', os: 'androidapp', device: 'Mobile' };

test('a new member is sent with a password, one who never finished with both ids', () => {
  const born = { ...valid, birthDate: new Date(1990, 0, 1), clubConfirm: true };
  const sent = getMemberCompleteParams(born, { ...signUp, processType: 'register', memberId: '' }, phone);
  expect(sent).toMatchObject({
    ...{ password: 'Abcdefg1', otpCode: '123456', phoneNumber: '+905321234567', birthDate: '1990-01-01' },
    ...{ idCardNumber: '12345678950', passportNumber: '', isLoyaltyMember: 1, isZvClubConfirm: true },
  });
  expect(sent).not.toHaveProperty('memberId');

  // The const assertion keeps processType a literal; as a plain string it wouldn't fit the type of
  // the process.
  const known = { ...signUp, processType: 'login', memberId: 7, memberLoginId: 'credential' } as const;
  const completed = getMemberCompleteParams({ ...valid, ...passport }, known, phone);
  expect(completed).toMatchObject({
    ...{ memberId: 7, memberLoginId: 'credential', isLoyaltyMember: 0 },
    ...{ idCardNumber: '', passportNumber: 'U1234567' },
  });
  expect(completed).not.toHaveProperty('password');
});

test('what the server holds fills the form', () => {
  // With both numbers stored the passport wins, and it also makes the member a foreigner. The
  // missing last name becomes an empty string.
  expect(
    readStoredData({ firstName: 'Ada', birthdate: '1979-02-27', idCardNumber: '1', passportNumber: 'U1' }),
  ).toEqual({
    name: 'Ada',
    surname: '',
    birthDate: new Date(1979, 1, 27),
    citizenNo: 'U1',
    isCitizen: false,
  });
  // A numeric identity number comes out as text after readAnswer, and a birth date that can't be
  // read leaves the field undefined.
  const numbers = { idCardNumber: 1, birthdate: 'never' };
  expect(readStoredData(readAnswer('/member/member-get', numbers))).toMatchObject({
    birthDate: undefined,
    citizenNo: '1',
    isCitizen: true,
  });
});
