import { REGEX_GENERIC_PHONE_NUMBER, REGEX_TURKISH_MOBILE_PHONE, typeable, validateTCIdentity } from './patterns';

test.each([
  ['12345678950', true],
  ['19090909018', true], // its first check digit comes from a negative difference
  ['02345678950', false],
  ['1234567895', false],
  [undefined, false],
])('identity number %s', (number, isValid) => expect(validateTCIdentity(number)).toBe(isValid));

test.each([
  ['532 123 45 67', true],
  ['05321234567', true],
  ['4321234567', false],
  ['532  1234567', false],
])('mobile number %j', (number, isValid) => {
  expect(REGEX_TURKISH_MOBILE_PHONE.test(number)).toBe(isValid);
  expect(REGEX_GENERIC_PHONE_NUMBER.test(number)).toBe(!number.includes(' '));
});

test('fields take only what belongs into them', () => {
  expect(typeable.name("Ay1şe-Nur O'*")).toBe("Ayşe-Nur O'");
  expect(typeable.name('Kâzım José D’Angelo')).toBe("Kazım Jose D'Angelo");
  expect(typeable.name('Łukasz Əliyev Strauß Oʻtkir Юрий')).toBe("Lukasz Eliyev Strauss O'tkir ");
  expect(typeable.name('Gül Ağaç'.normalize('NFD'))).toBe('Gül Ağaç');
  expect(typeable.citizenNo('12 345 678 950 1')).toBe('12345678950');
  expect(typeable.eitherNo('TC:12345678950')).toBe('12345678950');
  expect(typeable.passportNo('u-12 ş34')).toBe('U1234');
});
