import { StyleSheet, View } from 'react-native';

import { LegLists } from '@/components/transport/leg-lists';
import type { CalculatedHotelPrice, TransportChoice, TransportLeg, TransportLegs } from '@/core/records/hotel-page';
import type { Journey } from '@/core/records/package-transport';

import { transportChoice } from '../../logic/page-data';

interface PackageListsProps {
  journey: Journey;
  options: CalculatedHotelPrice;
  selected: TransportLegs;
  onSelect: (leg: TransportLeg, transport: TransportChoice) => void;
}

/** Flights and transfers to choose from. */
export function PackageLists({ journey, options, selected, onSelect }: PackageListsProps) {
  return (
    <View testID="hotel-detail-package" style={styles.lists}>
      <LegLists
        journey={journey}
        house="Otel"
        offers={{
          departureFlight: options.availableDepartureFlights ?? [],
          departureTransfer: options.availableDepartureTransfers ?? [],
          returnFlight: options.availableReturnFlights ?? [],
          returnTransfer: options.availableReturnTransfers ?? [],
        }}
        selected={selected}
        onSelect={(leg, offer) => onSelect(leg, transportChoice(offer))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ lists: { gap: 12, paddingHorizontal: 16 } });
