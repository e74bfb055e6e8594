import { useEffect, useEffectEvent, useState } from 'react';

import type { LegOffers } from '@/components/transport/leg-lists';
import type { TransportLeg } from '@/core/records/hotel-page';
import type { PackageFlight, PackageTransfer } from '@/core/records/package-transport';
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

/** Resolves to undefined after a failure, whose message shows as long as anybody waits for the answer. */
const orTell = <Answer>(answer: Promise<Answer>, signal: AbortSignal, message: string) =>
  answer.catch(() => {
    if (!signal.aborted) showDialog('Hata', message);
    return undefined;
  });

/** Clears the server's own choice: nothing is chosen before the traveller does. */
const unchosen = (flights: PackageFlight[] = []) => flights.map((flight) => ({ ...flight, isSelected: false }));

const onlyNeeded = (offers: LegOffers, needed: Record<TransportLeg, boolean>): LegOffers =>
  Object.fromEntries(Object.entries(offers).filter(([leg]) => needed[leg as TransportLeg]));

/** Flights and transfers for the open booking, and what is chosen of them. */
export function useTransportOffers(kind: TransportKind) {
  const { bookingId } = useAppSelector(selectBooking);
  const transport = useAppSelector(selectReservationTransport);
  const [direction, setDirection] = useState<TripDirection>(tripDirections[0]!);
  const [offers, setOffers] = useState<LegOffers>();
  const [chosen, setChosen] = useState<ChosenTransport>({});
  // The lists remember a choice of their own: with a new round they are drawn anew.
  const [round, setRound] = useState(0);
  const { isBusy, send, cancel } = useRequest();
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

  // Offers for the airport before would stand under the new one.
  const cancelSearch = useEffectEvent(cancel);
  useEffect(() => cancelSearch(), [transport]);

  async function find(signal: AbortSignal): Promise<LegOffers> {
    const { goes, returns } = direction;
    const flights =
      kind.hasFlights &&
      (await orTell(
        ReservationAPI.searchFlights({
          bookingId,
          departureAirport: goes ? transport.departureAirport?.code : undefined,
          returnAirport: returns ? transport.returnAirport?.code : undefined,
        }),
        signal,
        'Uçuş arama işlemi sırasında bir hata oluştu.',
      ));
    const transfers =
      kind.hasTransfers &&
      (await orTell(
        ReservationAPI.searchTransfers({ bookingId, toHotel: goes, fromHotel: returns }),
        signal,
        'Transfer arama işlemi sırasında bir hata oluştu.',
      ));
    return {
      ...(flights && goes && { departureFlight: unchosen(flights.departureFlights) }),
      ...(flights && returns && { returnFlight: unchosen(flights.returnFlights) }),
      ...(transfers && goes && { departureTransfer: transfers.departureTransfers ?? [] }),
      ...(transfers && returns && { returnTransfer: transfers.returnTransfers ?? [] }),
    };
  }

  return {
    direction,
    needed,
    /** Offers that the direction needs; those of the last search stay for another one. */
    offers: offers && onlyNeeded(offers, needed),
    /** Whether each leg that the direction needs has its list. */
    isComplete: (Object.keys(needed) as TransportLeg[]).every((leg) => !needed[leg] || offers?.[leg]),
    chosen,
    round,
    isBusy,
    chooseDirection(next: TripDirection) {
      setDirection(next);
      startOver();
    },
    choose: (leg: TransportLeg, offer: PackageFlight | PackageTransfer) => setChosen({ ...chosen, [leg]: offer }),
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
