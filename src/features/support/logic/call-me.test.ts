/*
 * Follows the call-back form from its starting values through its rules to the request, with plain
 * function calls and no screen or store. Many cases lay a few values over one form that passes the
 * rules, so that what they report comes from those values alone. The rest deal with the topic:
 * which one the form opens with, and which fields are emptied when it changes.
 */
import type { AccommodationDate, CustomerCounts } from '@/core/records/hotel-search';
import type { AccountUser } from '@/core/records/member';

import { callMeFormSchema, canSend, fieldsToReset, startCallMeForm, type CallMeFormValues } from './call-me-form';
import { mapFormToPayload, withSearch } from './call-me-request';

const guest = { name: '', surname: '', phoneNumber: '' } as AccountUser;
const change = 'Değişiklik Talebi';
const cancellation = 'İptal Talebi';

/**
 * Passes as it stands, although the name has blanks around it, the surname an apostrophe and a
 * hyphen, and the number spaces. The smsConsent stays false, as it isn't required.
 */
const filled: CallMeFormValues = {
  ...startCallMeForm(guest, {}),
  ...{ name: ' Ayşe ', surname: "O'Neil-Kaya", phoneNumber: '532 123 45 67' },
  ...{ explicitConsent: true, commercialConsent: true, phoneConsent: true },
};

// A Turkish number loses its leading 0, a foreign one is split after its calling code, and an
// empty one leaves the code of Turkey.
test.each([
  ['0532 123 45 67', '+90', '5321234567'],
  ['+4915550000576', '+49', '15550000576'],
  ['', '+90', ''],
])("a member's number %s stands in the form as %s and %s", (phone, code, number) => {
  const { phonePrefix, phoneNumber } = startCallMeForm({ ...guest, phoneNumber: phone }, {});
  expect([phonePrefix, phoneNumber]).toEqual([code, number]);
});

// An unknown origin must fall back to the domestic topic, even "constructor", a name that plain
// objects inherit.
test.each([
  [{}, 'Yurtiçi Otel veya Paket Tur Rezervasyon Talebi'],
  [{ productOriginType: 'abroad' }, 'Yurtdışı Otel veya Paket Tur Rezervasyon Talebi'],
  [{ productOriginType: 'flight' }, 'Uçak Bileti Rezervasyon Talebi'],
  [{ productOriginType: 'constructor' }, 'Yurtiçi Otel veya Paket Tur Rezervasyon Talebi'],
])('opened with %j the topic is %s', (context, topic) => {
  expect(startCallMeForm(guest, context).topic).toBe(topic);
});

// Errors are listed in full, so an unexpected one fails the case too. Under "+90", "0532123456" is
// refused because nine digits are left without its 0, while "05321234567" leaves ten. Under "+49",
// four digits are enough and three aren't.
test.each<[Partial<CallMeFormValues>, Partial<CallMeFormValues>]>([
  [{}, {}],
  [{ smsConsent: true, phonePrefix: '+49', phoneNumber: '1234' }, {}],
  [{ phonePrefix: '+49', phoneNumber: '123' }, { phoneNumber: 'Geçerli bir telefon numarası giriniz.' }],
  [{ phoneNumber: '4321234567' }, { phoneNumber: 'Geçerli bir telefon numarası giriniz.' }],
  [{ phoneNumber: '0532123456' }, { phoneNumber: 'Geçerli bir telefon numarası giriniz.' }],
  [{ phoneNumber: '05321234567' }, {}],
  [{ name: '  ' }, { name: 'Ad alanı zorunludur.' }],
  [{ surname: 'Kaya2' }, { surname: 'Soyad alanı sadece harflerden oluşmalıdır.' }],
  [
    { topic: change },
    {
      topicDetail: 'Değişiklik talebi detayını seçiniz.',
      reservationNumber: 'Rezervasyon numarası zorunludur.',
      description: 'Lütfen açıklama giriniz.',
    },
  ],
])('with %j the form says %j', (values, errors) => {
  expect(callMeFormSchema({ ...filled, ...values })).toEqual(errors);
  // True here because no case has a wrong booking number as its only error; there the button and
  // the schema part ways, as the next test shows.
  expect(canSend({ ...filled, ...values })).toBe(Object.keys(errors).length === 0);
});

test('the button waits for more than blanks, and lets the press tell of a booking number that is none', () => {
  const asked = { ...filled, topic: cancellation, reservationNumber: ' 4100590 ', description: 'Gelemiyoruz' };
  expect(canSend(asked)).toBe(true);
  expect(canSend({ ...asked, description: '  ' })).toBe(false);
  const wrong = { ...asked, reservationNumber: 'ZV-1' };
  expect(canSend(wrong)).toBe(true);
  expect(callMeFormSchema(wrong)).toEqual({ reservationNumber: 'Rezervasyon numarası zorunludur.' });
});

// A field is kept only if both topics ask for it. So topicDetail is listed between two topics that
// have no use for it, and a booking number survives the step from a change to a cancellation.
test.each([
  [change, cancellation, ['topicDetail']],
  [cancellation, 'Tur Bilgilendirmesi', ['topicDetail']],
  [change, 'Uçak Bileti Rezervasyon Talebi', ['topicDetail', 'reservationNumber', 'description']],
])('from %s to %s these begin afresh: %j', (before, after, fields) => {
  expect(fieldsToReset(before, after)).toEqual(fields);
});

test('the request follows the search of the moment, and sends a booking number as a number', () => {
  const stay = { firstDay: '2030-07-01', endDay: '2030-07-06' } as AccommodationDate;
  const guests = { adults: 2, children: 0 } as CustomerCounts;
  // The date and the count of adults must give way to the search, while the hotel's name has to
  // survive it.
  const context = { hotelName: 'Deniz Otel', checkInDate: '1 Mayıs', adult: '9' };
  const body = mapFormToPayload(filled, withSearch(context, stay, guests), { ip: '1.2.3.4', otpCode: '123456' });
  expect(body).toMatchObject({
    ...{ firstName: 'Ayşe', phoneNumber: '+905321234567', hotelName: 'Deniz Otel' },
    ...{ checkInDate: '2030-07-01', checkOutDate: '2030-07-06', adult: '2', child: '0' },
    ...{ topicId: '0', topicDetail: '', note: '', formReferrer: '7', ip: '1.2.3.4', OTPCode: '123456' },
  });
  // The key itself must be absent: Number("") is 0, which would pass for a booking number.
  expect(body).not.toHaveProperty('bkgNumber');

  // With an empty context and sender the defaults come to light. The booking number loses its
  // blanks and leading zeros: " 0042 " is sent as 42.
  const values = { ...filled, topic: 'Eksik Evrak Talebi', reservationNumber: ' 0042 ', phonePrefix: '+49' };
  expect(mapFormToPayload(values, {}, {})).toMatchObject({
    ...{ topicId: '348', bkgNumber: 42, phoneNumber: '+495321234567', adult: '1', child: '1', ip: '', OTPCode: '' },
  });
});
