import { useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { TouchableInput } from '@/components/fields/touchable-input';
import type { TransportPoint } from '@/core/store/reservation-customer';

import { TransportationModal } from './transportation-modal';

interface TransportPointInputProps {
  ref?: Ref<View>;
  points: TransportPoint[];
  /** Without a value while nothing is chosen. */
  selected: TransportPoint;
  onSelected: (point: TransportPoint) => void;
  error?: boolean;
  testID: string;
}

/** Where a guest gets on; nothing for whom no place is offered. */
export function TransportPointInput({
  ref,
  points,
  selected,
  onSelected,
  error = false,
  testID,
}: TransportPointInputProps) {
  const [isOpen, setIsOpen] = useState(false);
  if (!points.length) return null;
  return (
    <View ref={ref} collapsable={false}>
      <TouchableInput
        testID={testID}
        text={selected.label || 'Bineceğiniz Yer'}
        hasArrow
        onPress={() => setIsOpen(true)}
        style={[styles.field, error && styles.faulty]}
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

const styles = StyleSheet.create({
  field: { marginVertical: 8, marginHorizontal: 0, borderWidth: 1, borderColor: colors.line },
  faulty: { borderColor: colors.errorFrame },
});
