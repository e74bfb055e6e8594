import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { HotelFilterNode } from '@/core/records/hotel-search';
import { Drawing } from '@/icons/drawing';

interface SelectedFiltersProps {
  filters: readonly HotelFilterNode[];
  onRemove: (filter: HotelFilterNode) => void;
}

/** The filters in use, each with a way out. */
export function SelectedFilters({ filters, onRemove }: SelectedFiltersProps) {
  if (!filters.length) return null;
  return (
    <View style={styles.chips}>
      {filters.map((filter, index) => (
        <View key={filter.id} testID={`filter-selected-filter-${index}`} style={styles.chip}>
          <Text look="caption" color={colors.blue} style={styles.name}>
            {filter.name}
          </Text>
          <Touchable
            testID={`filter-remove-filter-${index}`}
            hitSlop={8}
            onPress={() => onRemove(filter)}
            style={styles.remove}
          >
            <Drawing name="BlueCloseIcon" width={16} />
          </Touchable>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingBottom: 16 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    paddingLeft: 14,
    borderRadius: 18,
    backgroundColor: colors.tint,
  },
  name: { flexShrink: 1 },
  remove: { alignItems: 'center', justifyContent: 'center', width: 36, height: 36 },
});
