/*
 * Checks the month request, the day marks, the day status and the labels of both pickers. Today is
 * passed in as text, so no result depends on the clock.
 */
import { boardItems, dayMarks, monthRequest, roomDayStatus, roomItems } from './availability';

const guests = { adults: 2, children: 1, childAges: [7], customersText: '2 Yetişkin, 1 Çocuk' };

// Today is 12 July 2027, so July starts there and later months on their first day. February 2028
// has 29 days.
test.each([
  ['2027-07', '2027-07-12', '2027-07-31'],
  ['2027-08', '2027-08-01', '2027-08-31'],
  ['2028-02', '2028-02-01', '2028-02-29'],
])('%s is asked about from %s to %s', (month, checkInDate, checkOutDate) => {
  expect(monthRequest(1001, '501', month, '2027-07-12', guests)).toEqual({
    hotelId: 1001,
    roomTypeId: '501',
    checkInDate,
    checkOutDate,
    fullFill: true,
    adultCount: 2,
    childAges: [7],
  });
});

test('only a free day has a price', () => {
  const date = '2027-07-12T00:00:00';
  const mark = (status?: string, dailyPrice?: string | number) =>
    dayMarks([{ date, status, dailyPrice }])['2027-07-12'];
  expect(mark('available', '1.400')).toEqual({ status: 'available', price: '1.400' });
  // A price needs a digit from 1 to 9, so 0 is dropped. toEqual treats the undefined price as
  // absent.
  expect(mark('available', 0)).toEqual({ status: 'available' });
  expect(mark('ask', 1400)).toEqual({ status: 'ask' });
  expect(mark(undefined, 1400)).toEqual({ status: 'stop' });
  expect(dayMarks({})).toEqual({});
});

// Past days come first: the 11th is "ask" although 4 rooms are left. "QS" holds both letters, and
// S wins over Q.
test.each([
  ['2027-07-12', 4, 'Q', 'ask'],
  ['2027-07-12', 0, undefined, 'stop'],
  ['2027-07-12', 4, 'QS', 'stop'],
  ['2027-07-12', 4, undefined, 'available'],
  ['2027-07-11', 4, undefined, 'ask'],
])('without guests, %s with %s rooms and "%s" is "%s"', (day, availQuota, stopStatus, status) => {
  expect(roomDayStatus(day, [{ date: `${day}T00:00:00`, availQuota, stopStatus }], '2027-07-12')).toBe(status);
});

test('a day that wasn’t told of is free', () => {
  expect(roomDayStatus('2027-07-26', [], '2027-07-12')).toBe('available');
});

// The board label is cut after 39 characters, here behind "Her ". The one without a concept has 35
// and stays whole.
test('rooms go by their name and board; one without an id can’t be chosen', () => {
  const prices = [{ concept: 'Her Şey Dahil', price: 1 }, { price: 1 }];
  const name = 'Deniz Manzaralı Geniş Aile Odası';
  const page = { calculateHotelPrice: { rooms: [{ name }, { id: 501, name, prices }] } };
  expect(roomItems(page)).toEqual([{ value: '501', label: `${name} - Her Şey Dahil` }]);
  expect(boardItems(page).map(({ label }) => label)).toEqual([
    'Deniz Manzaralı Geniş Aile Odası - Her ...',
    'Deniz Manzaralı Geniş Aile Odası - ',
  ]);
});
