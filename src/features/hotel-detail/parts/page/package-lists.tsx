import { StyleSheet, View } from 'react-native';

import { DynamicPackFlightList } from '@/components/transport/dynamic-pack-flight-list';
import { DynamicPackTransferList } from '@/components/transport/dynamic-pack-transfer-list';
import type { CalculatedHotelPrice, TransportChoice, TransportLeg, TransportLegs } from '@/core/records/hotel-page';

import { transportChoice, type TransportOption } from '../../logic/page-data';

interface PackageListsProps {
  options: CalculatedHotelPrice;
  selected: TransportLegs;
  onSelect: (leg: TransportLeg, transport: TransportChoice) => void;
}

/** How to get there and back again. */
export function PackageLists({ options, selected, onSelect }: PackageListsProps) {
  const choose = (leg: TransportLeg) => (option: TransportOption) => onSelect(leg, transportChoice(option));
  return (
    <View testID="hotel-detail-package" style={styles.lists}>
      <DynamicPackFlightList
        type="outbound"
        availableFlights={options.availableDepartureFlights}
        packageFlight={selected.departureFlight}
        onSelect={choose('departureFlight')}
      />
      <DynamicPackTransferList
        type="outbound"
        departure="Havalimanı"
        arrivel="Otel"
        availableTransfers={options.availableDepartureTransfers}
        packageTransfer={selected.departureTransfer}
        onSelect={choose('departureTransfer')}
      />
      <DynamicPackFlightList
        type="return"
        availableFlights={options.availableReturnFlights}
        packageFlight={selected.returnFlight}
        onSelect={choose('returnFlight')}
      />
      <DynamicPackTransferList
        type="return"
        departure="Otel"
        arrivel="Havalimanı"
        availableTransfers={options.availableReturnTransfers}
        packageTransfer={selected.returnTransfer}
        onSelect={choose('returnTransfer')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ lists: { gap: 12, paddingHorizontal: 16 } });
