import type { MemberBooking } from '@/core/records/member-calls';
import { travelTo } from '@/testing/time-zone';

import { countNights, stayDates, viewBooking } from './booking-view';

test.each([
  ['2027-05-13T14:00:00', '2027-05-19T12:00:00', 6],
  ['2027-05-13T14:00:00', '2027-05-20T15:00:00', 8],
  ['2027-10-20', '2027-11-10', 21],
  ['2027-05-20', '2027-05-13', 7],
  ['2027-05-13', '', 0],
  ['yarın', '2027-05-13', 0],
])('from %s to %s it is %s nights', (checkIn, checkOut, nights) => {
  expect(countNights(checkIn, checkOut)).toBe(nights);
});

test('a night more or less has nothing to do with the phone’s summer time', () => {
  travelTo('Europe/Berlin');
  for (const time of ['', 'T00:00:00', 'T12:00:00']) {
    expect(countNights(`2027-10-30${time}`, `2027-11-03${time}`)).toBe(4);
    expect(countNights(`2027-03-27${time}`, `2027-03-30${time}`)).toBe(3);
  }
});

test('a stay shows the dates that are known', () => {
  expect(stayDates({ checkInDate: '2027-05-13', checkOutDate: '2027-05-20T12:00:00' })).toBe('13.05.2027 - 20.05.2027');
  expect(stayDates({ checkInDate: '2027-05-13', checkOutDate: 'bilinmiyor' })).toBe('13.05.2027');
});

const customers = ['ADLT', 'ADLT', 'CHLD', 'INFT'].map((priceCategory) => ({ priceCategory }));
const booking: MemberBooking = {
  id: 4100571,
  name: 'Deniz Otel',
  status: 'Kesin Rezervasyon',
  totalPrice: 1000,
  basket: [{ checkInDate: '2027-05-13', checkOutDate: '2027-05-20', customers }],
};

test('the trips’ list helps out only where the booking itself lacks something', () => {
  expect(viewBooking(booking, {})).toMatchObject({
    name: 'Deniz Otel',
    number: '4100571',
    statuses: ['Kesin Rezervasyon'],
    total: '1.000,00 TL',
    length: '2 Yetişkin, 1 Çocuk 7 Gece',
  });
  const detail = { productName: '', statusDescription: '', statusInfo: 'Bekliyor', amount: 20, currencyCode: 'EUR' };
  expect(viewBooking(booking, detail)).toMatchObject({ name: '', statuses: ['Bekliyor'], total: '20,00 EUR' });
});
