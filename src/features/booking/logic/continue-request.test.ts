import type { ReservationBooking } from '@/core/records/reservation';
import { ReservationCustomerState } from '@/core/store/reservation-customer';

import { continueRequest } from './continue-request';

const booking = { bookingId: 'B1', email: 'ada@example.com', phone: '+905321234567' } as ReservationBooking;

test.each([
  ['nobody is carried', false, ''],
  ['there are tickets', true, 'C01X00T47'],
])('where %s, a further guest is sent with passport "%s"', (_, hasDocuments, passport) => {
  const guest = (id: number) =>
    Object.assign(new ReservationCustomerState(id, 'adult', 0, [], ''), { isCitizen: false, passportNo: 'C01X00T47' });
  const { customers } = continueRequest(booking, [guest(1), guest(2)], hasDocuments);
  expect(customers.map(({ passportNumber }) => passportNumber)).toEqual(['C01X00T47', passport]);
});

test('a child whose form was never opened is as old as the night before wants it', () => {
  jest.useFakeTimers({ now: new Date(2030, 5, 15, 1) });
  const child = new ReservationCustomerState(2, 'child', 5, [], '', [], '2024-06-15', '2025-06-14');
  const { customers } = continueRequest(booking, [child, child], false);
  expect(customers[1]!.birthDate).toBe('2025-06-14');
  jest.useRealTimers();
});
