/*
 * Puts a hotel page, a booked rate and a price summary into the real store, calls reportPurchase
 * and checks the purchase event left in globalThis.platformCalls. Each row differs in the booked
 * rate and the lira total.
 */
import { store } from '@/core/store';
import { setHotelDetailData } from '@/core/store/hotel';
import { setReservationHotel, setReservationPriceSummary } from '@/core/store/reservation';

import { hotelProduct } from '../../logic/reservation-product';

import { reportPurchase } from './report-payment';

const rates = [
  { id: 31, price: 12690 },
  { id: 32, price: 15200 },
  { id: 33, price: 150, currencyCode: 'EUR' },
];
const page = { hotel: { id: 1 }, calculateHotelPrice: { rooms: [{ id: 3, name: 'Suit', prices: rates }] } };

// In the second row the extras are 15700 - 15200 = 500. In the third the rate is 150 euros, so
// taking it from 7800 lira would mean nothing, and the fee stays 0.
test.each([
  ['the rate that was booked, and nothing for extras', 32, 15200, 15200, 0],
  ['what was bought besides', 32, 15700, 15200, 500],
  ['a stay in euros by what it cost in lira', 33, 7800, 150, 0],
])('a purchase is reported with %s', async (_, priceId, localTotalAmount, price, fee) => {
  // Emptied for each row, as the first logEvent found below must be its own.
  globalThis.platformCalls = [];
  const { dispatch, getState } = store;
  dispatch(setHotelDetailData(page));
  dispatch(
    setReservationHotel({
      ...hotelProduct({ type: 'hotel', hotelId: 1, roomId: 3, priceId }, page),
      journey: { stay: getState().hotel.accommodationDate, customersText: '' },
    }),
  );
  dispatch(setReservationPriceSummary({ ...getState().reservation.priceSummary, totalAmount: 150, localTotalAmount }));
  reportPurchase(3);
  const [report] = globalThis.platformCalls.filter(({ call }) => call === 'logEvent');
  expect(report?.details).toMatchObject({
    name: 'purchase',
    params: { currency: 'TRY', value: localTotalAmount, additional_service_fee: fee, items: [{ price }] },
  });
});
