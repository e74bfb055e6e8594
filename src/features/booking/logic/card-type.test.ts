import { checkCardType } from './card-type';

const digits = (start: string, length: number) => start.padEnd(length, '0');

test.each([
  [digits('4', 16), 'visa'],
  [digits('4', 13), 'visa'],
  [digits('4', 19), 'other'],
  ['4111 1111 1111 1111', 'visa'],
  [digits('37', 15), 'amex'],
  [digits('54', 16), 'mastercard'],
  [digits('27', 16), 'mastercard'],
  [digits('28', 16), 'other'],
  [digits('6011', 19), 'discover'],
  [digits('622', 16), 'discover'],
  [digits('621', 16), 'unionpay'],
  [digits('36', 16), 'diners'],
  [digits('35', 16), 'jcb'],
  ['4111-1111-1111-1111', 'other'],
  ['', 'other'],
])('%s is %s', (number, brand) => {
  expect(checkCardType(number)).toBe(brand);
});
