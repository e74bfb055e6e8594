import { randomUUID } from 'node:crypto';

import type { PackageFlight, PackageTransfer } from '@/core/records/package-transport';
import type { ReservationPayment, ReservationPriceSummary } from '@/core/records/reservation';
import type { InvoiceInfoRequest } from '@/core/records/reservation-calls';
import { callerOf, text } from '../member/state';
import { Refusal, type Call } from '../route';
import type { Product } from './product';

type Body = Call['body'];

/** Longer than the app's own count, which stands still while the bank asks. */
const HOLD_MS = 15 * 60_000;

export interface Transport {
  departureFlight?: PackageFlight;
  returnFlight?: PackageFlight;
  departureTransfer?: PackageTransfer;
  returnTransfer?: PackageTransfer;
}

/** What has been added to the product. It is replaced, never changed: a payment keeps the one it was asked for. */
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
  /** Empty until the traveller goes on to the payment. */
  firstName: string;
  lastName: string;
  birthDate: string;
  gender: string;
  /** Identity or passport number. */
  passport: string;
}

/** One way to settle the booking, from the moment the traveller pressed the button. */
export interface Payment {
  extras: Extras;
  summary: ReservationPriceSummary;
  /** None without a card or wallet. */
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
  /** Whoever was signed in last. */
  memberId?: number;
  /** Payments that the bank was asked about, in the order of the numbers that it knows them by. */
  atBank: Payment[];
  /** In lira. */
  charges: number[];
  /** Once the booking is made. */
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

/** The booking of a call that only asks. */
export function findBooking(body: Body): Booking {
  const booking = bookings.get(text(body.bookingId));
  if (!booking) throw new Refusal('Rezervasyonunuz bulunamadı. Lütfen yeniden deneyiniz.');
  booking.memberId = callerOf(body)?.id ?? booking.memberId;
  return booking;
}

export const isHeld = ({ openedAt, made }: Booking) => !made && Date.now() < openedAt + HOLD_MS;

/** Nothing changes a booking that is made, least of all a second payment. */
export function refuseIfMade({ made }: Booking) {
  if (made) throw new Refusal(`Bu rezervasyonun ödemesi alındı. Rezervasyon numaranız: ${made.number}`);
}

/** Nor does anything change or pay one whose hold is over. */
export function refuseUnlessOpen(booking: Booking) {
  refuseIfMade(booking);
  if (!isHeld(booking)) throw new Refusal('Size ayrılan süre doldu. Lütfen rezervasyonunuzu yeniden başlatınız.');
}

/** The booking of a call that changes or pays it. */
export function openBookingOf(body: Body): Booking {
  const booking = findBooking(body);
  refuseUnlessOpen(booking);
  return booking;
}
