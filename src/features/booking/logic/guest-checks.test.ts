import { ReservationCustomerState } from '@/core/store/reservation-customer';

import { findGuestFault, validateCustomerInfo, type CustomerInfo } from './guest-checks';

const complete: CustomerInfo = {
  genderId: 'F',
  name: 'Ada',
  surname: 'Deniz',
  email: 'ada@example.com',
  phone: '+905321234567',
  hasZero: false,
  birthDate: new Date(),
  isCitizen: true,
  citizenNo: '10000000146',
  passportNo: '',
  needsTransportPoint: false,
  transportPointId: '',
  canSkipIdentityNumber: false,
  hasTransport: false,
};

const abroad = { isCitizen: false, citizenNo: '' };
const email = 'Geçerli bir e-posta adresi giriniz.';
const phone = 'Geçerli bir telefon numarası giriniz.';
const identity = 'Geçerli bir TC kimlik numarası giriniz.';
const passport = 'Geçerli bir pasaport numarası giriniz.';

test.each<[string, Partial<CustomerInfo>, string | undefined]>([
  ['all is there', {}, undefined],
  ['nothing is there', { genderId: '', name: '', email: '' }, 'Lütfen cinsiyet seçiniz.'],
  ['a letter for a name', { name: 'A', email: '' }, 'Lütfen adınızı ve soyadınızı doğru bir şekilde giriniz.'],
  ['a letter for a surname', { surname: 'D' }, 'Lütfen adınızı ve soyadınızı doğru bir şekilde giriniz.'],
  ['an address with a blank at its end', { email: 'ada@example.com ' }, email],
  ['nine digits', { phone: '+90532123456' }, phone],
  ['eleven digits', { phone: '+9053212345678' }, phone],
  ['the 0 of home calls', { hasZero: true }, 'Lütfen telefon numarası girerken 0 (sıfır) ile başlamayınız.'],
  ['a short number from abroad', { phone: '+112345678' }, undefined],
  ['one that is too short', { phone: '+11234567' }, phone],
  ['one that is too long', { phone: '+49151234567890' }, phone],
  ['ten digits', { citizenNo: '1000000014' }, identity],
  ['a letter among the digits', { citizenNo: '1000000014a' }, identity],
  ['no identity number, which may be left out', { citizenNo: '', canSkipIdentityNumber: true }, undefined],
  ['but not on a flight', { citizenNo: '', canSkipIdentityNumber: true, hasTransport: true }, identity],
  ['a passport', { ...abroad, passportNo: 'C01X00T47' }, undefined],
  ['a passport that is too short', { ...abroad, passportNo: 'C01X0' }, passport],
  ['a passport is never left out', { ...abroad, canSkipIdentityNumber: true }, passport],
  ['no birth date', { birthDate: null }, 'Lütfen doğum tarihinizi seçiniz.'],
  ['nowhere to get on', { needsTransportPoint: true }, 'Lütfen biniş yerinizi seçiniz.'],
  ['somewhere to get on', { needsTransportPoint: true, transportPointId: 3 }, undefined],
])('the first guest: %s', (_, change, message) => {
  expect(Object.values(validateCustomerInfo({ ...complete, ...change }))[0]).toBe(message);
});

const guest = (title: string, form: Partial<ReservationCustomerState>) =>
  Object.assign(new ReservationCustomerState(1, 'adult', 0, [], title), form);
const named = { name: 'Can', surname: 'Deniz' };
const nameless = '2. Kişi için tüm bilgileri doldurunuz.';

test.each<[string, Partial<ReservationCustomerState>, [canSkip: boolean, hasTransport: boolean], string | undefined]>([
  ['a name is enough', named, [false, false], undefined],
  ['no surname', { name: 'Can' }, [false, false], nameless],
  ['no name, which may be left out', {}, [true, false], undefined],
  ['but not on a flight', {}, [true, true], nameless],
  ['a flight asks for the identity number', named, [false, true], "2. Kişi için T.C. Kimlik No'yu eksiksiz giriniz."],
  [
    'or for the passport',
    { ...named, isCitizen: false },
    [true, true],
    "2. Kişi için Pasaport No'yu eksiksiz giriniz.",
  ],
  ['with either, all is there', { ...named, citizenNo: '10000000146' }, [false, true], undefined],
])('a further guest: %s', (_, form, [canSkipIdentityNumber, hasTransport], message) => {
  // The first guest's record is only written once the form has passed.
  const guests = [guest('1. Kişi', {}), guest('2. Kişi', form)];
  expect(findGuestFault(guests, { canSkipIdentityNumber, hasTransport })).toBe(message);
});
