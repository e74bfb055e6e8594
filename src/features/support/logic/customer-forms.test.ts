/*
 * Checks the customer forms side by side: which fields they require, how they treat blanks and
 * phone numbers, and what they send. The forms differ in these points, so the tables name the form
 * in each row and pin the differences down. The later tests pass a fixed time to the slots and to
 * the request for a call, so their results don't depend on when they run.
 */
import { offeredSlots } from './call-times';
import { contactBody, emptyContactForm, findContactErrors } from './contact-form';
import { emptyRelationsForm, findRelationsErrors, relationsBody } from './customer-relations';
import { objectToPickerItems } from './form-types';
import { emptyGroupRequest, findGroupErrors, groupBody } from './group-request';
import { emptyApplication, findApplicationErrors } from './office-application';

const empty = 'Bu alan zorunludur';
const wrong = 'Geçerli bir telefon numarası giriniz';

test('each form wants its own fields', () => {
  expect(findContactErrors(emptyContactForm)).toEqual(
    Object.fromEntries(['firstName', 'lastName', 'email', 'phone', 'subject'].map((field) => [field, empty])),
  );
  // Arrays are compared in order, so the errors have to follow the order of the form. The subject
  // is absent because the form starts on a tab that doesn't ask for it.
  expect(Object.keys(findRelationsErrors(emptyRelationsForm))).toEqual(['nameSurname', 'email', 'phone']);
  expect(findRelationsErrors({ ...emptyRelationsForm, topic: 'Rezervasyon Talebi' }).subject).toBe(empty);
  // Only the number of errors is fixed here; another required field in either form changes it.
  expect(Object.keys(findGroupErrors(emptyGroupRequest))).toHaveLength(5);
  expect(Object.keys(findApplicationErrors(emptyApplication))).toHaveLength(9);
});

/**
 * The blanks tell the forms apart: relations and group accept this address, contact and
 * application refuse it.
 */
const address = ' a@example.com ';
/**
 * Lays a few values over an empty form. The other fields keep their errors, so a case has to pick
 * out the one it is about.
 */
const contact = (values: Partial<typeof emptyContactForm>) => findContactErrors({ ...emptyContactForm, ...values });
const relations = (values: Partial<typeof emptyRelationsForm>) =>
  findRelationsErrors({ ...emptyRelationsForm, ...values });
const group = (values: Partial<typeof emptyGroupRequest>) => findGroupErrors({ ...emptyGroupRequest, ...values });
const application = (values: Partial<typeof emptyApplication>) =>
  findApplicationErrors({ ...emptyApplication, ...values });

// The rules run while this table is built, so a row already holds the message that was found, next
// to the expected one. In the phone cases "0532123456" has ten digits but only nine after its 0:
// it fails for Turkey and passes with "+49". The gsm of the application is refused even then, so
// phoneCodeAgency doesn't decide about it.
test.each([
  // Some forms take blanks as letters, others don't.
  ['contact', contact({ firstName: '  ' }).firstName, undefined],
  ['contact', contact({ email: address }).email, 'Formata uygun değil'],
  ['relations', relations({ nameSurname: '  ' }).nameSurname, 'En az 2 karakter olmalı'],
  ['relations', relations({ email: address }).email, undefined],
  ['group', group({ fullname: ' A ' }).fullname, 'En az 2 karakter olmalı'],
  ['group', group({ email: '  ' }).email, empty],
  ['group', group({ email: address }).email, undefined],
  ['application', application({ email: address }).email, 'E-posta formatı geçersiz'],
  ['application', application({ address: 'Gül ' }).address, 'En az 5 karakter olmalı'],
  ['application', application({ tursabNo: ' ' }).tursabNo, undefined],
  // Phone numbers.
  ['contact', contact({ phone: '532123456' }).phone, 'En az 10 karakter olmalı'],
  ['contact', contact({ phone: '0532123456' }).phone, wrong],
  ['contact', contact({ phone: '05321234567' }).phone, undefined],
  ['contact', contact({ phone: '151123456789' }).phone, wrong],
  ['relations', relations({ phone: '532123456' }).phone, wrong],
  ['relations', relations({ phone: '0532123456' }).phone, wrong],
  ['relations', relations({ phone: '0532123456', phonePrefix: '+49' }).phone, undefined],
  ['application', application({ gsm: '0532123456', phoneCodeAgency: '+49' }).gsm, wrong],
  ['application', application({ agenciesPhone: '0532123456', phoneCodeAgency: '+49' }).agenciesPhone, undefined],
])('%s: %s', (_, error, expected) => {
  expect(error).toBe(expected);
});

