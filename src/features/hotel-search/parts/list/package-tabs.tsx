import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { HotelSearchType } from '@/core/records/hotel-search';
import { Drawing } from '@/icons/drawing';
import { FeaturesSvg } from '@/icons/features-svg';

export const rainbowColors = ['rgb(156,42,102)', 'rgb(237,189,64)', 'rgb(144,192,97)', colors.accent];

interface DynamicPackTabSwitchProps {
  selectSearch: HotelSearchType;
  /** Also called for the selected tab. */
  setSelectSearch: (searchType: HotelSearchType) => void;
}

/** Tabs for hotels alone and for packages with flight and transfer. */
export function DynamicPackTabSwitch({ selectSearch, setSelectSearch }: DynamicPackTabSwitchProps) {
  const tab = (searchType: HotelSearchType, text: string, icon: ReactNode) => (
    <Tab
      icon={icon}
      text={text}
      isSelected={selectSearch === searchType}
      onPress={() => setSelectSearch(searchType)}
      testID={`hotel-list-tab-${searchType}`}
    />
  );
  const hotel = <Drawing name="OtelIcon" width={16} height={16} />;

  return (
    <View>
      <View style={styles.tabs}>
        {tab('hotel', 'Sadece Oda', hotel)}
        {tab(
          'package',
          'Otel + Uçak + Transfer',
          <>
            {hotel}
            <Drawing name="PlaneIcon" width={16} height={16} />
          </>,
        )}
      </View>
      {selectSearch === 'package' && (
        <View style={styles.advantage}>
          <FeaturesSvg icon="campaign-percentage" width={16} height={16} color={colors.notice} />
          <Text look="caption" color={colors.notice} style={styles.advantageText}>
            Uçak + transfer dahil paketlerle avantajlı fiyatlar!
          </Text>
        </View>
      )}
    </View>
  );
}

interface TabProps {
  icon: ReactNode;
  text: string;
  isSelected: boolean;
  onPress: () => void;
  testID: string;
}

export function Tab({ icon, text, isSelected, onPress, testID }: TabProps) {
  return (
    <Touchable testID={testID} accessibilityRole="tab" aria-selected={isSelected} onPress={onPress} style={styles.tab}>
      <View style={styles.line}>
        {icon}
        <Text numberOfLines={1} look="caption" color={isSelected ? colors.ink : colors.hint} style={styles.text}>
          {text}
        </Text>
      </View>
      <View style={styles.strip}>
        {isSelected &&
          rainbowColors.map((color) => <View key={color} style={[styles.piece, { backgroundColor: color }]} />)}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'space-evenly', marginBottom: 12 },
  tab: { flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center', paddingTop: 6 },
  text: { flexShrink: 1, marginLeft: 6 },
  strip: { flexDirection: 'row', height: 2, marginTop: 10 },
  piece: { flex: 1 },
  advantage: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 12,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.noticeLine,
    borderRadius: 6,
  },
  advantageText: { flexShrink: 1, marginLeft: 6 },
});
