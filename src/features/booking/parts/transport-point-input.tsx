/*
 * Shows the chosen pick-up point as a field that opens TransportationModal on a press. Only the
 * open state lives here; the choice belongs to the caller and comes back through onSelected.
 */
import { useState, type Ref } from 'react';
import { View } from 'react-native';

import type { TransportPoint } from '@/core/store/reservation-customer';

import { ChoiceInput } from './choice-input';
import { TransportationModal } from './transportation-modal';

interface TransportPointInputProps {
  ref?: Ref<View>;
  points: TransportPoint[];
  /** Chosen point; without a value while there is none. */
  selected: TransportPoint;
  onSelected: (point: TransportPoint) => void;
  error?: boolean;
  testID: string;
}

/** Picker for a guest's pick-up point. Draws nothing where none are offered. */
export function TransportPointInput({ ref, points, selected, onSelected, error, testID }: TransportPointInputProps) {
  // Stands above the early return, as hooks must run in the same order on each render.
  const [isOpen, setIsOpen] = useState(false);
  if (!points.length) return null;
  // The modal stays mounted while closed, which lets it remember its last tick.
  // collapsable={false} keeps the native view on Android, so the ref has something to point at.
  return (
    <View ref={ref} collapsable={false}>
      <ChoiceInput
        testID={testID}
        label="Bineceğiniz Yer"
        text={selected.label || 'Bineceğiniz Yer'}
        onPress={() => setIsOpen(true)}
        error={error}
      />
      <TransportationModal
        visible={isOpen}
        setVisible={setIsOpen}
        transportPoints={points}
        selectedTransportPoint={selected}
        setSelectedTransportPoint={onSelected}
      />
    </View>
  );
}
