import type { BookingTransport, MemberBookingDetail } from '@/core/records/member-calls';

/** Directions: at most one flight and one transfer each. */
const ways = ['to', 'from'];

/** Reads a direction without regard to case, accents and blanks: "toHotel", "FROM HOTEL", "to_hotel". */
const wayOf = (direction = '') =>
  /^(to|from)[_-]?hotel$/.exec(
    direction
      .normalize('NFD')
      .replace(/[\u0300-\u036f\s]/g, '')
      .toLowerCase(),
  )?.[1];

/** First legs of a kind. One without a readable direction is taken by its position. */
function legsOf(transports: BookingTransport[], kind: 'flight' | 'transfer') {
  const legs = transports.filter(({ type }) => type === kind).slice(0, ways.length);
  return legs.map((leg, index) => ({
    ...leg,
    directionLabel: (wayOf(leg.direction) ?? ways[index]) === 'to' ? 'Tesise Gidiş' : 'Tesisten Dönüş',
  }));
}

/** Flights and transfers of a booked package, ready to be shown. */
export function extractBookingTransportInfo({ transports = [] }: MemberBookingDetail) {
  const flights = legsOf(transports, 'flight').map((leg) => ({
    directionLabel: leg.directionLabel,
    transportName: leg.name ?? '',
    departureDate: leg.departureDate,
    arrivalDate: leg.arrivalDate,
    departureCode: leg.departure ?? '',
    arrivalCode: leg.arrival ?? '',
  }));
  const transfers = legsOf(transports, 'transfer').map((leg) => ({
    directionLabel: leg.directionLabel,
    transferName: leg.name || leg.typeName || 'Transfer',
    transferDate: leg.departureDate,
  }));
  return { flights, transfers, hasAnyTransport: flights.length + transfers.length > 0 };
}

export type BookingTransportSummary = ReturnType<typeof extractBookingTransportInfo>;
export type BookingFlightLeg = BookingTransportSummary['flights'][number];
export type BookingTransferLeg = BookingTransportSummary['transfers'][number];
