import type { TourDetail } from '@/core/records/tour';

import { hotelProduct, tourProduct } from './reservation-product';

const price = { id: 31, concept: 'Her Şey Dahil', price: 7000, currencyCode: 'EUR', quota: 2 };
const chosen = { type: 'premium-hotel', hotelId: 5, roomId: '3', priceId: '31' } as const;

test('a room and its price are found by their ids', () => {
  const page = {
    hotel: { name: 'Otel', cityName: 'Muğla', areaName: 'Fethiye', contractType: 5 },
    calculateHotelPrice: {
      rooms: [
        { id: 1, name: 'Suit' },
        { id: 3, name: 'Standart, iptal edilemez', prices: [{ ...price, id: 30 }] },
        { id: 3, name: 'Standart', prices: [price] },
      ],
    },
  };
  expect(hotelProduct(chosen, page)).toMatchObject({
    reservationType: 'premium-hotel',
    hotel: { id: 5, city: 'Muğla', mealType: 'Her Şey Dahil', contractType: 5, currency: 'EUR', amount: 7000 },
    rooms: [{ id: '3', name: 'Standart' }],
    prices: [{ id: '31', amount: 7000, quota: 2, cards: [] }],
  });
});

test('a page that tells nothing is no reason not to book', () => {
  expect(hotelProduct(chosen, {})).toMatchObject({ hotel: { id: 5, name: '' }, prices: [{ id: '31' }] });
});

const hotel = (facilityId: number, ...seasons: number[]) => ({
  facilityId,
  seasonPrices: seasons.map((id) => ({ seasons: [{ id }] })),
});
const tour: TourDetail = {
  headerId: 821,
  accommodations: [{ facilities: [hotel(1, 11, 12), hotel(2, 21)] }, { facilities: [hotel(3, 31)] }, {}],
};

test.each<[string, (string | number)[], (string | number)[], number[], number[]]>([
  ['a hotel and a date for each part', ['1', 3], ['12', 31], [1, 3], [12, 31]],
  ['a part without a hotel adds nothing', [0, 3], [11, 31], [3], [31]],
  ['nor does one without a price', [1], [], [], []],
  ['a date that is no longer offered keeps its hotel', [2, 3], [99, 31], [2, 3], [31]],
])('a tour: %s', (_, hotels, prices, tourHotels, tourPrices) => {
  const product = tourProduct(tour, hotels, prices);
  expect(product.tour.id).toBe(821);
  expect(product.tourHotels.map(({ facilityId }) => facilityId)).toEqual(tourHotels);
  expect(product.tourPrices.map(({ id }) => id)).toEqual(tourPrices);
});
