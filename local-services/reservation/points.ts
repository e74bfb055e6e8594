import type { LoyaltyProvisionAnswer } from '@/core/records/payment-calls';
import { isVerified, expire } from '../member/codes';
import type { Member } from '../member/data/members';
import { callerOf, state, text } from '../member/state';
import { Refusal, type Call } from '../route';
import { allBookings, findBooking, isHeld, openBookingOf, type Booking } from './booking';
import { summarize } from './price';

/** The club's rules for paying with points, in lira; the app hears of them when it starts. */
export const clubRules = { minCart: 5000, mostPoints: 10_000, mostPercent: 10 };

/** What a member still has when the points of other open bookings are taken off. */
function balanceOf(member: Member, booking: Booking) {
  const elsewhere = allBookings()
    .filter((each) => each !== booking && isHeld(each))
    .map(({ extras: { points } }) => (points?.memberId === member.id ? points.amount : 0));
  return elsewhere.reduce((left, amount) => left - amount, Number(member.points));
}

/** The points of a member that can pay a part of a booking. */
export function usablePoints(member: Member, booking: Booking): number {
  const { localTotalAmount } = summarize({ ...booking, extras: { ...booking.extras, points: undefined } });
  if (!member.isLoyaltyMember || localTotalAmount <= clubRules.minCart) return 0;
  const share = (localTotalAmount * clubRules.mostPercent) / 100;
  return Math.max(0, Math.floor(Math.min(balanceOf(member, booking), clubRules.mostPoints, share)));
}

/** What a guest hears of the member whose phone has just been confirmed. */
export function pointsAnswer(member: Member, bookingId: unknown) {
  if (!text(bookingId) || !isVerified(member.phoneNumber)) return {};
  const { isLoyaltyMember, points } = member;
  const availablePoints = usablePoints(member, findBooking({ bookingId }));
  return { isLoyaltyMember, loyaltyPoints: Number(points), availablePoints };
}

/**
 * Takes points off the price. The member's phone must have been confirmed: a guest names a member by a number alone,
 * and a member needs a new code each time.
 */
export function spendPoints({ memberId, memberLoginId, ...body }: Call['body']): LoyaltyProvisionAnswer {
  const booking = openBookingOf(body);
  const caller = memberLoginId ? callerOf({ memberId, memberLoginId }) : undefined;
  const member = caller ?? state.members.find(({ id }) => id === Number(memberId));
  if (!member || !isVerified(member.phoneNumber)) throw new Refusal('Lütfen telefon numaranızı doğrulayınız.');
  const amount = Number(body.amount);
  if (!(amount > 0) || amount > usablePoints(member, booking)) return { message: 'INSUFFICIENT' };

  if (caller) expire(member.phoneNumber);
  booking.extras = { ...booking.extras, points: { memberId: member.id, amount } };
  return { message: 'OK', priceSummary: summarize(booking) };
}
