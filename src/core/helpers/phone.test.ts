import { isFullNumber, readPhone, shownPhone } from './phone';

test.each([
  // However it is written, a Turkish number is sent as one.
  ...['5321234567', '05321234567', '005321234567', '905321234567', '00905321234567', '+9005321234567'].map((text) => [
    text,
    '+90',
    '+905321234567',
  ]),
  ...['+905321234567', '+90 (532) 123 45 67'].map((text) => [text, '+49', '+905321234567']),
  ['9161234567', '+90', '+909161234567'],
  ['004915112345', '+90', '+90004915112345'],
  ['', '+90', ''],
  ['', '+49', ''],
  ['+4', '+90', '+904'],
  // A friend's number, as it is dialled at home and as it is written for others
  ['01511 2345678', '+49', '+4915112345678'],
  ['004915112345678', '+49', '+4915112345678'],
  ['4915112345678', '+49', '+4915112345678'],
  ['+49 (0) 1511 2345678', '+90', '+4915112345678'],
  ['49211234567', '+49', '+4949211234567'],
  ['33612345678', '+33', '+33612345678'],
  // Two countries with numbers of eight digits, which may begin like the code
  ['4520123456', '+45', '+4520123456'],
  ['45201234', '+45', '+4545201234'],
  ['4791234567', '+47', '+4791234567'],
  ['07911123456', '+44', '+447911123456'],
  ['12125550123', '+1', '+12125550123'],
  ['+18765550123', '+90', '+18765550123'],
  ['89161234567', '+7', '+79161234567'],
  ['79161234567', '+7', '+79161234567'],
  ['8121234567', '+7', '+78121234567'],
  ['+77011234567', '+90', '+77011234567'],
  ['06301234567', '+36', '+36301234567'],
  ...['80291234567', '0291234567'].map((text) => [text, '+375', '+375291234567']),
  // Here the 0 belongs to the number.
  ['0612345678', '+39', '+390612345678'],
  ['0701234567', '+225', '+2250701234567'],
])('%j typed with %s is sent as %s', (text, callingCode, whole) => {
  const phone = readPhone(text!, callingCode);
  expect(phone.whole).toBe(whole);
  expect(phone.whole && phone.callingCode + phone.national).toBe(whole);
});

test.each([
  ['+905321234567', true, '5321234567'],
  ['+902121234567', true, '2121234567'],
  ['+90532123456', false, '532123456'],
  ['+9053212345678', false, '53212345678'],
  ['+908501234567', true, '8501234567'],
  ['+904521234567', true, '4521234567'],
  // Foreign mobile numbers that were typed with their code, and cut
  ['+904915112345', false, '4915112345'],
  ['+903161234567', false, '3161234567'],
  ['+903361234567', false, '3361234567'],
  // Somebody in Britain who has overlooked the country, and in Russia, whose last digit didn't fit
  ['+907911123456', false, '7911123456'],
  ['+908916123456', false, '8916123456'],
  ['+4915550000576', true, '+4915550000576'],
  ['+4912', false, '+4912'],
  ['', false, ''],
])('%j is a number (%s), and shown as %s', (phone, isFull, shown) => {
  expect(isFullNumber(phone)).toBe(isFull);
  expect(shownPhone(phone)).toBe(shown);
});
