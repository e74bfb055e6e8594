import { useState } from 'react';

import type { FlightSearchAnswer, TransferSearchAnswer } from '@/core/records/reservation-calls';
import { ReservationAPI } from '@/core/services/reservation-api';
import { useRequest } from '@/core/services/use-request';
import { useAppSelector } from '@/core/store/hooks';
import { selectBooking, selectReservationTransport } from '@/core/store/reservation';
import { showDialog } from '@/platform/dialog';

import {
  findMissingAirport,
  getNecessaryInfos,
  tripDirections,
  type ChosenTransport,
  type TransportKind,
  type TripDirection,
} from '../logic/transport-kinds';

type Offers = FlightSearchAnswer & TransferSearchAnswer;

/** Undefined after a failure, which has then been told. */
const orTell = <Answer>(answer: Promise<Answer>, message: string) =>
  answer.catch(() => {
    showDialog('Hata', message);
    return undefined;
  });

/** The server may have a flight in mind; here nothing is chosen before the traveller does. */
const unchosen = (flights: Offers['departureFlights'] = []) =>
  flights.map((flight) => ({ ...flight, isSelected: false }));

/** Flights and transfers for the open booking, and what is chosen of them. */
export function useTransportOffers(kind: TransportKind) {
  const { bookingId } = useAppSelector(selectBooking);
  const transport = useAppSelector(selectReservationTransport);
  const [direction, setDirection] = useState<TripDirection>(tripDirections[0]!);
  const [offers, setOffers] = useState<Offers>();
  const [chosen, setChosen] = useState<ChosenTransport>({});
  // The lists remember a choice of their own: with a new round they are drawn anew.
  const [round, setRound] = useState(0);
  const { isBusy, send } = useRequest();
  const needed = getNecessaryInfos(kind, direction);

  function startOver() {
    setChosen({});
    setRound((last) => last + 1);
  }

  const [searched, setSearched] = useState(transport);
  if (searched !== transport) {
    setSearched(transport);
    setOffers(undefined);
    startOver();
  }

  async function find(): Promise<Offers> {
    const { goes, returns } = direction;
    const flights =
      kind.hasFlights &&
      (await orTell(
        ReservationAPI.searchFlights({
          bookingId,
          departureAirport: goes ? transport.departureAirport?.code : undefined,
          returnAirport: returns ? transport.returnAirport?.code : undefined,
        }),
        'Uçuş arama işlemi sırasında bir hata oluştu.',
      ));
    const transfers =
      kind.hasTransfers &&
      (await orTell(
        ReservationAPI.searchTransfers({ bookingId, toHotel: goes, fromHotel: returns }),
        'Transfer arama işlemi sırasında bir hata oluştu.',
      ));
    return {
      ...(flights && goes && { departureFlights: unchosen(flights.departureFlights) }),
      ...(flights && returns && { returnFlights: unchosen(flights.returnFlights) }),
      ...(transfers && goes && { departureTransfers: transfers.departureTransfers ?? [] }),
      ...(transfers && returns && { returnTransfers: transfers.returnTransfers ?? [] }),
    };
  }

  return {
    direction,
    needed,
    offers,
    chosen,
    round,
    isBusy,
    /** The lists of the last search stay as far as the direction calls for them. */
    chooseDirection(next: TripDirection) {
      setDirection(next);
      startOver();
    },
    choose: (legs: ChosenTransport) => setChosen({ ...chosen, ...legs }),
    search() {
      const missing = findMissingAirport(needed, transport);
      if (missing) return showDialog('Hata', missing);
      startOver();
      send(find, (found) => {
        if (Object.keys(found).length) setOffers({ ...offers, ...found });
      });
    },
  };
}
