/*
 * Checks which tab a booking falls under and what scores and statuses are called. The current time
 * is passed in, so the results don't depend on the day of the run.
 */
import type { MemberComment } from '@/core/records/member-calls';
import { travelTo } from '@/testing/time-zone';

import { getRatingLabel, getStatusLabel, reviewsOf } from './reviews';

/**
 * Without an offset JavaScript reads this as local time.
 */
const now = Date.parse('2027-05-13T12:00:00');
const stay = (checkOutDate?: string, Status = 'OK'): MemberComment => ({
  bookings: { Booking: { Status, Basket: [{ checkOutDate }] } },
});

test.each<[string, MemberComment, string[]]>([
  ['a stay that has ended', stay('2027-05-13T11:00:00'), ['makeComment']],
  ['one that lasts', stay('2027-05-13T13:00:00'), []],
  ['a cancelled one', stay('2027-05-01', 'XX'), []],
  ['one without a date', stay(), []],
  ['one whose date can’t be read', stay('dün'), []],
  ['one without a booking', {}, []],
  ['one with a review, whatever became of it', { ...stay('2027-06-01', 'XX'), comment: 'Güzel' }, ['pastComments']],
])('%s', (_, row, tabs) => {
  // Both tabs are asked, so a row that belongs to neither gives an empty list and one found in
  // both would give two names.
  const found = (['makeComment', 'pastComments'] as const).filter((tab) => reviewsOf(tab, [row], now).length > 0);
  expect(found).toEqual(tabs);
});

test('the day of departure begins by the phone’s own clock', () => {
  // New York is behind UTC. Midnight UTC would be 20:00 on the 12th there, and the stay would be
  // offered at 23:00, a day too early.
  travelTo('America/New_York');
  const isOffered = (time: string) => reviewsOf('makeComment', [stay('2027-05-13')], Date.parse(time)).length > 0;
  expect([isOffered('2027-05-12T23:00:00'), isOffered('2027-05-13T01:00:00')]).toEqual([false, true]);
});

test.each([
  [9.2, 'Çok İyi'],
  [7, 'İyi'],
  [5, 'Geliştirilmesi Lazım'],
  [4.9, 'Memnun Kalmadım'],
  [undefined, 'Memnun Kalmadım'],
])('%s of 10 is called "%s"', (point, label) => {
  expect(getRatingLabel(point).label).toBe(label);
});

test('a status that nobody knows has no name', () => {
  expect([0, 1, 2, 3].map((status) => getStatusLabel(status).label)).toEqual([
    'Onay Bekliyor',
    'Onaylandı',
    'Reddedildi',
    '',
  ]);
});
