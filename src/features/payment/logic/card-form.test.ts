/*
 * Tables of typed text and expected results for the functions behind the card form, none of which
 * needs a screen.
 */
import { emptyCard, filters, findCardErrors, placeCaret, toBankCard, type CardForm } from './card-form';

// A space is put only before a further digit, so '4111 ' loses its own. The holder's name keeps
// its trailing space, or a second word could not be typed.
test.each([
  ['cardNumber', '4111111111111111', '4111 1111 1111 1111'],
  ['cardNumber', ' 4111-1111-1111-1111 ', '4111 1111 1111 1111'],
  ['cardNumber', '4111 1111 1111 1111 9', '4111 1111 1111 1111'],
  ['cardNumber', '4111 ', '4111'],
  ['cardHolder', 'Şule İ. Öz-Çağ 3', 'Şule İ ÖzÇağ '],
  ['cvv', '12a34', '123'],
] as const)('%s keeps of "%s" "%s"', (field, typed, kept) => expect(filters[field](typed)).toBe(kept));

// For the digit put in, '2222 3333' is the unchanged end, so 8 digits lie behind the caret.
// Counted back through '4111 9222 2333 3', they begin at 6.
test.each([
  ['at the end', '4111 2', '4111 23', undefined],
  ['a digit put in', '4111 2222 3333', '4111 92222 3333', 6],
  ['a digit taken out', '4111 2345 6789', '4111 345 6789', 5],
  ['a digit taken out at the front', '4123 4567', '123 4567', 0],
  ['a whole number pasted over another', '4111 2222', '5222 3333 4444', undefined],
])('the caret stays where it was edited: %s', (_, before, typed, caret) =>
  expect(placeCaret(before, typed, filters.cardNumber(typed))).toBe(caret),
);

/**
 * Label and value differ so that sending the label would be noticed.
 */
const march = { label: '3', value: '03' };
const year = { label: '2031', value: '2031' };
const card: CardForm = {
  cardHolder: 'Ada',
  cardNumber: '4111 1111 1111 1111',
  expireMonth: march,
  expireYear: year,
  cvv: '123',
};

// The errors are empty texts, so only their keys are compared, in the order of the checks.
test.each<[string, Partial<CardForm>, string[]]>([
  ['a whole card', {}, []],
  ['nothing', emptyCard, ['cardHolder', 'cardNumber', 'expireMonth', 'expireYear', 'cvv']],
  ['a name of two letters', { cardHolder: 'Al' }, ['cardHolder']],
  ['fifteen digits', { cardNumber: '4111 1111 1111 111' }, ['cardNumber']],
  ['a month taken back', { expireMonth: { label: '' } }, ['expireMonth']],
  ['two digits of the code', { cvv: '12' }, ['cvv']],
])('%s', (_, change, faults) => expect(Object.keys(findCardErrors({ ...card, ...change }))).toEqual(faults));

test('the agency gets plain digits', () => {
  const sent = { cardNumber: '4111111111111111', expireMonth: '03', expireYear: '2031', cvv: '123' };
  expect(toBankCard(card)).toEqual({ cardHolder: 'Ada', ...sent });
});
