/*
 * Draws the row of tabs for choosing between hotel, tour and flight search. The choice lives with
 * the caller: the row compares the label it is given with those in its table, and a press hands
 * the pressed label back through the setter. Until the caller passes that label down again, the
 * marked tab stays as it was.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { LinearBackground } from '@/components/linear-background';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { SEARCH_FLIGHT, SEARCH_HOTEL, SEARCH_TOUR } from '@/core/helpers/flight-enums';
import { Drawing, type DrawingName } from '@/icons/drawing';

/**
 * Tabs appear in this order. Labels double as React keys and as the values compared for selection,
 * so two tabs must not share one. Without `as const`, `icon` would widen to string and no longer
 * fit `DrawingName` when spread into the button.
 */
const tabs = [
  { label: SEARCH_HOTEL, testID: 'search-tab-hotel', icon: 'OtelIcon', iconSize: 13 },
  { label: SEARCH_TOUR, testID: 'search-tab-tour', icon: 'TourIcon', iconSize: 16 },
  { label: SEARCH_FLIGHT, testID: 'search-tab-flight', icon: 'PlaneIcon', iconSize: 13 },
] as const;

/**
 * Derived from the table, so a tab added there widens this type as well.
 */
export type SearchType = (typeof tabs)[number]['label'];

interface SelectSearchProps {
  selectSearch: SearchType;
  setSelectSearch: (label: SearchType) => void;
}

export function SelectSearch({ selectSearch, setSelectSearch }: SelectSearchProps) {
  return (
    <View role="tablist" style={styles.row}>
      {tabs.map((tab) => (
        <SearchButton
          key={tab.label}
          {...tab}
          isSelected={tab.label === selectSearch}
          onPress={() => setSelectSearch(tab.label)}
        />
      ))}
    </View>
  );
}

interface SearchButtonProps {
  icon: DrawingName;
  iconSize: number;
  label: string;
  isSelected: boolean;
  onPress: () => void;
  testID: string;
}

function SearchButton({ icon, iconSize, label, isSelected, onPress, testID }: SearchButtonProps) {
  // One colour serves both icon and label. The underline's box keeps its 2 points of height when
  // empty, so selecting a tab moves nothing.
  const color = isSelected ? colors.ink : colors.hint;
  return (
    <Touchable
      testID={testID}
      accessibilityLabel={`${label}-label`}
      accessibilityRole="tab"
      aria-selected={isSelected}
      hitSlop={8}
      onPress={onPress}
    >
      <View style={styles.name}>
        <Drawing name={icon} width={iconSize} height={iconSize} color={color} />
        <Text fontFamily={isSelected ? 'medium' : 'regular'} color={color}>
          {label}
        </Text>
      </View>
      <View style={styles.underline}>{isSelected && <LinearBackground />}</View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 20, marginTop: 20, marginBottom: 10 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 24 },
  underline: { height: 2, marginTop: 8 },
});
