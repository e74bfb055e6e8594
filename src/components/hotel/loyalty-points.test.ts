import { loyaltyPoints } from './loyalty-points';

const card = { type: 'loyalty', text: '2500', detail: '2500 puan kazanırsınız, 2500 TL değil' };

test.each([
  ['more than a booking earns', card, 1000, '1000 ZV Puan', '1000 puan kazanırsınız, 2500 TL değil'],
  ['less than a booking earns', card, 3000, '2500 ZV Puan', card.detail],
  ['no limit', card, 0, '2500 ZV Puan', card.detail],
  ['as the server wrote it', { ...card, text: '2.500' }, undefined, '2.500 ZV Puan', card.detail],
  ['a number written otherwise stays', { ...card, detail: '2.500 puan' }, 1000, '1000 ZV Puan', '2.500 puan'],
  ['no points, no words', { type: 'loyalty' } as typeof card, 1000, '0 ZV Puan', undefined],
])('%s', (_, loyalty, maximum, value, detail) => {
  const world = { type: 'worlddiscount', text: '9' };
  expect(loyaltyPoints([world, loyalty], maximum)).toEqual({ value, detail });
  expect(loyaltyPoints([world], maximum)).toBeUndefined();
});
