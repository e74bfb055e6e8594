import type { Id } from '@/core/helpers/ids';
import type { PackageFlight } from '@/core/records/package-transport';
import type { ReservationTransport } from '@/core/records/reservation';
import { ReservationAPI } from '@/core/services/reservation-api';
import { store } from '@/core/store';
import {
  removeReservationTransport,
  selectBooking,
  selectReservationTransport,
  setReservationTransport,
} from '@/core/store/reservation';

import { hasTransport } from '../logic/guest-checks';
import type { ChosenTransport } from '../logic/transport-kinds';

import { changeBooking } from './change-booking';
import { isInDoubt } from './price';

/** Flights and transfers are booked apart, and either may fail alone: the booking holds what the agency has accepted. */

const transportOf = () => selectReservationTransport(store.getState());

/** Stores the booked legs. Once there are none, the searched airports are removed as well. */
function keep(legs: Partial<ReservationTransport>) {
  const transport = { ...transportOf(), ...legs };
  store.dispatch(hasTransport(transport) ? setReservationTransport(transport) : removeReservationTransport());
}

/** Details of a flight for the driver. */
function readFlight(flight?: PackageFlight | null) {
  const { airway, flightCode, flightTime } = flight?.legs?.[0] ?? {};
  return { airway, flightCode, flightTime };
}

/** Resolves to whether the agency has said yes or no to these flights, and their booking is still open. */
async function addFlights({ departureFlight, returnFlight }: ChosenTransport) {
  let askedFor: Id | undefined;
  const isAdded = await changeBooking(
    (booking) => {
      askedFor = booking.bookingId;
      return ReservationAPI.addFlight({
        ...booking,
        departureFlightId: departureFlight?.id,
        returnFlightId: returnFlight?.id,
      });
    },
    {
      id: `flights ${departureFlight?.id} ${returnFlight?.id}`,
      failed: 'Uçuş ekleme işlemi sırasında bir hata oluştu.',
      onMade: () => keep({ departureFlight: departureFlight ?? null, returnFlight: returnFlight ?? null }),
    },
  );
  return isAdded || (askedFor === selectBooking(store.getState()).bookingId && !isInDoubt());
}

function addTransfers({ departureTransfer, returnTransfer }: ChosenTransport) {
  const there = readFlight(transportOf().departureFlight);
  const back = readFlight(transportOf().returnFlight);
  return changeBooking(
    (booking) =>
      ReservationAPI.addTransfer({
        ...booking,
        departureTransferId: departureTransfer?.id,
        departureAirway: there.airway,
        departureFlightCode: there.flightCode,
        departureFlightTime: there.flightTime,
        returnTransferId: returnTransfer?.id,
        returnAirway: back.airway,
        returnFlightCode: back.flightCode,
        returnFlightTime: back.flightTime,
      }),
    {
      id: `transfers ${departureTransfer?.id} ${returnTransfer?.id}`,
      failed: 'Transfer ekleme işlemi sırasında bir hata oluştu.',
      onMade: () => keep({ departureTransfer: departureTransfer ?? null, returnTransfer: returnTransfer ?? null }),
    },
  );
}

/** Resolves to whether anything was added, be it by an earlier press whose answer was lost. */
export async function addTransport(chosen: ChosenTransport): Promise<boolean> {
  const before = transportOf();
  const hasFlights = chosen.departureFlight || chosen.returnFlight;
  // A driver has to know the flights: without a word of them, the next press goes on from here.
  const isSettled = !hasFlights || (await addFlights(chosen));
  if (isSettled && (chosen.departureTransfer || chosen.returnTransfer)) await addTransfers(chosen);
  return transportOf() !== before;
}

export async function removeTransport() {
  const { departureFlight, returnFlight, departureTransfer, returnTransfer } = transportOf();
  if (departureFlight || returnFlight) {
    const ids = { departureFlightId: departureFlight?.id, returnFlightId: returnFlight?.id };
    await changeBooking((booking) => ReservationAPI.removeFlight({ ...booking, ...ids }), {
      failed: 'Uçak bilgileri silinemedi.',
      onMade: () => keep({ departureFlight: null, returnFlight: null }),
    });
  }
  if (departureTransfer || returnTransfer) {
    const ids = { departureTransferId: departureTransfer?.id, returnTransferId: returnTransfer?.id };
    await changeBooking((booking) => ReservationAPI.removeTransfer({ ...booking, ...ids }), {
      failed: 'Transfer bilgileri silinemedi.',
      onMade: () => keep({ departureTransfer: null, returnTransfer: null }),
    });
  }
}
