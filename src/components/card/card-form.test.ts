/*
 * Checks the card form's plain functions by tables: what the filters keep of a text, what an edit
 * makes of the number, and which fields count as faulty. The validation rows change a complete
 * card, so a row names only what differs from it.
 */
import { cardFilters, editCardNumber, emptyCard, findCardErrors, validateCardData, type CardForm } from './card-form';

// The 3 is the length for `cvv`, and the other filters ignore it: "12a34" loses its letter, then
// "1234" is cut to "123".
test.each([
  ['cardNumber', '4111111111111111', '4111 1111 1111 1111'],
  ['cardNumber', ' 4111-1111-1111-1111 ', '4111 1111 1111 1111'],
  ['cardNumber', '4111 1111 1111 1111 9', '4111 1111 1111 1111'],
  ['cardNumber', '4111 ', '4111'],
  ['cardHolder', 'Şule İ. Öz-Çağ 3', 'Şule İ ÖzÇağ '],
  ['cvv', '12a34', '123'],
] as const)('%s keeps of "%s" "%s"', (field, typed, kept) => expect(cardFilters[field](typed, 3)).toBe(kept));

// Edits at the end are grouped anew, while a single digit changed in the middle leaves the spaces
// where they are. A 17th digit put into the middle gives back the number from before.
test.each([
  ['a digit more', '4111', '41112', '4111 2'],
  ['a digit less', '4111 2', '4111 ', '4111'],
  ['the same digit again', '41', '411', '411'],
  ['one put into the middle', '4111 2222 3333', '4111 92222 3333', '4111 92222 3333'],
  ['one taken out of it', '4111 2345 6789', '4111 345 6789', '4111 345 6789'],
  ['a letter in the middle', '4111 2345', '4111 a2345', '4111 2345'],
  ['one too many', '4111 2222 3333 4444', '4111 92222 3333 4444', '4111 2222 3333 4444'],
  ['a number pasted over another', '4111 2222 3333 4444', '5400610000001111', '5400 6100 0000 1111'],
  ['one with signs of its own', '4111 2222 3333 4444', ' 5400 6100 0000 1111', '5400 6100 0000 1111'],
])('the number after %s', (_, before, typed, after) => expect(editCardNumber(before, typed)).toBe(after));

const march = { label: '3', value: '03' };
const year = { label: '2031', value: '2031' };
const card: CardForm = {
  cardHolder: 'Ada',
  cardNumber: '4111 1111 1111 1111',
  expireMonth: march,
  expireYear: year,
  cvv: '123',
};

// The lists compare in order, so `faults` must follow the order of the checks in `findCardErrors`.
test.each<[string, Partial<CardForm>, string[]]>([
  ['a whole card', {}, []],
  ['nothing', emptyCard, ['cardHolder', 'cardNumber', 'expireMonth', 'expireYear', 'cvv']],
  ['a name of two letters', { cardHolder: 'Al' }, ['cardHolder']],
  ['fifteen digits', { cardNumber: '4111 1111 1111 111' }, ['cardNumber']],
  ['a month taken back', { expireMonth: { label: '' } }, ['expireMonth']],
  ['two digits of the code', { cvv: '12' }, ['cvv']],
])('%s', (_, change, faults) => expect(Object.keys(findCardErrors({ ...card, ...change }))).toEqual(faults));

// Thirteen digits are the shortest number that passes here, and twelve fail.
test('the flight platform takes shorter numbers and longer codes', () => {
  const short = { ...card, cardHolder: 'A', cvv: '1234' };
  expect(validateCardData({ ...short, cardNumber: '1234 5678 1234 5' })).toEqual({});
  expect(Object.keys(validateCardData({ ...short, cardNumber: '1234 5678 1234' }))).toEqual(['cardNumber']);
  expect(Object.keys(validateCardData(emptyCard))).toHaveLength(5);
});
