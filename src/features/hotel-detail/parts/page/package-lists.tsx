/*
 * Fits the priced package options to LegLists, which shows both flights and both transfers. The
 * four lists are renamed to the leg keys, and the choice itself stays with the parent, coming in
 * as selected and going out through onSelect.
 */
import { StyleSheet, View } from 'react-native';

import { LegLists } from '@/components/transport/leg-lists';
import type { CalculatedHotelPrice, TransportLeg, TransportLegs } from '@/core/records/hotel-page';
import type { Journey, PackageFlight, PackageTransfer } from '@/core/records/package-transport';

export interface PackageListsProps {
  journey: Journey;
  options: CalculatedHotelPrice;
  selected: TransportLegs;
  onSelect: (leg: TransportLeg, offer: PackageFlight | PackageTransfer) => void;
}

/** Flights and transfers to choose from. */
export function PackageLists({ journey, options, selected, onSelect }: PackageListsProps) {
  // A leg without offers becomes an empty list. With options of {}, as the page passes before
  // there is a price, all four are empty.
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
        onSelect={onSelect}
      />
    </View>
  );
}

const styles = StyleSheet.create({ lists: { gap: 12, paddingHorizontal: 16 } });
