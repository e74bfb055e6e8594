import { Animated, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { SearchInputButton } from '@/components/fields/search-input-button';
import { useHotelTheme } from '@/components/hotel-look';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { FlightDirection } from '@/core/helpers/flight-enums';
import { navigate } from '@/core/navigation/reference';
import type { AccommodationDate } from '@/core/records/hotel-search';
import { Drawing } from '@/icons/drawing';
import { FeaturesSvg } from '@/icons/features-svg';

import { Labelled, SearchField, shortName } from './search-fields';

interface SearchFormProps {
  name?: string;
  stay: AccommodationDate;
  customersText: string;
  /** Only for packages, whose destination is fixed. */
  departure?: string;
  hasChanges: boolean;
  buttonOffset: number | Animated.Value;
  onFold: () => void;
  onSearch: () => void;
  testID: string;
}

export function SearchForm({
  name,
  stay,
  customersText,
  departure,
  hasChanges,
  buttonOffset,
  onFold,
  onSearch,
  testID,
}: SearchFormProps) {
  const box = [styles.box, { backgroundColor: useHotelTheme().searchBoxColor }];
  return (
    <View style={styles.form}>
      {departure === undefined ? (
        <View style={box}>
          <SearchField
            icon="PinIcon"
            testID={`${testID}-location-input`}
            onPress={() => navigate('HotelModal', { screen: 'HotelSearchScreen', params: { fromList: true } })}
          >
            <Text numberOfLines={1} color={colors.hint} style={styles.fill}>
              {shortName(name)}
            </Text>
          </SearchField>
          <Touchable testID={`${testID}-location-edit-button`} onPress={onFold} style={styles.pen}>
            <FeaturesSvg icon="edit" width={14} height={14} color={colors.ink} />
          </Touchable>
        </View>
      ) : (
        <>
          <SearchInputButton
            testID={`${testID}-departure-input`}
            leftIcon={<Drawing name="DepartureIcon" width={18} height={18} />}
            label={departure}
            onPress={() =>
              navigate('HotelModal', {
                screen: 'AirportSearch',
                params: { type: FlightDirection.departure, searchType: 'dynamicPack' },
              })
            }
            style={[box, styles.airport]}
          />
          <SearchInputButton
            testID={`${testID}-arrival-input`}
            leftIcon={<Drawing name="ArrivalIcon" width={18} height={18} />}
            label="Ercan"
            style={[box, styles.airport]}
          />
        </>
      )}

      <View style={box}>
        <SearchField
          icon="HostingIcon"
          testID={`${testID}-date-input`}
          onPress={() => navigate('HotelModal', { screen: 'HotelCalendarScreen', params: { fromHome: false } })}
        >
          <Labelled label="Giriş" value={stay.firstDayText} testID={`${testID}-checkin-date`} />
          <View style={styles.separator} />
          <Labelled label="Çıkış" value={stay.endDayText} testID={`${testID}-checkout-date`} />
        </SearchField>
      </View>

      <View style={box}>
        <SearchField
          icon="HostingNumberIcon"
          testID={`${testID}-customer-input`}
          onPress={() =>
            navigate('HotelModal', { screen: 'CustomerNumber', params: { type: 'hotel', fromHome: false } })
          }
        >
          <Labelled label="Kişi Sayısı" value={customersText} />
          <Drawing name="AngleDownIcon" width={12} />
        </SearchField>
      </View>

      <Animated.View style={{ transform: [{ translateX: buttonOffset }] }}>
        <PillButton
          testID={`${testID}-search-button`}
          label={departure === undefined ? 'Otel Ara' : 'Paket Ara'}
          color={colors.chosen}
          onPress={onSearch}
        />
      </Animated.View>

      {hasChanges && (
        <View testID={`${testID}-changes-notice`} style={styles.notice}>
          <Text fontSize={12} style={styles.noticeText}>
            Rezervasyon kriterlerinizde değişiklik yaptınız. Lütfen &quot;Otel Ara&quot; butonuna basarak yeniden arama
            yapınız!
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 8 },
  fill: { flex: 1 },
  box: { flexDirection: 'row', alignItems: 'center', height: 50, borderRadius: 6 },
  airport: { marginHorizontal: 0, borderWidth: 0 },
  pen: { alignItems: 'center', justifyContent: 'center', width: 46, height: 50 },
  separator: { width: 1, height: 28, backgroundColor: colors.divider },
  notice: { padding: 10, borderRadius: 8, backgroundColor: colors.attention },
  noticeText: { textAlign: 'center' },
});
