import { StyleSheet, View } from 'react-native';

import type { ReservationTransport } from '@/core/records/reservation';

import { DynamicPackFlightList } from './dynamic-pack-flight-list';
import { DynamicPackTransferList } from './dynamic-pack-transfer-list';

type Legs = Pick<ReservationTransport, 'departureFlight' | 'departureTransfer' | 'returnFlight' | 'returnTransfer'>;

interface SelectedTransportOptionsProps {
  transportState: Legs;
  forConfirm?: boolean;
}

const ignore = () => {};

const directions = [
  { type: 'outbound', flight: 'departureFlight', transfer: 'departureTransfer', ends: ['Havalimanı', 'Tesis'] },
  { type: 'return', flight: 'returnFlight', transfer: 'returnTransfer', ends: ['Tesis', 'Havalimanı'] },
] as const;

/** The flights and transfers of a booking, each drawn as the offer that was chosen. */
export function SelectedTransportOptions({ transportState, forConfirm = false }: SelectedTransportOptionsProps) {
  return (
    <View style={styles.column}>
      {directions.map(({ type, flight: flightLeg, transfer: transferLeg, ends: [departure, arrivel] }) => {
        const flight = transportState[flightLeg];
        const transfer = transportState[transferLeg];
        const common = { type, forConfirm, onSelect: ignore };
        return [
          flight && (
            <DynamicPackFlightList
              key={`${flightLeg}-${flight.id}`}
              {...common}
              availableFlights={[flight]}
              packageFlight={flight}
            />
          ),
          transfer && (
            <DynamicPackTransferList
              key={transferLeg}
              {...common}
              availableTransfers={[transfer]}
              packageTransfer={transfer}
              departure={departure}
              arrivel={arrivel}
            />
          ),
        ];
      })}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
