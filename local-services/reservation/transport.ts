/*
 * Offers flights and transfers for a booking and turns the ids a guest has picked back into
 * offers. A search derives both directions from the booking's dates, its number of guests and the
 * airport near the hotel. The choosing functions need no booking, as the finders rebuild an option
 * from its id.
 */
import type { FlightSearchAnswer, TransferSearchAnswer } from '@/core/records/reservation-calls';
import { airportList } from '../flights/data/airports';
import { findHotel } from '../hotels/all-hotels';
import { findFlight, findTransfer, flightsOf, transfersOf, type Trip } from '../hotels/transport';
import { text } from '../member/state';
import { Refusal, type Call } from '../route';
import type { Booking, Transport } from './booking';

type Body = Call['body'];

/** Airport at which guests of the hotel land. */
function airportNear(hotelId: number): string {
  const hotel = findHotel(hotelId);
  // Hotels of the kind 'cyprus' share one city; for others it is the part of the place before ' /
  // ', so 'İzmir / Çeşme' gives 'İzmir'.
  const city = hotel?.kind === 'cyprus' ? 'Lefkoşa' : hotel?.place.split(' / ')[0];
  // Codes ending in ALL are passed over even when their city matches. A city or hotel that is not
  // found falls back to ADB.
  return airportList.find(({ code, cityName }) => cityName === city && !code.endsWith('ALL'))?.code ?? 'ADB';
}

/**
 * The way back swaps the two ends and takes the check-out day; both ways count every guest.
 */
function tripsOf({ product, guests }: Booking, from: string, to: string): { there: Trip; back: Trip } {
  const people = guests.length;
  return {
    there: { from, to, day: product.checkIn, people },
    back: { from: to, to: from, day: product.checkOut, people },
  };
}

/** Flights from the traveller's airport to the hotel's and back, for the requested directions. */
export function searchFlights(booking: Booking, { departureAirport, returnAirport }: Body): FlightSearchAnswer {
  const near = airportNear(booking.product.id);
  // Trips are built anew for each airport, since a traveller may fly home to another one than they
  // left from.
  const from = (airport: unknown) => tripsOf(booking, text(airport), near);
  return {
    departureFlights: departureAirport ? flightsOf(from(departureAirport).there) : undefined,
    returnFlights: returnAirport ? flightsOf(from(returnAirport).back) : undefined,
  };
}

export function searchTransfers(booking: Booking, { toHotel, fromHotel }: Body): TransferSearchAnswer {
  // Here the far end of the trip is the hotel's id, not a second airport.
  const { there, back } = tripsOf(booking, airportNear(booking.product.id), text(booking.product.id));
  return {
    departureTransfers: toHotel ? transfersOf(there) : undefined,
    returnTransfers: fromHotel ? transfersOf(back) : undefined,
  };
}

/** Choice by its id; undefined without one. */
function choose<Option>(find: (id: unknown) => Option | undefined, id: unknown): Option | undefined {
  const option = find(id);
  // An id that finds nothing stops the call, or the booking would go on without the transport the
  // guest picked. An empty id only means that none was picked.
  if (id && !option) throw new Refusal('Seçtiğiniz ulaşım artık satışta değil.');
  return option;
}

export const chooseFlights = ({ departureFlightId, returnFlightId }: Body) => ({
  departureFlight: choose(findFlight, departureFlightId),
  returnFlight: choose(findFlight, returnFlightId),
});

export const chooseTransfers = ({ departureTransferId, returnTransferId }: Body) => ({
  departureTransfer: choose(findTransfer, departureTransferId),
  returnTransfer: choose(findTransfer, returnTransferId),
});

/** Transport that was already chosen on the hotel's page. */
export const findPackage = (body: Body): Transport => ({ ...chooseFlights(body), ...chooseTransfers(body) });
