import { callingCodeOf } from '@/core/helpers/phone';

import { countries } from './countries';
import { acceptPhoneEdit } from './phone-edit';

const full = '5321234567';

test.each([
  // text, what was there, country, what is there now
  ['53', '5', '+90', '+90 53'],
  ['', '5', '+90', '+90 '],
  [`${full}8`, full, '+90', null],
  [full, '', '+90', `+90 ${full}`],
  [`0${full}`, '', '+90', `+90 0${full}`],
  [`90${full}`, `90${full.slice(0, -1)}`, '+90', `+90 90${full}`],
  [`90${full}8`, `90${full}`, '+90', null],
  ['15112345678', '', '+90', null],
  // Left from another country, a number can be shortened digit by digit.
  ['1511234567890', '15112345678901', '+90', '+90 1511234567890'],
  ['151123456789012', '', '+49', '+49 151123456789012'],
  // Codes
  ['+', '', '+90', '+90 +'],
  ['+4', '+', '+90', '+90 +4'],
  ['+49', '+4', '+90', '+49 '],
  ['+4915', '+4', '+90', '+49 15'],
  [`+90${full}`, '', '+49', `+90 ${full}`],
  [`+90${full}`, full, '+49', `+90 ${full}`],
  [`+90${full}8`, '', '+49', null],
  ['004915112345678', '', '+90', null],
  [`+${full}`, full, '+90', null],
  // Signs that are typed, and such that come along
  ['53 ', '53', '+90', '+90 53'],
  ['53-', '53', '+90', '+90 53'],
  ['53 21', '53', '+90', '+90 5321'],
  ['532 123 45 67', '53212345', '+90', `+90 ${full}`],
  ['0532 123 45 67', '', '+90', `+90 0${full}`],
  ['\u202a+90\u00a0(532) 123-45-67\u202c', '', '+49', `+90 ${full}`],
  ['(+45) 20 12 34 56', '', '+90', '+45 20123456'],
  ['(+45) 20 12 34 56', '4520123456', '+90', '+45 20123456'],
  ['532 123 45 678', '', '+90', null],
  ['532+', '532', '+90', '+90 532'],
  ['151e10', '', '+49', '+49 '],
  ['Ayşe', full, '+90', `+90 ${full}`],
])('%j over %j with %s makes %j', (edited, current, chosenCode, expected) => {
  const accepted = acceptPhoneEdit(edited, current, chosenCode);
  expect(accepted && `${accepted.callingCode} ${accepted.text}`).toBe(expected);
});

test('the calling code of every country is told from what follows it', () => {
  for (const [, name, code] of countries) expect([name, callingCodeOf(`${code}2345678`)]).toEqual([name, code]);
});
