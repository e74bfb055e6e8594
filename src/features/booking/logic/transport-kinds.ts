import type { TransportLeg } from '@/core/records/hotel-page';
import type { PackageFlight, PackageTransfer } from '@/core/records/package-transport';
import type { ReservationTransport } from '@/core/records/reservation';
import type { IconName } from '@/icons/feature-table';

/** Kind of transport to the hotel. */
export interface TransportKind {
  id: 'plane' | 'plane-transfer' | 'transfer';
  label: string;
  /** Label for titles and buttons. */
  shortLabel: string;
  icon: IconName;
  hasFlights: boolean;
  hasTransfers: boolean;
}

const plane: TransportKind = {
  ...{ id: 'plane', label: 'Uçak', shortLabel: 'Uçak', icon: 'plane' },
  ...{ hasFlights: true, hasTransfers: false },
};
const planeAndTransfer: TransportKind = {
  ...{ id: 'plane-transfer', label: 'Uçak + Transfer', shortLabel: 'Uçak + Transfer', icon: 'flight-and-transfer' },
  ...{ hasFlights: true, hasTransfers: true },
};
const transfer: TransportKind = {
  ...{ id: 'transfer', label: 'Havaalanından Tesise Transfer', shortLabel: 'Transfer', icon: 'car' },
  ...{ hasFlights: false, hasTransfers: true },
};

export const transportKinds = [plane, planeAndTransfer, transfer];

/** The kind of a route's param. */
export const findKind = (id: string) => transportKinds.find((kind) => kind.id === id) ?? plane;

export interface TripDirection {
  id: string;
  name: string;
  goes: boolean;
  returns: boolean;
}

export const tripDirections: TripDirection[] = [
  { id: 'round', name: 'Gidiş Dönüş', goes: true, returns: true },
  { id: 'departure', name: 'Gidiş', goes: true, returns: false },
  { id: 'return', name: 'Dönüş', goes: false, returns: true },
];

export interface ChosenTransport {
  departureFlight?: PackageFlight;
  returnFlight?: PackageFlight;
  departureTransfer?: PackageTransfer;
  returnTransfer?: PackageTransfer;
}

/** Legs that have to be chosen. */
export const getNecessaryInfos = (
  { hasFlights, hasTransfers }: TransportKind,
  { goes, returns }: TripDirection,
): Record<TransportLeg, boolean> => ({
  departureFlight: hasFlights && goes,
  returnFlight: hasFlights && returns,
  departureTransfer: hasTransfers && goes,
  returnTransfer: hasTransfers && returns,
});

const legMessages: [leg: TransportLeg, message: string][] = [
  ['departureFlight', 'Lütfen gidiş uçuşunu seçin.'],
  ['returnFlight', 'Lütfen dönüş uçuşunu seçin.'],
  ['departureTransfer', 'Lütfen gidiş transferini seçin.'],
  ['returnTransfer', 'Lütfen dönüş transferini seçin.'],
];

export function findMissingLeg(needed: Record<TransportLeg, boolean>, chosen: ChosenTransport): string | undefined {
  return legMessages.find(([leg]) => needed[leg] && !chosen[leg])?.[1];
}

type Airports = Pick<ReservationTransport, 'departureAirport' | 'returnAirport'>;

export function findMissingAirport(
  needed: Record<TransportLeg, boolean>,
  { departureAirport, returnAirport }: Airports,
): string | undefined {
  if (needed.departureFlight && !departureAirport) return 'Lütfen gidiş havaalanını seçin.';
  return needed.returnFlight && !returnAirport ? 'Lütfen dönüş havaalanını seçin.' : undefined;
}

/** The kind of transport that was added to the booking. */
export function attachedKind(transport: ReservationTransport): TransportKind | undefined {
  const hasFlights = Boolean(transport.departureFlight || transport.returnFlight);
  const hasTransfers = Boolean(transport.departureTransfer || transport.returnTransfer);
  return transportKinds.find((kind) => kind.hasFlights === hasFlights && kind.hasTransfers === hasTransfers);
}
