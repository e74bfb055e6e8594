import { formatDate, isValidDateValue } from '@/components/dates';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import { DAY_MS } from '@/core/helpers/stay';
import type { BookedStay, MemberBooking, MemberBookingDetail } from '@/core/records/member-calls';

/** Stay or journey of a booking. */
export const stayOf = ({ basket }: MemberBooking): BookedStay => basket?.[0] ?? {};

/** "13.05.2027 - 20.05.2027", or the one known date. */
export const stayDates = ({ checkInDate, checkOutDate }: BookedStay) =>
  [checkInDate, checkOutDate]
    .map((date) => formatDate(date))
    .filter(Boolean)
    .join(' - ');

/** "2 Yetişkin, 1 Çocuk" */
export function guestText(booking: MemberBooking) {
  const categories = (stayOf(booking).customers ?? []).map(({ priceCategory }) => priceCategory);
  const kinds = [
    ['ADLT', 'Yetişkin'],
    ['CHLD', 'Çocuk'],
  ] as const;
  return kinds
    .map(([category, word]) => ({ word, count: categories.filter((each) => each === category).length }))
    .filter(({ count }) => count > 0)
    .map(({ count, word }) => `${count} ${word}`)
    .join(', ');
}

/** A time as the hotel's clock shows it, on a line without summer time. */
const clockTime = (text: string) => Date.parse(text.includes(':') ? `${text.slice(0, 19)}Z` : text);

/** Nights between two dates; a started day counts as one. 0 when a date can't be read. */
export function countNights(checkIn?: string, checkOut?: string) {
  if (!isValidDateValue(checkIn) || !isValidDateValue(checkOut)) return 0;
  return Math.ceil(Math.abs(clockTime(checkOut!) - clockTime(checkIn!)) / DAY_MS) || 0;
}

/** First card of a booking's page. Where its data lack something, the trips' list fills it in. */
export function viewBooking(booking: MemberBooking, detail: MemberBookingDetail) {
  const stay = stayOf(booking);
  const { startDate: checkIn = stay.checkInDate, endDate: checkOut = stay.checkOutDate } = detail;
  const nights = countNights(checkIn, checkOut);
  return {
    name: detail.productName ?? booking.name,
    area: detail.productArea,
    board: detail.conceptName,
    picture: detail.productImage,
    number: String(detail.bookingNumber ?? booking.id ?? ''),
    statuses: [detail.statusInfo, detail.statusDescription ?? booking.status].filter(Boolean),
    total: formatPriceWithDecimal(detail.amount ?? booking.totalPrice, detail.currencyCode),
    checkIn,
    checkOut,
    length: [guestText(booking), nights > 0 && `${nights} Gece`].filter(Boolean).join(' '),
  };
}
