import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { SearchInputButton } from '@/components/fields/search-input-button';
import { FieldValue, SearchField } from '@/components/results/search-fields';
import { FlightDirection } from '@/core/helpers/flight-enums';
import { navigate } from '@/core/navigation/reference';
import type { HotelModalRoutes } from '@/core/navigation/routes';
import type { AccommodationDate } from '@/core/records/hotel-search';
import { Drawing } from '@/icons/drawing';

interface StayFieldsProps {
  stay: AccommodationDate;
  customersText: string;
  calendar: 'HotelCalendarScreen' | 'HotelCalendarScreen2';
  childAcceptance?: boolean;
  /** Style of each row. */
  style: StyleProp<ViewStyle>;
  testID: string;
}

/** Fields for dates and guests. Choices wait in a copy until a button commits them. */
export function StayFields({ stay, customersText, calendar, childAcceptance, style, testID }: StayFieldsProps) {
  const guests: HotelModalRoutes['CustomerNumber'] = { type: 'hotel', fromHome: false, childAcceptance };
  return (
    <>
      <SearchField
        icon="HostingIcon"
        testID={`${testID}-date-input`}
        onPress={() => navigate('HotelModal', { screen: calendar, params: { fromHome: false } })}
        style={style}
      >
        <FieldValue label="Giriş" value={stay.firstDayText} testID={`${testID}-checkin-date`} />
        <View style={styles.separator} />
        <FieldValue label="Çıkış" value={stay.endDayText} testID={`${testID}-checkout-date`} />
      </SearchField>
      <SearchField
        icon="HostingNumberIcon"
        testID={`${testID}-customer-input`}
        onPress={() => navigate('HotelModal', { screen: 'CustomerNumber', params: guests })}
        style={style}
      >
        <FieldValue label="Kişi Sayısı" value={customersText} />
        <Drawing name="chevron-down" width={12} />
      </SearchField>
    </>
  );
}

interface AirportFieldsProps {
  departure?: string;
  style: StyleProp<ViewStyle>;
  departureTestID: string;
  arrivalTestID: string;
}

/** Airports of a package. Only the departure can be chosen. */
export function AirportFields({ departure, style, departureTestID, arrivalTestID }: AirportFieldsProps) {
  const params = { type: FlightDirection.departure, searchType: 'dynamicPack' } as const;
  return (
    <>
      <SearchInputButton
        testID={departureTestID}
        leftIcon={<Drawing name="DepartureIcon" width={18} height={18} />}
        label={departure || 'İstanbul Tümü'}
        onPress={() => navigate('HotelModal', { screen: 'AirportSearch', params })}
        style={[styles.airport, style]}
      />
      <SearchInputButton
        testID={arrivalTestID}
        leftIcon={<Drawing name="ArrivalIcon" width={18} height={18} />}
        label="Ercan"
        style={[styles.airport, style]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  airport: { height: 50, marginHorizontal: 0, borderWidth: 0, borderRadius: 6 },
  separator: { width: 1, height: 28, backgroundColor: colors.divider },
});
