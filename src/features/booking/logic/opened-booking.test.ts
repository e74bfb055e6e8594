import type { ExpectedGuest, ReservationInitResult } from '@/core/records/reservation-calls';

import { openedBooking } from './opened-booking';

const price = (totalAmount: number) => ({ totalAmount }) as ReservationInitResult['priceSummary'];
const guest = (id: number, type: ExpectedGuest['type'], more: Partial<ExpectedGuest> = {}) => ({ id, type, ...more });

const answer = (
  customers: ExpectedGuest[],
  { totalAmount = 100, ...detail }: ReservationInitResult['customerDetail'] & { totalAmount?: number } = {},
): ReservationInitResult => ({
  bookingId: 'B',
  priceSummary: price(totalAmount),
  customerDetail: { ...detail, rooms: [{ customers }] },
});

test('guests are counted and told apart', () => {
  const option = { id: 3, name: 'Spa', price: 50, currencyCode: 'EUR', isAdded: true };
  const { customers } = openedBooking(
    answer([
      guest(7, 'adult', { extraServices: [{ id: 1, name: 'Ek', options: [option] }] }),
      guest(8, 'child', { startBirthDate: '2020-01-01', endBirthDate: '2020-12-31' }),
      guest(9, 'adult', { transportPoints: [{ id: 4, name: 'Kadıköy', time: '20:30' }] }),
      guest(10, 'child'),
    ]),
    { childAges: [6, 9] },
  );
  expect(customers.map(({ id, title, age }) => [id, title, age])).toEqual([
    [7, '1. Kişi', 0],
    [8, '1. Çocuk', 6],
    [9, '3. Kişi', 0],
    [10, '2. Çocuk', 9],
  ]);
  expect(customers[0]!.additionalServiceGroups[0]!.additionalServices).toEqual([
    { id: 3, name: 'Spa', price: 50, currency: 'EUR', isMandatory: false, isSelected: true },
  ]);
  expect(customers[1]).toMatchObject({ minBirthDate: '2020-01-01', maxBirthDate: '2020-12-31', transportPoints: [] });
  expect(customers[2]!.transportPoints).toEqual([{ label: 'Kadıköy (20:30)', value: 4 }]);
});

const adults = [guest(1, 'adult')];
const none = { hasInsurance: false, enabled: false, price: 0, currency: 'TL' };

test.each([
  ['none', undefined, none],
  ['one without a name', { enabled: true, price: 9, currencyCode: 'EUR' }, none],
  [
    'one that is there from the start',
    { name: 'Paket', enabled: true, price: 9, currencyCode: 'EUR' },
    { hasInsurance: true, enabled: true, price: 9, currency: 'EUR' },
  ],
])('the insurance: %s', (_, insurance, expected) => {
  expect(openedBooking(answer(adults, { insurance }), { childAges: [] }).booking.cancellationInsurance).toEqual(
    expected,
  );
});

test('special offers begin as open to all; an empty list is none', () => {
  const offersOf = (actions: { id: number; name: string }[]) =>
    openedBooking(answer(adults, { actions }), { childAges: [] }).booking.actions;
  expect(offersOf([{ id: 1, name: 'Balayı' }])).toEqual([{ id: 1, name: 'Balayı', canBeAdded: true }]);
  expect(offersOf([])).toBeNull();
});

test.each([
  [5, 5000, true],
  ['5', 4500, true],
  [5, 5001, false],
  [3, 100, false],
  [undefined, 100, false],
])('contract %s, %s in all: identity numbers may be left out: %s', (contractType, totalAmount, canSkip) => {
  const { booking } = openedBooking(answer(adults, { totalAmount }), { childAges: [], contractType });
  expect(booking.canSkipIdentityNumber).toBe(canSkip);
});

test('an extra group without services is left out, and a pick-up point may lack its time', () => {
  const extraServices = [{ id: 1, name: 'Ek' }];
  const transportPoints = [{ id: 4, name: 'Kadıköy' }];
  const { customers } = openedBooking(answer([guest(1, 'adult', { extraServices, transportPoints })]), {
    childAges: [],
  });
  expect(customers[0]).toMatchObject({ additionalServiceGroups: [], transportPoints: [{ label: 'Kadıköy' }] });
});

test('a booking without an id, guests or a total is none', () => {
  const { bookingId, priceSummary } = answer([]);
  expect(() => openedBooking({ ...answer(adults), bookingId: undefined as never }, { childAges: [] })).toThrow();
  expect(() => openedBooking({ ...answer(adults), priceSummary: {} as never }, { childAges: [] })).toThrow();
  expect(() => openedBooking({ bookingId, priceSummary }, { childAges: [] })).toThrow();
  expect(() => openedBooking({ bookingId, priceSummary, customerDetail: { rooms: [] } }, { childAges: [] })).toThrow();
});
