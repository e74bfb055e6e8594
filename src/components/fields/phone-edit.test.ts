import { acceptPhoneEdit } from './phone-edit';

const full = '5321234567';

test.each([
  // text, current, root, guarded, unguarded
  ['53', '5', '+90', '53', '53'],
  ['', '5', '+90', '', ''],
  [`${full}8`, full, '+90', full, full],
  ['05321234567', '0532123456', '+90', '0532123456', '0532123456'],
  ['05321234567', '', '+90', null, '0532123456'],
  ['+905321234567', '', '+90', null, '+905321234'],
  [full, '', '+90', full, full],
  ['53 ', '53', '+90', '53', '53'],
  ['532 123 45 67', '', '+90', null, null],
  ['532-123', '', '+90', null, null],
  ['53a', '53', '+90', null, null],
  ['(532)', '', '+90', null, null],
  ['0x53', '', '+90', null, null],
  ['491512345678901', '', '+49', '491512345678901', '491512345678901'],
  ['49 151', '', '+49', null, null],
])('%j typed over %j with %s', (text, current, root, guarded, unguarded) => {
  expect(acceptPhoneEdit(text, current, root, true)).toBe(guarded);
  expect(acceptPhoneEdit(text, current, root, false)).toBe(unguarded);
});