test('labels are sent for keys; whole numbers among them come first', () => {
  // JavaScript lists whole-number keys first and in rising order, however the object was written,
  // so x, 10, 2 come out as 2, 10, x.
  const items = objectToPickerItems({ x: 'Diğer', 10: 'On', 2: 'İki' });
  expect(items.map(({ value }) => value)).toEqual(['2', '10', 'x']);
  const lists = { requestTypes: items, requesterTypes: [] };
  // No list has a requester type "7", so the key itself is sent.
  const request = { ...emptyGroupRequest, requestType: '10', requesterType: '7', amount: ' 12 500 ' };
  expect(groupBody(request, lists)).toMatchObject({ requestType: 'On', requesterType: '7', amount: '12500' });
  const named = { ...emptyContactForm, firstName: '  ', lastName: ' Kaya ', subject: 'x' };
  expect(contactBody(named, items)).toMatchObject({ nameSurname: 'Kaya', subject: 'Diğer' });
});

/**
 * Without a zone the time is read as local, which is what getHours returns. The day is the last of
 * May, so tomorrow has to roll over into June.
 */
const at = (time: string) => new Date(`2030-05-31T${time}:00`);

// Only the hour counts: at 10:59 the slot 09-11 is still offered, since 10 is less than 11. The
// last slot is left at 23:10, and after midnight the day starts again with eight. For tomorrow, or
// with no day chosen, the time plays no part.
test.each([
  ['10:59', 'bugun', '09-11', 7],
  ['14:30', 'bugun', '13-15', 5],
  ['22:59', 'bugun', '21-23', 1],
  ['23:10', 'bugun', '23-01', 1],
  ['00:20', 'bugun', '09-11', 8],
  ['23:10', 'yarin', '09-11', 8],
  ['23:10', '', '09-11', 8],
])('at %s for "%s" the slots begin with %s', (time, day, first, count) => {
  const slots = offeredSlots(day, at(time));
  expect([slots[0]?.value, slots.length]).toEqual([first, count]);
});

const booking = { ...emptyRelationsForm, topic: 'Rezervasyon Talebi', subject: 'ucak' };

// A slot that is over is dropped while its day is still sent. Choosing today without a slot drops
// the time as well, but choosing nothing at all sends today with an empty time, because slots are
// checked only for "bugun".
test.each([
  [{ callMeDay: 'bugun', callMeTime: '13-15' }, '14:30', { callMeDay: '2030-05-31', callMeTime: '13:00' }],
  [{ callMeDay: 'bugun', callMeTime: '09-11' }, '14:30', { callMeDay: '2030-05-31' }],
  [{ callMeDay: 'bugun' }, '00:30', { callMeDay: '2030-05-31' }],
  [{ callMeDay: 'yarin', callMeTime: '23-01' }, '23:30', { callMeDay: '2030-06-01', callMeTime: '23:00' }],
  [{}, '14:30', { callMeDay: '2030-05-31', callMeTime: '' }],
])('a call wanted as %j is sent at %s as %j', (wanted, time, sent) => {
  const { subject, callMeDay, callMeTime } = relationsBody({ ...booking, ...wanted }, at(time));
  // A case that names no time expects undefined, which toEqual treats like a missing key; a time
  // in the case overrides it.
  expect({ subject, callMeDay, callMeTime }).toEqual({ callMeTime: undefined, ...sent, subject: 'Uçak' });
});

test('other topics say nothing of a call that was chosen before', () => {
  const body = relationsBody({ ...booking, callMeDay: 'yarin', callMeTime: '09-11', topic: 'Şikayet' });
  // The inner matcher holds as soon as one key fits the pattern, so its negation demands that none
  // does.
  expect(Object.keys(body)).not.toEqual(expect.arrayContaining([expect.stringMatching(/subject|callMe/)]));
});
