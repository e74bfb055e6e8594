import { readPhone } from '@/core/helpers/phone';

import { arePointsOffered, countUsablePoints, findPhoneFault } from './club-points';

type Offer = Parameters<typeof arePointsOffered>[0];
const offer: Offer = {
  isClubMember: true,
  isSignedIn: true,
  minCart: 5000,
  price: 8500,
  type: 'hotel',
  prices: [{ id: 1, amount: 8500, cards: [{ type: 'loyalty', text: '85' }] }],
};

test.each<[string, Partial<Offer>, boolean]>([
  ['a member of the club', {}, true],
  ['a guest', { isClubMember: false, isSignedIn: false }, true],
  ['a member outside the club', { isClubMember: false }, false],
  ['a price that is just too small', { price: 5000 }, false],
  ['a club without a smallest price', { minCart: 0 }, false],
  ['a price that earns no points', { prices: [{ id: 1, amount: 8500, cards: [] }] }, false],
  ['a tour', { type: 'tour', prices: [] }, true],
])('points for %s', (_, change, isOffered) => expect(arePointsOffered({ ...offer, ...change })).toBe(isOffered));

test.each([
  [1200, 8500, 850],
  [1200, 20_000, 1000],
  [12.5, 8500, 12],
  [0, 8500, 0],
])('of %s points and a price of %s count %s', (balance, price, usable) =>
  expect(countUsablePoints(balance, price, 1000, 10)).toBe(usable),
);

test.each([
  ['5321234567', '+90', undefined],
  ['05321234567', '+90', 'Lütfen telefon numarası girerken 0 (sıfır) ile başlamayınız.'],
  ['532123456', '+90', 'Lütfen geçerli bir telefon numarası giriniz.'],
  ['', '+90', 'Lütfen geçerli bir telefon numarası giriniz.'],
  ['030123456', '+49', undefined],
])('a code for %j with %s: %s', (text, code, fault) => {
  expect(findPhoneFault(readPhone(text, code).whole, { text, code })).toBe(fault);
});
