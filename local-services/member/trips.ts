/*
 * Builds what a member sees of past and coming bookings: the list, the detail page, the reviews
 * and the points history. Bookings store days relative to today instead of dates, so the dates are
 * worked out afresh for each answer. Products come through productOf(), which also covers those
 * that can no longer be found, so the builders need no missing case. movementsOf() derives points
 * from the bookings and adds an entry where their sum differs from a club member's balance.
 */
import type { LoyaltyMovement, MemberBooking, MemberBookingDetail, MemberComment } from '@/core/records/member-calls';
import { dayAfter, today } from '../hotels/stay';
import type { Booking } from './data/bookings';
import type { Member } from './data/members';
import { findProduct, type Product } from './products';
import { bookingsOf } from './state';

const CURRENCY = 'TRY';

/** A day counted from today, as the services write it: local time without a zone. */
const dayAt = (days: number, time: string) => `${dayAfter(today(), days)}T${time}:00`;

const checkIn = ({ daysToCheckIn }: Booking) => dayAt(daysToCheckIn, '14:00');
/**
 * With daysToCheckIn -3 and 5 nights, the stay ends 2 days from today at 12:00.
 */
const checkOut = ({ daysToCheckIn, nights }: Booking) => dayAt(daysToCheckIn + nights, '12:00');

const methods: Record<string, string> = { CREDITCARD: 'Kredi Kartı', WORLDPAY: 'World Pay', HEPSIPAY: 'Hepsipay' };

/**
 * A booking without payments is shown as one card payment of the full price. The method code is
 * replaced by its display name, and a code missing from the table leaves the description
 * undefined.
 */
const paymentsOf = ({ price: amount, installment, payments }: Booking) =>
  (payments ?? [{ methodName: 'CREDITCARD', mask: '4444 44** **** 1234', installment, amount }]).map(
    ({ methodName = '', ...payment }) => ({ description: methods[methodName], ...payment, currencyCode: CURRENCY }),
  );

/** Stands for products that are no longer sold but still in the member's list. */
const offSale = {
  id: 0,
  name: 'Satıştan kaldırılan ürün',
  photoUrl: '',
  cityName: '',
  areaName: '',
  mealTypeDesc: '',
  isPremium: false,
};

export function productOf({ product, board }: Booking): Product {
  const [productType, id] =
    'hotel' in product ? (['hotel', product.hotel] as const) : (['tour', product.tour] as const);
  // A product that is not found keeps its type and gets the offSale data with id 0, so its booking
  // can still be shown.
  const found = findProduct(productType, id) ?? { ...offSale, productType };
  return { ...found, mealTypeDesc: board ?? found.mealTypeDesc };
}

const photoOf = (booking: Booking) => productOf(booking).photoUrl.replace('{Resolution}', '960x475');

function basketOf(booking: Booking) {
  const { name, cityName, areaName, mealTypeDesc } = productOf(booking);
  return [
    {
      checkInDate: checkIn(booking),
      checkOutDate: checkOut(booking),
      photoUrl: photoOf(booking),
      productName: name,
      city: { cityName },
      area: { areaName },
      mealTypeDesc,
      customers: booking.guests.map(({ isChild }) => ({ priceCategory: isChild ? 'CHLD' : 'ADLT' })),
    },
  ];
}

/** A booking in the member's list. */
export const toListed = (booking: Booking): MemberBooking => ({
  id: booking.number,
  bookingId: booking.bookingId,
  name: productOf(booking).name,
  imageUri: photoOf(booking),
  status: booking.status,
  contractStatus: booking.contractStatus,
  totalPrice: booking.price,
  productType: productOf(booking).productType.toUpperCase(),
  basket: basketOf(booking),
});

/**
 * Compares the exact status text, which decides both the voucher link and the OK or XX status of a
 * review.
 */
export const hasVoucher = ({ status }: Booking) => status === 'Kesin Rezervasyon';

