import { Animated, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { AirportFields, ChangesNotice, SearchField, StayFields } from '@/components/hotel/stay-fields';
import { useHotelTheme } from '@/components/hotel-look';
import { PillButton } from '@/components/pill-button';
import { shortName } from '@/components/results/search-summary';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { AccommodationDate } from '@/core/records/hotel-search';
import { FeaturesSvg } from '@/icons/features-svg';

interface SearchEditorProps {
  name?: string;
  stay: AccommodationDate;
  customersText: string;
  /** A package has a fixed destination and a choice of departure airport. */
  isPackage: boolean;
  departure?: string;
  hasChanges: boolean;
  buttonOffset: number | Animated.Value;
  onFold: () => void;
  onDestination: () => void;
  onSearch: () => void;
  testID: string;
}

export function SearchEditor({
  name,
  stay,
  customersText,
  isPackage,
  departure,
  hasChanges,
  buttonOffset,
  onFold,
  onDestination,
  onSearch,
  testID,
}: SearchEditorProps) {
  const box = { backgroundColor: useHotelTheme().searchBoxColor };
  return (
    <View style={styles.form}>
      {isPackage ? (
        <AirportFields
          departure={departure}
          style={box}
          departureTestID={`${testID}-departure-input`}
          arrivalTestID={`${testID}-arrival-input`}
        />
      ) : (
        <View style={[styles.destination, box]}>
          <SearchField icon="PinIcon" testID={`${testID}-location-input`} onPress={onDestination}>
            <Text numberOfLines={1} color={colors.hint} style={styles.fill}>
              {shortName(name)}
            </Text>
          </SearchField>
          <Touchable testID={`${testID}-location-edit-button`} onPress={onFold} style={styles.pen}>
            <FeaturesSvg icon="edit" width={14} height={14} color={colors.ink} />
          </Touchable>
        </View>
      )}
      <StayFields
        stay={stay}
        customersText={customersText}
        calendar="HotelCalendarScreen"
        style={box}
        testID={testID}
      />

      <Animated.View style={{ transform: [{ translateX: buttonOffset }] }}>
        <PillButton
          testID={`${testID}-search-button`}
          label={isPackage ? 'Paket Ara' : 'Otel Ara'}
          color={colors.chosen}
          onPress={onSearch}
        />
      </Animated.View>

      {hasChanges && <ChangesNotice button="Otel Ara" testID={`${testID}-changes-notice`} />}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 8 },
  fill: { flex: 1 },
  destination: { flexDirection: 'row', alignItems: 'center', height: 50, borderRadius: 6 },
  pen: { alignItems: 'center', justifyContent: 'center', width: 46, height: 50 },
});
