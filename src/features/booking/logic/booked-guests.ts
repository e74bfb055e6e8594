import type { ReservationCustomerState } from '@/core/store/reservation-customer';

type Guests = Pick<ReservationCustomerState, 'type'>[];

const countOf = (guests: Guests, type: string) => guests.filter((guest) => guest.type === type).length;

/** "2 Yetişkin - 1 Çocuk" */
export function hotelGuestsText(guests: Guests): string {
  const [adults, children] = [countOf(guests, 'adult'), countOf(guests, 'child')];
  return [adults > 0 && `${adults} Yetişkin`, children > 0 && `${children} Çocuk`].filter(Boolean).join(' - ');
}

/** On a tour, everybody who isn't an adult is a child. */
export function tourGuestsText(guests: Guests): string {
  const adults = countOf(guests, 'adult');
  const children = guests.length - adults;
  return `${adults} Yetişkin${children > 0 ? ` - ${children} Çocuk` : ''}`;
}
