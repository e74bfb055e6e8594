import type { TransportLeg } from '@/core/records/hotel-page';
import type { Journey, PackageFlight, PackageTransfer } from '@/core/records/package-transport';

import { DynamicPackFlightList } from './dynamic-pack-flight-list';
import { DynamicPackTransferList } from './dynamic-pack-transfer-list';

/** Flights and transfers offered for each leg of a journey. */
export interface LegOffers {
  departureFlight?: PackageFlight[];
  departureTransfer?: PackageTransfer[];
  returnFlight?: PackageFlight[];
  returnTransfer?: PackageTransfer[];
}

interface LegListsProps {
  journey: Journey;
  /** Offers by leg. A leg without a list isn't drawn. */
  offers: LegOffers;
  selected: Partial<Record<TransportLeg, { id: string | number } | null>>;
  onSelect: (leg: TransportLeg, offer: PackageFlight | PackageTransfer) => void;
  /** Destination of a transfer, as its header names it. */
  house?: string;
  /** Shows only what was chosen. */
  forConfirm?: boolean;
}

/** Outward and return journey, each with its flights and transfers. */
export function LegLists({ journey, offers, selected, onSelect, house = 'Tesis', forConfirm }: LegListsProps) {
  const ways = [
    { type: 'outbound', flight: 'departureFlight', transfer: 'departureTransfer', ends: ['Havalimanı', house] },
    { type: 'return', flight: 'returnFlight', transfer: 'returnTransfer', ends: [house, 'Havalimanı'] },
  ] as const;
  return ways.map(({ type, flight, transfer, ends: [departure, arrivel] }) => [
    offers[flight] && (
      <DynamicPackFlightList
        key={flight}
        journey={journey}
        type={type}
        availableFlights={offers[flight]}
        packageFlight={selected[flight]}
        onSelect={(offer) => onSelect(flight, offer)}
        forConfirm={forConfirm}
      />
    ),
    offers[transfer] && (
      <DynamicPackTransferList
        key={transfer}
        journey={journey}
        type={type}
        departure={departure!}
        arrivel={arrivel!}
        availableTransfers={offers[transfer]}
        packageTransfer={selected[transfer]}
        onSelect={(offer) => onSelect(transfer, offer)}
        forConfirm={forConfirm}
      />
    ),
  ]);
}
