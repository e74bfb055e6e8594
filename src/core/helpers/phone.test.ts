import { beginsWithZero, editNumber, fullNumber, isFullNumber, nationalPart } from './phone';

test.each([
  // text, calling code, the number, its part in a field, whether it can be one
  ['5321234567', '+90', '+905321234567', '5321234567', true],
  ['532123456', '+90', '+90532123456', '532123456', false],
  ['0532123456', '+90', '+900532123456', '0532123456', false],
  ['9053212345', '+90', '+909053212345', '9053212345', false],
  ['+905321234567', '+90', '+905321234567', '5321234567', true],
  ['+4915550000576', '+90', '+4915550000576', '+4915550000576', true],
  ['15550000576', '+49', '+4915550000576', '+4915550000576', true],
  ['', '+90', '+90', '', false],
  ['', '+49', '+49', '+49', false],
  ['1.5e3', '+49', '+491.5e3', '+491.5e3', false],
])('%j typed with %s', (text, callingCode, number, part, isNumber) => {
  expect(fullNumber(text, callingCode)).toBe(number);
  expect(nationalPart(number)).toBe(part);
  expect(isFullNumber(number)).toBe(isNumber);
  expect(beginsWithZero(number)).toBe(text.startsWith('0'));
});

test.each([
  // before, after the edit, in the field
  ['', '0', ''],
  ['', '9', '9'],
  ['9', '90', ''],
  ['916123456', '9161234567', '9161234567'],
  ['5321234567', '0532123456', '5321234567'],
  ['5321234567', '0', '5321234567'],
  ['5321234567', '9532123456', '5321234567'],
  ['532123', '9532123', '9532123'],
  ['9532123', '90532123', '532123'],
  ['4053211234', '053211234', '053211234'],
  ['053211234', '05321123', '05321123'],
  ['053211234', '5053211234', '5053211234'],
  ['053211234', '0532112345', '532112345'],
])('a Turkish number, %j made %j', (before, text, number) => {
  expect(editNumber(text, before, '+90')).toBe(number);
});
