import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

export interface RadioItem {
  id?: string | number;
  name?: string;
  /** Chosen period of a tour. */
  selectedTourDetailPeriod?: { name?: string } | null;
}

interface RadioButtonProps<Item extends RadioItem> {
  item: Item;
  selected?: RadioItem | null;
  onSelected: (item: Item) => void;
  hideText?: boolean;
  disabled?: boolean;
  /** Always drawn as selected. */
  autoSelected?: boolean;
  isTourCalendar?: boolean;
  testID: string;
}

/** Periods of a tour are told apart by name; one without a period never equals one with. */
export function isSamePeriod(item: RadioItem, selected?: RadioItem | null) {
  const [period, selectedPeriod] = [item.selectedTourDetailPeriod, selected?.selectedTourDetailPeriod];
  if (!period && !selectedPeriod) return item.name === selected?.name;
  return Boolean(period && selectedPeriod) && period?.name === selectedPeriod?.name;
}

function Radio<Item extends RadioItem>({
  item,
  selected,
  onSelected,
  hideText = false,
  disabled = false,
  autoSelected = false,
  isTourCalendar = false,
  testID,
}: RadioButtonProps<Item>) {
  const isSelected =
    autoSelected || (isTourCalendar ? isSamePeriod(item, selected) : Boolean(selected) && selected?.id === item.id);
  const label = item.selectedTourDetailPeriod?.name || item.name;
  return (
    <Touchable
      testID={testID}
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={disabled}
      dim={0.9}
      hitSlop={8}
      onPress={() => onSelected(item)}
      style={styles.row}
    >
      <View style={[styles.mark, isSelected && styles.selectedMark]}>{isSelected && <View style={styles.dot} />}</View>
      {!hideText && (
        <Text look="body" style={[styles.label, isSelected && styles.selectedLabel]}>
          {label}
        </Text>
      )}
    </Touchable>
  );
}

/** Memoized, since it stands in long lists. */
export const RadioButton = memo(Radio) as typeof Radio;

const radioColors = { ring: 'rgb(112, 112, 112)', label: 'rgba(63, 82, 107, 0.94)', selectedLabel: '#224ea6' };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderWidth: 1,
    borderColor: radioColors.ring,
    borderRadius: 8,
    opacity: 0.3,
  },
  selectedMark: { borderColor: colors.selected, borderRadius: 10, opacity: 1 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.selected },
  label: { flexShrink: 1, marginLeft: 5, lineHeight: 22, color: radioColors.label },
  selectedLabel: { color: radioColors.selectedLabel },
});
