import { DynamicPackFlightList } from '@/components/transport/dynamic-pack-flight-list';
import { DynamicPackTransferList } from '@/components/transport/dynamic-pack-transfer-list';
import type { TransportLeg } from '@/core/records/hotel-page';
import type { FlightSearchAnswer, TransferSearchAnswer } from '@/core/records/reservation-calls';

import type { ChosenTransport } from '../../logic/transport-kinds';

interface OfferListsProps {
  offers: FlightSearchAnswer & TransferSearchAnswer;
  needed: Record<TransportLeg, boolean>;
  chosen: ChosenTransport;
  onChoose: (legs: ChosenTransport) => void;
}

/** Each way with its flights and transfers, as far as they are asked for. */
export function OfferLists({ offers, needed, chosen, onChoose }: OfferListsProps) {
  return (
    <>
      {needed.departureFlight && (
        <DynamicPackFlightList
          type="outbound"
          availableFlights={offers.departureFlights}
          packageFlight={chosen.departureFlight}
          onSelect={(departureFlight) => onChoose({ departureFlight })}
        />
      )}
      {needed.departureTransfer && (
        <DynamicPackTransferList
          type="outbound"
          departure="Havalimanı"
          arrivel="Tesis"
          availableTransfers={offers.departureTransfers}
          packageTransfer={chosen.departureTransfer}
          onSelect={(departureTransfer) => onChoose({ departureTransfer })}
        />
      )}
      {needed.returnFlight && (
        <DynamicPackFlightList
          type="return"
          availableFlights={offers.returnFlights}
          packageFlight={chosen.returnFlight}
          onSelect={(returnFlight) => onChoose({ returnFlight })}
        />
      )}
      {needed.returnTransfer && (
        <DynamicPackTransferList
          type="return"
          departure="Tesis"
          arrivel="Havalimanı"
          availableTransfers={offers.returnTransfers}
          packageTransfer={chosen.returnTransfer}
          onSelect={(returnTransfer) => onChoose({ returnTransfer })}
        />
      )}
    </>
  );
}
