import { priceBlock, worldCardPrice } from './price-block';

const small = { price: 5000, posterPrice: 6000, discountRatio: 24, dynamicPrice: 7500, dynamicPosterPrice: 8500 };
const large = { ...small, discountRatio: 25.5 };

test.each([
  ['no price', 'hotel', { ...large, price: 0 }, { large: 0 }],
  ['no discount', 'hotel', { ...large, posterPrice: 5000 }, { large: 5000 }],
  ['no discount on a package: the room price', 'package', { ...large, posterPrice: 5000 }, { large: 5000 }],
  ['small discount', 'hotel', small, { large: 5000, old: 6000 }],
  ['large discount', 'hotel', large, { large: 5000, old: 6000, badge: 26 }],
  ['small discount on a package', 'package', small, { large: 7500, old: 8500, isPackage: true }],
  ['large discount on a package', 'package', large, { large: 7500, old: 6000, badge: 26, isPackage: true }],
  ['a premium hotel: always its room price', 'package', { ...small, isPremium: true }, { large: 5000, old: 6000 }],
  ['25 per cent is large', 'hotel', { ...small, discountRatio: 25 }, { large: 5000, old: 6000, badge: 25 }],
  [
    '10 per cent are large for contract 5',
    'hotel',
    { ...small, discountRatio: 10, contractType: 5 },
    { large: 5000, old: 6000, badge: 10 },
  ],
  ['9 per cent never are', 'hotel', { ...small, discountRatio: 9, contractType: 5 }, { large: 5000, old: 6000 }],
] as const)('%s', (_, searchType, hotel, block) => expect(priceBlock(hotel, searchType)).toEqual(block));

test('the price with a World card is one of the price cards', () => {
  const loyalty = { type: 'loyalty', text: '100' };
  expect(worldCardPrice({ cards: [loyalty, { type: 'worlddiscount', text: '1200' }] })).toBe(1200);
  expect(worldCardPrice({ cards: [loyalty] })).toBeUndefined();
});
