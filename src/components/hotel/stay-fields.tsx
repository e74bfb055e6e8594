import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { SearchInputButton } from '@/components/fields/search-input-button';
import { useHotelTheme } from '@/components/hotel-look';
import { getSmallScreenSize } from '@/components/size-classes';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { FlightDirection } from '@/core/helpers/flight-enums';
import { navigate } from '@/core/navigation/reference';
import type { HotelModalRoutes } from '@/core/navigation/routes';
import type { AccommodationDate } from '@/core/records/hotel-search';
import { Drawing, type DrawingName } from '@/icons/drawing';

interface SearchFieldProps {
  icon: DrawingName;
  children: ReactNode;
  onPress: () => void;
  testID: string;
}

/** A row that opens the screen where the choice is made. */
export function SearchField({ icon, children, onPress, testID }: SearchFieldProps) {
  return (
    <Touchable testID={testID} onPress={onPress} style={styles.field}>
      <Drawing name={icon} width={18} height={18} />
      {children}
    </Touchable>
  );
}

interface LabelledProps {
  label: string;
  value: string;
  testID?: string;
}

function Labelled({ label, value, testID }: LabelledProps) {
  return (
    <View testID={testID} accessibilityLabel={testID} style={styles.fill}>
      <Text fontFamily="bold" fontSize={11}>
        {label}
      </Text>
      <Text numberOfLines={1} fontSize={getSmallScreenSize(13, 11)} color={useHotelTheme().prefInputTextColor}>
        {value}
      </Text>
    </View>
  );
}

interface StayFieldsProps {
  stay: AccommodationDate;
  customersText: string;
  calendar: 'HotelCalendarScreen' | 'HotelCalendarScreen2';
  childAcceptance?: boolean;
  /** Of each row. */
  style: StyleProp<ViewStyle>;
  testID: string;
}

/** Dates and guests. What is chosen there waits in a copy, until a button commits it. */
export function StayFields({ stay, customersText, calendar, childAcceptance, style, testID }: StayFieldsProps) {
  const guests: HotelModalRoutes['CustomerNumber'] = { type: 'hotel', fromHome: false, childAcceptance };
  return (
    <>
      <View style={[styles.box, style]}>
        <SearchField
          icon="HostingIcon"
          testID={`${testID}-date-input`}
          onPress={() => navigate('HotelModal', { screen: calendar, params: { fromHome: false } })}
        >
          <Labelled label="Giriş" value={stay.firstDayText} testID={`${testID}-checkin-date`} />
          <View style={styles.separator} />
          <Labelled label="Çıkış" value={stay.endDayText} testID={`${testID}-checkout-date`} />
        </SearchField>
      </View>
      <View style={[styles.box, style]}>
        <SearchField
          icon="HostingNumberIcon"
          testID={`${testID}-customer-input`}
          onPress={() => navigate('HotelModal', { screen: 'CustomerNumber', params: guests })}
        >
          <Labelled label="Kişi Sayısı" value={customersText} />
          <Drawing name="chevron-down" width={12} />
        </SearchField>
      </View>
    </>
  );
}

interface AirportFieldsProps {
  departure?: string;
  style: StyleProp<ViewStyle>;
  departureTestID: string;
  arrivalTestID: string;
}

/** From where to where a package flies: only the first can be chosen. */
export function AirportFields({ departure, style, departureTestID, arrivalTestID }: AirportFieldsProps) {
  const params = { type: FlightDirection.departure, searchType: 'dynamicPack' } as const;
  return (
    <>
      <SearchInputButton
        testID={departureTestID}
        leftIcon={<Drawing name="DepartureIcon" width={18} height={18} />}
        label={departure || 'İstanbul Tümü'}
        onPress={() => navigate('HotelModal', { screen: 'AirportSearch', params })}
        style={[styles.box, styles.airport, style]}
      />
      <SearchInputButton
        testID={arrivalTestID}
        leftIcon={<Drawing name="ArrivalIcon" width={18} height={18} />}
        label="Ercan"
        style={[styles.box, styles.airport, style]}
      />
    </>
  );
}

export const changesText = (button: string) =>
  `Rezervasyon kriterlerinizde değişiklik yaptınız. Lütfen "${button}" butonuna basarak yeniden arama yapınız!`;

/** Stands there while the copies differ from what was searched for. */
export function ChangesNotice({ button, testID }: { button: string; testID: string }) {
  return (
    <View testID={testID} style={styles.notice}>
      <Text look="caption" style={styles.noticeText}>
        {changesText(button)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: getSmallScreenSize(12, 8),
    height: 50,
    paddingHorizontal: getSmallScreenSize(14, 10),
  },
  box: { flexDirection: 'row', alignItems: 'center', height: 50, borderRadius: 6 },
  airport: { marginHorizontal: 0, borderWidth: 0 },
  separator: { width: 1, height: 28, backgroundColor: colors.divider },
  notice: { padding: 10, borderRadius: 8, backgroundColor: colors.attention },
  noticeText: { textAlign: 'center' },
});
