import { StyleSheet, View } from 'react-native';

import type { Journey } from '@/core/records/package-transport';
import type { ReservationTransport } from '@/core/records/reservation';

import { LegLists } from './leg-lists';

type Legs = Pick<ReservationTransport, 'departureFlight' | 'departureTransfer' | 'returnFlight' | 'returnTransfer'>;

interface SelectedTransportOptionsProps {
  journey: Journey;
  transportState: Legs;
  forConfirm?: boolean;
}

const listOf = <Offer,>(offer: Offer | null) => (offer ? [offer] : undefined);

/** Flights and transfers of a booking, each drawn as the offer that was chosen. */
export function SelectedTransportOptions({
  journey,
  transportState,
  forConfirm = false,
}: SelectedTransportOptionsProps) {
  const { departureFlight, departureTransfer, returnFlight, returnTransfer } = transportState;
  return (
    <View style={styles.column}>
      <LegLists
        journey={journey}
        // A flight's list remembers what it was first given.
        key={`${departureFlight?.id} ${returnFlight?.id}`}
        offers={{
          departureFlight: listOf(departureFlight),
          departureTransfer: listOf(departureTransfer),
          returnFlight: listOf(returnFlight),
          returnTransfer: listOf(returnTransfer),
        }}
        selected={transportState}
        onSelect={() => {}}
        forConfirm={forConfirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
