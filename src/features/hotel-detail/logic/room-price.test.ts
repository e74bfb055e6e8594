import { pricedGuests, roomPriceRow } from './room-price';

const plain = { price: 7000 };
const campaign = { type: 'campaign', text: '', detail: 'Erken rezervasyon' };

test.each([
  ['a plain price', plain, 0, { price: '7.000 TL' }],
  [
    'a discount on a list price',
    { ...plain, discount: 30, posterPrice: 10000 },
    0,
    { price: '7.000 TL', discount: 30, oldPrice: '10.000 TL' },
  ],
  ['a discount without list price', { ...plain, discount: 15 }, 0, { price: '7.000 TL', discount: 15 }],
  ['a list price without discount', { ...plain, discount: 0, posterPrice: 10000 }, 0, { price: '7.000 TL' }],
  [
    'transport joins both prices, not that of the World card',
    { ...plain, discount: 30, posterPrice: 10000, cards: [{ type: 'worlddiscount', text: '6650' }] },
    4000,
    { price: '11.000 TL', discount: 30, oldPrice: '14.000 TL', worldPrice: '6.650 TL' },
  ],
  ['the last three rooms', { ...plain, quota: 3 }, 0, { price: '7.000 TL', roomsLeft: 3 }],
  ['the fourth is not told', { ...plain, quota: 4 }, 0, { price: '7.000 TL' }],
  ['none left is not told either', { ...plain, quota: 0 }, 0, { price: '7.000 TL' }],
  [
    'only what is a campaign makes a line',
    { ...plain, cards: [{ type: 'loyalty', text: '5', detail: '5 puan' }, campaign, { type: 'other', text: 'x' }] },
    0,
    { price: '7.000 TL', campaigns: ['Erken rezervasyon'] },
  ],
  ['its own currency', { price: 90, currencyCode: 'EUR' }, 0, { price: '90 EUR' }],
  ['no price, whatever the transport', { price: undefined as unknown as number }, 4000, {}],
  [
    'a card price that is no number',
    { ...plain, cards: [{ type: 'worlddiscount', text: '-' }] },
    0,
    { price: '7.000 TL' },
  ],
])('%s', (_, price, transport, row) => {
  const departureFlight = { id: 1, price: transport, currency: 'TRY' };
  expect(roomPriceRow(price, { departureFlight })).toEqual({ campaigns: [], ...row });
});

test('transport in another currency than the room stands beside its price', () => {
  const room = { price: 471, currencyCode: 'EUR', discount: 10, posterPrice: 520 };
  const [departureFlight, departureTransfer] = [3000, 1000].map((price) => ({ id: 1, price, currency: 'TL' }));
  const inEuros = { id: 1, price: 29, currency: 'EUR' };
  expect(roomPriceRow(room, { departureFlight, departureTransfer })).toMatchObject({
    price: '471 EUR + 4.000 TL',
    oldPrice: '520 EUR + 4.000 TL',
  });
  expect(roomPriceRow(room, { departureFlight, returnFlight: inEuros }).price).toBe('500 EUR + 3.000 TL');
});

test('guests are those of the price, else those of the search', () => {
  expect(pricedGuests({ ...plain, adult: 2, child: 1 }, '4 Yetişkin')).toBe('2 Yetişkin, 1 Çocuk');
  expect(pricedGuests(plain, '4 Yetişkin')).toBe('4 Yetişkin');
});
