import { Platform, StyleSheet, View, type ScrollViewProps } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

interface SelectedFiltersProps<Filter> {
  filters: readonly Filter[];
  onRemove: (filter: Filter) => void;
  /** Prefix of the chips' test identifiers: "filter" for "filter-remove-filter-0". */
  testID: string;
}

/** Chips of the filters in use, each with a button that removes it. */
export function SelectedFilters<Filter extends { id: string | number; name: string }>({
  filters,
  onRemove,
  testID,
}: SelectedFiltersProps<Filter>) {
  if (!filters.length) return null;
  return (
    <View style={styles.chips}>
      {filters.map((filter, index) => (
        <View key={index} testID={`${testID}-selected-filter-${index}`} style={styles.chip}>
          <Text look="caption" color={colors.accent} style={styles.name}>
            {filter.name}
          </Text>
          <Touchable
            testID={`${testID}-remove-filter-${index}`}
            accessibilityHint={`${filter.name}: kaldır`}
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

/**
 * For a page with chips above the rows that bring them: the rows stay under the finger. All that stands above them is the
 * page's first child. An iPhone would keep a gap there once a chip has gone.
 */
export const rowsInPlace: ScrollViewProps | undefined =
  Platform.OS === 'android' ? { maintainVisibleContentPosition: { minIndexForVisible: 1 } } : undefined;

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