/** The same booking on its own page. */
export function toDetail(booking: Booking): MemberBookingDetail {
  const { name, cityName, areaName, mealTypeDesc } = productOf(booking);
  const { guests, email, phone: phoneNumber, price: amount, legs = [] } = booking;
  // The first guest serves as contact and as fallback for the invoice, so a booking needs at least
  // one guest.
  const { firstName, lastName, passport } = guests[0]!;
  return {
    productName: name,
    productArea: [cityName, areaName].filter(Boolean).join(' / '),
    conceptName: mealTypeDesc,
    productImage: photoOf(booking),
    startDate: checkIn(booking),
    endDate: checkOut(booking),
    bookingNumber: booking.number,
    statusDescription: booking.status,
    statusInfo: booking.statusInfo,
    voucherDownloadUrl: hasVoucher(booking) ? `/vouchers/${booking.bookingId}.pdf` : undefined,
    amount,
    currencyCode: CURRENCY,
    customers: guests.map(({ isChild, ...guest }) => guest),
    contact: { firstName, lastName, phoneNumber, email },
    invoice: booking.invoice ?? {
      firstName,
      lastName,
      email,
      taxNumber: passport,
      address: 'Çınarlı Sokak No: 7, İstanbul',
    },
    payments: paymentsOf(booking),
    transports: legs.map(({ departsAt, arrivesAt, ...leg }) => {
      // Check-in in 10 days for 7 nights puts a leg toHotel on day 10 and any other leg on day 17.
      const day = booking.daysToCheckIn + (leg.direction === 'toHotel' ? 0 : booking.nights);
      return { ...leg, departureDate: dayAt(day, departsAt), arrivalDate: arrivesAt && dayAt(day, arrivesAt) };
    }),
  };
}

/** A stay with its review, if it has one. */
export const toComment = (booking: Booking): MemberComment => ({
  ...booking.review,
  bkNumber: booking.number,
  productId: productOf(booking).id,
  productSubType: 8,
  bookings: { Booking: { Status: hasVoucher(booking) ? 'OK' : 'XX', Basket: basketOf(booking) } },
});

/** Rest of a member's points, which belongs to no booking: a gift for joining the club, say. */
function otherPoints(points: number, moves: LoyaltyMovement[]): LoyaltyMovement[] {
  // A balance of 500 with moves of +120 and -50 leaves 500 - 120 + 50 = 430, shown as one earned
  // entry. A negative rest becomes a spent entry, and a rest of 0 adds none.
  const rest = moves.reduce((left, { plus, point }) => left - (plus ? 1 : -1) * Number(point), points);
  return rest ? [{ plus: rest > 0, point: Math.abs(rest), date: dayAfter(today(), -400) }] : [];
}

/** All that a member has earned and spent. */
export function movementsOf(member: Member) {
  const moves = bookingsOf(member).flatMap(toMovements);
  return member.isLoyaltyMember ? [...moves, ...otherPoints(Number(member.points), moves)] : moves;
}

/** Points of a booking: spent with it, and earned once the stay is over. */
function toMovements(booking: Booking): LoyaltyMovement[] {
  const { price, points, daysToCheckIn, nights } = booking;
  const { name: productName, cityName, areaName } = productOf(booking);
  const reservationInfo = { photoUrl: photoOf(booking), productName, cityName, areaName };
  // Points spent on a coming stay are dated today, as Math.min keeps the date out of the future.
  const move = (plus: boolean, point: number, days: number) => ({
    ...{ plus, point, reservationInfo },
    date: dayAfter(today(), Math.min(days, 0)),
  });
  const end = daysToCheckIn + nights;
  // A stay that ends today counts as over, since end is then 0. A price of 12345 earns 123 points.
  return [
    ...(end <= 0 ? [move(true, Math.round(price / 100), end)] : []),
    ...(points ? [move(false, points, daysToCheckIn)] : []),
  ];
}
