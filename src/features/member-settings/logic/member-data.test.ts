import { buildMemberUpdate, type MemberData } from './member-data';
import {
  findIdentityError,
  findPersonalErrors,
  readPersonalForm,
  startPersonalForm,
  writeBirthDate,
} from './personal-form';

const loaded: MemberData = {
  name: 'Ada',
  surname: 'Deniz',
  email: 'ada@example.com',
  phoneNumber: '+905321234567',
  address: 'Gül Sokak 1',
  country: 1,
  city: 35,
  district: 3503,
  birthDate: '1994-11-03',
  gender: 'F',
  idCardNumber: '12345678950',
  passportNumber: '',
};
const sent = { ...buildMemberUpdate(loaded, {}) };
const bothDocuments = { ...loaded, passportNumber: 'U1234567' };

/** What a save of the personal form sends after these changes. */
const save = (from: MemberData, changes: object) =>
  buildMemberUpdate(from, readPersonalForm({ ...startPersonalForm(from), ...changes }, from));

test.each([
  [
    'nothing',
    buildMemberUpdate(loaded, {}),
    { firstName: 'Ada', lastName: 'Deniz', city: 35, birthDate: '1994-11-03' },
  ],
  ['the city', buildMemberUpdate(loaded, { city: '34', district: '' }), { ...sent, city: '34', district: '' }],
  [
    'the address of a member without a phone',
    buildMemberUpdate({ ...loaded, phoneNumber: '' }, { address: '' }),
    {
      ...sent,
      phoneNumber: '',
      address: '',
    },
  ],
  ['the name', save(loaded, { name: 'Derya' }), { ...sent, firstName: 'Derya' }],
  ['the phone', save(loaded, { phone: '05551112233' }), { ...sent, phoneNumber: '+905551112233' }],
  [
    'the name of a member with both documents',
    save(bothDocuments, { name: 'Derya' }),
    {
      idCardNumber: '12345678950',
      passportNumber: 'U1234567',
    },
  ],
  [
    'the document',
    save(loaded, { isCitizen: false, passportNumber: 'U7654321' }),
    {
      idCardNumber: '',
      passportNumber: 'U7654321',
    },
  ],
])('changing %s sends all else as it came', (_, update, expected) => {
  expect(update).toMatchObject(expected);
});

test('a picked birth date is the same day everywhere, and an old one stays as it came', () => {
  expect(writeBirthDate(new Date(2001, 4, 3, 1), '1994-11-03')).toBe('2001-05-03T12:00:00.000Z');
  expect(writeBirthDate(new Date(1994, 10, 3, 15), '1994-11-03')).toBe('1994-11-03');
});

describe('the personal form', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 15, 12) }));
  afterEach(() => jest.useRealTimers());
  const form = startPersonalForm(loaded);

  test.each([
    [{}, {}],
    [
      { name: '', surname: 'D' },
      { name: 'Bu alan zorunludur', surname: 'En az 2 karakter olmalı' },
    ],
    [{ phone: '532123456' }, { phone: 'En az 10 karakter olmalı' }],
    [
      { birthDate: '', gender: '' },
      { birthDate: 'Bu alan zorunludur', gender: 'Bu alan zorunludur' },
    ],
    [{ birthDate: '1899-12-31T12:00:00.000Z' }, { birthDate: 'Geçerli bir tarih girin' }],
    [{ birthDate: '2012-06-15T12:00:00.000Z' }, {}],
    [{ birthDate: '2012-06-16T12:00:00.000Z' }, { birthDate: '18 yaşından küçük olamaz' }],
  ])('with %j it says %j', (changes, errors) => {
    expect(findPersonalErrors({ ...form, ...changes })).toEqual(errors);
  });

  test.each([
    [{ idCardNumber: '1234567895' }, 'Geçerli bir T.C. Kimlik Numarası girin.'],
    [{ isCitizen: false, passportNumber: 'U1234' }, 'Geçerli bir pasaport numarası girin.'],
    [{ isCitizen: false, passportNumber: 'U12345', idCardNumber: '' }, ''],
  ])('with %j it says "%s" on saving', (changes, error) => {
    expect(findIdentityError({ ...form, ...changes })).toBe(error);
  });
});
