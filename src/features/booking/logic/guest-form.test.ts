import { ReservationCustomerState } from '@/core/store/reservation-customer';

import { findFormFault, savedGuest, startGuestForm, type GuestForm } from './guest-form';
import { changeCitizen } from './identity';

const points = [{ label: 'Kadıköy (20:30)', value: 4 }];
const child = (age: number, min?: string, max?: string) =>
  new ReservationCustomerState(2, 'child', age, [], '1. Çocuk', points, min, max);

beforeAll(() => jest.useFakeTimers({ now: new Date(2030, 5, 15, 12) }));
afterAll(() => jest.useRealTimers());

test.each<[string, Parameters<typeof child>, string]>([
  ['that of the age', [5], '2025-06-15'],
  ['within what the server accepts', [5, '2025-07-01', '2026-06-30'], '2025-07-01'],
  ['today for a baby', [0], '2030-06-15'],
])('a child is given a birth date: %s', (_, guest, day) => {
  const { birthDate } = startGuestForm(child(...guest));
  expect([birthDate.getFullYear(), birthDate.getMonth() + 1, birthDate.getDate()]).toEqual(day.split('-').map(Number));
});

const complete: GuestForm = {
  ...startGuestForm(child(5)),
  ...{ gender: { id: 'F', name: 'Kadın' }, name: 'Ada', surname: 'Deniz', documentNo: '10000000146' },
};
const nothing = { document: false, transportPoint: false };
const all = { document: true, transportPoint: true };

test.each([
  ['no name', { name: '' }, nothing, 'Lütfen tüm alanları doldurunuz.'],
  ['no document, which nobody asks for', { documentNo: '' }, nothing, undefined],
  ['a short identity number', { documentNo: '1000' }, all, 'Lütfen geçerli bir T.C. Kimlik No giriniz.'],
  [
    'a short passport number',
    { isCitizen: false, documentNo: 'C' },
    all,
    'Lütfen geçerli bir pasaport numarası giriniz.',
  ],
  ['nowhere to get on', {}, all, 'Lütfen bineceğiniz yeri seçiniz.'],
  ['all', { transportPoint: points[0]! }, all, undefined],
])('%s', (_, change, needs, fault) => {
  expect(findFormFault({ ...complete, ...change }, needs)).toBe(fault);
});

test('a number typed too early becomes that of the passport, not the other way round', () => {
  const foreigner = { ...complete, ...changeCitizen(false), transportPoint: points[0]! };
  expect(savedGuest(1, foreigner, all)).toMatchObject({
    ...{ isCitizen: false, citizenNo: '', passportNo: '10000000146', transportPointId: 4 },
  });
  expect(changeCitizen(true)).toEqual({ isCitizen: true, documentNo: '' });
  expect(savedGuest(1, foreigner, nothing)).not.toHaveProperty('passportNo');
});
