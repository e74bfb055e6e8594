/*
 * Turns a booking and its payment into the entry that the member's list shows. Flights and
 * transfers become legs in the order of travel: flight and transfer to the hotel, then transfer
 * and flight home. Transport that was not chosen adds no leg.
 */
import { DAY_MS } from '@/core/helpers/stay';
import type { PackageFlight, PackageTransfer } from '@/core/records/package-transport';
import { clock } from '../flights/timetable';
import { today } from '../hotels/stay';
import type { Booking as Trip, Leg } from '../member/data/bookings';
import type { Booking, Payment } from './booking';

type Direction = Leg['direction'];

const flightLeg = (flight: PackageFlight | undefined, direction: Direction): Leg[] => {
  // With several legs, name and departure time come from the first and the arrival time from the
  // last; with one, both are the same leg.
  const [first, last] = [flight?.legs?.[0], flight?.legs?.at(-1)];
  if (!flight || !first) return [];
  return [
    {
      type: 'flight',
      direction,
      name: `${first.airway} ${first.flightCode}`,
      departure: flight.departureAirport,
      arrival: flight.arrivalAirport,
      departsAt: first.departureTime!,
      arrivesAt: last?.arrivalTime,
    },
  ];
};

/** An hour after the flight has landed, or three before it takes off. */
function transferLeg(transfer: PackageTransfer | undefined, direction: Direction, flight?: PackageFlight): Leg[] {
  if (!transfer) return [];
  const isToHotel = direction === 'toHotel';
  // Towards the hotel the landing counts, on the way home the take-off.
  const time = isToHotel ? flight?.legs?.at(-1)?.arrivalTime : flight?.legs?.[0]?.departureTime;
  // Without a flight 13:00 stands in, so the transfer leaves at 14:00 to the hotel and at 10:00
  // from it.
  const [hours, minutes] = (time ?? '13:00').split(':').map(Number) as [number, number];
  // A landing at 10:20 is 620 minutes, plus 60 makes 680 or 11:20. A take-off at 08:45 is 525,
  // less 180 makes 345 or 05:45. Near midnight the sum can fall below 0 or pass 1440, and it
  // reaches `clock` that way.
  const departsAt = clock(hours * 60 + minutes + (isToHotel ? 60 : -180));
  return [{ type: 'transfer', direction, name: transfer.type!, departsAt }];
}

/** Paid booking as an entry of the member's list. */
export function toTrip(
  { id, memberId, email, phone, product, guests, invoice }: Booking,
  number: string,
  payment: Payment,
): Trip {
  const { departureFlight, returnFlight, departureTransfer, returnTransfer } = payment.extras.transport;
  const { charge, summary, extras } = payment;
  // Dates become whole days: check-in on 1 June and check-out on 6 June are 5 nights. On a
  // company's invoice the company name takes the place of the first name and the last name stays
  // empty. Without a charge the list of payments is empty and the instalment count is 1.
  return {
    number,
    bookingId: id,
    memberId,
    email,
    phone,
    product: product.type === 'hotel' ? { hotel: product.id } : { tour: product.id },
    board: product.board,
    daysToCheckIn: Math.round((Date.parse(product.checkIn) - Date.parse(today())) / DAY_MS),
    nights: Math.round((Date.parse(product.checkOut) - Date.parse(product.checkIn)) / DAY_MS),
    guests: guests.map(({ type, firstName, lastName, birthDate, passport }) => ({
      firstName,
      lastName,
      birthDate,
      passport,
      ...(type === 'child' && { isChild: true as const }),
    })),
    invoice: invoice && {
      firstName: invoice.companyName || invoice.firstName,
      lastName: invoice.companyName ? '' : invoice.lastName,
      email: invoice.email,
      taxNumber: invoice.taxNumber || invoice.identityNumber || invoice.passportNumber,
      address: invoice.address,
    },
    price: summary.localTotalAmount,
    points: extras.points?.amount,
    installment: charge?.installment ?? 1,
    payments: charge ? [charge] : [],
    status: 'Kesin Rezervasyon',
    contractStatus: 'Onay Bekliyor',
    legs: [
      ...flightLeg(departureFlight, 'toHotel'),
      ...transferLeg(departureTransfer, 'toHotel', departureFlight),
      ...transferLeg(returnTransfer, 'fromHotel', returnFlight),
      ...flightLeg(returnFlight, 'fromHotel'),
    ],
  };
}
