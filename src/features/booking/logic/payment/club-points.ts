import { beginsWithZero, isFullNumber, zeroMessage } from '@/core/helpers/phone';
import type { ReservationType } from '@/core/records/hotel-page';
import type { ReservedPrice } from '@/core/records/reservation';

interface Offer {
  isClubMember: boolean;
  isSignedIn: boolean;
  minCart: number;
  /** Price in lira, before points are deducted. */
  price: number;
  type: ReservationType | null;
  prices: ReservedPrice[];
}

/** Members of the club may pay with points, and so may guests who can confirm a member's phone. */
export function arePointsOffered({ isClubMember, isSignedIn, minCart, price, type, prices }: Offer) {
  const isForCaller = isClubMember || !isSignedIn;
  const isForProduct = type === 'tour' || !!prices[0]?.cards?.some((card) => card.type === 'loyalty');
  return isForCaller && isForProduct && minCart > 0 && price > minCart;
}

/** How many of a member's points may pay a part of this price. The club's limits are 0 where the server sent none. */
export function countUsablePoints(balance: number, price: number, mostPoints: number, mostPercent: number) {
  if (!mostPoints || !mostPercent) return 0;
  return Math.max(0, Math.floor(Math.min(balance, mostPoints, (price * mostPercent) / 100)));
}

/** The same for points that the server counted when the price may have been higher. It may have sent no limits. */
export const countStillUsable = (counted: number, price: number, mostPercent: number) =>
  mostPercent ? Math.min(counted, Math.floor((price * mostPercent) / 100)) : counted;

export const noPoints = 'Kullanılabilir VA Rude puanınız bulunmamaktadır.';

/** Why no code can be sent to a number, as a message. */
export function findPhoneFault(phone: string, typed: { text: string; code: string }) {
  if (beginsWithZero(typed.text, typed.code)) return zeroMessage;
  return isFullNumber(phone) ? undefined : 'Lütfen geçerli bir telefon numarası giriniz.';
}
