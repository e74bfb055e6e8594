import type { LoyaltyProvisionAnswer } from '@/core/records/payment-calls';
import { isVerified, expire } from '../member/codes';
import type { Member } from '../member/data/members';
import { callerOf, state, text } from '../member/state';
import { Refusal, type Call } from '../route';
import { allBookings, findBooking, isHeld, openBookingOf, type Booking } from './booking';
import { summarize } from './price';

/** Limits for paying with club points, in lira; the app gets them at its start. */
export const clubRules = { minCart: 5000, mostPoints: 10_000, mostPercent: 10 };

/** Points of a member without those used in other open bookings. */
function balanceOf(member: Member, booking: Booking) {
  const elsewhere = allBookings()
    .filter((each) => each !== booking && isHeld(each))
    .map(({ extras: { points } }) => (points?.memberId === member.id ? points.amount : 0));
  return elsewhere.reduce((left, amount) => left - amount, Number(member.points));
}

/** Points with which a member can pay a part of a booking. */
export function usablePoints(member: Member, booking: Booking): number {
  const { localTotalAmount } = summarize({ ...booking, extras: { ...booking.extras, points: undefined } });
  if (!member.isLoyaltyMember || localTotalAmount <= clubRules.minCart) return 0;
  const share = (localTotalAmount * clubRules.mostPercent) / 100;
  return Math.max(0, Math.floor(Math.min(balanceOf(member, booking), clubRules.mostPoints, share)));
}

/** Points of the member whose phone a guest has just confirmed. */
export function pointsAnswer(member: Member, bookingId: unknown) {
  if (!text(bookingId) || !isVerified(member.phoneNumber)) return {};
  const { isLoyaltyMember, points } = member;
  const availablePoints = usablePoints(member, findBooking({ bookingId }));
  return { isLoyaltyMember, loyaltyPoints: Number(points), availablePoints };
}

/**
 * Deducts points from the price. The member's phone must have been confirmed: a guest names a member by an id alone,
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
