import { randomUUID } from 'node:crypto';

import type { PackageFlight, PackageTransfer } from '@/core/records/package-transport';
import type { ReservationPayment, ReservationPriceSummary } from '@/core/records/reservation';
import type { InvoiceInfoRequest } from '@/core/records/reservation-calls';
import { callerOf, text } from '../member/state';
import { Refusal, type Call } from '../route';
import type { Product } from './product';

type Body = Call['body'];

/** Time for which a booking is held. Longer than the app's own countdown, which pauses while the bank asks. */
const HOLD_MS = 15 * 60_000;

export interface Transport {
  departureFlight?: PackageFlight;
  returnFlight?: PackageFlight;
  departureTransfer?: PackageTransfer;
  returnTransfer?: PackageTransfer;
}

/** Extras of a booking. The record is replaced, never changed: a payment keeps the one it was started with. */
export interface Extras {
  services: { customerId: number; serviceId: number }[];
  offers: number[];
  isInsured: boolean;
  transport: Transport;
  code?: string;
  points?: { memberId: number; amount: number };
}

export interface BookedGuest {
  id: number;
  type: 'adult' | 'child';
  /** First name; empty until the traveller goes on to the payment. */
  firstName: string;
  lastName: string;
  birthDate: string;
  gender: string;
  /** Identity or passport number. */
  passport: string;
}

/** Payment of a booking, from the moment the button was pressed. */
export interface Payment {
  extras: Extras;
  summary: ReservationPriceSummary;
  /** Charge of a card or wallet, if any. */
  charge?: ReservationPayment & { amount: number };
  /** The first answer after it never arrives. */
  isAnswerLost?: boolean;
}

export interface Booking {
  id: string;
  openedAt: number;
  priceId: string;
  product: Product;
  extras: Extras;
  guests: BookedGuest[];
  email: string;
  phone: string;
  note: string;
  invoice?: Partial<InvoiceInfoRequest['invoiceInfo']>;
  /** Member who was signed in last. */
  memberId?: number;
  /** Payments that the bank was asked about, in the order of the numbers that it knows them by. */
  atBank: Payment[];
  /** Charges in lira. */
  charges: number[];
  /** Set once the booking is made. */
  made?: { number: string; payment: Payment };
}

const bookings = new Map<string, Booking>();

export const allBookings = () => [...bookings.values()];
export const forgetBookings = () => bookings.clear();

export function addBooking(booking: Pick<Booking, 'priceId' | 'product' | 'extras' | 'guests' | 'memberId'>): Booking {
  const contact = { email: '', phone: '', note: '' };
  const opened = { ...booking, ...contact, id: randomUUID(), openedAt: Date.now(), atBank: [], charges: [] };
  bookings.set(opened.id, opened);
  return opened;
}

/** Finds the booking of a call that doesn't change it. */
export function findBooking(body: Body): Booking {
  const booking = bookings.get(text(body.bookingId));
  if (!booking) throw new Refusal('Rezervasyonunuz bulunamadı. Lütfen yeniden deneyiniz.');
  booking.memberId = callerOf(body)?.id ?? booking.memberId;
  return booking;
}

export const isHeld = ({ openedAt, made }: Booking) => !made && Date.now() < openedAt + HOLD_MS;

/** Refuses calls for a booking that is made, since nothing may change it, least of all a second payment. */
export function refuseIfMade({ made }: Booking) {
  if (made) throw new Refusal(`Bu rezervasyonun ödemesi alındı. Rezervasyon numaranız: ${made.number}`);
}

/** Also refuses calls for a booking whose hold is over. */
export function refuseUnlessOpen(booking: Booking) {
  refuseIfMade(booking);
  if (!isHeld(booking)) throw new Refusal('Size ayrılan süre doldu. Lütfen rezervasyonunuzu yeniden başlatınız.');
}

/** Finds the booking of a call that changes or pays it. */
export function openBookingOf(body: Body): Booking {
  const booking = findBooking(body);
  refuseUnlessOpen(booking);
  return booking;
}
